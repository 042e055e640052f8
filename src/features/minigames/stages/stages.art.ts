/*
 * Draws the scenery, signs and found things of the board game in code, under the names by which
 * the panels ask for them. Small makers take colours, a place or a light, so both builds share the
 * same shapes and differ in what they pass in. The tables pictures and figures at the end tie each
 * name to its drawing. The floors take their size from FLOOR in tower.ts, which floorAt also
 * reckons with, so what is seen and what is hit agree.
 */
import {
  at,
  breathe,
  down,
  type Figures,
  figure,
  flag,
  halo,
  heroRig,
  house,
  hover,
  line,
  loop,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  rock,
  tent,
  things,
  tint,
  torch,
  tree,
  view,
} from '../../../../art/draw';
import { FLOOR } from './tower';

const HEIGHT = 1760;

/** A floor that juts out of a tower, with a railing; the wall that it hangs on is at the left. */
const floor = (stone: string, wood: string, isLeft: boolean) =>
  picture(FLOOR.width, FLOOR.height, (w, h) => {
    const body = [
      `<path d="M0 66 L0 ${h - 4} Q26 ${h - 10} 30 ${h - 34} Q34 82 92 70z" fill="${down(stone, tint(stone, -0.35))}" ${line(5)}/>`,
      rect(-12, 36, w + 4, 46, 10, down(tint(wood, 0.35), wood, tint(wood, -0.2)), line(5)),
      `<path d="M0 45 H${w - 18}" ${line(4, tint(wood, 0.5))}/>`,
      at(w - 38, 70, things.lantern('#e8432f', '#ffc53a'), 0.4),
    ].join('');
    // The right-hand floor is the left one mirrored. The scaling turns x into -x, which would lie
    // outside the picture, and the shift by w brings it back: 0 lands on 254 and 254 on 0.
    return isLeft ? body : `<g transform="translate(${w} 0) scale(-1 1)">${body}</g>`;
  });

/** Two towers, and a ravine between them. */
const ravine = (place: Parameters<typeof view>[0], light: 'dusk' | 'dawn', stone: string) => {
  const land = view(place, { light, height: HEIGHT, horizon: 0.5 });
  return picture(720, HEIGHT, (w, h, language) => {
    const tower = (x: number, width: number) => [
      rect(x, -20, width, h + 40, 0, down(tint(stone, 0.15), stone, tint(stone, -0.25)), line(6)),
      range(40)
        .map((i) => {
          // Forty courses of 46 reach to 1794, just past the height of 1760, so no bare wall is
          // left at the foot. The upright joint changes between 0.7 and 0.3 of the width from row
          // to row, which staggers the stones.
          const y = i * 46;
          return `<path d="M${x} ${y} h${width} M${x + (i % 2 ? 0.3 : 0.7) * width} ${y} v46" ${line(3, tint(stone, -0.3))} opacity=".6"/>`;
        })
        .join(''),
    ];
    // The left tower ends at 48 and the right one begins at 642. That fits the floors, which start
    // at FLOOR.left, 49, and end at FLOOR.right plus the width, 390 + 254 = 644. Move one and the
    // other has to follow. The outer parts of both towers lie beyond the picture.
    return [land.body(w, h, language), ...tower(-30, 78), ...tower(w - 78, 110)].join('');
  });
};

const way = (place: Parameters<typeof view>[0], light: 'autumn' | 'day') => {
  const land = view(place, {
    light,
    height: HEIGHT,
    horizon: 0.2,
    things: [
      [0.1, 0.2, tree(0.9, light === 'day' ? '#6fa552' : '#e8782c', 2)],
      [0.92, 0.3, tent('#c8402f')],
      [0.08, 0.5, tent('#3f7fb5')],
      [0.93, 0.62, rock(1.2)],
      [0.9, 0.84, tree(1.2, light === 'day' ? '#f3a6bf' : '#d8542f', 5)],
    ],
  });
  return picture(720, HEIGHT, (w, h, language) => {
    // One line is drawn three times, widest first: 46 dark, 34 light, then thin dashes. The dark
    // one shows as a border of 6 on either side, and in another order it would cover the rest.
    const path =
      'M150 1290 Q360 1270 560 1150 Q640 1050 390 1060 Q80 1010 330 890 Q640 860 560 800 Q460 700 190 670 Q240 590 400 540';
    return [
      land.body(w, h, language),
      `<path d="${path}" fill="none" ${line(46, '#8a6a44')} opacity=".5"/><path d="${path}" fill="none" ${line(34, '#f0d8a2')}/><path d="${path}" fill="none" ${line(4, '#b08a54')} stroke-dasharray="16 14"/>`,
    ].join('');
  });
};

/**
 * The order is that of painting: shadow, drawing, then the plate, which covers the foot of the
 * drawing and leaves a plain ground for the stage number.
 */
const sign = (drawing: string, colour: string) =>
  picture(120, 130, (w) =>
    [
      `<ellipse cx="${w / 2}" cy="96" rx="52" ry="16" fill="#2b1d1a" opacity=".3"/>`,
      drawing,
      rect(24, 94, w - 48, 32, 10, down(tint(colour, 0.2), colour), line(4)),
    ].join(''),
  );
const fort = house({ width: 120, floors: 1, storey: 50, roof: '#3f7f6c' });
const castle = house({ width: 150, floors: 3, storey: 44, taper: 30, lit: true });

const ending = (isWon: boolean) =>
  view(isWon ? 'city' : 'camp', {
    light: isWon ? 'dawn' : 'night',
    height: HEIGHT,
    things: isWon
      ? [
          [0.12, 0.5, flag('#c8402f')],
          [0.88, 0.5, flag('#c8402f')],
        ]
      : [[0.1, 0.4, torch(1.2)]],
  });

/** They stand on 0,0, and are shown at a fifth of their size. */
const found = (thing: string) => () =>
  figure(
    { light: at(0, -260, halo(palettes.gold, 300)), thing: at(-240, -500, thing, 4.8) },
    { animation: loop(2400, breathe('light'), hover('thing', 24)) },
  );

/**
 * The keys must be the very skins that looks.ts and ShenmoPanel name. Of each pair of floors, the
 * one ending in _2 hangs at the left and comes first in the floors of its look.
 */
export const pictures: Pictures = {
  'shenmo/bg1.jpg': way('plain', 'autumn'),
  'shenmo/bg_map.jpg': way('plain', 'day'),
  'shenmo/bg2.jpg': ravine('mountain', 'dusk', '#8a7a86'),
  'shenmo/bagb.jpg': ravine('river', 'dawn', '#9a8a6c'),
  'shenmo/taizi_2.png': floor('#8a7a86', '#a8452a', true),
  'shenmo/taizi_1.png': floor('#8a7a86', '#a8452a', false),
  'shenmo/taizi2_2.png': floor('#9a8a6c', '#3f7f6c', true),
  'shenmo/taizi2_1.png': floor('#9a8a6c', '#3f7f6c', false),
  'shenmo/bg_jianzhu1.png': sign(at(60, 96, fort, 0.72), '#8e2418'),
  'shenmo/bg_jianzhu2.png': sign(at(60, 96, castle, 0.62), '#8e2418'),
  'shenmo/passed.png': sign(at(52, 98, flag('#3f9c7f', '', 110), 0.8), '#2f7a5c'),
  'shenmo/won.jpg': ending(true),
  'shenmo/lost.jpg': ending(false),
};

/**
 * Each entry is a function, so a figure is put together when it is asked for, not on load.
 */
export const figures: Figures = {
  'hero/605010': () => heroRig('605010'),
  50002: found(things.wine('#e8432f', '#ffc53a')),
  50003: found(things.sword('#c8402f', '#ffc53a')),
  50004: found(things.shield('#3f7fb5', '#ffc53a')),
  50005: found(things.bun('#ffe6cc', '#d89a6a')),
  50006: found(things.hammer('#8d857b', '#ffc53a')),
};
