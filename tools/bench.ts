// What the game must not cost, measured: `npm run bench -- [part of a file's name ...]`.
// Files that end with `.bench.ts` export functions named bench..., which give such figures. `page` and `visit` are the
// browser's part.
import { setFlagsFromString } from 'node:v8';
import { type Figure, pageFigures } from './browser/pageFrames';
import { visitFigures } from './browser/visits';
import { buildForNode } from './client/client';
import { fail } from './options';
import { filesEnding, inProject } from './project';
import { writeWire } from './wire';

/** A busy machine may take so much longer before that counts as missed. */
const FAR = 2;

const wanted = process.argv.slice(2);
const files = filesEnding('.bench.ts', 'src', 'test')
  .map(inProject)
  .filter((file) => !wanted.length || wanted.some((word) => file.includes(word)));

const inPages = { page: pageFigures, visit: visitFigures };
if (!files.length && !wanted.some((word) => word in inPages)) {
  fail(
    `Nothing is measured in ${wanted.join(', ')}: say a part of a file's name, or ${Object.keys(inPages).join(', ')}.`,
  );
}

// What is done hundreds of times in a row is soon made among the things that last, which is slower. No game does that.
setFlagsFromString('--no-allocation-site-pretenuring');

await writeWire();
const { load, remove } = await buildForNode(
  'src/engine/headless.ts',
  'src/engine/source.ts',
  'test/source.ts',
  ...files,
);
await load('src/engine/headless.ts');
(await load('src/engine/source.ts')).setSource((await load('test/source.ts')).memorySource);

const figures: Figure[] = [];
for (const file of files) {
  const module = await load(file);
  for (const [name, run] of Object.entries<() => Figure[]>(module)) {
    if (name.startsWith('bench')) figures.push(...(await run()));
  }
}

for (const [part, measure] of Object.entries(inPages)) {
  if (!wanted.length || wanted.includes(part)) figures.push(...(await measure()));
}

const shown = (value: number) =>
  value < 100 ? value.toFixed(2).replace(/\.?0+$/, '') : Math.round(value).toLocaleString('en');
const verdict = ({ value, limit }: Figure) => (value <= limit ? 'good' : value <= limit * FAR ? 'above' : 'MISSED');
const rows = [
  ['', 'measured', 'limit', ''],
  ...figures.map((one) => [one.name, `${shown(one.value)} ${one.unit}`, shown(one.limit), verdict(one)]),
];
const widths = rows[0].map((_, column) => Math.max(...rows.map((row) => row[column].length)));
for (const [name, ...cells] of rows) {
  console.log([name.padEnd(widths[0]), ...cells.map((cell, i) => cell.padStart(widths[i + 1]))].join('  '));
}
remove();
process.exit(figures.some((one) => verdict(one) === 'MISSED') ? 1 : 0);
