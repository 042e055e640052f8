// The first hour of new players, played in memory: `npm run hour`. `npm run hour -- sensible 20` tells how the first twenty
// minutes go for one of them.
import { buildForNode } from './client';
import { writeWire } from './wire';

const [chosen, minutes] = process.argv.slice(2);
const say = (line: string) => process.stdout.write(`${line}\n`);

await writeWire();
const { load, remove } = await buildForNode('src/engine/headless.ts', 'test/newcomer.ts');
await load('src/engine/headless.ts');
const { playAsNewcomer, manners, clockOf } = (await load('test/newcomer.ts')) as typeof import('../test/newcomer');

const rows = [['', 'level', 'stage', 'lost', 'longest time without anything new']];
for (const manner of manners.filter((one) => !chosen || one === chosen)) {
  const { lv, stage, lost, quiet } = await playAsNewcomer(manner, Number(minutes ?? 60), chosen ? say : undefined);
  rows.push([manner, String(lv), String(stage), String(lost), clockOf(quiet)]);
}
const widths = rows[0].map((_, column) => Math.max(...rows.map((row) => row[column].length)));
for (const row of rows) say(row.map((cell, i) => cell.padEnd(widths[i])).join('  '));
remove();
process.exit();
