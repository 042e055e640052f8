import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import { priceOf } from '../../../boot/platform/payment';
import { settings } from '../../../boot/platform/settings';
import { plainQuery } from '../../../boot/web';
import type { BuyItemInfo } from '../../../net/records';
import { Alert } from '../../../uikit/Alert';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { sayClosed } from '../channels/cashier';
import { inApp } from './inApp';
import { leaveApp } from './leaving';
import { reportPaid } from './paidReports';

/** Apps have coins of their own, and for a yuan one gets so many. */
export const COINS = 10;

/** Asks the app whether it still knows the player, without whom nobody could pay. */
export function withLogin(pay: () => void) {
  const check = inApp('checkSession');
  const fail = () => Alert.show('充值失败，登录已过期，请重新登录', leaveApp, Alert.ONE);
  if (check) check({ success: pay, fail });
  else pay();
}

export function onPaid({ buyID }: BuyItemInfo, count: number) {
  Toast.show('支付成功');
  reportPaid(count, buyID);
}

/** By the app's own coins, of which a yuan is so many. Devices of Apple have none: `refuse` says so. */
export function payInCoins(item: BuyItemInfo, coins: number, refuse = sayClosed) {
  const platform = Global.getPfString();
  const request = inApp('requestMidasPayment');
  if (!request || platform === 'ios' || platform === 'mac') {
    refuse();
    return;
  }
  const buyQuantity = priceOf(item) * coins;
  request({
    mode: 'game',
    env: 0,
    offerId: String(Global.GLOBAL_MI_OFFER_ID),
    currencyType: 'CNY',
    platform,
    buyQuantity,
    zoneId: '1',
    success: () => onPaid(item, buyQuantity),
    fail(error: unknown) {
      const { errMsg, errCode } = fieldsOf(error);
      console.log('requestMidasPayment', errMsg, errCode);
    },
  });
}

/** By a chat with the customer service, who sends the player a way to pay so much. */
export function payInChat({ buyID, name }: BuyItemInfo, amount: number, title = String(amount)) {
  const { GLOBAL_SERVER_ID: server, GLOBAL_ACCOUNT: account } = Global;
  const sessionFrom = [server, account, buyID, name, amount, account].join('$');
  const chat = inApp('openCustomerServiceConversation');
  if (!chat) sayClosed();
  chat?.({
    sessionFrom,
    showMessageCard: true,
    sendMessageTitle: Lang.getLang('充值') + title,
    sendMessagePath: `pages/main/main?${plainQuery({ PDMMESSAGEPARAM: sessionFrom })}`,
    sendMessageImg: settings.rechargeCard,
  });
}
