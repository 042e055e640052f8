// A rule answers all paths that match: with a size at once, and with a drawing on demand.
import { svg } from '../svg';

export interface Size {
  width: number;
  height: number;
}
export interface Picture extends Size {
  draw(): string;
}

export type Language = 'cn' | 'tw' | 'en' | 'vi' | 'kr' | 'ru';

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
}

/** Its drawing fills the whole size, from 0,0. */
export const picture = (width: number, height: number, body: Drawing['body']): Drawing => ({ width, height, body });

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
