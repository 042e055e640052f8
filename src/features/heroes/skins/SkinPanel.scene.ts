import {
  at,
  backdrop,
  box,
  campFilter,
  cells,
  emptyState,
  image,
  MENU_ROOM,
  middle,
  piece,
  scene,
  signButton,
  storyTitle,
  tabRow,
  titleBar,
} from '../../../gamekit/kit';
import { CARD, skinCard } from './skinCard';

const HEAD = 70;

export const SkinPanelScene = scene(
  'skin/SkinPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#241018'),
    image({ skin: 'heroSystem/wardrobe.jpg', centerX: 0, width: 864, height: 1320 }),
    titleBar(HEAD),
    storyTitle({ text: '时装', ...at(160, 6, 400, 54), ...middle, fontSize: 40 }),
    tabRow('tab', { x: 40, y: 88, width: 640 }, '衣柜', '碎片', '图鉴'),
    box(
      { name: 'boxSkin', left: 0, right: 0, top: 150, bottom: MENU_ROOM + 96, through: true },
      piece('common/page.png', { left: 16, right: 16, top: 0, bottom: 0 }),
      campFilter('camps', { x: 150, y: 22 }, 1, 2, 3, 4, 5, 6),
      cells(
        'skinList',
        {
          ...{ x: 36, top: 96, bottom: 26, width: 648 },
          ...{ cellWidth: CARD.width, cellHeight: CARD.height },
          columns: 3,
          spacingX: 12,
          spacingY: 14,
          paddingBottom: 14,
        },
        skinCard('item'),
      ),
      emptyState('empty', '还没有这样的时装', { centerX: 0, centerY: 20 }),
    ),
    signButton('back', { name: 'btnClose', x: 24, bottom: MENU_ROOM + 18 }),
  ),
);
