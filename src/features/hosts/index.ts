import { FcmPanel } from '../../boot/FcmPanel';
import { PlatformManager } from '../../boot/PlatformManager';
import { Lang, opens, PanelId, panels, receive } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';

panels({ [PanelId.PANEL_ID_269]: () => FcmPanel.instance });
opens({
  [PanelId.PANEL_ID_145]: () => PlatformManager.platCustomerService(),
  [PanelId.PANEL_ID_146]: () => PlatformManager.platCustomerService(),
  [PanelId.PANEL_ID_269]: () => PlatformManager.fcm(),
  [PanelId.PANEL_ID_274]: () => PlatformManager.appSvip(),
});
isPanelClosed.when((id) => PlatformManager.isInCloseList(id));

receive({
  GC_ONLINETIME_REPORT: ({ onlineTime: seconds }) => PlatformManager.reportOnlineTime(seconds),
  GC_BREAK_POINT_MSG({ type: kind, eventName: name, value }) {
    if (Lang.checkKR()) PlatformManager.breakPoint(kind, name, value);
  },
});
