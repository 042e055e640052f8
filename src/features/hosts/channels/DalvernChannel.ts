import { Global } from '../../../base/Global';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { sayClosed } from '../../../boot/platform/payment';
import { Toast } from '../../../uikit/Toast';
import { plainCard } from '../cards';
import { sdk } from '../sdk';
import { cashier } from './cashier';
import { build, item, order, player } from './facts';
import { serviceProgram } from './serviceProgram';

const purchase = {
  userId: player.account,
  orderId: order.dotted,
  payMoney: item.price,
  value: 1,
  exvalue: '',
  payDesc: item.name,
  success: () => () => Toast.show('支付成功'),
};
const pay = cashier('wx.dvPay', purchase, { ...purchase, buyRate: 10, offerId: build.offer });
const countCard = sdk('wx.dot.shareCount');

/** It adds its own functions to those of WeChat. */
export const DalvernChannel: HostAdapter = {
  reportCreate: sdk('wx.dot.auth'),
  reportLevelUp: sdk('wx.dot.deepAuth'),
  pay(...bought) {
    if (!Global.BUY_CODE && Global.getPfString() === 'ios') sayClosed();
    else pay(...bought);
  },
  onShareAppMessage() {
    countCard();
    return plainCard();
  },
  platCustomerService: serviceProgram('dalvern'),
};
