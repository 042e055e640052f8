// Pictures of panels and flows, and what a player would frown at: `npm run shot -- shop [more ...] [--press goods[0].btnBuy]`.
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { root } from './project';
import { contactSheet, type Picture } from './sheet';
import { type Game, openStudio, slowLine } from './studio';

const help = `npm run shot -- NAME [more ...]
  NAME                  a panel or a shot; several by a pattern (bag*), a folder (features/bag) or "all"
  --press btnA,btnB     taps controls before the picture is taken
  --film 1500           a sheet with what happens in so many milliseconds after the last of these taps
  --size 360x780  --lang en  --slow  --out FILE`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    press: { type: 'string', default: '' },
    film: { type: 'string' },
    size: { type: 'string', default: '720x1280' },
    lang: { type: 'string', default: 'cn' },
    slow: { type: 'boolean', default: false },
    out: { type: 'string' },
  },
});
const [width, height] = values.size.split('x').map(Number);
if (!positionals.length || !width || !height) {
  console.error(help);
  process.exit(2);
}

/** More than these are looked at on sheets. */
const FEW = 4;
const ON_SHEET = 24;
const AT_ONCE = Math.max(1, Math.min(4, availableParallelism() >> 1));

const fileOf = (name: string, ending: string) =>
  join(root, '.cache/shots', `${name}${values.lang === 'cn' ? '' : `.${values.lang}`}.${ending}`);

function write(file: string, bytes: Buffer) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, bytes);
  return file;
}

const shortList = (names: readonly string[]) =>
  names.length > FEW ? `${names.slice(0, FEW).join(', ')} and ${names.length - FEW} more` : names.join(', ');

const escaped = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*');

/** A name stands for one thing, a shot before a panel. */
function meantBy(wanted: string, all: readonly { name: string; file: string }[]) {
  if (wanted === 'all') return all;
  if (wanted.includes('/')) return all.filter(({ file }) => file.includes(wanted));
  const found = all.filter(({ name }) => new RegExp(`^${escaped(wanted)}$`, 'i').test(name));
  return wanted.includes('*') ? found : found.slice(0, 1);
}

const studio = await openStudio({ size: { width, height }, lang: values.lang });
const first = await studio.open();
const { shots, panels, broken } = await first.list();
for (const fault of broken) console.log(fault);
const known = [...shots, ...panels];
const queue = [...new Set(positionals.flatMap((wanted) => meantBy(wanted, known)))].map(({ name }) => name);
if (!queue.length)
  console.log(`Nothing is called so. There are all panels, and ${shots.map(({ name }) => name).join(', ')}`);

const isMany = queue.length > FEW;
const order = [...queue];
const pictures: Picture[] = [];
/** Each with the names of those who have it. */
const faults = new Map<string, string[]>();
const seen = new Set<string>();
const note = (name: string, fault: string) => faults.set(fault, [...(faults.get(fault) ?? []), name]);

/** Whether the page can go on. */
async function take(game: Game, name: string): Promise<boolean> {
  try {
    await game.begin({ line: values.slow ? slowLine : undefined });
    await game.show(name);
    const taps = values.press ? values.press.split(',') : [];
    const last = values.film ? taps.pop() : undefined;
    if (taps.length) await game.press(...taps);
    for (const panel of await game.panels()) seen.add(panel);
    const bytes = await (values.film ? game.film(Number(values.film), last) : game.picture(isMany ? 'jpeg' : 'png'));
    pictures.push({ name, bytes });
    for (const fault of await game.faults()) note(name, fault);
    return true;
  } catch (error) {
    note(name, `${error}`.split('\n    at ')[0].replace('Error: page.evaluate: ', ''));
    return false;
  }
}

async function work(first: Game) {
  let game = first;
  for (let name = queue.shift(); name; name = queue.shift()) {
    // Opened without a word, a panel shows little. Shots have shown most of them.
    if ((isMany && seen.has(name)) || (await take(game, name))) continue;
    game.close().catch(() => {});
    game = await studio.open();
  }
}

const others = Array.from({ length: Math.min(AT_ONCE, queue.length) - 1 }, async () => work(await studio.open()));
await Promise.all([work(first), ...others]);
await studio.close();

pictures.sort((a, b) => order.indexOf(a.name) - order.indexOf(b.name));
const ending = isMany || values.film ? 'jpg' : 'png';
for (const { name, bytes } of pictures) {
  const file = write(pictures.length === 1 && values.out ? resolve(values.out) : fileOf(name, ending), bytes);
  if (!isMany) console.log(file);
}
for (let from = 0; isMany && from < pictures.length; from += ON_SHEET) {
  const sheet = await contactSheet(pictures.slice(from, from + ON_SHEET));
  console.log(write(fileOf(`sheet${from / ON_SHEET + 1}`, 'jpg'), sheet));
}
for (const [fault, names] of faults) console.log(isMany ? `  ${fault} (${shortList(names)})` : `  ${fault}`);
