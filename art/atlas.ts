// Small pictures of one folder on one sheet.
import { cellPictures } from './cellPictures';
import { pictureOf } from './rules';
import { skins, sliceOf } from './skins';
import { at, svg } from './svg';

export interface Atlas {
  /** The sheet's file, beside the description. */
  image: string;
  width: number;
  height: number;
  /**
   * x, y, width, height and fixed margins by the path under the language's folder: "shop/btn_x.png". A picture may lie
   * on another file than the sheet.
   */
  frames: Record<string, [x: number, y: number, width: number, height: number, slice?: string, file?: string]>;
}

const GAP = 2;
const WIDEST = 2048;
/** Larger pictures load by themselves, unless every screen needs them. */
const LARGEST = 400;

/** What everybody needs, whether scenes name it or not. */
const always = [...Object.keys(skins), ...cellPictures];

/** The pictures of a folder ("shop", "cn/shop") among all that scenes name. */
function membersOf(folder: string, named: readonly string[]): string[] {
  const [, language = 'com', name = folder] = /^(cn|tw|en|vi|kr|ru)\/(.+)$/.exec(folder) ?? [];
  const own = [...named, ...always].flatMap((skin) => {
    const [, place, path] = /^(?:(cn)\/)?(.+\.png)$/.exec(skin) ?? [];
    return path && !!place === (language !== 'com') && path.slice(0, path.lastIndexOf('/')) === name ? [path] : [];
  });
  return [...new Set(own)];
}

/** Puts the pictures in rows, the highest first. */
export function atlas(folder: string, named: readonly string[]): Atlas & { draw(): string } {
  const home = /^(cn|tw|en|vi|kr|ru)\//.test(folder) ? folder.slice(0, 3) : 'com/';
  const pictures = membersOf(folder, named)
    .map((path) => ({ path, picture: pictureOf(`res/image/${home}${path}`)! }))
    .filter(({ path, picture }) => path in skins || Math.max(picture.width, picture.height) <= LARGEST)
    .sort((a, b) => b.picture.height - a.picture.height || (a.path < b.path ? -1 : 1));
  const area = pictures.reduce((sum, { picture }) => sum + (picture.width + GAP) * (picture.height + GAP), 0);
  const limit = Math.min(
    WIDEST,
    Math.max(...pictures.map(({ picture }) => picture.width), Math.ceil(Math.sqrt(area * 1.15))),
  );
  const frames: Atlas['frames'] = {};
  let [x, y, row, width] = [0, 0, 0, 1];
  for (const { path, picture } of pictures) {
    if (x + picture.width > limit) {
      x = 0;
      y += row + GAP;
      row = 0;
    }
    const slice = sliceOf(path);
    const place = [x, y, picture.width, picture.height] as const;
    frames[path] = slice ? [...place, slice] : [...place];
    x += picture.width + GAP;
    row = Math.max(row, picture.height);
    width = Math.max(width, x - GAP);
  }
  const height = Math.max(1, y + row);
  return {
    image: `${folder.slice(folder.lastIndexOf('/') + 1)}.sheet.png`,
    width,
    height,
    frames,
    draw: () =>
      svg(
        width,
        height,
        pictures.map(({ path, picture }) => at(frames[path]![0], frames[path]![1], picture.draw())).join(''),
      ),
  };
}
