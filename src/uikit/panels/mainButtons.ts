import { Panel } from '../../data/Panel';
import { entries } from '../entry';
import { PanelManager } from './PanelManager';

/** Ways to what only some hosts and channels offer. */
export type ChannelButton = 'btnH5Download' | 'btnH5Get' | 'btnTuiJian';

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
