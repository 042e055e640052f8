import { GridType } from '../../../data/GridPreset';
import {
  at,
  button,
  cells,
  dialog,
  emptyState,
  field,
  grid,
  group,
  image,
  inset,
  mark,
  note,
  piece,
  scene,
  text,
} from '../../../gamekit/kit';
import { LEAST_ROW, ROW, WORDS } from './sizes';

const WIDTH = 700;

export const HerocommentPanelScene = scene(
  'heroSystem/comment/HerocommentPanel',
  dialog(
    '武将评论',
    WIDTH,
    1040,
    image({ skin: 'heroSystem/comment.jpg', ...at(36, 66, 628, 176) }),
    grid({ name: 'grid', x: 62, y: 92, type: GridType.GRID_TYPE2 | GridType.GRID_TYPE3 }),
    mark({ name: 'txtname', x: 190, y: 96, height: 50, valign: 'middle', fontSize: 34 }),
    image({ name: 'icon', y: 92 }),
    mark({ name: 'txtCnt', ...at(190, 156, 260, 40), valign: 'middle', fontSize: 24 }),
    group(
      'btnGood',
      at(530, 92, 110, 126),
      image({ name: 'heart', skin: 'common/icon_heart.png', ...at(15, 0, 80, 80) }),
      mark({ name: 'txtLikeCnt', ...at(-20, 82, 150, 38), align: 'center', valign: 'middle', fontSize: 26 }),
    ),
    inset(36, 252, 628, 654),
    cells(
      'list',
      {
        x: 44,
        y: 258,
        width: ROW,
        height: 642,
        cellWidth: ROW,
        cellHeight: LEAST_ROW,
        spacingY: 10,
        paddingTop: 4,
        paddingBottom: 8,
      },
      piece('common/row.png', { name: 'ground', width: ROW, height: LEAST_ROW }),
      note({ name: 'txtname', ...at(22, 12, 440, 32), valign: 'middle', fontSize: 22, overflow: 'clip' }),
      text({ name: 'content', x: 22, y: 48, ...WORDS }),
      group(
        'btnGood',
        at(ROW - 100, 8, 92, 92),
        image({ name: 'heart', skin: 'common/icon_heart.png', ...at(20, 4, 52, 52) }),
        text({ name: 'txtLike', ...at(-4, 58, 100, 30), align: 'center', valign: 'middle', fontSize: 20 }),
      ),
    ),
    emptyState('empty', '还没有人评论，来写第一条吧', { x: (WIDTH - 400) / 2, y: 480 }),
    field({ name: 'txtInput', x: 36, y: 926, width: 440, height: 72, prompt: '请输入评论内容', maxLength: 100 }),
    button({ name: 'btnSend', label: '评论', x: 488, y: 924, width: 176 }),
  ),
);
