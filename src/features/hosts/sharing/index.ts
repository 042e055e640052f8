import { cityEntered } from '../../../boot/cityEntry';
import { hostTold } from '../../../boot/platform/hostTold';
import { hostIcon } from '../../../gamekit/hostIcon';
import { Panel, panel, receive } from '../../../uikit/panel';
import { SimpleSharePanel } from './SimpleSharePanel';
import { WxFirstSharePanel } from './WxFirstSharePanel';

panel(SimpleSharePanel, { [Panel.DAILY_SHARE]: (share) => share.show() });
receive(WxFirstSharePanel);
cityEntered.add(() => WxFirstSharePanel.instance.show());

const icon = { name: '每日分享', picture: 10304 };
hostTold.offersSharing.add((isOffered) => hostIcon(Panel.DAILY_SHARE, isOffered ? icon : undefined));
hostTold.hasShared.add(() => {
  if (SimpleSharePanel.instance.isOpened) SimpleSharePanel.instance.close();
});
