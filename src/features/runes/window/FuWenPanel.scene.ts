import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  dialog,
  grid,
  group,
  image,
  mark,
  middle,
  plainButton,
  press,
  scene,
  several,
  signButton,
  smallButton,
  tabRow,
} from '../../../gamekit/kit';
import { ALTAR, PAGE, WINDOW } from '../sizes';

const WIDTH = 568;

/** A stone on the altar for one of a hero's runes. */
const stone = (i: number) =>
  box(
    { x: 22 + 334 * i, y: 44, width: 190, height: 190 },
    plainButton(
      { name: 'stone', skin: 'fuwen/stone.png', skinOn: 'fuwen/stone_on.png', width: 190, height: 190 },
      press(),
    ),
    grid({ name: 'cell', type: GridPreset.ITEM2, x: 40, y: 24, through: true }),
    mark({ name: 'txtName', ...at(-5, 148, 200, 34), ...middle, fontSize: 20 }),
  );

export const FuWenPanelScene = scene(
  'fuwen/FuWenPanel',
  dialog(
    '兵符',
    WINDOW.width,
    WINDOW.height,
    tabRow('tab', { x: 40, y: 62, width: 560 }, '详情', '升级', '重铸', '精炼'),
    box(
      { name: 'altar', x: 36, y: WINDOW.pages, width: WIDTH, height: ALTAR },
      image({ name: 'imgFuwenDi', skin: 'fuwen/altar.png', width: WIDTH, height: 250 }),
      group('boxHero', { width: WIDTH, height: 250, through: true }, several('slots', 2, stone)),
      group(
        'boxBag',
        { width: WIDTH, height: 250, through: true },
        grid({ name: 'bagFuWen', type: GridPreset.ITEM1, scale: 1.3, x: (WIDTH - 143) / 2, y: 44 }),
        mark({ name: 'txtGridBagName', ...at(134, 204, 300, 36), ...middle, fontSize: 24 }),
        signButton('left', { name: 'btnLeft', x: 60, y: 86 }),
        signButton('right', { name: 'btnRight', x: 448, y: 86 }),
      ),
      smallButton({ name: 'btnMix', label: '兵符合成', tone: 'gold', y: 8, width: 140 }),
    ),
    box({ name: 'boxPanel', x: 20, y: WINDOW.pages, width: 600, height: PAGE, through: true }),
  ),
);
