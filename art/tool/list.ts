import { readFileSync } from 'node:fs';

/** A picture that the game loads, as pictures.tsv lists it. */
export interface Listed {
  id: string;
  size: [width: number, height: number];
  /** The size is a proposal (`~` in the list); the sheet that draws the picture decides. */
  isSizeOpen: boolean;
  /** Points a pixel, as far as is known before any scene shows the picture. */
  scale: number;
  sheet: string;
}

export function readList(file: string): Listed[] {
  const [head = '', ...rows] = readFileSync(file, 'utf8').trimEnd().split('\n');
  const columns = head.split('\t');
  return rows.map((row) => {
    const cells = row.split('\t');
    const cell = (name: string) => cells[columns.indexOf(name)] ?? '';
    return {
      id: cell('id'),
      size: [cell('width'), cell('height')].map((side) => Number(side.replace('~', ''))) as [
        number,
        number,
      ],
      isSizeOpen: cell('width').startsWith('~') || cell('height').startsWith('~'),
      scale: Number.parseFloat(cell('scale')) || 1,
      sheet: cell('sheet'),
    };
  });
}
