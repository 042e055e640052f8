import { drawItem, iconOf } from '../../items';
import { at } from '../../svg';
import type { Rig } from '../rig';
import { halo, type Palette, palettes, star } from './kit';
import { breathe, figure, hover, loop, twinkle } from './moves';

/** One of each kind. */
export const weaponNumbers = Array.from({ length: 8 }, (_, i) => iconOf('weapon', i));

/** Something great that hovers in its own light, drawn around 0,0. */
export const shining = (drawing: string, palette: Palette = palettes.gold, radius = 74): Rig =>
  figure(
    { thing: drawing, light: halo(palette, radius), spark: star(palette, radius / 5) },
    { animation: loop(2400, breathe('light'), hover('thing', radius / 5), twinkle('spark', 3, radius * 0.8)) },
  );

/** A divine weapon beside its hero. Its number is the one of its item. */
export const hoveringWeapon = (item: number): Rig => shining(at(-75, -75, drawItem(item), 1.5));
