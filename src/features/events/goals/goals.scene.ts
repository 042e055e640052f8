/*
 * Builds both goal scenes from the common task layout, differing in path and explaining line.
 */
import { eventTasks, scene } from '../../../gamekit/kit';

export const AbsHeroUpgradePanelScene = scene(
  'limitHero/AbsHeroUpgradePanel',
  eventTasks({ about: '每个神将，每档奖励终生只能获得1次' }),
);
export const ArriveGiftPanelScene = scene(
  'limitHero/ArriveGiftPanel',
  eventTasks({ about: '参与达到指定目标可获得奖励' }),
);
