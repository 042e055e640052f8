/*
 * Lays out the dialog that announces a full chest: a time, a list of rewards and a button onward.
 * ZZHasRewardPanel reaches these parts by name, so txtTime, list and btnGo must keep theirs.
 */
import {
  at,
  button,
  cells,
  cellsOf,
  dialog,
  grid,
  image,
  inset,
  mark,
  middle,
  scene,
  text,
} from '../../../gamekit/kit';

/**
 * Five cells of 99, four gaps of 10 and 4 on the left take 539 of the 544 the list has.
 */
export const ZZHasRewardPanelScene = scene(
  'guaji/ZZHasRewardPanel',
  dialog(
    '挂机已满',
    640,
    720,
    image({ skin: 'guaji/camp.jpg', ...at(40, 66, 560, 210) }),
    mark({ name: 'txtTime', ...at(40, 226, 560, 44), ...middle, fontSize: 26 }),
    text({ text: '挂机收益有概率得以下奖励', ...at(40, 286, 560, 36), ...middle, fontSize: 22 }),
    inset(40, 326, 560, 236),
    cells(
      'list',
      { ...at(48, 332, 544, 224), ...cellsOf(99, 99, 5), paddingLeft: 4, paddingTop: 8, spacingX: 10, spacingY: 15 },
      grid({ name: 'cell', scale: 0.9 }),
    ),
    text({ text: '通过更高的关卡，可提升挂机收益奖励', ...at(40, 568, 560, 36), ...middle, fontSize: 20 }),
    button({ name: 'btnGo', label: '前往收益', x: 210, y: 610, width: 220 }),
  ),
);
