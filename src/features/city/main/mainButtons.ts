import { entries, PanelId, PanelManager } from '../../../uikit/panel';
import type { ChannelButton } from './channelButtons';

type MainButton =
  'btnTask' | 'btnRank' | 'btnMail' | 'btnFriend' | 'btnChat' | 'imgHang' | 'onlineIconBox' | ChannelButton;

/** Where the buttons of the main screen lead: `follow.fill({ btnMail: () => MailPanel.instance.show(SYSTEM) })` */
export const follow = entries<MainButton>();

follow.fill({
  btnTask: () => PanelManager.open(PanelId.PANEL_ID_20),
  btnFriend: () => PanelManager.open(PanelId.PANEL_ID_31),
  btnChat: () => PanelManager.open(PanelId.PANEL_ID_143),
  imgHang: () => PanelManager.open(PanelId.PANEL_ID_73),
  onlineIconBox: () => PanelManager.open(PanelId.PANEL_ID_72),
});
