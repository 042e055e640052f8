import { solid } from '../glyphs';
import { type Drawing, picture } from '../rules/rule';
import { type IconName, icons, type KitSkin, skins } from '../skins';
import { at } from '../svg';
import { controls } from './controls';
import { frames } from './frames';
import { marks } from './marks';
import type { Draw } from './shapes';

const pieces: Record<KitSkin, Draw> = { ...frames, ...controls, ...marks };

/** Colours of the icons that are known by their colour; the rest is cream. */
const iconColours: Partial<Record<IconName, string>> = {
  coin: '#ffc93c',
  ingot: '#ffc93c',
  gem: '#5ec8f0',
  jade: '#5fcf9c',
  energy: '#ffd23c',
  fire: '#ff7a3c',
  food: '#f0c050',
  life: '#ef5a4a',
  heart: '#f0607a',
  attack: '#dfe6ee',
  defence: '#6fa8dc',
  speed: '#6fcf8a',
  crit: '#ff9a3c',
  exp: '#6fcf8a',
  potion: '#f0607a',
  soul: '#b58af0',
  vip: '#ffc93c',
  treasure: '#d99a4c',
  gift: '#ef6a50',
  flower: '#ff9ab8',
  tree: '#6fbf5a',
  water: '#5eb8f0',
  wood: '#c08a50',
  ore: '#9ab0c4',
  moon: '#ffe07a',
  sun: '#ffc93c',
  star: '#ffd23c',
  stars: '#ffd23c',
  medal: '#ffc93c',
  achievement: '#ffc93c',
  key: '#ffc93c',
  lantern: '#ef5a3c',
  dragon: '#5fbf8a',
};

/** A piece of the kit under another name; in another size it is drawn anew, not stretched. */
export const piece = (name: KitSkin, width: number = skins[name][0], height: number = skins[name][1]): Drawing =>
  picture(width, height, pieces[name]);

const icon = (name: IconName) =>
  picture(72, 72, () => at(4, 4, solid(icons[name], 64, iconColours[name] ?? '#f7e3b8')));

export function kitPicture(name: string): Drawing | undefined {
  if (name in skins) return piece(name as KitSkin);
  const sign = /^common\/icon_(\w+)\.png$/.exec(name)?.[1];
  return sign && sign in icons ? icon(sign as IconName) : undefined;
}
