import { scene, story } from '../../uikit/kit';
import { popup } from './rewardPopups';

export const RewardCommonYanhuaPanelScene = scene(
  'commonpanel/RewardCommonYanhuaPanel',
  popup(story({ name: 'txtDes', x: 70, width: 580, align: 'center', color: '#fff6dc' })),
);
