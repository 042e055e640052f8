/*
 * Lays out the dialog about one floor: its guards in two rows, their power, the rewards, and
 * buttons for the video and the fight. `HuanjingInfoPanel` fills it by the names given here.
 */
import { GridPreset } from '../../../data/GridPreset';
import { at, button, dialog, heading, inset, lineGrids, piece, scene, smallButton, text } from '../../../gamekit/kit';

const WIDTH = 690;
const MIDDLE = WIDTH / 2;

/**
 * The type parameter and `as const` keep each name as a literal, so that `frontGrid` and
 * `behideGrid` become typed fields of their own.
 */
const line = <const N extends string>(name: N, label: string, y: number) =>
  [
    text({ text: label, ...at(66, y, 90, 110), valign: 'middle', fontSize: 24 }),
    lineGrids({ name, x: 160, y, type: GridPreset.HERO2 }),
  ] as const;

/**
 * `rewardGrid` gets no `x`, since the panel centres it in `onFirst`.
 */
export const HuanjingInfoPanelScene = scene(
  'huanjing/HuanjingInfoPanel',
  dialog(
    '关卡',
    WIDTH,
    768,
    heading({ label: '敌人阵营', x: MIDDLE - 240, y: 72 }),
    inset(40, 120, WIDTH - 80, 316),
    piece('common/icon_power.png', { x: MIDDLE - 94, y: 128, width: 42, height: 42 }),
    text({ name: 'txtZhandouli', ...at(MIDDLE - 44, 128, 240, 42), valign: 'middle', fontSize: 30 }),
    ...line('frontGrid', '前排', 178),
    ...line('behideGrid', '后排', 306),
    heading({ label: '奖励', x: MIDDLE - 240, y: 448 }),
    inset(40, 496, WIDTH - 80, 124),
    lineGrids({ name: 'rewardGrid', y: 506, scale: 0.94, room: WIDTH - 110, type: GridPreset.ITEM1 }),
    smallButton({ name: 'btnVideo', label: '最近通关', tone: 'blue', x: 50, y: 650 }),
    button({ name: 'btnFight', label: '战斗', x: MIDDLE - 100, y: 642 }),
  ),
);
