// Lets art use what another sheet draws: `<use href="things.svg#plum"/>`. Each loan is copied in with
// ids of its own, in a group outside of which its styles don't reach, and into which no others do.
import { descendants, type Element } from './markup.ts';
import { isPicture, placeOf, type Shelf, type Source, showOnly } from './source.ts';

const TAG_WITH_LOAN = /<[^<>]*\.svg#[^<>]*>/g;
const LOAN = /(href="|url\(['"]?)([\w-]+\.svg)#([^"')]+)/g;
const ID = /(\sid="|href="#|url\(['"]?#)/g;
const STYLE = /(<style[^>]*>)([\s\S]*?)(<\/style>)/g;
const COMMENT = /<!--[\s\S]*?-->|\/\*[\s\S]*?\*\//g;

/** Rules for classes that the art doesn't have are left out: a change to them draws nothing anew. */
function fenced(name: string, art: string) {
  const classes = new Set(
    [...art.matchAll(/\sclass="([^"]*)"/g)].flatMap(([, names = '']) => names.split(/\s+/)),
  );
  const isUsed = (selector: string) =>
    [...selector.matchAll(/\.([\w-]+)/g)].every(([, used = '']) => classes.has(used));
  const fence = (rules: string) =>
    rules.replace(/([^{}]+)(\{[^}]*\})/g, (_, selectors: string, body: string) => {
      const kept = selectors.split(',').filter(isUsed);
      return kept.length > 0 ? kept.map((one) => `.${name} ${one.trim()}`).join() + body : '';
    });
  return `<g class="${name}">${art.replace(STYLE, (_, open, rules, close) => open + fence(rules) + close)}</g>`;
}

function cutOut(source: Source, element: Element) {
  const art = isPicture(element)
    ? source.unplaced(element).replace('<g', `<g id="${element.attributes.id}"`)
    : source.textOf(element).replace(/^([^>]*)\sdisplay="none"/, '$1');
  const whole = art + source.needsOf(element);
  // In a group of pictures, the spare ones stay hidden.
  const hasPictures = [...descendants(element)].slice(1).some(isPicture);
  return (hasPictures ? whole : showOnly(whole, () => true)).replace(COMMENT, '');
}

/** The art together with all that it borrows. Throws when something is missing. */
export function withLoans(art: string, open: Shelf) {
  const loans = new Map<string, string>();

  /** Gives the id under which the art finds the loan. */
  function borrow(file: string, id: string, isPlaced: boolean, borrowers: string[]) {
    const address = `${file}#${id}`;
    if (borrowers.includes(address)) throw new Error(`${address} borrows itself.`);
    const source = open(file);
    const element = source.byId.get(id);
    if (!element) throw new Error(`${address} is borrowed, but isn't in that sheet.`);
    const name = `from-${source.name}-${id}`.replace(/[^\w-]/g, '-');
    if (!loans.has(name)) {
      const own = cutOut(source, element).replace(ID, `$1${name}--`);
      loans.set(name, fenced(name, resolve(own, [...borrowers, address])));
    }
    if (!isPlaced) return `${name}--${id}`;
    const place = placeOf(isPicture(element) ? element : element.parent).join(' ');
    const placed = `placed-${name}`;
    loans.set(placed, `<use id="${placed}" href="#${name}--${id}" transform="matrix(${place})"/>`);
    return placed;
  }

  const resolve = (text: string, borrowers: string[]): string =>
    text.replace(TAG_WITH_LOAN, (tag) =>
      tag.replace(
        LOAN,
        (_, start, file, id) =>
          `${start}#${borrow(file, id, /\sdata-placed=/.test(tag), borrowers)}`,
      ),
    );

  if (!art.includes('.svg#')) return art;
  const own = resolve(art.replace(COMMENT, ''), []);
  return `<defs>${[...loans.values()].join('')}</defs>${fenced('own-art', own)}`;
}
