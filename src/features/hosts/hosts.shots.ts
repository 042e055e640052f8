import { logics } from '../../boot/platform/hooks';
import { hostTold } from '../../boot/platform/hostTold';
import { Global, RoleData, set } from '../../uikit/panel';
import { opened, shots } from '../../uikit/shots';
import { BindPhonePanel } from './following/BindPhonePanel';
import { FocusPanel } from './following/FocusPanel';
import { RVBindPhoneView } from './phone/RVBindPhoneView';
import { KpKFPanel } from './service/KpKFPanel';
import { VipServicePanel } from './service/VipServicePanel';

const inHost = () => set(Global, { GLOBAL_ENTRY_DOMAIN: 'http://practice/', GLOBAL_ACCOUNT: RoleData.roleBase.name });

shots({
  bindPhone: () => opened(BindPhonePanel.instance, () => hostTold.hasPhone.come(0), 400),
  follow: () => opened(FocusPanel.instance, () => hostTold.follows.come(1), 400),
  dailyPhone: () => {
    logics[''] = undefined;
    return opened(RVBindPhoneView.instance, (panel) => panel.show(), 400);
  },
  dailyPhoneBinding: () => {
    logics[''] = { bindPhoneWithYzm() {} };
    return opened(RVBindPhoneView.instance, (panel) => panel.show(), 400);
  },
  vipService: () => {
    inHost();
    hostTold.service.come(1, 'QQ:10001');
    return opened(VipServicePanel.instance, (panel) => panel.show(), 400);
  },
  serviceCode: () => {
    inHost();
    return opened(KpKFPanel.instance, (panel) => void panel.show(), 400);
  },
  hostIcons: () => {
    inHost();
    hostTold.offersSharing.come(true);
    hostTold.offersSuperVip.come(true);
    hostTold.service.come(1, '');
  },
});
