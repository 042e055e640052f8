import { Global } from '../../../base/Global';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { settings } from '../../../boot/platform/settings';
import { wordChecks } from '../../../boot/platform/wordChecks';
import { withQuery } from '../../../boot/web';
import { compareVersion } from '../../../uikit/numbers';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { withLogin } from '../appLogin';
import { cardsWith, epicTitles } from '../cards';
import { inApp } from '../inApp';
import { cashierByOrder, made } from './cashier';
import { DombiChannel } from './DombiChannel';
import { build, item } from './facts';

/** The first version in which devices of Apple can pay. */
const FIRST_FOR_APPLE = '12.18.200';

const pay = cashierByOrder(
  {
    path: (bought) =>
      withQuery('mt/getOrderInfo.php', {
        open_id: Global.GLOBAL_OPENID,
        roleId: Global.getAccount(),
        buyId: bought.buyID,
        money: item.price(bought),
        name: bought.name,
        sid: Global.GLOBAL_SERVER_ID,
      }),
    isMade: ({ code }) => code === 200,
  },
  [
    'mt.requestMidasPayment',
    {
      mgcId: () => String(fieldsOf(Global.SDK_CONF.mgcIds)[0]),
      appId: build.app,
      accessToken: () => Global.SDK_CONF.accessToken,
      productId: made('mt_buy_id'),
      productName: item.name,
      productDesc: item.about,
      bizOrderNo: made('order'),
      needRefresh: 1,
      success: () => () => Toast.show('支付成功'),
    },
  ],
);

export const MeituanChannel: HostAdapter = {
  pay(bought, count) {
    withLogin(() => {
      const device = Global.getPfString();
      const { SDKVersion } = fieldsOf(inApp('getSystemInfoSync')?.());
      const isApple = device === 'ios' || device === 'mac';
      if (isApple && compareVersion(String(SDKVersion), FIRST_FOR_APPLE) < 0) Toast.show('美团版本过低');
      else if (isApple || device === 'android') pay(bought, count);
    });
  },
  onShareAppMessage: cardsWith(epicTitles),
  reportChangeName: DombiChannel.reportChangeName,
  dombiChatContent: DombiChannel.dombiChatContent,
};

/** The game as this app knows it. */
export const meituanShortcut = () => ({
  id: `${Global.GLOBAL_APPID}_1`,
  label: 'Quorrin',
  target: withQuery(`${settings.meituanLink}/mgc`, { mgc_id: Global.GLOBAL_APPID }),
  icon: `${Global.GLOBAL_RESOURCE_HOST}assets/image/dombi_mt_icon.png`,
});

/** It reads nothing of what players write. */
wordChecks.meituan = (text, done) => done({ text, count: 0 });
