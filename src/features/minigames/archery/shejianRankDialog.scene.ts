/*
 * Lays out the ranking: a list of everybody, and below it the player's own row once more. Both are
 * built from the same columns, so one function can fill either. With 104 for a row and 6 between
 * them, seven whole rows fit into the 780 of the list.
 */
import { at, dialog, head, image, middle, ownRow, place, rows, scene, text } from '../../../gamekit/kit';

const [WIDTH, HEIGHT] = [600, 104];

/**
 * A function, so that the list and the own row each get parts of their own.
 */
const rank = () =>
  [
    place('place', WIDTH, HEIGHT),
    head({ name: 'head', x: 102, y: 12, scale: 0.74 }),
    text({ name: 'txtName', ...at(196, 16, 170, 36), fontSize: 24, valign: 'middle' }),
    text({ name: 'txtTime', ...at(196, 54, 170, 34), fontSize: 20, valign: 'middle' }),
    text({ name: 'txtScore', ...at(366, 0, 100, HEIGHT), fontSize: 28, ...middle }),
    image({ skin: 'shejian/jin.png', x: 478, y: 8 }),
    text({ name: 'txtJin', ...at(526, 8, 66, 44), valign: 'middle' }),
    image({ skin: 'shejian/ying.png', x: 478, y: 52 }),
    text({ name: 'txtYing', ...at(526, 52, 66, 44), valign: 'middle' }),
  ] as const;

export const shejianRankDialogScene = scene(
  'shejian/shejianRankDialog',
  dialog(
    '排行榜',
    680,
    1060,
    rows('list', { x: 40, y: 80, width: WIDTH, height: 780, rowHeight: HEIGHT, spacingY: 6 }, ...rank()),
    text({ text: '我的排名', ...at(40, 868, WIDTH, 36), fontSize: 24, ...middle }),
    ownRow('own', { x: 40, y: 908, width: WIDTH, height: HEIGHT }, ...rank()),
  ),
);
