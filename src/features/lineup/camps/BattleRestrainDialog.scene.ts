import { at, campSign, dialog, inset, piece, scene, story } from '../../../gamekit/kit';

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
const camp = <const N extends string>(name: N, number: number) => {
  const [x, y] = places[number - 1];
  return campSign(name, { x, y });
};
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
    camp('camp1', 1),
    camp('camp2', 2),
    camp('camp3', 3),
    camp('camp4', 4),
    camp('camp5', 5),
    camp('camp6', 6),
    camp('camp7', 7),
    arrow(240, 163, 0),
    arrow(330, 253, 90),
    arrow(240, 343, 180),
    arrow(150, 253, 270),
    arrow(474, 253, 90),
    arrow(506, 253, 270),
    story({ name: 'txtRule', ...at(45, 430, 550, 90), align: 'center', fontSize: 24 }),
  ),
);
