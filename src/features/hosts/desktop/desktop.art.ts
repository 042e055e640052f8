/*
 * Draws the pictures of the desktop reward from one drawing of a phone, which is used large in the
 * banner and small in a medallion.
 */
import { at, banner, down, line, medallion, type Pictures, things } from '../../../../art/draw';

const colours = ['#e2593f', '#4a8fd6', '#5fae57', '#9a62cf', '#ee9a2d', '#3f9c7f'];
/**
 * Places count in rows of three: 13 is column 1 of row 4, so x is 32 + 13 = 45, y is 18 + 52 = 70,
 * and the colour is number 13 % 6 = 1. The places 3 to 11 stay free for the shield.
 */
const icon = (place: number) =>
  `<rect x="${32 + (place % 3) * 13}" y="${18 + Math.floor(place / 3) * 13}" width="10" height="10" rx="3" fill="${colours[place % 6]}" ${line(1)}/>`;

/** A phone with what its owner has put on it, the game in the middle. */
const desktop = [
  `<rect x="24" y="4" width="52" height="92" rx="10" fill="${down('#5a6a84', '#2b3446')}" ${line(4.6)}/>`,
  `<rect x="29" y="13" width="42" height="72" rx="3" fill="${down('#fbe3b0', '#e59a63')}" ${line(2)}/>`,
  [0, 1, 2, 12, 13, 14].map(icon).join(''),
  at(34, 30, things.shield('#b8352f', '#ffc53a'), 0.32),
].join('');

export const pictures: Pictures = {
  'platform/miniGame/kuaisudenglu_bg.png': banner('mountain', {
    ...{ width: 548, height: 220, light: 'dawn', hero: '赵云' },
    things: [[0.25, 0.12, at(-450, -860, desktop, 9)]],
  }),
  'yunying/main/700.png': medallion(desktop, '#3f5f9c'),
  'assets/image/dombi_mt_icon.png': medallion(things.shield('#b8352f', '#ffc53a'), '#3f5f9c', 192),
};
