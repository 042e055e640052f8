import { type LoadOptions, loader, type Wanted } from '../engine/loader';
import { Global } from './Global';
import { Lang } from './Lang';

/** The one road by which the client loads resources. */
export class ResLoader {
  static isInit = false;

  static init() {
    if (Global.GLOBAL_RESOURCE_HOST) loader.basePath = Global.GLOBAL_RESOURCE_HOST;
    if (ResLoader.isInit) return;
    ResLoader.isInit = true;
    loader.retryDelay = 2000;
    loader.retries = 3;
    loader.onLoose = (path) => Global.resource.add(path);
  }

  /**
   * Where the lists of files lie that this build has made, by their languages. When they are gone, a later build's do as well: what
   * fits is taken from there.
   */
  static takeLists(lists: Readonly<Record<string, string>>) {
    Lang.brought = Object.keys(lists);
    loader.listPaths = () => {
      const language = Lang.nearest(Lang.getAssetsLang());
      return [lists[language], `files.${language}.json`];
    };
  }

  /** Completes even if something is missing; `getRes` then gives nothing. */
  static load(wanted: string | readonly (string | Wanted)[], options?: LoadOptions) {
    loader.load(wanted, options);
  }

  /** Behind everything that somebody waits for. */
  static preLoad(wanted: string | readonly (string | Wanted)[], options?: LoadOptions) {
    loader.load(wanted, { ...options, priority: 4 });
  }

  static getRes<T>(url: string): T | undefined {
    return loader.get<T>(url);
  }

  /** It has not come yet, and is still asked for. */
  static isComing(url: string) {
    return loader.isComing(url);
  }

  /** Frees the texture; the picture loads itself again when it is shown. */
  static clearTextureRes(url: string) {
    loader.clearTexture(url);
  }

  static clearRes(url: string) {
    loader.clear(url);
  }

  static clearAndUnloadRes(url: string) {
    if (loader.has(url)) loader.clear(url);
    else loader.cancel(url);
  }
}
