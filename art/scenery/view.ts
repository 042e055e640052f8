// What all places have in common: how a view of them is described, and where things stand in it.
import type { Tone } from '../kit/shapes';
import { at } from '../svg';
import type { LightName } from './lights';

/** What stands somewhere: from 0 at the left to 1 at the right, from 0 at the horizon to 1 at the lower edge. */
export type Standing = readonly [x: number, depth: number, drawing: string, size?: number];

export interface View {
  width: number;
  height: number;
  /** Share of the height at which the ground begins. */
  horizon?: number;
  light: LightName;
  /** The same number gives the same picture. */
  seed: number;
  /** Of columns, carpets and banners, where there are any. */
  tone?: Exclude<Tone, 'grey'>;
}
export type Place = (view: View) => string;

/** Things that are nearer are lower, larger, and before the others. */
export function stand({ width, height, horizon = 0.42 }: View, things: readonly Standing[]): string {
  const ground = height * horizon;
  const scale = height / 1280;
  return things
    .toSorted((a, b) => a[1] - b[1])
    .map(([x, depth, drawing, size = 1]) =>
      at(width * x, ground + (height - ground) * depth, drawing, scale * (0.7 + depth) * size),
    )
    .join('');
}
