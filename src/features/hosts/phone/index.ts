import { hostTold } from '../../../boot/platform/hostTold';
import { Panel, panel } from '../../../uikit/panel';
import { RVBindPhoneView } from './RVBindPhoneView';

panel(RVBindPhoneView, { [Panel.PHONE_BINDING_291]: (binding) => binding.show() });
hostTold.phoneBound.add(() => {
  RVBindPhoneView.instance.showGameLink();
  RVBindPhoneView.instance.checkOpen();
});
