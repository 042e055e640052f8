// The two typefaces for the browser: only the characters that the game can show.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { fontFiles } from '../paint';
import { cached } from '../render';
import { hash } from '../svg';

const root = fileURLToPath(new URL('../..', import.meta.url));

/** The 3,755 everyday characters: the first level of the national standard, row by row. */
function everyday(): string {
  const bytes: number[] = [];
  for (let row = 0xb0; row <= 0xd7; row++) {
    for (let column = 0xa1; column <= (row === 0xd7 ? 0xf9 : 0xfe); column++) bytes.push(row, column);
  }
  return new TextDecoder('gb18030').decode(new Uint8Array(bytes));
}

const signs = '　、。〈〉《》「」『』【】〔〕〖〗〜！（），．：；？［］｛｝￥·—‘’“”…※→←↑↓∞×÷±≥≤★☆●○◆◇■□▲▼①②③④⑤⑥⑦⑧⑨⑩';

const textFiles = (folder: string) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(ts|json)$/.test(file))
    .map((file) => readFileSync(join(root, folder, file), 'utf8'));

/** Latin letters, up to a character, and all others that stand in these texts. */
function charactersOf(last: string, texts: string[]): string {
  const found = new Set(signs);
  for (let code = 0x20; code <= last.charCodeAt(0); code++) found.add(String.fromCharCode(code));
  for (const text of texts) for (const char of text) if (char > '\u024f') found.add(char);
  return [...found]
    .filter((char) => char < '\u007f' || char > '\u00a0')
    .sort()
    .join('');
}

const all = () => ['src', 'practice', 'art'].flatMap(textFiles);
/** What the login can show: its own texts, those that can come up anywhere, and those of its service. */
const login = () => ['src/boot', 'src/uikit', 'src/net', 'practice/servers'].flatMap(textFiles);
/** What scenes have in their title, and what is called out in a fight. */
const titles = () => [
  ...textFiles('src').flatMap(
    (code) => code.match(/\b(?:dialog|page|storyTitle)\(\s*(?:\{[^}]*?text: )?'[^']+'/g) ?? [],
  ),
  ...textFiles('practice/fight').flatMap((code) => code.match(/\bname: '[^']+'/g) ?? []),
];

/** Players and servers can write anything in the font for texts; titles and stories are known. */
const characters = {
  text: { first: () => charactersOf('~', login()), whole: () => charactersOf('\u024f', [everyday(), ...all()]) },
  title: { first: () => charactersOf('~', titles()), whole: () => charactersOf('\u024f', all()) },
};

const pack = (file: string, characters: string) =>
  new Promise<Uint8Array>((done, fail) => {
    const worker = new Worker(new URL('./subset.mjs', import.meta.url), { workerData: { file, characters } });
    worker.once('message', done).once('error', fail);
  });

const running = new Map<string, Promise<Uint8Array>>();

/** As woff2, whatever the ending of the path that asked for it. The first part has what is seen before all else. */
export function webFont(style: keyof typeof fontFiles, part: 'first' | 'whole'): Promise<Uint8Array> {
  const wanted = characters[style][part]();
  const name = `${style} ${hash(wanted)}`;
  let work = running.get(name);
  if (!work) {
    work = cached(name, () => pack(fontFiles[style], wanted), 'fonts').finally(() => running.delete(name));
    running.set(name, work);
  }
  return work;
}
