/*
 * Draws the pictures of the two altars, of the gifts laid before them and of the blessings they
 * give, all as SVG markup put together from strings. Each scene is a list of parts joined in
 * order, and what comes later in the list covers what came before. The two lists of gifts and
 * signs are spread over both altars by index, and those indexes, counted from one, become the file
 * names in the exported table.
 */
import {
  at,
  ball,
  carved,
  circle,
  down,
  drawHero,
  glow,
  icons,
  lantern,
  line,
  medallion,
  type Pictures,
  picture,
  range,
  solid,
  things,
} from '../../../../art/draw';
import { shore, willow } from '../shore.draw';

/** Steps of stone, and who is honoured on them. */
const shrine = (stone: string, god: string, light: string, left: string, right: string) =>
  picture(612, 290, (w, h) =>
    [
      shore(w, h, god.length * 7),
      at(30, h + 10, willow(1.2, 3)),
      at(w - 26, h + 10, willow(1.2, 8)),
      circle(w / 2, 130, 140, glow(`${light}dd`, `${light}55`, `${light}00`)),
      range(3)
        .map((i) => {
          // Half the width of a step, so the three reach 210, 168 and 126 to either side of the
          // middle. Each is 26 high but rises only 24 above the last, so neighbours overlap by 2
          // and no gap shows.
          const wide = 210 - i * 42;
          return `<path d="M${w / 2 - wide} ${h + 6 - i * 24} V${h - 20 - i * 24} H${w / 2 + wide} V${h + 6 - i * 24}z" fill="${down('#f0ead8', '#b8b09c')}" ${line(4)}/>`;
        })
        .join(''),
      at(w / 2, h - 66, carved(stone, drawHero(god, { shadow: false })), 0.76),
      ...[left, right].map((thing, i) => at(w / 2 - 46 + (i ? 142 : -142), h - 108, thing, 0.9)),
      ...[-196, 196].map((x) => at(w / 2 + x, 70, lantern(1.1))),
    ].join(''),
  );

/** A bronze bowl with what is burnt in it. */
const censer = `<path d="M34 84 L26 102 M66 84 L74 102" ${line(11)}/><path d="M34 84 L26 102 M66 84 L74 102" ${line(4, '#3f7f6a')}/><path d="M8 44 H92 Q90 84 66 90 H34 Q10 84 8 44z" fill="${down('#7fb8a0', '#3f7f6a')}" ${line(5)}/><path d="M4 36 H96 V48 H4z" fill="${ball('#a8dcc4', '#5fa088', '#3f7f6a')}" ${line(4)}/><path d="M34 34 V4 M50 34 V-6 M66 34 V4" ${line(4, '#c8402f')}/>${[34, 50, 66].map((x, i) => circle(x, i === 1 ? -8 : 2, 4, '#ffb04a')).join('')}`;

/** What is given at both altars, from a jar of wine to gold. */
const gifts = [things.wine('#e8dcc0', ''), things.bun('#ffe9c8', ''), things.ingot('#ffc53a')];
/**
 * The glow comes first, then the covered table, then the gift, which has to stand on both.
 */
const offering = (thing: string, cloth: string) =>
  picture(140, 120, () =>
    [
      circle(70, 60, 56, glow('#fff6d8', '#fff0c088', '#fff0c000')),
      `<path d="M16 88 H124 L112 112 H28z" fill="${down(cloth, '#7a2418')}" ${line(4)}/><ellipse cx="70" cy="88" rx="54" ry="12" fill="#ffe9b8" ${line(4)}/>`,
      at(28, 4, thing, 0.84),
    ].join(''),
  );

const blessings = [
  ['shield', 'food', 'sail'],
  ['attack', 'treasure', 'war'],
] as const;
/**
 * By altar: the cloth under its gifts and the ground of its blessings.
 */
const tones = ['#3f8fa0', '#c8602f'];

/**
 * The second altar with the third gift gives ship/offering_2_3.png, an ingot on the second tone;
 * its first sign, attack, becomes ship/blessing_2_1.png.
 */
export const pictures: Pictures = {
  'ship/altar_2.jpg': shrine('#a8d8e0', '诸葛亮', '#e8fff8', censer, censer),
  'ship/altar_1.jpg': shrine('#e8c888', '关羽', '#fff0b8', things.drum('#c8402f', ''), things.drum('#c8402f', '')),
  ...Object.fromEntries(
    tones.flatMap((tone, kind) =>
      gifts.map((gift, i) => [`ship/offering_${kind + 1}_${i + 1}.png` as const, offering(gift, tone)]),
    ),
  ),
  ...Object.fromEntries(
    blessings.flatMap((signs, kind) =>
      signs.map((sign, i) => [
        `ship/blessing_${kind + 1}_${i + 1}.png` as const,
        medallion(solid(icons[sign], 100, '#fff0c8'), tones[kind], 84),
      ]),
    ),
  ),
};
