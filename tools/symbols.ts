import { parseArgs } from 'node:util';
import { content } from '../src/content.ts';
import { places } from '../src/library/places.ts';
import { timelineOf } from '../src/stage/timeline.ts';

const USAGE = `npm run symbols    one line for each symbol and picture, with tabs between
  name, kind, frames, labels as label:frame, script frames, named children`;

const { values } = parseArgs({ options: { help: { type: 'boolean' } } });

// Whoever wants only the first lines closes the pipe early.
process.stdout.on('error', () => process.exit());

const line = (...cells: (string | number)[]) => console.log(cells.join('\t'));

if (values.help) console.log(USAGE);
else {
  for (const name of content.names.sort()) {
    const data = content.symbol(name);
    if (!data) continue;
    const { length, labels, scripts, trackNamed } = timelineOf(data);
    line(
      name,
      data.graphic ? 'one-frame' : 'movie clip',
      length,
      [...labels].map(([label, frame]) => `${label}:${frame}`).join(',') || '-',
      Object.keys(scripts).join(',') || '-',
      [...trackNamed.keys()].join(',') || '-',
    );
  }
  for (const name of Object.keys(places).sort()) line(name, 'bitmap', 1, '-', '-', '-');
}
