/*
 * Lays out the dialog about one gate: the defender's name and power over a line of hero grids,
 * then a line of rewards and the button to fight. The two lines get no x here; the panel centres
 * them once it knows the width of the box.
 */
import { GridPreset, GridType } from '../../../data/GridPreset';
import { at, button, dialog, heading, inset, lineGrids, piece, scene, text } from '../../../gamekit/kit';

const WIDTH = 690;
/**
 * With a width of 690 this is 345, so both headings start at 105 and the button at 245. The
 * insets, 690 - 68 = 622 wide, leave 34 on either side.
 */
const MIDDLE = WIDTH / 2;

export const GuanqiaInfoPanelScene = scene(
  'commonpanel/GuanqiaInfoPanel',
  dialog(
    '关卡信息',
    WIDTH,
    640,
    heading({ label: '敌方阵容', x: MIDDLE - 240, y: 72 }),
    inset(34, 120, WIDTH - 68, 214),
    text({ name: 'txtDefender', ...at(64, 130, 280, 40), valign: 'middle', fontSize: 26 }),
    piece('common/icon_power.png', { x: 410, y: 130, width: 40, height: 40 }),
    text({ name: 'txtPower', ...at(458, 130, 190, 40), valign: 'middle', fontSize: 26 }),
    lineGrids({ name: '_lineMonster', y: 184, room: WIDTH - 100, type: GridPreset.HERO2 | GridType.GRID_TYPE7 }),
    heading({ label: '关卡奖励', x: MIDDLE - 240, y: 348 }),
    inset(34, 394, WIDTH - 68, 126),
    lineGrids({ name: '_lineReward', y: 404, scale: 0.96, room: WIDTH - 100, type: GridPreset.ITEM1 }),
    button({ name: 'btnFight', label: '占领', x: MIDDLE - 100, y: 536 }),
  ),
);
