// Reads an SVG file into a tree that remembers where each element stands in the text, so that parts
// of a sheet can be cut out of it word for word.

export interface Element {
  name: string;
  attributes: Record<string, string>;
  parent: Element | undefined;
  children: Element[];
  /** The element runs from `start` to `end` in the text, its opening tag to `opened`. */
  start: number;
  opened: number;
  end: number;
}

const TOKEN =
  /<!--[\s\S]*?-->|<!\[CDATA\[[\s\S]*?\]\]>|<[?!][^>]*>|<(\/?)([\w:-]+)((?:"[^"]*"|'[^']*'|[^"'>])*?)(\/?)>/g;
const ATTRIBUTE = /([\w:-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g;

const lineOf = (text: string, position: number) => text.slice(0, position).split('\n').length;

export function parseMarkup(text: string): Element {
  let root: Element | undefined;
  let open: Element | undefined;
  for (const token of text.matchAll(TOKEN)) {
    const [whole, slash, name, attributes = '', selfClosing] = token;
    if (!name) continue;
    const end = token.index + whole.length;
    if (slash) {
      if (open?.name !== name) {
        const expected = open
          ? `</${open.name}> (opened in line ${lineOf(text, open.start)})`
          : 'nothing more';
        throw new Error(
          `Line ${lineOf(text, token.index)} has </${name}> where ${expected} should be.`,
        );
      }
      open.end = end;
      open = open.parent;
      continue;
    }
    const element: Element = {
      name,
      attributes: Object.fromEntries(
        [...attributes.matchAll(ATTRIBUTE)].map(([, key, double, single]) => [
          key,
          double ?? single,
        ]),
      ),
      parent: open,
      children: [],
      start: token.index,
      opened: end,
      end,
    };
    open?.children.push(element);
    root ??= element;
    if (!selfClosing) open = element;
  }
  if (open) throw new Error(`<${open.name}> in line ${lineOf(text, open.start)} is never closed.`);
  if (root?.name !== 'svg') throw new Error('This is no SVG file.');
  return root;
}

export function* descendants(element: Element): Generator<Element> {
  yield element;
  for (const child of element.children) yield* descendants(child);
}
