import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  dialog,
  heading,
  image,
  inset,
  lineGrids,
  middle,
  piece,
  scene,
  several,
  story,
  tabRow,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;
const line = { x: 40, width: WIDTH - 80 };

export const ShilianInfoPanelScene = scene(
  'shilian/ShilianInfoPanel',
  dialog(
    '关卡',
    WIDTH,
    850,
    heading({ label: '敌人阵容', x: 100, y: 70 }),
    inset(line.x, 118, line.width, 224),
    piece('common/icon_power.png', { x: 250, y: 126, width: 42, height: 42 }),
    text({ name: 'txtZhandouli', ...at(300, 126, 240, 42), valign: 'middle', fontSize: 30 }),
    lineGrids({ name: 'frontGrid', y: 176, scale: 0.86, room: WIDTH - 110, type: GridPreset.HERO1 }),
    box(
      { name: 'boxTeam', ...at(60, 276, WIDTH - 120, 62) },
      tabRow('btnTeam', { width: WIDTH - 120 }, '一队', '二队', '三队'),
    ),
    heading({ label: '星级挑战', x: 100, y: 352 }),
    inset(line.x, 400, line.width, 126),
    several('goals', 3, (i) =>
      box(
        at(70, 408 + i * 37, WIDTH - 140, 36),
        image({ name: 'star', width: 34, height: 34 }),
        text({ name: 'text', ...at(46, 0, WIDTH - 190, 34), valign: 'middle' }),
      ),
    ),
    heading({ label: '关卡奖励', x: 100, y: 538 }),
    inset(line.x, 586, line.width, 122),
    lineGrids({ name: 'rewardGrid', y: 598, scale: 0.88, room: WIDTH - 110, type: GridPreset.ITEM1 }),
    story({ name: 'lblCntDesc', ...at(line.x, 716, line.width, 32), ...middle, fontSize: 20 }),
    button({ name: 'btnFight', ...at(0, 756, 220, 76) }),
    button({ name: 'btnSd', label: '速战', tone: 'gold', ...at(0, 756, 220, 76) }),
  ),
);
