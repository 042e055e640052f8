// Backgrounds of any size: a place in a light.
import { choose, dice, hash } from '../svg';
import * as indoors from './indoors';
import type { LightName } from './lights';
import * as outdoors from './outdoors';
import type { Place, View } from './view';

export type { LightName } from './lights';

const places = { ...outdoors, ...indoors } satisfies Record<string, Place>;
export type PlaceName = keyof typeof places;
export const placeNames = Object.keys(places) as PlaceName[];

export const drawPlace = (name: PlaceName, view: View): string => places[name](view);

/** A light and a place for a name that says nothing about either. */
export function anywhere(name: string): { place: PlaceName; light: LightName } {
  const next = dice(hash(name));
  return {
    place: choose(['plain', 'camp', 'city', 'forest', 'river', 'mountain', 'hall', 'heaven'], next()),
    light: choose(['day', 'dawn', 'dusk', 'autumn', 'day'], next()),
  };
}
