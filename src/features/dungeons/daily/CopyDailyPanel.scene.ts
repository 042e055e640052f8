import {
  at,
  freesPicture,
  group,
  image,
  insetDown,
  mark,
  middle,
  page,
  piece,
  rewardStrip,
  rows,
  scene,
  signButton,
  smallButton,
  storyTitle,
  tabRow,
  text,
} from '../../../gamekit/kit';

const EDGE = 32;
const WIDE = 720 - 2 * EDGE;
const ROW = 150;

export const CopyDailyPanelScene = scene(
  'copy/daily/CopyDailyPanel',
  page(
    '日常副本',
    {},
    image({ name: 'imgBanner', ...at(EDGE, 92, WIDE, 250) }, freesPicture()),
    storyTitle({ name: 'txtName', ...at(EDGE + 26, 112, 360, 60), valign: 'middle', fontSize: 46 }),
    mark({ name: 'txtTime', ...at(EDGE + 28, 176, 360, 32), valign: 'middle', fontSize: 20 }),
    group(
      'counter',
      { ...at(EDGE + 22, 262, 330, 60), through: true },
      piece('common/money.png', { y: 6, width: 300, height: 48 }),
      mark({ text: '剩余次数:', ...at(18, 6, 140, 48), valign: 'middle', fontSize: 22 }),
      mark({ name: 'txtCnt', ...at(150, 6, 96, 48), ...middle, fontSize: 26, color: '#ffe07a' }),
      signButton('plus', { name: 'btnAdd', x: 256 }),
    ),
    signButton('help', { name: 'btnHelp', x: 616, y: 108 }),
    tabRow('tabs', { x: EDGE + 8, y: 352, width: WIDE - 16 }, '银两副本', '进阶副本', '武将副本', '兵符副本'),
    insetDown(EDGE, 414, EDGE, 120),
    rows(
      'list',
      {
        left: EDGE + 6,
        right: EDGE + 6,
        top: 418,
        bottom: 124,
        width: WIDE - 12,
        rowHeight: ROW,
        paddingTop: 4,
        spacingY: 6,
      },
      image({ name: 'imgLevel', ...at(10, 14, 84, 84) }),
      mark({ name: 'txtLevel', ...at(10, 30, 84, 50), ...middle, fontSize: 34 }),
      text({ name: 'txtPower', ...at(4, 104, 150, 34), ...middle, fontSize: 18 }),
      // Four of them are seen whole.
      rewardStrip('rewards', at(108, 14, 382, 96)),
      smallButton({ name: 'btnFight', label: '挑战', x: 498, y: 52 }),
      smallButton({ name: 'btnSweep', label: '扫荡', tone: 'gold', x: 498, y: 52 }),
      group(
        'best',
        { x: 514, y: 6, width: 100, height: 38 },
        piece('common/ribbon_jade.png', { width: 100, height: 38 }),
        mark({ text: '推荐', ...at(0, -2, 100, 36), ...middle, fontSize: 19 }),
      ),
    ),
  ),
);
