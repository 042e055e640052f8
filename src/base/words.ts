import type { LoadOptions } from '../engine/loader';
import { Lang, type LangPack, type LangPart } from './Lang';
import { ResLoader } from './ResLoader';

const firstWords = () => ResLoader.getRes<LangPack>(Lang.pathOf('first'));

/** Where parts of the player's words lie. Chinese needs none, and a publisher's language comes whole with the first one. */
export const wordFiles = (...parts: LangPart[]) =>
  Lang.checkChinese() ? [] : parts.filter((part) => part === 'first' || !firstWords()?.isWhole).map(Lang.pathOf);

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
  Lang.init({ lang: {}, svr: {} });
  loadWords(['first'], { priority: 0, patience: 'always', done });
}

export const isSpoken = () => Lang.checkChinese() || !!firstWords();
