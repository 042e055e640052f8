// Pictures of panels and flows, and what a player would frown at: `npm run shot -- shop [more ...] [--press goods[0].btnBuy]`.
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path/posix';
import { contactSheet } from './browser/sheet';
import { type Game, openStudio, slowLine } from './browser/studio';
import { fail, optionsOf } from './options';
import { root, withSlashes } from './project';

const help = `npm run shot -- NAME [more ...]
  NAME                  a panel by its name or its id, or a shot; several by a pattern (bag*), a folder (features/bag) or "all"
  --press btnA,btnB     taps controls before the picture is taken
  --film 1500           a sheet with what happens in so many milliseconds after the last of these taps
  --size 360x780  --lang en  --slow  --out FILE`;

const { values, positionals } = optionsOf(
  {
    allowPositionals: true,
    options: {
      press: { type: 'string', default: '' },
      film: { type: 'string' },
      size: { type: 'string', default: '720x1280' },
      lang: { type: 'string', default: 'cn' },
      slow: { type: 'boolean', default: false },
      out: { type: 'string' },
    },
  },
  help,
);
const [width, height] = values.size.split('x').map(Number);
if (!positionals.length || !width || !height) fail(help);

interface Taken {
  name: string;
  bytes?: Buffer;
  /** All that were on the stage on the way. */
  panels: string[];
  faults: string[];
}

/** More than these are looked at on sheets. */
const FEW = 4;
const ON_SHEET = 24;
/** What is drawn in a page stays in memory until it closes, and at last nothing is drawn any more. */
const IN_ONE_PAGE = 40;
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
  if (Number(wanted)) return [{ name: wanted }];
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
const meant = positionals.map((wanted) => meantBy(wanted, known));
const unknown = positionals.filter((_, i) => !meant[i].length);
for (const name of unknown) {
  const alike = known.filter((one) => `${one.file} ${one.name}`.toLowerCase().includes(name.toLowerCase()));
  console.log(
    `There is no ${name}. ${alike.length ? `There is ${alike.map((one) => one.name).join(', ')}` : 'All have a name, a number or a folder'}`,
  );
  process.exitCode = 1;
}
const queue = [...new Set(meant.flat())].map(({ name }) => name);

const isMany = queue.length > FEW;
const order = [...queue];
const taken: Taken[] = [];
const isPanel = (name: string) => panels.some((panel) => panel.name === name);
/** Opened without a word, a panel shows little. Most are seen in other pictures, as they are meant. */
const isSeen = (name: string) =>
  isMany && isPanel(name) && taken.some((one) => one.name !== name && one.panels.includes(name));

async function take(game: Game, name: string): Promise<Taken> {
  await game.begin({ line: values.slow ? slowLine : undefined });
  await game.show(name);
  const taps = values.press ? values.press.split(',') : [];
  const last = values.film ? taps.pop() : undefined;
  if (taps.length) await game.press(...taps);
  const bytes = await (values.film ? game.film(Number(values.film), last) : game.picture(isMany ? 'jpeg' : 'png'));
  return { name, bytes, panels: await game.panels(), faults: await game.faults() };
}

function failure(name: string, error: unknown): Taken {
  const why = `${error}`.split('\n    at ')[0].replace('Error: page.evaluate: ', '');
  const fault = isMany && isPanel(name) ? 'No shot shows it, and it does not open by itself' : why;
  return { name, panels: [], faults: [fault] };
}

async function work(first: Game) {
  let game = first;
  let count = 0;
  for (let name = queue.shift(); name; name = queue.shift()) {
    if (isSeen(name)) continue;
    try {
      if (count++ === IN_ONE_PAGE) {
        await game.close();
        game = await studio.open();
        count = 1;
      }
      taken.push(await take(game, name));
    } catch (error) {
      taken.push(failure(name, error));
      // Nobody knows what is left of the old one.
      game.close().catch(() => {});
      game = await studio.open();
    }
  }
}

const others = Array.from({ length: Math.min(AT_ONCE, queue.length) - 1 }, async () => work(await studio.open()));
await Promise.all([work(first), ...others]);
await studio.close();

const shown = taken.filter(({ name }) => !isSeen(name)).sort((a, b) => order.indexOf(a.name) - order.indexOf(b.name));
const pictures = shown.flatMap(({ name, bytes }) => (bytes ? [{ name, bytes }] : []));
const ending = isMany || values.film ? 'jpg' : 'png';
for (const { name, bytes } of pictures) {
  const file = write(pictures.length === 1 && values.out ? withSlashes(values.out) : fileOf(name, ending), bytes);
  if (!isMany) console.log(file);
}
for (let from = 0; isMany && from < pictures.length; from += ON_SHEET) {
  const sheet = await contactSheet(pictures.slice(from, from + ON_SHEET));
  console.log(write(fileOf(`sheet${from / ON_SHEET + 1}`, 'jpg'), sheet));
}
for (const fault of new Set(shown.flatMap(({ faults }) => faults))) {
  const names = shown.flatMap(({ name, faults }) => (faults.includes(fault) ? [name] : []));
  console.log(isMany ? `  ${fault} (${shortList(names)})` : `  ${fault}`);
}
