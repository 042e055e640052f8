import { solid } from '../glyphs';
import { type IconName, icons, type KitSkin, skins } from '../skins';
import { at, svg } from '../svg';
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

/** A kit piece by its name under the picture folder; at another size than its own it is redrawn, not stretched. */
export function kitPicture(name: string) {
  if (name in skins) {
    const [width, height] = skins[name as KitSkin];
    return { width, height, draw: () => svg(width, height, pieces[name as KitSkin](width, height)) };
  }
  const icon = /^common\/icon_(\w+)\.png$/.exec(name)?.[1] as IconName | undefined;
  if (!icon || !(icon in icons)) return undefined;
  return {
    width: 72,
    height: 72,
    draw: () => svg(72, 72, at(4, 4, solid(icons[icon], 64, iconColours[icon] ?? '#f7e3b8'))),
  };
}
