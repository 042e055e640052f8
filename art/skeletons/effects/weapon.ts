import { divine } from '../../divine';
import { drawItem, iconOf } from '../../items';
import { type Weapon, weaponKinds } from '../../looks';
import { at, turn } from '../../svg';
import type { Rig } from '../rig';
import { halo, type Palette, palettes, star } from './kit';
import { breathe, figure, hover, loop, twinkle } from './moves';

/** From here on they are not items, but of the kinds that heroes carry. */
const CARRIED = 21900;
export const divineBody = (weapon: Weapon) => CARRIED + weaponKinds.indexOf(weapon);

/** One of each kind. */
export const weaponNumbers = [
  ...Array.from({ length: 8 }, (_, i) => iconOf('weapon', i)),
  ...weaponKinds.map(divineBody),
];

/** Something great that hovers in its own light, drawn around 0,0. */
export const shining = (drawing: string, palette: Palette = palettes.gold, radius = 74): Rig => ({
  ...figure(
    { thing: drawing, light: halo(palette, radius), spark: star(palette, radius / 5) },
    { animation: loop(2400, breathe('light'), hover('thing', radius / 5), twinkle('spark', 3, radius * 0.8)) },
  ),
  coarse: ['light'],
});

/** A divine weapon beside its hero. */
export function hoveringWeapon(number: number): Rig {
  const weapon = weaponKinds[number - CARRIED];
  if (!weapon) return shining(at(-75, -75, drawItem(number), 1.5));
  const { draw, light, lean } = divine[weapon];
  return shining(turn(lean || 20, at(0, 0, draw(), 0.5)), light);
}
