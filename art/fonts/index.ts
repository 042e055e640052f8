// The two typefaces for the browser: only the characters that the game can show.
import { readFileSync } from 'node:fs';
import { join } from 'node:path/posix';
import { Worker } from 'node:worker_threads';
import { partOf as lettersOf, typefaceOf } from '../../src/engine/app/typeface';
import type { FontPart } from '../../src/engine/text/fonts';
import { codeUntil, type Stage, textsUntil } from '../../tools/client/stages';
import { filesEnding, remembered, root } from '../../tools/project';
import { costumes } from '../costumes';
import { fontFiles } from '../paint';
import { heroes } from '../people';
import { cached } from '../render';
import { hash } from '../svg';
import { fontPart } from './fontPart';
import { scripts } from './scripts';
import { TrueType } from './truetype';

const signs = '　、。〈〉《》「」『』【】〔〕〖〗〜！（），．：；？［］｛｝￥·•—‘’“”…※→←↑↓∞×÷±≥≤★☆●○◆◇■□▲▼①②③④⑤⑥⑦⑧⑨⑩';

const textFiles = remembered((folder: string) =>
  [...filesEnding('.ts', folder), ...filesEnding('.json', folder)]
    .filter((file) => !file.endsWith('.test.ts'))
    .map((file) => readFileSync(file, 'utf8')),
);

/** Publishers have their approvals there. */
const approvals = '国新出审〔〕号，软著登字第号，ICP备号';
/** What the login shows: its own texts, and names of servers. Notices and agreements are read later, if ever. */
const login = () => [textsUntil('first'), readFileSync(join(root, 'practice/servers/index.ts'), 'utf8'), approvals];
/** What scenes have in their title or code calls one, and what panels write on those that their scenes leave empty. */
const titlesUntil = remembered((stage: Stage) => {
  const all = codeUntil(stage);
  return [...all].flatMap(([file, code]) => {
    const isEmpty = /storyTitle\((?!\s*\{[^}]*?text: )/.test(code);
    const writer = isEmpty ? all.get(file.replace('.scene.ts', '.ts')) : /font: 'title'|slogans: /.test(code) && code;
    return [
      ...(code.match(/\b(?:(?:dialog|page|storyTitle)\(\s*(?:\{[^}]*?text: )?|title: )'[^']+'/g) ?? []),
      ...((writer || '').match(/'[^'\n]+'/g) ?? []),
    ];
  });
});
/** What is called out in a fight. */
const calls = () => textFiles('practice/fight').flatMap((code) => code.match(/'[\u4e00-\u9fff]+'/g) ?? []);
/** Maps that have their names on top. */
const maps = () =>
  ['battlefield', 'caves'].flatMap((folder) =>
    textFiles(`practice/${folder}`).flatMap((code) => code.match(/\bname: '[^']+'/g) ?? []),
  );
const names = () => [...heroes, ...costumes].map(({ name }) => name);
const game = () => [textsUntil('games'), ...textFiles('practice'), ...names()];

/** Players and servers can write anything in the font for texts; titles and stories are known. */
const stages: Record<keyof typeof fontFiles, Record<Exclude<FontPart, 'letters'>, () => string[]>> = {
  text: { first: login, more: game, rest: () => [] },
  title: {
    first: () => [...titlesUntil('more'), ...calls()],
    more: () => [...titlesUntil('games'), ...maps(), ...names()],
    rest: game,
  },
};

const range = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, i) => String.fromCharCode(from + i)).join('');
/** Names like Lü Bu and prices stand everywhere in English. */
const letters: Partial<Record<FontPart, string>> = { letters: `${range(0x20, 0x7f)}ü¥`, rest: range(0xa1, 0x250) };

const beyondLatin = /[^\0-\u024f]+/g;
/** The font for titles has filled what these enclose: they come from the other one. */
const spoilt = '徊蛔圃圄圊';

/** The characters of a part are in none before it, unless it completes itself. A whole font has all. */
export const charactersOf = remembered(
  (style: keyof typeof fontFiles, script: keyof typeof scripts, wanted?: FontPart): string => {
    const { write, everyday } = scripts[script];
    const found = new Set<string>();
    for (const part of ['letters', 'first', 'more', 'rest'] as const) {
      const before = new Set(found);
      const texts = part === 'letters' ? [] : stages[style][part]();
      for (const char of write(texts.flatMap((text) => text.match(beyondLatin) ?? []).join(' '))) found.add(char);
      for (const char of part === 'rest' && style === 'text' ? everyday() : signs) found.add(char);
      for (const char of letters[part] ?? '') found.add(char);
      if (style === 'title') for (const char of spoilt) found.delete(char);
      if (part === wanted) return [...found].filter((char) => !before.has(char)).join('');
    }
    return [...found].join('');
  },
);

const partOf = (style: keyof typeof fontFiles, characters: string) =>
  fontPart(new TrueType(readFileSync(fontFiles[style])), characters);

function pack(style: keyof typeof fontFiles, characters: string) {
  const font = typefaceOf([lettersOf(Uint8Array.from(partOf(style, characters)).buffer)], style);
  return new Promise<Uint8Array>((done, fail) => {
    const worker = new Worker(new URL('./subset.mjs', import.meta.url), { workerData: { font, characters } });
    worker.once('message', done).once('error', fail);
  });
}

const running = new Map<string, Promise<Uint8Array>>();

function made(name: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
  let work = running.get(name);
  if (!work) {
    work = cached(name, make, 'fonts').finally(() => running.delete(name));
    running.set(name, work);
  }
  return work;
}

/** As woff2, whatever the ending of the path that asked for it: a part of the font, or the whole. */
export function webFont(
  style: keyof typeof fontFiles,
  part?: FontPart,
  script: keyof typeof scripts = 'simplified',
): Promise<Uint8Array> {
  const characters = [...charactersOf(style, script, part)].sort().join('');
  return made(`${style} ${hash(characters)}`, () => pack(style, characters));
}

/** For apps, which take no packed fonts, and put the parts together themselves. */
export function appFont(
  style: keyof typeof fontFiles,
  part: FontPart,
  script: keyof typeof scripts = 'simplified',
): Promise<Uint8Array> {
  const characters = [...charactersOf(style, script, part)].sort().join('');
  return made(`${style} in apps ${hash(characters)}`, async () => partOf(style, characters));
}
