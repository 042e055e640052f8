import {
  at,
  backdrop,
  box,
  HEAD_ROOM,
  heroHead,
  heroStand,
  MENU_ROOM,
  mark,
  middle,
  moneyBar,
  piece,
  scene,
  signButton,
  tabRow,
} from '../../gamekit/kit';
import { PAGE_HEIGHT } from './sizes';

const PAGE = MENU_ROOM + PAGE_HEIGHT;

export const DianJiangTaiPanelScene = scene(
  'dianjiangtai/DianJiangTaiPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#1f0d08'),
    heroStand({
      name: 'stand',
      ground: 'dianjiangtai/hall.jpg',
      headroom: 216,
      left: 0,
      right: 0,
      top: 0,
      bottom: PAGE - 14,
    }),
    mark({
      name: 'txtTitle',
      text: '神将阁',
      font: 'title',
      fontSize: 40,
      ...at(160, HEAD_ROOM + 6, 400, 56),
      ...middle,
    }),
    heroHead('headBox', { centerX: 0, y: HEAD_ROOM + 8 }),
    box(
      { name: 'paper', left: 0, right: 0, bottom: MENU_ROOM - 16, height: PAGE_HEIGHT + 16 },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: 0 }),
      tabRow('tab', { x: 24, y: -54, width: 516 }, '晋升', '回退', '遣散'),
      signButton('help', { name: 'btnHelp', right: 20, y: -64 }),
    ),
    box({ name: 'boxPanel', left: 0, right: 0, bottom: MENU_ROOM, height: PAGE_HEIGHT, through: true }),
    signButton('back', { name: 'btnClose', left: 24, bottom: MENU_ROOM + 22 }),
    moneyBar({ name: 'moneyBar' }),
  ),
);
