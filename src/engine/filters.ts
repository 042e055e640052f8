import { ColorMatrixFilter } from 'pixi.js';

/** Four rows of five numbers; the fifth is an offset from 0 to 255. */
export type ColorMatrix = readonly number[];

export function colorFilter(matrix: ColorMatrix) {
  const filter = new ColorMatrixFilter({ resolution: 'inherit' });
  filter.matrix = matrix.map((value, i) =>
    i % 5 === 4 ? value / 255 : value,
  ) as unknown as ColorMatrixFilter['matrix'];
  return filter;
}

const once = <T>(make: () => T) => {
  let made: T | undefined;
  return () => {
    made ??= make();
    return made;
  };
};

const GREY = [0.3086, 0.6094, 0.082, 0, 0, 0.3086, 0.6094, 0.082, 0, 0, 0.3086, 0.6094, 0.082, 0, 0, 0, 0, 0, 1, 0];

/** One filter for all that is grey. */
export const greyFilter = once(() => colorFilter(GREY));
/** Every colour darker or lighter by so much. */
export const shade = (by: number) => colorFilter([1, 0, 0, 0, by, 0, 1, 0, 0, by, 0, 0, 1, 0, by, 0, 0, 0, 1, 0]);
