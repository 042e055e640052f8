// What stands in and around the city: its layers, the signs of its menu, events on golden plates.
import {
  at,
  circle,
  cloud,
  down,
  each,
  fade,
  goldDown,
  type IconName,
  line,
  medallion,
  type Pictures,
  picture,
  piece,
  rect,
  sign,
  type ThingName,
  things,
} from '../../../art/draw';
import * as city from '../../../art/scenery/city';

const menu: Record<string, readonly [icon: IconName, colour: string]> = {
  city: ['city', '#f0785a'],
  dungeon: ['dungeon', '#9fb4cc'],
  guild: ['guild', '#e5533d'],
  campaign: ['campaign', '#dfe8f2'],
  bag: ['bag', '#d9a05c'],
  hero: ['hero', '#f3c24a'],
  pet: ['pet', '#ff9d52'],
};

type Event = readonly [thing: ThingName, colour: string, second: string, ground: string];
/** By the panel ids to which they lead; 0 for those that bear no picture. */
const events: Readonly<Record<number, Event>> = {
  0: ['wine', '#c8402f', '#ffc53a', '#3f7fb5'],
  42: ['pouch', '#c8402f', '#ffc53a', '#3f9c7f'],
  43: ['gift', '#d8432f', '#ffc53a', '#3f9c7f'],
  44: ['book', '#3f9c7f', '#ffc53a', '#b8452f'],
  45: ['pendant', '#5fc8a0', '#ffc53a', '#c8402f'],
  50: ['brilliant', '#5ec8f0', '#ffc53a', '#c8402f'],
  100: ['scroll', '#d8432f', '#ffc53a', '#3f7fb5'],
  107: ['helmet', '#8fa8c4', '#ffc53a', '#8a5cc0'],
  152: ['chest', '#d99a4c', '#ffc53a', '#8a5cc0'],
  260: ['bell', '#ffd45a', '#e2452a', '#3f9c7f'],
  288: ['shield', '#c8402f', '#ffc53a', '#3f7fb5'],
  293: ['ingot', '#ffc53a', '#ffc53a', '#8a5cc0'],
  304: ['ticket', '#ffc53a', '#c8402f', '#3f7fb5'],
  512: ['sword', '#dfe8f2', '#c8402f', '#3f7fb5'],
  3080: ['dragonRune', '#c8402f', '#ffc53a', '#553080'],
  3090: ['lantern', '#ef5a44', '#ffc53a', '#22527c'],
  3760: ['coins', '#ffc53a', '#ffd76c', '#b8452f'],
  3770: ['wheat', '#e8b84a', '#ffd76c', '#3f9c7f'],
  3780: ['lotus', '#ff9ab8', '#ffc53a', '#3f9c7f'],
  4010: ['fan', '#d8432f', '#ffc53a', '#3f9c7f'],
};

const event = ([thing, colour, second, ground]: Event) => medallion(things[thing](colour, second), ground);

/** Under the menu of the newer hall: glazed jade between gold and wood, with clouds. */
function newerGround(w: number, h: number): string {
  const wave = (x: number, y: number, size: number) => at(x, y, cloud('none', '#9fe0c4', 2.4), size);
  const clouds = Array.from({ length: 5 }, (_, i) => wave(i * 156 - 30, 62, 1.05) + wave(i * 156 + 56, 34, 0.8));
  return [
    rect(0, 0, w, 10, 0, down('#1a0d0600', '#1a0d0677')),
    rect(0, 10, w, h - 10, 0, down('#3f8f7c', '#24605a', '#173f40')),
    fade(0.26, clouds.join('')),
    rect(0, 10, w, 7, 0, goldDown, 'stroke="#4b2e0a" stroke-width="1.4"'),
    rect(0, 20, w, 2, 0, '#0d2a2a', 'opacity=".6"'),
    rect(0, h - 10, w, 10, 0, '#39201a'),
    rect(0, h - 11, w, 2.5, 0, goldDown),
  ].join('');
}

const layer = ([width, height]: readonly [number, number], draw: () => string) => picture(width, height, draw);
/** What has soft edges. */
const softLayer = (kind: Parameters<typeof city.soft>[0], size: readonly [number, number], draw: () => string) =>
  layer(city.softSize(kind, size), () => city.soft(kind, draw()));

export const pictures: Pictures = {
  'main/bg.jpg': layer(city.groundSize, city.drawCity),
  ...each('main/sky_*.jpg', ['dawn', 'day', 'dusk', 'night'] as const, (light) =>
    softLayer('sky', city.skySize, () => city.drawSky(light)),
  ),
  'main/hills_far.png': layer(city.farHillsSize, city.drawFarHills),
  'main/hills.png': layer(city.hillsSize, city.drawHills),
  'main/town.png': layer([city.citySize[0], city.skyline.height], city.drawSkyline),
  'main/front.png': softLayer('front', city.frontSize, city.drawFront),
  'main/lamps.png': softLayer('lamps', city.citySize, city.drawWindows),
  'main/glow.png': softLayer('glow', city.citySize, city.drawGlow),

  'main1/dongbu_bg.png': picture(720, 126, newerGround),
  ...each('menu/tab_*.png', Object.keys(menu), (name) => sign(...menu[name]!)),
  ...each('yunying/main/*.png', Object.keys(events), (id) => event(events[Number(id)]!)),

  // Hangs before a house; its name is written on it.
  'common/frame_title.png': picture(
    54,
    190,
    (_, high) =>
      `<path d="M27 2 V14" ${line(6)}/><path d="M6 14 H48 V${high - 22} L27 ${high - 6} L6 ${high - 22}z" fill="${goldDown}" ${line(3.6)}/><path d="M11 19 H43 V${high - 25} L27 ${high - 13} L11 ${high - 25}z" fill="${down('#fffaf0', '#f3e2bd')}" ${line(1.8, '#a8701e')}/>${circle(27, 12, 6, goldDown, line(2.8))}<path d="M27 ${high - 8} v6" ${line(4, '#c8402f')}/>`,
  ),
  // The same where words are written from side to side: over the door, and as long as they are
  'common/frame_board.png': picture(
    120,
    58,
    (wide, high) =>
      `${[26, wide - 26].map((x) => `<path d="M${x} 2 V14" ${line(5)}/>${circle(x, 9, 5, goldDown, line(2.6))}`).join('')}${rect(4, 13, wide - 8, high - 17, 10, goldDown, line(3.6))}${rect(9, 18, wide - 18, high - 27, 6, down('#fffaf0', '#f3e2bd'), line(1.8, '#a8701e'))}`,
  ),
  'common/frame_tishi.png': piece('common/dot.png'),
  'common/sai.png': picture(34, 34, () => circle(17, 17, 15, down('#f2664c', '#b32e1e'), line(2.4, '#fff3d0'))),
};
