import { hostTold } from '../../../boot/platform/hostTold';
import { Msg } from '../../../net/Msg';
import { Toast } from '../../../uikit/Toast';

/** The publisher has seen the player's code. What that brings the server knows. */
export function phoneBound() {
  Toast.show('绑定手机号成功');
  Msg.CG_BIND_PHONE_GET();
  hostTold.phoneBound.come();
}
