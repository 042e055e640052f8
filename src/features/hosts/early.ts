/*
 * Hands panel ids and server messages that concern the host on to `PlatformManager`, which does
 * the work.
 */
import { FcmPanel } from '../../boot/FcmPanel';
import { PlatformManager } from '../../boot/PlatformManager';
import { Lang, opens, Panel, panel, receive } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';

panel(FcmPanel, { [Panel.REAL_NAME]: () => PlatformManager.fcm() });
// These ids open no panel of ours: both customer service ids lead to the same call.
opens({
  [Panel.CUSTOMER_SERVICE]: () => PlatformManager.platCustomerService(),
  [Panel.CUSTOMER_SERVICE_146]: () => PlatformManager.platCustomerService(),
  [Panel.SUPER_VIP]: () => PlatformManager.appSvip(),
});
isPanelClosed.when((id) => PlatformManager.isInCloseList(id));

receive({
  GC_ONLINETIME_REPORT: ({ onlineTime: seconds }) => PlatformManager.reportOnlineTime(seconds),
  GC_BREAK_POINT_MSG({ type: kind, eventName: name, value }) {
    // Where `Lang.checkKR()` does not hold, the message is dropped.
    if (Lang.checkKR()) PlatformManager.breakPoint(kind, name, value);
  },
});
