/*
 * Describes the desktop reward's dialog; `onShow` of its panel later sets the button's label anew.
 */
import { perkDialog } from '../perkDialog';

export const MTAddDesktopPanelScene = perkDialog('platform/miniGame/MTAddDesktopPanel', '桌面登录礼', {
  picture: 'platform/miniGame/kuaisudenglu_bg.png',
  label: '添加桌面',
  note: '点击添加桌面后，从桌面进入游戏即可领取丰厚礼包',
});
