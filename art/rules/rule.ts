// A rule answers all paths that match: with a size at once, and with a drawing on demand.
import type { Rig } from '../skeletons/rig';
import { svg } from '../svg';

export interface Size {
  width: number;
  height: number;
}
export interface Picture extends Size {
  draw(): string;
}

/** Each has a folder for pictures with words on them. */
export const languages = ['cn', 'tw', 'en', 'vi', 'kr', 'ru'] as const;
export type Language = (typeof languages)[number];

export interface Wanted {
  /** Under the folder of pictures, without its ending: "grid/camp3". */
  name: string;
  /** Of the folder; pictures for all languages count as Chinese. */
  language: Language;
  photo: boolean;
  /** The last number in the name, or 0. */
  number: number;
}

/** A picture that a feature brings along. */
export interface Drawing extends Size {
  body(width: number, height: number, language: Language): string;
  /** Who stands there, alive: `res/spine/host/` has the figure under the picture's name. */
  host?: () => Rig;
}

/** Its drawing fills the whole size, from 0,0. */
export const picture = (width: number, height: number, body: Drawing['body']): Drawing => ({ width, height, body });

export const drawn = ({ width, height, body }: Drawing, language: Language): Picture => ({
  width,
  height,
  draw: () => svg(width, height, body(width, height, language)),
});

type Draw = (size: Size, found: string[], wanted: Wanted) => string;
export type Rule = (wanted: Wanted) => Picture | undefined;

/** `size` may depend on what the pattern found. */
export const rule =
  (
    match: RegExp,
    size: readonly [number, number] | ((found: string[], wanted: Wanted) => readonly [number, number]),
    draw: Draw,
  ): Rule =>
  (wanted) => {
    const found = match.exec(wanted.name);
    if (!found) return undefined;
    const [width, height] = typeof size === 'function' ? size(found, wanted) : size;
    return { width, height, draw: () => svg(width, height, draw({ width, height }, found, wanted)) };
  };

export function wantedOf(path: string): Wanted | undefined {
  const [, name, ending] =
    /^(.*)\.(png|jpg)$/.exec(path.replace(/^(?:res\/|assets\/)?image\/|^res\/|^assets\//, '')) ?? [];
  if (!name) return undefined;
  const [, language, rest] = /^(com|cn|tw|en|vi|kr|ru)\/(.*)$/.exec(name) ?? ['', 'com', name];
  return {
    name: rest!,
    language: language === 'com' ? 'cn' : (language as Language),
    photo: ending === 'jpg',
    number: Number(/(\d+)\D*$/.exec(rest!)?.[1] ?? 0),
  };
}

/** Pictures that differ by one word, and servers choose freely among them. */
export interface Family {
  /** Those that there are, by the names that scenes use. */
  names: readonly string[];
  answer(name: string): Drawing | undefined;
}

/** `family('head/*.png', [101001, 101002], (body) => picture(...))` draws any other head as well. */
export function family(name: string, known: readonly (string | number)[], make: (word: string) => Drawing): Family {
  const [before, after] = name.split('*') as [string, string];
  return {
    names: known.map((word) => before + word + after),
    answer(wanted) {
      const word = wanted.slice(before.length, -after.length);
      return word && !word.includes('/') && wanted === before + word + after ? make(word) : undefined;
    },
  };
}
