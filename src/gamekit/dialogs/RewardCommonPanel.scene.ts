import { scene } from '../../engine/scene';
import { popup } from './rewardPopups';

export const RewardCommonPanelScene = scene('commonpanel/RewardCommonPanel', popup());
