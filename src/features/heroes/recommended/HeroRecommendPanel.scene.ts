import { GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  cells,
  dialog,
  grid,
  inset,
  note,
  piece,
  priceButton,
  redDot,
  scene,
  smallButton,
  stamp,
  story,
  text,
} from '../../../gamekit/kit';
import { COLLAPSED, WORDS } from './sizes';

const ROW = 628;

export const HeroRecommendPanelScene = scene(
  'heroSystem/recommend/HeroRecommendPanel',
  dialog(
    '阵容推荐',
    700,
    1080,
    inset(28, 66, 644, 976),
    cells(
      'list',
      {
        x: 36,
        y: 72,
        width: ROW,
        height: 964,
        cellWidth: ROW,
        cellHeight: COLLAPSED,
        spacingY: 14,
        paddingTop: 8,
        paddingBottom: 12,
      },
      piece('common/row.png', { name: 'ground', width: ROW, height: COLLAPSED }),
      text({ name: 'txtName', ...at(24, 12, 420, 44), valign: 'middle', fontSize: 28 }),
      smallButton({ name: 'btnView', label: '查看', tone: 'blue', x: 478, y: 6 }),
      redDot({ name: 'dot', x: 594, y: 2 }),
      cells(
        'heroes',
        {
          x: 14,
          y: 70,
          width: 600,
          height: 138,
          direction: 'horizontal',
          cellWidth: 100,
          cellHeight: 138,
          pullsWhenFits: false,
        },
        grid({ name: 'hero', x: 4, scale: 0.83, type: GridType.GRID_TYPE2 | GridType.GRID_TYPE3 }),
      ),
      box(
        { name: 'boxDetail', y: COLLAPSED - 4, width: ROW, through: true },
        story({ name: 'txtDesc', x: 24, y: 8, ...WORDS }),
        box(
          { name: 'boxReward', width: ROW, height: 90, through: true },
          story({ name: 'txtProgress', ...at(24, 22, 340, 40), valign: 'middle', fontSize: 24 }),
          priceButton('reward', { x: 404, y: 4 }),
          redDot({ name: 'dotReward', x: 588, y: 0 }),
          stamp({ name: 'taken', label: '已领取', x: 504, y: 44 }),
        ),
        box(
          { name: 'boxChest', width: ROW, height: 96, through: true },
          note({ text: '自选武将卡宝箱：', ...at(24, 26, 300, 40), valign: 'middle', fontSize: 22 }),
          grid({ name: 'chest', x: 460, y: 2, scale: 0.8 }),
        ),
      ),
    ),
  ),
);
