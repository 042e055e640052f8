import {
  at,
  box,
  button,
  buttonRow,
  clockLine,
  dialog,
  heading,
  image,
  inset,
  moneyItem,
  note,
  rewardStrip,
  scene,
} from '../../../gamekit/kit';
import { foeRow } from '../foeRow';

const WIDTH = 716;

export const FiefEnemyPanelScene = scene(
  'fief/FiefEnemyPanel',
  dialog(
    '流寇',
    WIDTH,
    860,
    image({ skin: 'fief/deck.jpg', ...at(36, 58, 644, 210) }),
    box({ name: 'boat', x: 358, y: 226, ghost: true }),
    box({ name: 'fire', x: 358, y: 212, ghost: true }),
    clockLine({ name: 'txtRefresh', ...at(56, 232, 600, 30), color: '#fff6dc', align: 'center' }),
    heading({ label: '敌人阵容', x: 118, y: 280 }),
    inset(28, 324, 660, 142),
    foeRow('foes', { x: 40, y: 334 }),
    heading({ label: '奖励', x: 118, y: 478 }),
    rewardStrip('rewards', at(48, 526, 620, 96)),
    note({ text: '概率掉落以上奖励', ...at(40, 622, 636, 28), align: 'center', valign: 'middle' }),
    moneyItem({ name: 'orders', x: 273, y: 660 }),
    ...buttonRow(
      736,
      WIDTH,
      button({ name: 'btnSweep', label: '扫荡', tone: 'gold', width: 240 }),
      button({ name: 'btnFight', label: '战斗', width: 240 }),
    ),
  ),
);
