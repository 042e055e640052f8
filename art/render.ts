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

/** What is drawn or played by which files: a change there makes the kept results old. */
const sources = {
  pictures: ['.', ['sounds', 'fonts']],
  skeletons: ['.', ['sounds', 'fonts']],
  fonts: ['fonts', []],
  sounds: ['sounds', []],
} as const;
export type Craft = keyof typeof sources;

const versions: Partial<Record<Craft, string>> = {};
function versionOf(craft: Craft): string {
  let version = versions[craft];
  if (!version) {
    const sum = createHash('sha1');
    const [start, others] = sources[craft];
    const read = (folder: string) => {
      for (const entry of readdirSync(folder, { withFileTypes: true }).sort((a, b) => (a.name < b.name ? -1 : 1))) {
        if (entry.isDirectory()) {
          if (!(others as readonly string[]).includes(entry.name)) read(join(folder, entry.name));
        } else if (!entry.name.endsWith('.test.ts')) sum.update(readFileSync(join(folder, entry.name)));
      }
    };
    read(join(here, start));
    version = sum.digest('hex').slice(0, 12);
    versions[craft] = version;
  }
  return version;
}

/** Keeps what `make` gives under this name until the code of its craft changes. */
export async function cached(
  name: string,
  make: () => Promise<Uint8Array> | Uint8Array,
  craft: Craft = 'pictures',
): Promise<Uint8Array> {
  const folder = join(here, '..', '.cache', 'art', versionOf(craft));
  const file = join(folder, createHash('sha1').update(name).digest('hex'));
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

/** PNG bytes, or JPEG for paths that end so. */
export function rendered(path: string, draw: () => string): Promise<Uint8Array> {
  let work = running.get(path);
  if (!work) {
    work = cached(path, async () => {
      const picture = await rasterize(draw());
      if (!path.endsWith('.jpg')) return picture.asPng();
      const canvas = createCanvas(picture.width, picture.height);
      const pixels = new ImageData(new Uint8ClampedArray(picture.pixels), picture.width, picture.height);
      canvas.getContext('2d').putImageData(pixels, 0, 0);
      return canvas.encode('jpeg', 88);
    }).finally(() => running.delete(path));
    running.set(path, work);
  }
  return work;
}
