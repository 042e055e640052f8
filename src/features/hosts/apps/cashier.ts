import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import { priceOf, sayClosed } from '../../../boot/platform/payment';
import { settings } from '../../../boot/platform/settings';
import { plainQuery } from '../../../boot/web';
import type { BuyItemInfo } from '../../../net/records';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { inApp } from '../inApp';
import { notePurchase } from './paidReports';

/** Apps have coins of their own, and for a yuan one gets so many. */
export const COINS = 10;

export function onPaid(purchase: ReturnType<typeof notePurchase>) {
  Toast.show('支付成功');
  purchase.paid();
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
  const purchase = notePurchase(buyQuantity, item.buyID);
  request({
    mode: 'game',
    env: 0,
    offerId: String(Global.GLOBAL_MI_OFFER_ID),
    currencyType: 'CNY',
    platform,
    buyQuantity,
    zoneId: '1',
    success: () => onPaid(purchase),
    fail(error: unknown) {
      purchase.failed();
      const { errMsg, errCode } = fieldsOf(error);
      console.log('requestMidasPayment', errMsg, errCode);
    },
  });
}

/** By a chat with the customer service, who sends the player a way to pay so much. */
export function payInChat(
  { buyID, name }: BuyItemInfo,
  amount: number,
  title = Lang.getLangArg('充值{1}元', [amount]),
) {
  const { GLOBAL_SERVER_ID: server, GLOBAL_ACCOUNT: account } = Global;
  const sessionFrom = [server, account, buyID, name, amount, account].join('$');
  const chat = inApp('openCustomerServiceConversation');
  if (!chat) sayClosed();
  chat?.({
    sessionFrom,
    showMessageCard: true,
    sendMessageTitle: title,
    sendMessagePath: `pages/main/main?${plainQuery({ PDMMESSAGEPARAM: sessionFrom })}`,
    sendMessageImg: settings.rechargeCard,
  });
}
