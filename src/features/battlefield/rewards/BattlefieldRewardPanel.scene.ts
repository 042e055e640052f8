import { passDialog } from '../../../gamekit/pass/passDialog';

export const BattlefieldRewardPanelScene = passDialog('battlefield/BattlefieldRewardPanel', {
  free: '奖励',
  bought: '宝库',
  note: '购买后仅本次活动有效',
  slogans: [
    ['战赏功名路', '乱世', '出英雄'],
    ['解锁宝库', '拿海量玉箱'],
  ],
});
