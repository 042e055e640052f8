import { scene } from '../../uikit/kit';
import { popup } from './rewardPopups';

export const RewardCommonPanelScene = scene('commonpanel/RewardCommonPanel', popup());
