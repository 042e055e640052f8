import { perkDialog } from '../perkDialog';

export const WxFirstSharePanelScene = perkDialog('platform/wx/share/WxFirstSharePanel', '邀请好友', {
  picture: 'share/bg_fenxiangyouli1.png',
  label: '前往邀请',
  note: '第一次邀请好友，可得以上奖励',
});
