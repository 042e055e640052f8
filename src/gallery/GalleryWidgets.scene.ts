import { GridPreset, GridType } from '../data/GridPreset';
import {
  attrItem,
  chenghao,
  exchangeShopItem,
  heroRankItem,
  inset,
  lineGrids,
  numberStepper,
  numberStepper1,
  numberStepperDrag,
  page,
  scene,
} from '../gamekit/kit';

const three = [0, 1, 2];

/** Rows of cells, steppers and the small things that many panels share. */
export const GalleryWidgetsScene = scene(
  'gallery/GalleryWidgets',
  page(
    '组件',
    {},
    inset(36, 108, 648, 1030),
    lineGrids({ name: 'rewards', x: 60, y: 130, type: GridPreset.ITEM1 }),
    lineGrids({ name: 'heroes', y: 270, type: GridPreset.HERO1 | GridType.GRID_TYPE7 }),
    numberStepper({ name: 'count', x: 60, y: 440 }),
    numberStepper({ name: 'countFull', x: 60, y: 508 }),
    numberStepper1({ name: 'slide', x: 60, y: 580 }),
    numberStepperDrag({ name: 'drag', x: 60, y: 690 }),
    ...three.map((i) => attrItem({ name: `attr${i}`, x: 60 + i * 210, y: 810 })),
    ...three.map((i) => chenghao({ name: `title${i}`, x: 50 + i * 210, y: 860 })),
    heroRankItem({ name: 'ranked', x: 70, y: 980 }),
    heroRankItem({ name: 'ranked2', x: 230, y: 980 }),
    ...three.map((i) => exchangeShopItem({ name: `tab${i}`, x: 370 + i * 100, y: 1000, scale: 0.8 })),
  ),
);
