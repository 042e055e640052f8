// What surrounds the maps of the battlefield, and what its dialogs show.
import {
  badge,
  banner,
  breathe,
  circle,
  type Figures,
  figure,
  glow,
  heroRing,
  heroSign,
  hoop,
  loop,
  mapLight,
  medallion,
  type Pictures,
  palettes,
  rise,
  spark,
  things,
  view,
  weather,
} from '../../../art/draw';

/**
 * The size of the three small map pictures, the same as that of the thumb on the map cards of the
 * main panel.
 */
const thumb = { width: 96, height: 96 };
/**
 * Shared by the two banners with a hero in front.
 */
const wide = { width: 600, height: 220 };

/**
 * Each path is tied to the drawing that stands for it. The three shades and the three small maps
 * go in pairs by number, 11 to 13, so a new map would want one of each.
 */
export const pictures: Pictures = {
  'battlefield/iconzuobiaodian.png': heroSign,
  'battlefield/ring.png': heroRing,
  'battlefield/shade11.png': mapLight('#fff0a8', '#5a3a12'),
  'battlefield/shade12.png': mapLight('#8fa8ff', '#0c1030'),
  'battlefield/shade13.png': mapLight('#d8ffb8', '#06281e'),
  'battlefield/map11.png': banner('farm', { ...thumb, light: 'day', seed: 3 }),
  'battlefield/map12.png': banner('river', { ...thumb, light: 'night', seed: 5 }),
  'battlefield/map13.png': banner('forest', { ...thumb, light: 'dusk', seed: 2 }),
  'battlefield/foes.jpg': banner('camp', { width: 588, height: 230, light: 'dusk', seed: 8 }),
  'cn/battlefield/dzc_kesuzhan.png': badge(['可速战', 'Sweep'], 92, 40),
  'battlefield/dzc_banner_zcjl01.png': banner('camp', { ...wide, light: 'fire', hero: '张辽' }),
  'battlefield/dzc_banner_zcbk02.png': banner('treasure', { ...wide, light: 'dusk', hero: '孙策' }),
  'battlefield/shrine.jpg': view('hall', { width: 632, height: 232, light: 'dusk', seed: 4 }),
  'yunying/main/6010.png': medallion(things.soul('#ff8a3a', '#ffc53a'), '#5a6a3a'),
};

/**
 * Each entry is a function, so its markup is put together only when it is called. The first lies
 * flat on the ground: its hoop of radius 150 is squashed to half its height, 150 by 75, in the
 * same proportion as the light of 190 by 95 beneath it. The two bright dots sit at 150 and -150,
 * right on the hoop, and are squashed along with it.
 */
export const figures: Figures = {
  /** Around the feet of leaders. */
  '900510': () =>
    figure(
      {
        light: `<ellipse rx="190" ry="95" fill="${glow('#ffd98a99', '#ff7a3a66', '#ff5a2a00')}"/>`,
        ring: `<g transform="scale(1 .5)">${hoop(palettes.fire, 150, 12)}${circle(150, 0, 18, '#fff3c4')}${circle(-150, 0, 18, '#fff3c4')}</g>`,
        spark: spark(palettes.fire, 22),
      },
      { animation: loop(2400, breathe('light'), breathe('ring'), rise('spark', 7, 150, 260)) },
      0.5,
    ),
  /** Fireflies in the jungle. */
  'battlefield/glow': () =>
    weather(
      {
        fly: `<circle r="12" fill="${glow('#f8ffc8', '#c8ff7a88', '#9aff5a00')}"/>`,
        leaf: `<circle r="7" fill="${glow('#ffffff', '#d8ffb8aa', '#b8ffa800')}"/>`,
      },
      22,
      16_000,
      { x: 260, y: -1560 },
      0,
    ),
};
