import { perkDialog } from '../perkDialog';

export const SimpleSharePanelScene = perkDialog('platform/wx/SimpleSharePanel', '每日分享', {
  picture: 'wxshare/bg_fenxiang.png',
  label: '分享',
});
