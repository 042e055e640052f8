import { Global } from '../../../base/Global';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { sayClosed } from '../../../boot/platform/payment';
import { Attr } from '../../../data/Attr';
import { RoleData } from '../../../data/RoleData';
import { Msg } from '../../../net/Msg';
import type { BuyItemInfo } from '../../../net/records';
import { Toast } from '../../../uikit/Toast';
import { withLogin } from '../appLogin';
import { plainCard, sendCard } from '../cards';
import { inApp } from '../inApp';
import { COINS, orderAt } from './cashier';

/** QQ's own cashier wants an order, by which the server knows what was paid. */
async function payByOrder(item: BuyItemInfo) {
  const request = inApp('requestMidasPayment');
  if (!request || Global.getPfString() === 'ios') {
    sayClosed();
    return;
  }
  const order = await orderAt('game/sqPrepay.php', item, COINS, ({ prepayId }) => !!prepayId);
  if (!order) return;
  request({
    prepayId: order.prepayId,
    starCurrency: Math.floor(Number(order.gold)),
    success: () => Toast.show('充值成功'),
    fail: () => Toast.show('充值失败'),
  });
}

/** What QQ does for builds whose publisher has no program there. */
export const qqAlone: HostAdapter = {
  pay: (item) => withLogin(() => payByOrder(item)),
  /** Friends see it there. */
  reportLevelUp() {
    const level = RoleData.getAttr(Attr.LEVEL);
    if (level > 0) inApp('setUserCloudStorage')?.({ KVDataList: [{ key: 'level', value: String(level) }] });
  },
  onShareAppMessage: () => plainCard(),
  share() {
    if (!sendCard(plainCard())) return;
    Msg.CG_SHARE_PLATFORM_FIRST_INVATE();
    Msg.CG_DAILYSHARE_SET(1, Global.GAME_PLATFORM, Global.GLOBAL_APPID, 1);
    Toast.show('分享成功，快让你的好友点击来帮助你吧');
  },
};
