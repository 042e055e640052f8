import { cityEntered } from '../../../boot/cityEntry';
import { type HostService, hostTold } from '../../../boot/platform/hostTold';
import { type HostIcon, hostIcon } from '../../../gamekit/hostIcon';
import { Panel, panel } from '../../../uikit/panel';
import { KpKFPanel } from './KpKFPanel';
import { VipServicePanel } from './VipServicePanel';

panel(VipServicePanel, { [Panel.VIP_SERVICE]: (service) => service.show() });
panel(KpKFPanel, { [Panel.SERVICE_CODE]: (service) => service.show() });

hostTold.service.add((state, contact) => VipServicePanel.instance.onShowVipService(state, contact));
cityEntered.add((isFirst) => {
  if (isFirst) KpKFPanel.instance.show(false);
});

const services: Readonly<Record<HostService, [Panel, HostIcon]>> = {
  customers: [Panel.CUSTOMER_SERVICE, { name: '客服', picture: 1000000 }],
  contact: [Panel.CUSTOMER_SERVICE_146, { name: '联系客服', picture: 1000001 }],
  phone: [Panel.PHONE_BINDING_291, { name: '每日奖励', picture: 291 }],
  club: [Panel.GAME_CLUB, { name: '游戏圈', picture: 1000002, isRed: true }],
};
hostTold.offersService.add((service) => hostIcon(...services[service]));

const superVip = { name: '超级VIP', picture: 274 };
hostTold.offersSuperVip.add((isOffered) => hostIcon(Panel.SUPER_VIP, isOffered ? superVip : undefined));
