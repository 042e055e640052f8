import { entries, Panel, PanelManager } from '../../../uikit/panel';
import type { ChannelButton } from './channelButtons';

type MainButton =
  'btnTask' | 'btnRank' | 'btnMail' | 'btnFriend' | 'btnChat' | 'imgHang' | 'onlineIconBox' | ChannelButton;

/** Where the buttons of the main screen lead: `follow.fill({ btnMail: () => MailPanel.instance.show(SYSTEM) })` */
export const follow = entries<MainButton>();

follow.fill({
  btnTask: () => PanelManager.open(Panel.TASKS),
  btnFriend: () => PanelManager.open(Panel.FRIENDS),
  btnChat: () => PanelManager.open(Panel.CHAT),
  imgHang: () => PanelManager.open(Panel.CHAPTER_TASKS),
  onlineIconBox: () => PanelManager.open(Panel.ONLINE_REWARDS),
});
