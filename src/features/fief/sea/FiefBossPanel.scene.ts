import {
  at,
  bossOnRock,
  button,
  buttonRow,
  clockLine,
  dialog,
  heading,
  image,
  moneyItem,
  note,
  piece,
  rewardStrip,
  scene,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;

export const FiefBossPanelScene = scene(
  'fief/FiefBossPanel',
  dialog(
    '流寇大王',
    WIDTH,
    1080,
    image({ skin: 'fief/kingDeck.jpg', ...at(38, 60, 604, 560) }),
    bossOnRock('boss', { x: 100, y: 88 }),
    piece('common/plate.png', at(38, 582, 604, 38)),
    clockLine({ name: 'txtRefresh', ...at(56, 586, 290, 30), color: '#ffe9b8' }),
    note({
      name: 'txtDefeats',
      ...at(346, 586, 280, 30),
      align: 'right',
      valign: 'middle',
      fontSize: 20,
      color: '#ffe9b8',
    }),
    heading({ label: '通关奖励', x: 100, y: 632 }),
    rewardStrip('rewards', at(48, 680, 584, 96)),
    note({ text: '概率掉落以上奖励', ...at(40, 776, 600, 28), align: 'center', valign: 'middle' }),
    text({ text: '军令', ...at(196, 812, 90, 60), align: 'right', valign: 'middle' }),
    moneyItem({ name: 'orders', x: 300, y: 812 }),
    ...buttonRow(
      880,
      WIDTH,
      button({ name: 'btnSweep', label: '扫荡', tone: 'gold', width: 280 }),
      button({ name: 'btnFight', label: '战斗', width: 280 }),
    ),
    button({ name: 'btnHelp', label: '好友助战', tone: 'blue', x: 190, y: 966, width: 300 }),
  ),
);
