// The workshop's counter: answers any resource path that the client asks for.

import type { FontPart } from '../src/engine/text/fonts';
import { atlas, ownSheet } from './atlas';
import { borrowedIn } from './borrowed';
import { bringAll, brought } from './features';
import { appFont, webFont } from './fonts';
import type { Paintable } from './paint';
import { rendered, renderedTight } from './render';
import { pictureOf } from './rules';
import { skeletonResource } from './skeletons';
import { soundResource } from './sounds';

export { atlas } from './atlas';
export { allFiles, isGuess } from './list';
export { fontFiles } from './paint';

await bringAll();

export interface Resource {
  /** The mime type. */
  type: string;
  bytes(): Promise<Uint8Array> | Uint8Array;
  /** A picture as AVIF, which takes less room and more time. */
  tight?(): Promise<Uint8Array>;
}

/**
 * Anything the client loads: pictures, atlases, fonts, skeletons, sounds, data. Unknown kinds of files give undefined. Atlases
 * hold what scenes name under their folder, so they need the skins of all scenes.
 */
export function resource(path: string, skins: readonly string[] = []): Resource | undefined {
  return (
    dataResource(path) ??
    skeletonResource(path) ??
    soundResource(path) ??
    sheetResource(path, skins) ??
    fontResource(path) ??
    pictureResource(path)
  );
}

const dataTypes: Readonly<Record<string, string>> = {
  bin: 'application/octet-stream',
  dat: 'application/octet-stream',
  xml: 'application/xml',
};

function dataResource(path: string): Resource | undefined {
  const make = brought.files.get(path);
  const ending = path.slice(path.lastIndexOf('.') + 1);
  return (
    make && {
      type: dataTypes[ending] ?? 'application/json',
      bytes() {
        const data = make();
        if (data instanceof Uint8Array) return data;
        return new TextEncoder().encode(typeof data === 'string' ? data : JSON.stringify(data));
      },
    }
  );
}

/** Players wait for these: the first picture, what all views share, the city, and the ground of each fight. */
const awaited =
  /^(assets\/image\/\w+\.jpg|res\/(map\/\d+\/bg\.|image\/com\/((common|grid|yunying\/main)\.sheet|main\/)))/;

/** Browsers go by what is in a file, so pictures of all endings are packed alike. */
const drawn = (path: string, draw: () => Paintable, isBehind = false): Resource => ({
  type: 'image/webp',
  bytes: () => rendered(draw()),
  tight: () => renderedTight(draw(), isBehind ? 'moving' : 'webp', awaited.test(path)),
});

function pictureResource(path: string): Resource | undefined {
  const picture = pictureOf(path);
  // Battles move before their grounds.
  return picture && drawn(path, picture.draw, path.startsWith('res/map/'));
}

const asJson = (value: unknown) => new TextEncoder().encode(JSON.stringify(value));

/** `res/image/com/shop.atlas` and its sheet, `res/image/com/shop.sheet.png`; and those that features bring as a whole. */
function sheetResource(path: string, skins: readonly string[]): Resource | undefined {
  const own = ownSheet(path.replace(/\.(atlas|sheet\.png)$/, ''));
  if (own) {
    const { draw, ...description } = own;
    return path.endsWith('.png') ? drawn(path, draw) : { type: 'application/json', bytes: () => asJson(description) };
  }
  const [, home, name, ending] = /^res\/image\/(com|cn|tw|en|vi|kr|ru)\/(.+)\.(atlas|sheet\.png)$/.exec(path) ?? [];
  if (!name) return undefined;
  const folder = home === 'com' ? name : `${home}/${name}`;
  const { draw, ...sheet } = atlas(folder, skins);
  if (ending === 'atlas') {
    const description = { ...sheet, frames: { ...sheet.frames, ...borrowedIn(folder) } };
    return { type: 'application/json', bytes: () => asJson(description) };
  }
  return drawn(path, draw);
}

function fontResource(path: string): Resource | undefined {
  if (!/\.(woff2|ttf)$/.test(path)) return undefined;
  const [, isForApps, name] = /\.(app-)?(letters|first|more|rest)\.\w+$/.exec(path) ?? [];
  const part = name as FontPart | undefined;
  const style = /title|fzy4jw/i.test(path) ? 'title' : 'text';
  const script = /TC-/.test(path) ? 'traditional' : 'simplified';
  if (isForApps && part) return { type: 'font/ttf', bytes: () => appFont(style, part, script) };
  return { type: 'font/woff2', bytes: () => webFont(style, part, script) };
}

/** At once, without drawing: layout needs it. */
export function pictureSize(path: string): { width: number; height: number } | undefined {
  const picture = pictureOf(path);
  return picture && { width: picture.width, height: picture.height };
}

/** The picture as SVG text. */
export const drawPicture = (path: string): string | undefined => pictureOf(path)?.draw();
