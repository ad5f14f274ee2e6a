import { parseArgs } from 'node:util';
import { content } from '../src/content.ts';
import { places } from '../src/library/places.ts';
import { timelineOf } from '../src/stage/timeline.ts';

const USAGE = `npm run symbols [-- NAMES]    one line for each symbol and picture, or for these, with tabs between
  name, kind, frames, labels as label:frame, script frames, named children`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { help: { type: 'boolean' } },
});

// Whoever wants only the first lines closes the pipe early.
process.stdout.on('error', () => process.exit());

const line = (...cells: (string | number)[]) => console.log(cells.join('\t'));

function list(name: string): void {
  const data = content.symbol(name);
  if (data) {
    const { length, labels, scripts, trackNamed } = timelineOf(data);
    line(
      name,
      data.graphic ? 'one-frame' : 'movie clip',
      length,
      [...labels].map(([label, frame]) => `${label}:${frame}`).join(',') || '-',
      Object.keys(scripts).join(',') || '-',
      [...trackNamed.keys()].join(',') || '-',
    );
  } else if (content.pictureSize(name)) line(name, 'bitmap', 1, '-', '-', '-');
  else {
    console.error(`There is no symbol or picture "${name}".`);
    process.exitCode = 1;
  }
}

if (values.help) console.log(USAGE);
else {
  const all = [...content.names.sort(), ...Object.keys(places).sort()];
  for (const name of positionals.length > 0 ? positionals : all) list(name);
}
