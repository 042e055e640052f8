// How new players get on, played in memory. `npm run hour` plays the first three hours of all of them at once; what happens
// to each is written into `.cache/hour/`. `npm run hour -- sensible 20` tells it for one, and of the first twenty minutes.
// `npm run hour -- month` plays thirty days of somebody who is diligent.
import { fork } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path/posix';
import { fileURLToPath } from 'node:url';
import type { Manner } from '../test/newcomer';
import { buildForNode } from './client/client';
import { fail } from './options';
import { root } from './project';
import { writeWire } from './wire';

const HEADLESS = 'src/engine/headless.ts';
const PLAYERS = 'test/newcomer.ts';
const DAYS = 'test/month.ts';
const MINUTES = 180;
const MONTH = 30;
const LOGS = join(root, '.cache/hour');

type Players = typeof import('../test/newcomer');
type Days = typeof import('../test/month');
interface Task {
  /** Where the built files are. */
  addresses: readonly string[];
  manner: Manner;
  minutes: number;
  /** What happens is told at once, not only written. */
  isTold: boolean;
}

const say = (line: string) => process.stdout.write(`${line}\n`);
function sayTable(rows: readonly (readonly string[])[]) {
  const widths = rows[0].map((_, column) => Math.max(...rows.map((row) => row[column].length)));
  for (const row of rows) say(row.map((cell, i) => cell.padEnd(widths[i])).join('  '));
}

async function play({ addresses: [headless, players], manner, minutes, isTold }: Task) {
  await import(headless);
  const { playAsNewcomer, clockOf }: Players = await import(players);
  const lines: string[] = [];
  const { lv, stage, lost, row, quiet } = await playAsNewcomer(manner, minutes, (line) => {
    lines.push(line);
    if (isTold) say(line);
  });
  mkdirSync(LOGS, { recursive: true });
  writeFileSync(join(LOGS, `${manner}.txt`), `${lines.join('\n')}\n`);
  return [manner, ...[lv, stage, lost, row].map(String), clockOf(quiet)];
}

async function playHours(chosen: string | undefined, minutes: number) {
  const { addressOf, load, remove } = await buildForNode(HEADLESS, PLAYERS);
  await load(HEADLESS);
  const { manners }: Players = await load(PLAYERS);
  if (chosen && !manners.some((manner) => manner === chosen)) {
    remove();
    fail(`Nobody plays like ${chosen}: known are ${manners.join(', ')}, and month.`);
  }
  const rows = await Promise.all(
    manners
      .filter((manner) => !chosen || manner === chosen)
      .map((manner) => {
        const player = fork(fileURLToPath(import.meta.url));
        player.send({
          addresses: [HEADLESS, PLAYERS].map(addressOf),
          manner,
          minutes,
          isTold: !!chosen,
        } satisfies Task);
        return new Promise<string[]>((done, fail) => player.once('message', done).once('exit', fail));
      }),
  );
  sayTable([['', 'level', 'stage', 'lost', 'in a row', 'longest time without anything new'], ...rows]);
  remove();
}

async function playDays(count: number) {
  const { load, remove } = await buildForNode(HEADLESS, DAYS);
  await load(HEADLESS);
  const { playMonth }: Days = await load(DAYS);
  const rows = playMonth(count).map((day, i) => {
    const { name, times } = day.fullest;
    const figures = [i + 1, day.lv, day.stage, day.power, day.won, day.lost].map(String);
    return [...figures, `${name} ×${times}`, day.news.slice(0, 4).join(' ')];
  });
  sayTable([['day', 'level', 'stage', 'power', 'won', 'lost', 'fullest purse, in prices', 'new'], ...rows]);
  remove();
}

// Each player has a process of his own.
if (process.send) process.once('message', async (task: Task) => process.send!(await play(task), () => process.exit()));
else {
  const [chosen, length] = process.argv.slice(2);
  if (length && !(Number(length) > 0)) fail(`${length} is no number of ${chosen === 'month' ? 'days' : 'minutes'}.`);
  await writeWire();
  if (chosen === 'month') await playDays(Number(length ?? MONTH));
  else await playHours(chosen, Number(length ?? MINUTES));
  process.exit();
}
