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

function written(more: string): string {
  const found = new Set(signs + more);
  for (let code = 0x20; code < 0x250; code++) if (code < 0x7f || code > 0xa0) found.add(String.fromCharCode(code));
  for (const folder of ['src', 'practice', 'art']) {
    for (const file of readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })) {
      if (!/\.(ts|json)$/.test(file)) continue;
      for (const char of readFileSync(join(root, folder, file), 'utf8')) if (char > '\u024f') found.add(char);
    }
  }
  return [...found].sort().join('');
}

const pack = (file: string, characters: string) =>
  new Promise<Uint8Array>((done, fail) => {
    const worker = new Worker(new URL('./subset.mjs', import.meta.url), { workerData: { file, characters } });
    worker.once('message', done).once('error', fail);
  });

const running = new Map<string, Promise<Uint8Array>>();

/**
 * As woff2, whatever the ending of the path that asked for it. Players and servers can write anything in the font for
 * texts; titles and stories are known.
 */
export function webFont(style: keyof typeof fontFiles): Promise<Uint8Array> {
  const characters = written(style === 'text' ? everyday() : '');
  const name = `${style} ${hash(characters)}`;
  let work = running.get(name);
  if (!work) {
    work = cached(name, () => pack(fontFiles[style], characters), 'fonts').finally(() => running.delete(name));
    running.set(name, work);
  }
  return work;
}
