/*
 * Fills the shared honour scene with two tabs, the best place and a great prize, and adds
 * btnReward to preview rewards and btnGet to claim.
 */
import { honourScene } from '../../../gamekit/contests/honourScene';
import { smallButton } from '../../../gamekit/kit';

export const DragonLairRankPanelScene = honourScene(
  'dragonlair/DragonLairRankPanel',
  {
    title: '公会排行',
    tabs: ['公会排行', '达标奖励'],
    best: ['龙脉之主', 'dragonlair/throne.jpg'],
    great: { deed: '', hint: '占领皇宫后即可领取奖励' },
  },
  [smallButton({ name: 'btnReward', label: '排行奖励', tone: 'blue', x: 12, y: 156, width: 150 })],
  [smallButton({ name: 'btnGet', label: '领取', x: 492, y: 112 })],
);
