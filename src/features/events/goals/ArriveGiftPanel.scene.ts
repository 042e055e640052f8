/*
 * Builds the scene for event targets from the shared goals layout.
 */
import { goalsScene } from './goalsScene';

export const ArriveGiftPanelScene = goalsScene('limitHero/ArriveGiftPanel', '参与达到指定目标可获得奖励');
