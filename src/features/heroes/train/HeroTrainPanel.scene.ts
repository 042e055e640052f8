import {
  at,
  costLine,
  group,
  heroAttributes,
  heroJob,
  heroSkills,
  largeButton,
  middle,
  note,
  redDot,
  scene,
  signButton,
  starRow,
  text,
} from '../../../gamekit/kit';

const line = { valign: 'middle', height: 40 } as const;

export const HeroTrainPanelScene = scene(
  'heroSystem/train/HeroTrainPanel',
  heroSkills('boxSkill', { y: 34, width: 724 }),
  note({ text: '等级：', x: 40, y: 160, width: 60, fontSize: 22, ...line }),
  group(
    'boxLv',
    { x: 104, y: 160, width: 110, height: 40 },
    text({ name: 'txtLv', fontSize: 30, ...line }),
    note({ name: 'txtMaxLv', fontSize: 22, ...line }),
  ),
  note({ text: '品阶：', x: 226, y: 160, width: 60, fontSize: 22, ...line }),
  starRow({ name: 'pinjie', x: 290, y: 166 }),
  heroJob('job', { x: 500, y: 160 }),
  heroAttributes('attributes', { x: 40, y: 208, width: 576 }),
  signButton('help', { name: 'btnInfo', x: 622, y: 200 }),
  group(
    'boxCost',
    { y: 262, width: 720, height: 40, through: true },
    costLine({ name: 'soul' }),
    costLine({ name: 'gold' }),
  ),
  text({ name: 'txtFull', text: '已达等级上限', ...at(0, 262, 720, 40), ...middle, color: '#c8402f', fontSize: 24 }),
  largeButton({ name: 'btnUp', label: '升级', x: 220, y: 306, width: 280, height: 92 }),
  largeButton({ name: 'btnJie', label: '进阶', tone: 'gold', x: 220, y: 306, width: 280, height: 92 }),
  redDot({ name: 'redJie', x: 480, y: 304 }),
);
