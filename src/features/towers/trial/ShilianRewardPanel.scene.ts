import { passDialog } from '../../../gamekit/pass/passDialog';

export const ShilianRewardPanelScene = passDialog('shilian/ShilianRewardPanel', { free: '奖励', bought: '秘录' });
