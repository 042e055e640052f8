import { CAMPS } from '../../../data/camps';
import {
  allButton,
  box,
  campFilter,
  cells,
  emptyState,
  image,
  piece,
  press,
  rarityFilter,
  scene,
  tabRow,
} from '../../../gamekit/kit';
import { curioItem } from './curioParts';

const FILTERS = { y: 76 };

export const ValhallaQWZScene = scene(
  'valhalla/ValhallaQWZ',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    tabRow('kinds', { x: 40, width: 640 }, '通用', '专属'),
    box(
      { left: 8, right: 8, top: 56, bottom: 0, solid: true },
      piece('common/panel_dark.png', { left: 0, right: 0, top: 0, bottom: 0 }),
    ),
    allButton('btnAll', { x: 50, ...FILTERS }),
    rarityFilter('colours', { x: 120, ...FILTERS }, 6, 5, 4, 3),
    campFilter('camps', { x: 120, ...FILTERS }, ...CAMPS),
    cells(
      'list',
      {
        left: 30,
        right: 30,
        top: 148,
        bottom: 30,
        cellWidth: 220,
        cellHeight: 238,
        columns: 3,
        paddingTop: 6,
        paddingBottom: 14,
      },
      image({ skin: 'valhalla/shelf.png' }),
      box({ name: 'touch', width: 220, height: 226, solid: true }, press()),
      curioItem('curio', { x: 10, y: 12, through: true }),
    ),
    emptyState('empty', '这里还没有奇物', { x: 160, y: 330 }),
  ),
);
