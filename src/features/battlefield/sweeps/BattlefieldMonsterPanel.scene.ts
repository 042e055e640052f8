import { GridPreset, GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  cells,
  dialog,
  grid,
  heading,
  image,
  lineGrids,
  mark,
  middle,
  piece,
  plate,
  poser,
  scene,
  text,
} from '../../../gamekit/kit';

const WIDTH = 660;

export const BattlefieldMonsterPanelScene = scene(
  'battlefield/BattlefieldMonsterPanel',
  dialog(
    '敌军',
    WIDTH,
    830,
    image({ name: 'ground', skin: 'battlefield/foes.jpg', ...at(36, 62, WIDTH - 72, 230) }),
    box({ x: 176, y: 276, ghost: true }, poser({ name: 'leader', scale: 0.56 })),
    piece('common/tip.png', at(322, 96, 282, 168)),
    plate({ name: 'kind', ...at(392, 112, 142, 42), labelSize: 24 }),
    piece('common/icon_power.png', at(356, 176, 46, 46)),
    mark({ name: 'txtPower', ...at(408, 176, 180, 48), valign: 'middle', fontSize: 30, color: '#ffe07a' }),
    heading({ label: '敌军阵容', x: (WIDTH - 480) / 2, y: 304 }),
    lineGrids({
      name: 'enemies',
      y: 354,
      type: GridPreset.HERO2 | GridType.GRID_TYPE11,
      spaceX: -10,
      room: WIDTH - 90,
    }),
    heading({ label: '奖励预览', x: (WIDTH - 480) / 2, y: 482 }),
    cells(
      'rewards',
      {
        ...at(40, 520, WIDTH - 80, 136),
        direction: 'horizontal',
        cellWidth: 110,
        cellHeight: 110,
        spacingX: 6,
        paddingTop: 18,
        elastic: 40,
        pullsWhenFits: false,
      },
      grid({ name: 'item', type: GridPreset.ITEM1 }),
    ),
    box(
      { name: 'boxLeft', ...at(40, 668, WIDTH - 80, 36), through: true },
      text({ name: 'txtLeft', ...at(0, 0, WIDTH - 80, 36), ...middle }),
    ),
    button({ name: 'btnBattle', label: '战斗', x: (WIDTH - 200) / 2, y: 710 }),
    button({ name: 'btnQuick', label: '速战', tone: 'gold', x: (WIDTH - 200) / 2, y: 710 }),
  ),
);
