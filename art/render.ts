// SVG text to picture bytes, remembered on disk for as long as the drawing code stays the same.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { renderAsync } from '@resvg/resvg-js';

const here = dirname(fileURLToPath(import.meta.url));
const locate = createRequire(import.meta.url).resolve;

/** The two typefaces: 'Noto Sans SC' (Black) for controls and 'ZCOOL XiaoWei' for titles and story. */
export const fontFiles = {
  text: locate('@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf'),
  title: locate('@expo-google-fonts/zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf'),
} as const;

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
  const part = `${file}.${process.pid}.part`;
  writeFileSync(part, bytes);
  renameSync(part, file);
  return bytes;
}

/** Draws SVG text; loading the typefaces costs more than most drawings, so only texts do. */
export const rasterize = (svgText: string) =>
  renderAsync(svgText, {
    font: {
      loadSystemFonts: false,
      fontFiles: svgText.includes('<text') ? Object.values(fontFiles) : [],
      defaultFontFamily: 'Noto Sans SC',
    },
  });

const running = new Map<string, Promise<Uint8Array>>();

/** The same drawing is rendered once, whoever asks for it and whatever else has changed. */
export function rendered(drawing: string, type: 'png' | 'jpg' = 'png'): Promise<Uint8Array> {
  const key = `${type} ${drawing}`;
  let work = running.get(key);
  if (!work) {
    work = kept(key, async () => {
      const picture = await rasterize(drawing);
      if (type === 'png') return picture.asPng();
      const canvas = createCanvas(picture.width, picture.height);
      const pixels = new ImageData(new Uint8ClampedArray(picture.pixels), picture.width, picture.height);
      canvas.getContext('2d').putImageData(pixels, 0, 0);
      return canvas.encode('jpeg', 88);
    }).finally(() => running.delete(key));
    running.set(key, work);
  }
  return work;
}
