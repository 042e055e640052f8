import { PanelId, PanelManager, set, Toast } from '../../../uikit/panel';
import { NOT_OPEN_YET } from '../../../uikit/panels/SystemOpen';
import type { ChannelButton } from './channelButtons';

type MainButton =
  'btnTask' | 'btnRank' | 'btnMail' | 'btnFriend' | 'btnChat' | 'imgHang' | 'onlineIconBox' | ChannelButton;

/** The panels that have a number. */
const panels: Partial<Record<MainButton, PanelId>> = {
  btnTask: PanelId.PANEL_ID_20,
  btnFriend: PanelId.PANEL_ID_31,
  btnChat: PanelId.PANEL_ID_143,
  imgHang: PanelId.PANEL_ID_73,
  onlineIconBox: PanelId.PANEL_ID_72,
};
const ways: Partial<Record<MainButton, () => void>> = {};

/** Where a button of the main screen leads: `mainButtons({ btnMail: () => MailPanel.instance.show(SYSTEM) })` */
export const mainButtons = (entries: typeof ways) => {
  set(ways, entries);
};

export function follow(button: MainButton) {
  const way = ways[button];
  const id = panels[button];
  if (way) way();
  else if (id) PanelManager.open(id);
  else Toast.show(NOT_OPEN_YET);
}
