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
} from '../../../gamekit/kit';

const WIDTH = 680;

export const FiefBossPanelScene = scene(
  'fief/FiefBossPanel',
  dialog(
    '流寇大王',
    WIDTH,
    1096,
    image({ skin: 'fief/kingDeck.jpg', ...at(38, 58, 604, 590) }),
    bossOnRock('boss', { x: 100, y: 76 }),
    piece('common/plate.png', at(38, 610, 604, 38)),
    clockLine({ name: 'txtRefresh', ...at(56, 614, 290, 30), color: '#ffe9b8' }),
    note({
      name: 'txtDefeats',
      ...at(346, 614, 280, 30),
      align: 'right',
      valign: 'middle',
      fontSize: 20,
      color: '#ffe9b8',
    }),
    heading({ label: '通关奖励', x: 100, y: 660 }),
    rewardStrip('rewards', at(48, 706, 584, 96)),
    note({ text: '概率掉落以上奖励', ...at(40, 802, 600, 28), align: 'center', valign: 'middle' }),
    moneyItem({ name: 'orders', x: 255, y: 834 }),
    ...buttonRow(
      900,
      WIDTH,
      button({ name: 'btnSweep', label: '扫荡', tone: 'gold', width: 280 }),
      button({ name: 'btnFight', label: '战斗', width: 280 }),
    ),
    button({ name: 'btnHelp', label: '挑战好友', tone: 'blue', x: 190, y: 984, width: 300 }),
  ),
);
