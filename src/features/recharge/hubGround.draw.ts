import { at, drawHero, drawPlace, type LightName, type PlaceName, picture } from '../../../art/draw';

/** What the pages of privileges stand on, 618 by 832: who invites there, and where his feet are. The page covers those. */
export const hubGround = (place: PlaceName, hero: string, light: LightName, foot: number) =>
  picture(618, 832, (width, height) =>
    [
      drawPlace(place, { width, height, light, seed: 7, horizon: 0.28 }),
      at(486, foot, drawHero(hero, { shadow: false }), 1.3),
    ].join(''),
  );
