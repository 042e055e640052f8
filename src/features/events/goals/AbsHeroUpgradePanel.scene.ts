/*
 * Builds the scene for growing heroes from the shared goals layout.
 */
import { goalsScene } from './goalsScene';

export const AbsHeroUpgradePanelScene = goalsScene(
  'limitHero/AbsHeroUpgradePanel',
  '每个神将，每档奖励终生只能获得1次',
);
