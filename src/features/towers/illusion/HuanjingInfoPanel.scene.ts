import { GridPreset } from '../../../data/GridPreset';
import { at, button, dialog, heading, inset, lineGrids, piece, scene, smallButton, text } from '../../../gamekit/kit';

const WIDTH = 640;
const MIDDLE = WIDTH / 2;

const line = <const N extends string>(name: N, label: string, y: number) =>
  [
    text({ text: label, ...at(66, y, 84, 100), valign: 'middle', fontSize: 24 }),
    lineGrids({ name, x: 154, y, scale: 0.9, room: 420, type: GridPreset.HERO2 }),
  ] as const;

export const HuanjingInfoPanelScene = scene(
  'huanjing/HuanjingInfoPanel',
  dialog(
    '关卡',
    WIDTH,
    756,
    heading({ label: '敌人阵营', x: 80, y: 72 }),
    inset(40, 120, WIDTH - 80, 300),
    piece('common/icon_power.png', { x: 226, y: 130, width: 42, height: 42 }),
    text({ name: 'txtZhandouli', ...at(276, 130, 240, 42), valign: 'middle', fontSize: 30 }),
    ...line('frontGrid', '前排', 184),
    ...line('behideGrid', '后排', 300),
    heading({ label: '奖励', x: 80, y: 434 }),
    inset(40, 482, WIDTH - 80, 124),
    lineGrids({ name: 'rewardGrid', y: 494, scale: 0.9, room: WIDTH - 110, type: GridPreset.ITEM1 }),
    smallButton({ name: 'btnVideo', label: '最近通关', tone: 'blue', x: 50, y: 638 }),
    button({ name: 'btnFight', label: '战斗', x: MIDDLE - 100, y: 630 }),
  ),
);
