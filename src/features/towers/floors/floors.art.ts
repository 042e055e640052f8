import {
  across,
  at,
  circle,
  down,
  each,
  edge,
  fade,
  glow,
  goldDown,
  inside,
  line,
  type Pictures,
  picture,
  range,
  rect,
  roof,
  tint,
} from '../../../../art/draw';
import { type Look, looks } from './looks';

const WIDTH = 600;
const HEIGHT = 498;
/** From the middle to the outer columns, and to those of the door. */
const OUTER = 196;
const DOOR = 74;
const SILL = 322;

/** The floor on which those above stand: it ends the storey below it. */
const balcony = (wood: string) =>
  [
    rect(66, 2, WIDTH - 132, 24, 5, down(tint(wood, 0.3), wood, tint(wood, -0.35)), line(4.4)),
    `<path d="M76 9 H${WIDTH - 76}" ${line(3, '#f3cb66')}/>`,
    ...range(12).map((i) => circle(93 + i * 37.6, 18, 3.4, goldDown, line(1.8))),
  ].join('');

const window = (x: number, light: string) => {
  const [y, w, h] = [176, 74, 92];
  const bars = `M${x + w / 3} ${y} v${h} M${x + (w * 2) / 3} ${y} v${h} M${x} ${y + h / 3} h${w} M${x} ${y + (h * 2) / 3} h${w}`;
  return [
    rect(x, y, w, h, 4, down(tint(light, 0.4), light), line(4.6)),
    `<path d="${bars}" ${line(3, '#6b2c1c')}/>`,
    edge(x - 5, y - 5, w + 10, h + 10, 6, '#2b1d1a', 2),
  ].join('');
};

const column = (x: number, wood: string) =>
  rect(x - 11, 104, 22, HEIGHT - 104, 3, across(tint(wood, 0.28), wood, tint(wood, -0.34)), line(4));

/** One storey of a pagoda. Those above and below run on into it: `lit` where the player has come to. */
function storey({ roof: tiles, wall, wood, light }: Look, lit: boolean) {
  const middle = WIDTH / 2;
  const body = rect(middle - OUTER, 100, 2 * OUTER, HEIGHT - 100, 0, down(tint(wall, -0.3), wall, wall), line(4.4));
  const panes = lit ? light : '#5c5468';
  const opening = rect(middle - DOOR, 158, 2 * DOOR, SILL - 158, 0, down('#1c1020', '#3c2038'), line(4.6));
  const windows = [middle - OUTER + 24, middle + DOOR + 26].map((x) => window(x, panes));
  const shine = lit
    ? [-1, 1].map((side) => circle(middle + side * 135, 222, 96, glow(`${light}88`, `${light}00`)))
    : [];
  const shadow = inside(
    `<path d="M${middle - OUTER} 100 h${2 * OUTER} v60 h${-2 * OUTER}z"/>`,
    rect(middle - OUTER, 100, 2 * OUTER, 60, 0, down('#1c101090', '#1c101000')),
  );
  return [
    body,
    opening,
    ...windows,
    ...shine,
    ...[-OUTER, -DOOR - 8, DOOR + 8, OUTER].map((x) => column(middle + x, wood)),
    rect(middle - DOOR - 22, 146, 2 * DOOR + 44, 18, 3, down(tint(wood, 0.2), tint(wood, -0.25)), line(4)),
    shadow,
    at(middle, 124, roof(580, 104, tiles, 0.8)),
    balcony(wood),
  ].join('');
}

const leaf = picture(74, 164, (width, height) =>
  [
    rect(2, 2, width - 4, height - 4, 2, across('#8e2f22', '#b8452f', '#8e2f22'), line(4)),
    edge(10, 10, width - 20, height - 20, 3, '#f3cb66', 2.4),
    ...range(15).map((i) => circle(22 + (i % 3) * 15, 30 + Math.floor(i / 3) * 26, 4, goldDown, line(1.6))),
    fade(0.8, circle(width - 12, height / 2, 7, 'none', line(3.4, '#f3cb66'))),
  ].join(''),
);

const storeyOf = (lit: boolean) => (tower: number) => picture(WIDTH, HEIGHT, () => storey(looks[tower]!, lit));
const towers = looks.map((_, i) => i);

export const pictures: Pictures = {
  ...each('huanjing/img_tower*.png', towers, storeyOf(false)),
  ...each('huanjing/img_tower*_1.png', towers, storeyOf(true)),
  'huanjing/door.png': leaf,
};
