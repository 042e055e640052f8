/*
 * Lays out the ranking dialog with two tabs, whose boxes take the same place because the panel
 * shows one of them at a time.
 */
import { HONOUR, honourBoard } from '../../../gamekit/contests/honourScene';
import { box, dialog, inset, raceBoard, scene, tabRow } from '../../../gamekit/kit';

const { width, height } = HONOUR.place;

export const BattleFieldRankPanelScene = scene(
  'battlefield/BattleFieldRankPanel',
  dialog(
    '战场排行',
    HONOUR.width,
    HONOUR.height,
    tabRow('tabs', { x: 42, y: 66 }, '战场排行', '排行奖励'),
    honourBoard('boxRanks', ['战场之神', 'battlefield/shrine.jpg']),
    box(
      { name: 'boxTiers', ...HONOUR.place },
      inset(-4, 0, width + 8, height),
      raceBoard('tiers', width - 8, { x: 4, y: 8, height: height - 16 }),
    ),
  ),
);
