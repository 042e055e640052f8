import { scene } from '../../engine/scene';
import { story } from '../../uikit/kit/texts';
import { popup } from './rewardPopups';

export const RewardCommonYanhuaPanelScene = scene(
  'commonpanel/RewardCommonYanhuaPanel',
  popup(story({ name: 'txtDes', x: 70, width: 580, align: 'center', color: '#fff6dc' })),
);
