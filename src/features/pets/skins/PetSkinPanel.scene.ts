import { GridPreset, GridType } from '../../../data/GridPreset';
import {
  at,
  attrItem,
  box,
  button,
  cells,
  clockLine,
  dialog,
  grid,
  heading,
  heroStand,
  mark,
  middle,
  piece,
  plate,
  scene,
  several,
  text,
} from '../../../gamekit/kit';

const gift = (i: number) => attrItem({ x: 80 + (i % 2) * 280, y: 726 + Math.floor(i / 2) * 44 });

export const PetSkinPanelScene = scene(
  'pet/PetSkinPanel',
  dialog(
    '幻化',
    660,
    1010,
    heroStand({
      name: 'role',
      ground: 'moshou/lingshou_bg.jpg',
      headroom: 80,
      holds: 'beasts',
      ...at(38, 50, 584, 470),
    }),
    mark({ name: 'txtName', ...at(130, 62, 400, 54), ...middle, fontSize: 36, stroke: 7 }),
    piece('common/inset.png', at(38, 528, 584, 146)),
    cells(
      'listPanel',
      { direction: 'horizontal', ...at(52, 538, 556, 130), cellWidth: 110, cellHeight: 126, spacingX: 30 },
      grid({ name: 'cell', type: GridType.GRID_TYPE2 }),
      piece('common/lock.png', { name: 'lock', x: 33, y: 30 }),
      plate({ name: 'inUse', label: '幻化中', tone: 'jade', x: 5, y: 92, width: 100, height: 34 }),
    ),
    heading({ label: '全队基础属性', x: 90, y: 682 }),
    several('gifts', 4, gift),
    clockLine({ name: 'txtDesc', ...at(40, 818, 580, 34), ...middle, fontSize: 22 }),
    box(
      { name: 'boxCost', ...at(90, 866, 200, 90), through: true },
      grid({ name: 'cost', type: GridPreset.ITEM1, scale: 0.74 }),
      text({ name: 'txtCount', ...at(92, 20, 110, 44), valign: 'middle', fontSize: 25 }),
    ),
    button({ name: 'btnUse', x: 230, y: 872 }),
  ),
);
