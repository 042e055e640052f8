import { Lang } from '../base/Lang';
import { ResLoader } from '../base/ResLoader';
import type { Wanted } from '../engine/loader';
import type { Part, SceneFile } from '../engine/scene';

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
  if (ending === 'jpg' || ending === 'png') return { url: ownLanguage(entry), type: 'image' };
  if (ending === 'sk') return { url: entry, type: 'bytes' };
  return { url: entry };
}

/** A scene's pictures with text on them, in the player's language. */
export function dealWithJson<P extends Part>(part: P): P {
  if (Lang.checkChinese()) return part;
  const props = { ...part.props };
  for (const key of ['skin', 'skinOn', 'texture']) {
    const path = props[key];
    if (typeof path === 'string') props[key] = ownLanguage(path);
  }
  return { ...part, props, child: part.child.map(dealWithJson) };
}

/** Loads files and what scenes among them name: the scenes of their widgets and the atlases of their pictures. */
export function loadFiles(entries: readonly string[], done: () => void) {
  const wanted = entries.map(resourceOf);
  ResLoader.load(wanted, {
    priority: 0,
    done: () => {
      const more = wanted
        .flatMap(({ url }) => ResLoader.getRes<Partial<SceneFile>>(url)?.loadList ?? [])
        .filter((entry) => !ResLoader.getRes(resourceOf(entry).url) && !entries.includes(entry));
      if (more.length) loadFiles(more, done);
      else done();
    },
  });
}
