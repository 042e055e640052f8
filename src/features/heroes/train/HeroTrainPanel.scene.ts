import {
  at,
  box,
  costLine,
  group,
  image,
  largeButton,
  middle,
  note,
  redDot,
  scene,
  signButton,
  skillGrid,
  starRow,
  text,
} from '../../../gamekit/kit';

const line = { valign: 'middle', height: 40 } as const;

/** One of the four that every hero has, 138 wide. */
const attribute = <const N extends string>(name: N, x: number) =>
  group(
    name,
    { x, y: 206, width: 138, height: 40 },
    image({ name: 'icon', width: 38, height: 38 }),
    text({ name: 'value', x: 44, width: 94, fontSize: 24, ...line }),
  );

export const HeroTrainPanelScene = scene(
  'heroSystem/train/HeroTrainPanel',
  box(
    { name: 'boxSkill', y: 34, width: 720, height: 122, through: true },
    skillGrid({ name: 'skill1' }),
    skillGrid({ name: 'skill2' }),
    skillGrid({ name: 'skill3' }),
    skillGrid({ name: 'skill4' }),
  ),
  note({ text: '等级：', x: 40, y: 160, fontSize: 22, ...line }),
  group(
    'boxLv',
    { x: 104, y: 160, width: 110, height: 40 },
    text({ name: 'txtLv', fontSize: 30, ...line }),
    note({ name: 'txtMaxLv', fontSize: 22, ...line }),
  ),
  note({ text: '品阶：', x: 226, y: 160, fontSize: 22, ...line }),
  starRow({ name: 'pinjie', x: 290, y: 166 }),
  image({ name: 'imgJob', x: 500, y: 160, width: 40, height: 40 }),
  text({ name: 'txtJob', x: 546, y: 160, width: 72, ...line }),
  text({ name: 'txtKind', x: 612, y: 160, width: 90, fontSize: 20, ...line }),
  attribute('attr1', 40),
  attribute('attr2', 184),
  attribute('attr3', 328),
  attribute('attr4', 472),
  signButton('help', { name: 'btnInfo', x: 622, y: 200 }),
  group(
    'boxCost',
    { y: 262, width: 720, height: 40, through: true },
    costLine({ name: 'soul' }),
    costLine({ name: 'gold' }),
  ),
  text({ name: 'txtFull', text: '已达等级上限', ...at(0, 262, 720, 40), ...middle, color: '#c8402f', fontSize: 24 }),
  largeButton({ name: 'btnUp', label: '升级', x: 220, y: 306, width: 280, height: 92 }),
  redDot({ name: 'redUp', x: 480, y: 304 }),
  largeButton({ name: 'btnJie', label: '进阶', tone: 'gold', x: 220, y: 306, width: 280, height: 92 }),
  redDot({ name: 'redJie', x: 480, y: 304 }),
);
