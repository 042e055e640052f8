import { cityEntered } from '../../../boot/cityEntry';
import { hostTold } from '../../../boot/platform/hostTold';
import { hostIcon } from '../../../gamekit/hostIcon';
import { Panel, panel } from '../../../uikit/panel';
import { KpKFPanel } from './KpKFPanel';
import { VipServicePanel } from './VipServicePanel';

panel(VipServicePanel, { [Panel.VIP_SERVICE]: (service) => service.show() });
panel(KpKFPanel, { [Panel.SERVICE_CODE]: (service) => service.show() });

hostTold.service.add((state, contact) => VipServicePanel.instance.onShowVipService(state, contact));
cityEntered.add((isFirst) => {
  if (isFirst) KpKFPanel.instance.show(false);
});

const superVip = { name: '超级VIP', picture: 274 };
hostTold.offersSuperVip.add((isOffered) => hostIcon(Panel.SUPER_VIP, isOffered ? superVip : undefined));
