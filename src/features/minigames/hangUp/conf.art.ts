// The tables of the game: who can be drawn, where expeditions lead, and the battlefields.

import { cast } from './cast';
import { fieldTexts, starPrices } from './fights/fields';
import { folder } from './lightBox.draw';
import type { HangUpChapter } from './tables';

const tables = `res/image/com/${folder}`;

/**
 * Values are written as they are, so they must not contain quotes, ampersands or angle brackets.
 */
const xml = (row: string, rows: readonly Readonly<Record<string, string | number>>[]) =>
  [
    '<?xml version="1.0" encoding="UTF-8"?>',
    `<${row}s>`,
    ...rows.map((values) => {
      const columns = Object.entries(values).map(([name, value]) => ` ${name}="${value}"`);
      return `  <${row}${columns.join('')}/>`;
    }),
    `</${row}s>`,
  ].join('\n');

/** By stars, from five to one. */
const weights = [5, 10, 18, 27, 40];
/**
 * Each name gives five heroes with ids in a row: the second name has 1006 with five stars and
 * weight 5, up to 1010 with one star and weight 40. Ids follow from the place in the cast, so a
 * name put in between shifts all later ones.
 */
const heroes = cast.flatMap(([name, elc], i) =>
  weights.map((weight, grade) => ({ id: 1001 + 5 * i + grade, name, star: 5 - grade, icon: i + 1, elc, weight })),
);

const stages = ['桃园结义', '三英战吕布', '三顾茅庐', '草船借箭', '火烧赤壁'].map((name, i) => ({
  id: 101 + i,
  name,
  cost: 10_000 * (i + 1),
  pass: '70,30',
  hore: '2,1',
  yuanbao: '200100',
  item: '2,1',
}));

const guides = [
  '使用宝剑进行一次攻击',
  '使用长枪进行一次攻击',
  '使用大刀进行一次攻击',
  '使用弓箭进行一次攻击',
  '敌人类别不同拥有的血量也不同',
  '攻击某些敌人会造成击退效果',
];
/**
 * A field is turned sign by sign, so "#1." becomes "1,11,0". A sign without a code here would
 * leave an empty entry in the grid.
 */
const codes: Readonly<Record<string, number>> = { '.': 0, '#': 1, 1: 11, 2: 12, 3: 13, '@': 20 };
const chapters = fieldTexts.map((field, i): HangUpChapter => {
  const [star1, star2, star3] = starPrices[i];
  // The first six fields have guides of their own; the rest share this one.
  const guide = guides[i] ?? '尽量减少攻击敌人所造成的元宝消耗';
  return { guide, star1, star2, star3, grid: [...field].map((sign) => codes[sign]).join(',') };
});

export const files = {
  [`${tables}/conf/heroDJT.xml`]: () => xml('heroDJT', heroes),
  [`${tables}/conf/stage.xml`]: () => xml('stage', stages),
  [`${tables}/json/map.json`]: () => chapters,
} as const;
