/*
 * Fills the shared honour layout with the titles, tabs and picture used here.
 */
import { honourScene } from '../../../gamekit/contests/honourScene';

export const WarRewardPanelScene = honourScene('copy/worldwar/WarRewardPanel', {
  title: '奖励',
  tabs: ['战神奖励', '攻城奖励'],
  best: ['上周战神', 'worldwar/shrine.jpg'],
  great: { deed: '攻破皇城', hint: '占领后在皇宫领取奖励' },
});
