import type { LoadOptions } from '../engine/loader';
import { Lang, type LangPack, type LangPart } from './Lang';
import { ResLoader } from './ResLoader';

/** Where parts of the player's words lie. Chinese needs none. */
export const wordFiles = (...parts: LangPart[]) => (Lang.checkChinese() ? [] : parts.map(Lang.pathOf));

/** Brings parts of the player's words. What has come by the time of `done` is spoken. */
export function loadWords(parts: readonly LangPart[], options: LoadOptions) {
  const files = wordFiles(...parts);
  const done = () => {
    for (const file of files) Lang.add(ResLoader.getRes<LangPack>(file));
    options.done?.();
  };
  ResLoader.load(files, { ...options, done });
}

/** The first ones, before all else: the loading screen speaks the player's language. */
export function loadLanguage(done: () => void) {
  const options = { priority: 0, patience: 'always' } as const;
  const whole = () => {
    Lang.init(ResLoader.getRes<LangPack>(Lang.packPath));
    done();
  };
  Lang.init({ lang: {}, svr: {} });
  loadWords(['first'], {
    ...options,
    // Publishers may bring a language in one piece.
    done: () => (isSpoken() ? done() : ResLoader.load(Lang.packPath, { ...options, done: whole })),
  });
}

export const isSpoken = () =>
  Lang.checkChinese() || [Lang.pathOf('first'), Lang.packPath].some((path) => ResLoader.getRes(path));
