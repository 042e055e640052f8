// SVG text to picture bytes, remembered on disk for as long as the drawing code stays the same.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path/posix';
import { threadId } from 'node:worker_threads';
import { fileAt } from '../tools/project';
import { type Paintable, paint, type WebPicture } from './paint';

const here = fileAt('.', import.meta.url);

/** Where sounds are synthesised and fonts packed: a change there makes the kept results old. */
export type Craft = 'sounds' | 'fonts';

const versions: Partial<Record<Craft, string>> = {};
function versionOf(craft: Craft): string {
  let version = versions[craft];
  if (!version) {
    const folder = join(here, craft);
    const files = readdirSync(folder).filter((name) => !name.endsWith('.test.ts'));
    const sum = createHash('sha1');
    for (const name of files.sort()) sum.update(readFileSync(join(folder, name)));
    version = sum.digest('hex').slice(0, 12);
    versions[craft] = version;
  }
  return version;
}

/** Keeps what `make` gives for as long as the code of its craft stays the same. */
export const cached = (name: string, make: () => Promise<Uint8Array> | Uint8Array, craft: Craft) =>
  kept(`${craft} ${versionOf(craft)} ${name}`, make);

/** The key says all that the result depends on. */
async function kept(key: string, make: () => Promise<Uint8Array> | Uint8Array): Promise<Uint8Array> {
  const folder = join(here, '..', '.cache', 'art');
  const file = join(folder, createHash('sha1').update(key).digest('hex'));
  if (existsSync(file)) return readFileSync(file);
  const bytes = await make();
  mkdirSync(folder, { recursive: true });
  const part = `${file}.${process.pid}-${threadId}.part`;
  writeFileSync(part, bytes);
  renameSync(part, file);
  return bytes;
}

const running = new Map<string, Promise<Uint8Array>>();
/** How pictures are packed. */
const packing = createHash('sha1')
  .update(readFileSync(join(here, 'painter.mjs')))
  .digest('hex');

/** The same drawing is rendered once, whoever asks for it and whatever else has changed. */
export function rendered(drawing: Paintable, type: WebPicture = 'webp'): Promise<Uint8Array> {
  const key = `${packing} ${type} ${typeof drawing === 'string' ? drawing : JSON.stringify(drawing)}`;
  let work = running.get(key);
  if (!work) {
    work = kept(key, async () => (await paint(drawing, type)).bytes).finally(() => running.delete(key));
    running.set(key, work);
  }
  return work;
}

/** Chosen so that it looks at least as good as the usual packing. Both know a colour for every four pixels. */
const tight = {
  webp: { quality: 55, alphaQuality: 45, speed: 7, chromaSubsampling: 2 },
  /** Each fight waits for a dozen of them. */
  moving: { quality: 48, alphaQuality: 34, speed: 4, chromaSubsampling: 2 },
  /** With ornaments that hardly show. There are few, and everybody waits for them: they take several times as long. */
  sheet: { quality: 58, alphaQuality: 48, speed: 5, chromaSubsampling: 2 },
};

/** Finds the same look in fewer bytes, in several times as long. */
const PATIENT = 3;

/** The same drawing in a third less room, for browsers that can read it. */
export function renderedTight(drawing: Paintable, type: WebPicture = 'webp', isPatient = false): Promise<Uint8Array> {
  const [text, usual] = typeof drawing === 'string' ? [drawing, tight[type]] : [JSON.stringify(drawing), tight.sheet];
  const packing = isPatient ? { ...usual, speed: PATIENT } : usual;
  return kept(`${JSON.stringify(packing)} ${text}`, async () => (await paint(drawing, packing)).bytes);
}
