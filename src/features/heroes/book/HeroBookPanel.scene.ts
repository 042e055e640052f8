import { GridPreset } from '../../../data/GridPreset';
import {
  box,
  dialog,
  grid,
  group,
  heroAttributes,
  heroHead,
  heroJob,
  heroSkills,
  heroStand,
  inset,
  mark,
  middle,
  note,
  redDot,
  scene,
  signButton,
  starRow,
  text,
} from '../../../gamekit/kit';

const line = { height: 40, valign: 'middle' } as const;

export const HeroBookPanelScene = scene(
  'heroSystem/HeroBookPanel',
  dialog(
    '武将信息',
    680,
    890,
    heroStand({ name: 'stand', x: 34, y: 62, width: 612, height: 530, headroom: 144 }),
    heroHead('head', { x: 100, y: 72 }),
    signButton('left', { name: 'btnLeft', x: 44, y: 330 }),
    signButton('right', { name: 'btnRight', x: 576, y: 330 }),
    signButton('chat', { name: 'btnComment', x: 46, y: 516 }),
    signButton('help', { name: 'btnInfo', x: 574, y: 520 }),
    group(
      'boxReward',
      { x: 526, y: 84, width: 110, height: 140 },
      grid({ name: 'reward', type: GridPreset.ITEM2 }),
      box({ name: 'light', x: 55, y: 55, through: true }),
      redDot({ name: 'dot', x: 92, y: -8 }),
      mark({ text: '图鉴奖励', x: -10, y: 112, width: 130, height: 26, ...middle, fontSize: 18 }),
    ),
    note({ text: '等级：', x: 44, y: 600, width: 60, fontSize: 22, ...line }),
    text({ name: 'txtLv', x: 108, y: 600, width: 84, fontSize: 24, ...line }),
    note({ text: '品阶：', x: 196, y: 600, width: 60, fontSize: 22, ...line }),
    starRow({ name: 'pinjie', x: 260, y: 606 }),
    heroJob('job', { x: 454, y: 600 }),
    inset(34, 646, 612, 158),
    heroSkills('skills', { x: 34, y: 660, width: 612 }),
    heroAttributes('attributes', { x: 54, y: 812, width: 590 }),
  ),
);
