import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  button,
  cells,
  clockLine,
  dialog,
  image,
  inset,
  lineGrids,
  mark,
  middle,
  piece,
  plate,
  scene,
  signButton,
  story,
  storyTitle,
} from '../../../gamekit/kit';

const WIDTH = 660;

export const TuisongGiftPanelScene = scene(
  'sevengift/TuisongGiftPanel',
  dialog(
    '限时特惠',
    WIDTH,
    790,
    image({ skin: 'sevengift/offer.jpg', ...at(40, 70, 580, 250) }),
    // How much more it is worth than it costs.
    piece('common/rays.png', at(60, 92, 210, 210)),
    mark({ text: '超值返利', ...at(60, 134, 210, 40), ...middle, fontSize: 28 }),
    storyTitle({ name: 'txtRebate', ...at(50, 170, 230, 84), ...middle, fontSize: 62, color: '#ffe07a', stroke: 9 }),
    story({ name: 'txtDesc', ...at(60, 336, WIDTH - 120, 64), align: 'center', fontSize: 24 }),
    inset(40, 408, WIDTH - 80, 142),
    lineGrids({ name: 'rewards', y: 424, type: GridPreset.ITEM1 }),
    plate({ name: 'vipExp', tone: 'red', ...at(210, 562, 240, 38) }),
    clockLine({ name: 'txtTime', ...at(60, 606, WIDTH - 120, 32), align: 'center', fontSize: 22 }),
    button({ name: 'btnBuy', ...at((WIDTH - 260) / 2, 646, 260, 76) }),
    signButton('left', { name: 'btnPrev', x: 44, y: 654 }),
    signButton('right', { name: 'btnNext', x: WIDTH - 44 - 60, y: 654 }),
    cells(
      'packs',
      { ...at((WIDTH - 448) / 2, 800, 448, 60), direction: 'horizontal', cellWidth: 64, cellHeight: 60, elastic: 100 },
      image({ name: 'mark', ...at(14, 12, 36, 36) }),
    ),
  ),
);
