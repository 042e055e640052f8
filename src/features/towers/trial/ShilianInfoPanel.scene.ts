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
const MIDDLE = WIDTH / 2;
const line = { x: 40, width: WIDTH - 80 };
const title = (label: string, y: number) => heading({ label, x: MIDDLE - 240, y });

export const ShilianInfoPanelScene = scene(
  'shilian/ShilianInfoPanel',
  dialog(
    '关卡',
    WIDTH,
    950,
    heading({ name: 'foes', label: '敌人阵容', x: MIDDLE - 240, y: 70 }),
    // With several teams there is one for each.
    tabRow('btnTeam', { x: 60, y: 58, width: WIDTH - 120 }, '一队', '二队', '三队'),
    inset(line.x, 118, line.width, 296),
    piece('common/icon_power.png', { x: MIDDLE - 90, y: 126, width: 42, height: 42 }),
    text({ name: 'txtZhandouli', ...at(MIDDLE - 40, 126, 240, 42), valign: 'middle', fontSize: 30 }),
    lineGrids({ name: 'frontGrid', y: 174, type: GridPreset.HERO1 }),
    lineGrids({ name: 'behindGrid', y: 294, type: GridPreset.HERO1 }),
    title('星级挑战', 424),
    inset(line.x, 472, line.width, 130),
    several('goals', 3, (i) =>
      box(
        at(70, 482 + i * 37, WIDTH - 140, 36),
        image({ name: 'star', width: 34, height: 34 }),
        text({ name: 'text', ...at(46, 0, WIDTH - 190, 34), valign: 'middle' }),
      ),
    ),
    title('关卡奖励', 612),
    inset(line.x, 660, line.width, 128),
    lineGrids({ name: 'rewardGrid', y: 674, scale: 0.92, room: WIDTH - 110, type: GridPreset.ITEM1 }),
    story({ name: 'lblCntDesc', ...at(line.x, 796, line.width, 34), ...middle, fontSize: 20 }),
    button({ name: 'btnFight', ...at(0, 842, 220, 76) }),
    button({ name: 'btnSd', label: '速战', tone: 'gold', ...at(0, 842, 220, 76) }),
  ),
);
