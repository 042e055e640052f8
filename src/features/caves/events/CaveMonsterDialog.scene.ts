/*
 * Lays out the meeting with an enemy: the leader on his ground, a panel with grade, power and
 * description, the row of enemies, and the button to fight. The checkbox for skipping the fight
 * sits with its label in one box, so the code can hide both together.
 */
import { GridPreset, GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  checkBox,
  dialog,
  heading,
  image,
  lineGrids,
  mark,
  middle,
  piece,
  poser,
  scene,
  story,
  text,
} from '../../../gamekit/kit';

const WIDTH = 640;

/**
 * The title here is just a starting text, which the code replaces according to the enemy's grade.
 * The row of enemies has no x, because the code centres it when the dialog is shown.
 */
export const CaveMonsterDialogScene = scene(
  'cave/CaveMonsterDialog',
  dialog(
    '敌军小兵',
    WIDTH,
    760,
    image({ name: 'ground', ...at(36, 62, 568, 270) }),
    box({ x: 158, y: 312, ghost: true }, poser({ name: 'leader', scale: 0.62 })),
    piece('common/tip.png', at(282, 84, 306, 226)),
    mark({ name: 'txtType', ...at(296, 92, 120, 44), ...middle, fontSize: 28 }),
    piece('common/icon_power.png', at(424, 96, 36, 36)),
    mark({ name: 'txtPower', ...at(464, 92, 116, 44), valign: 'middle', fontSize: 26, color: '#ffe07a' }),
    story({ name: 'txtDesc', ...at(300, 140, 272, 160), color: '#fff6dc', fontSize: 21, valign: 'middle' }),
    heading({ label: '敌军阵容', x: 80, y: 348, width: 480 }),
    lineGrids({ name: 'enemies', y: 402, type: GridPreset.HERO2 | GridType.GRID_TYPE7, spaceX: -10, room: 560 }),
    box(
      { name: 'boxQuick', ...at(222, 566, 216, 56) },
      checkBox({ name: 'btnQuick', y: 4 }),
      text({ text: '跳过战斗', ...at(58, 0, 158, 56), valign: 'middle' }),
    ),
    button({ name: 'btnFight', label: '战斗', x: 220, y: 640 }),
  ),
);
