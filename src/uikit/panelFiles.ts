import { Lang } from '../base/Lang';
import { ResLoader } from '../base/ResLoader';
import type { AnimationFile } from '../engine/controls/FrameClip';
import type { Patience, Wanted } from '../engine/loader';
import { pictureAt } from '../engine/pictures';
import type { Part, SceneFile } from '../engine/scene';
import { skinPath } from '../engine/skinPath';
import { FontManager } from './FontManager';

/** The file of a scene, by the path that it was written under. */
export const sceneFile = (path: string) => `res/image/com/config/${path}.json`;

/** What stands under "cn/" lies in a folder for every language. */
const ownLanguage = (path: string) => path.replace('cn/', `${Lang.getAssetsLang()}/`);

/**
 * What an entry of a panel's resource list stands for: an atlas by its folder ("shop", "cn/bag"), or a file by its path.
 */
export function resourceOf(entry: string): Wanted {
  const ending = entry.split('.')[1];
  if (!ending || ending === 'atlas') {
    const folder = ending ? entry.slice(0, -'.atlas'.length) : entry;
    const path = folder.includes('cn/') ? ownLanguage(folder) : `com/${folder}`;
    return { url: `res/image/${path}.atlas`, type: 'atlas' };
  }
  if (ending === 'scene') return { url: sceneFile(entry.slice(0, -'.scene'.length)), type: 'json' };
  if (ending === 'jpg' || ending === 'png') return { url: ownLanguage(skinPath(entry)), type: 'image' };
  if (ending === 'sk') return { url: entry, type: 'bytes' };
  return { url: entry };
}

/** Under which names the parts of scenes have pictures. */
const skinProps = ['skin', 'skinOn', 'texture'];

/** A scene's pictures with text on them, in the player's language. */
export function dealWithJson<P extends Part>(part: P): P {
  if (Lang.checkChinese()) return part;
  const props = { ...part.props };
  for (const key of skinProps) {
    const path = props[key];
    if (typeof path === 'string') props[key] = ownLanguage(path);
  }
  return { ...part, props, child: part.child.map(dealWithJson) };
}

/** What every view counts on. */
export const COMMON_SHEET = 'res/image/com/common.atlas';

/**
 * Loads files and what scenes and animations among them name: the scenes of widgets, the atlases of pictures, and then the
 * pictures that lie on none. What is built afterwards appears whole.
 */
export function loadFiles(entries: readonly string[], done: () => void, patience?: Patience) {
  const wanted = entries.map(resourceOf);
  // Only when the sheets are there is it known which pictures are files of their own.
  const loose = wanted.filter(({ type }) => type === 'image');
  const others = wanted.filter(({ type }) => type !== 'image');
  const options = { priority: 0, patience } as const;
  const takeScenes = () => {
    const scenes = others.flatMap(({ url }) => {
      const file = ResLoader.getRes<Partial<SceneFile>>(url);
      return file?.child && file.loadList ? (file as SceneFile) : [];
    });
    const more = scenes
      .flatMap(({ loadList }) => loadList)
      .filter((entry) => !ResLoader.getRes(resourceOf(entry).url) && !entries.includes(entry));
    const named = [
      ...scenes.flatMap((scene) => seenIn(dealWithJson<Part>(scene))),
      ...others.flatMap(({ url }) => framesOf(url)),
    ];
    const [common, own] = [true, false].map((isCommon) =>
      named.filter(({ url }) => url.startsWith('res/image/com/common/') === isCommon),
    );
    const takePictures = () =>
      together(done, [
        (ready) => ResLoader.load([...loose, ...own], { ...options, done: ready }),
        (ready) =>
          ResLoader.load(COMMON_SHEET, { ...options, done: () => ResLoader.load(common, { ...options, done: ready }) }),
      ]);
    if (more.length) loadFiles(more, takePictures, patience);
    else takePictures();
  };
  ResLoader.load(others, { ...options, done: takeScenes });
}

/** Whether all of that has come that `loadFiles` brings. Only a font has others to stand in for it. */
export const areHere = (entries: readonly string[]): boolean =>
  entries.map(resourceOf).every((wanted) => {
    if (!isHere(wanted) || !framesOf(wanted.url).every(isHere)) return false;
    const file = ResLoader.getRes<Partial<SceneFile>>(wanted.url);
    if (!file?.child || !file.loadList) return true;
    return areHere(file.loadList) && seenIn(dealWithJson<Part>(file as SceneFile)).every(isHere);
  });

const isHere = ({ url, type }: Wanted) =>
  type === 'font' || (/\.(png|jpg)$/.test(url) ? pictureAt(url).ready : !!ResLoader.getRes(url));

/** Runs `done` when each of them has called back. */
function together(done: () => void, parts: readonly ((ready: () => void) => void)[]) {
  let left = parts.length;
  for (const part of parts) part(() => --left || done());
}

/** The pictures of an animation. */
const framesOf = (url: string): Wanted[] =>
  url.endsWith('.ani')
    ? (ResLoader.getRes<Partial<AnimationFile>>(url)?.frames ?? []).map((skin) => ({ url: skinPath(skin) }))
    : [];

/** The pictures and fonts that its parts show. */
const seenIn = ({ props, child }: Part): Wanted[] => [
  ...skinProps
    .flatMap((key) => String(props[key] ?? '').split(','))
    .filter((path) => /\.(png|jpg)$/.test(path))
    .map((path) => ({ url: skinPath(path) })),
  ...(props.font === 'title' ? FontManager.titles() : []),
  ...child.flatMap(seenIn),
];
