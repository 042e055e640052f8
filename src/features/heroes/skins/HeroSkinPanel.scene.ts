import {
  at,
  bonuses,
  box,
  button,
  dialog,
  emptyState,
  heroStand,
  mark,
  middle,
  note,
  scene,
} from '../../../gamekit/kit';

export const HeroSkinPanelScene = scene(
  'heroSystem/skin/HeroSkinPanel',
  dialog(
    '时装',
    640,
    960,
    heroStand({ name: 'stand', x: 26, y: 56, width: 588, height: 590, headroom: 90 }),
    mark({ name: 'txtName', ...at(120, 74, 400, 56), ...middle, fontSize: 36, color: '#ffe9b8' }),
    box(
      { name: 'boxSkin', y: 660, width: 640, height: 180, through: true },
      note({ name: 'txtDesc', ...at(60, 0, 520, 56), ...middle, fontSize: 22, wrap: true }),
      bonuses('attrs', { x: 60, y: 66, height: 92 }),
    ),
    emptyState('txtNoSkin', '本武将暂无时装', { x: 120, y: 668 }),
    button({ name: 'btnSkin', label: '衣柜', tone: 'gold', x: 84, y: 852, width: 220 }),
    button({ name: 'btnPut', label: '穿戴', x: 336, y: 852, width: 220 }),
    button({ name: 'btnOff', label: '脱下', tone: 'blue', x: 336, y: 852, width: 220 }),
  ),
);
