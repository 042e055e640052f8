import { at, box, campSign, dialog, inset, piece, scene, several, story } from '../../../gamekit/kit';

/** Where each camp stands: four around, two against each other, and one apart. */
const places = [
  [120, 130],
  [300, 130],
  [300, 310],
  [120, 310],
  [460, 130],
  [460, 310],
  [210, 220],
] as const;
/** From one camp to the one that it beats. */
const arrow = (x: number, y: number, rotation: number) =>
  piece('common/arrow_right.png', { x, y, rotation, anchorX: 0.5, anchorY: 0.5 });

export const BattleRestrainDialogScene = scene(
  'battle/BattleRestrainDialog',
  dialog(
    '克制',
    640,
    560,
    inset(40, 90, 560, 320),
    several('camps', 7, (i) => box({ x: places[i][0], y: places[i][1] }, campSign('sign', {}))),
    arrow(240, 163, 0),
    arrow(330, 253, 90),
    arrow(240, 343, 180),
    arrow(150, 253, 270),
    arrow(474, 253, 90),
    arrow(506, 253, 270),
    story({ name: 'txtRule', ...at(45, 430, 550, 90), align: 'center', fontSize: 24 }),
  ),
);
