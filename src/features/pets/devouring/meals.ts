/*
 * Lays out the devouring part of the pet panel as two groups of the same size, one over the other.
 * `spTunshi` shows the gains, the level limit before and after, the costs and the button, while
 * `imgTsFull` holds just a message for when nothing more can be devoured. `showMeals` makes one of
 * them visible and reaches the parts by their names, including the nested `boxNeedNode`.
 */
import { GridPreset } from '../../../data/GridPreset';
import { at, attrItem, button, grid, group, image, middle, note, piece, redDot, text } from '../../../gamekit/kit';
import { title } from '../title';

/**
 * The `const` type parameter keeps the name as a literal type. With a plain `string` the view's
 * type could not tell `attrTs1` from `attrTs2`.
 */
const gain = <const N extends string>(name: N, y: number) => attrItem({ name, x: 40, y });

/** What a beast devours, and what comes of it. `showMeals` fills it. */
export const meals = group(
  'boxTunshi',
  { width: 720, height: 290, through: true },
  group(
    'spTunshi',
    { width: 720, height: 290, through: true },
    title('吞噬提升属性', 30, 0, 330),
    gain('attrTs1', 50),
    gain('attrTs2', 94),
    note({ text: '等级上限提升：', ...at(40, 142, 330, 32), valign: 'middle', fontSize: 20 }),
    text({ name: 'txtTsLv1', ...at(50, 176, 80, 44), ...middle, fontSize: 32 }),
    piece('common/arrow_right.png', { x: 142, y: 182, width: 40, height: 32 }),
    text({ name: 'txtTsLv2', ...at(194, 176, 80, 44), ...middle, fontSize: 32, color: '#24774b' }),
    group(
      'boxNeedNode',
      { x: 414, y: 4, width: 240, height: 100, through: true },
      grid({ name: 'cost', type: GridPreset.ITEM1, scale: 0.9 }),
      grid({ name: 'material', type: GridPreset.ITEM2, scale: 0.9, x: 130 }),
    ),
    text({ name: 'txtTsCnt1', ...at(394, 106, 140, 32), ...middle }),
    text({ name: 'txtTsCnt2', ...at(524, 106, 140, 32), ...middle }),
    redDot({ name: 'redTsGrid', x: 626, y: -2 }),
    image({ name: 'iconTsCost', x: 446, y: 144, width: 44, height: 44 }),
    text({ name: 'txtTsCost3', ...at(500, 144, 170, 44), valign: 'middle', fontSize: 24 }),
    button({ name: 'btnTunshi', label: '吞噬', x: 414, y: 198, width: 230 }),
    redDot({ name: 'redBtnTunshi', x: 622, y: 194 }),
  ),
  group(
    'imgTsFull',
    { width: 720, height: 290, through: true },
    piece('common/clouds.png', { x: 180, y: 40 }),
    text({ name: 'txtTunshiMax', ...at(60, 150, 600, 60), ...middle, fontSize: 28, wrap: true }),
  ),
);
