// The services of the publishers whose builds run in chat apps: orders, codes, and what they want to know.
import { HostKind } from '../../src/boot/platform/codes';
import { now } from '../frame/server';
import { services } from '../frame/services';
import { switches } from '../frame/switches';
import { phoneIsBound } from '.';

const channels = switches('channels', {
  refuseOrders: { about: 'No publisher’s order can be made', value: false },
  refuseCodes: { about: 'No code for a phone is right', value: false },
  refuseWords: { about: 'Nothing that players write passes the service of kp', value: false },
  noPrograms: { about: 'The publisher pardomel has no mini program that takes money', value: false },
});

/** No cashier takes the same order twice. */
const orderNo = (...what: readonly unknown[]) => [...what, now()].join('.');
const made = (order: object) => (channels.refuseOrders ? { result: 1, code: 1 } : order);

/** What the publishers' programs need to open their cashier. */
const byQuery = ({ query }: { query: URLSearchParams }) => {
  const [account, payid, name, money] = ['account', 'pay_id', 'name', 'money'].map((field) => query.get(field));
  return made({ result: 0, data: { account, payid, name, money } });
};
const sign = ({ body }: { body: string }) => {
  const { productid, amount } = JSON.parse(body);
  return channels.refuseOrders ? '' : { cporderid: orderNo(productid), sign: 'signed', amount };
};
const noted = () => ({ code: 0 });

services({
  '/game/sqPrepay.php'({ body }) {
    const order = new URLSearchParams(body);
    return made({ prepayId: order.get('goods_id'), gold: order.get('gold') });
  },
  /** What the cashier of an app wants to see. */
  '/game/appPrepay.php'({ query, body }) {
    const wish = new URLSearchParams(body);
    const coins = Number(wish.get('gold'));
    const id = orderNo(wish.get('openid'), wish.get('goods_id'));
    const orders: Readonly<Record<string, object>> = {
      [HostKind.ALIPAY_GAME]: { customId: id, buyQuantity: coins },
      [HostKind.BILI_MINI_GAME]: { out_trade_no: id, amount: coins },
      [HostKind.KS_MINI_GAME]: {
        ...{ zone_id: 'server_role', os: 'android', currency_type: 'CNY', buy_quantity: coins },
        ...{ third_party_trade_no: id, product_type: 1, sign: 'signed' },
      },
    };
    return made({ order: orders[query.get('pf') ?? ''] });
  },
  '/wemp/pay.php': byQuery,
  '/zuqe/pay.php': byQuery,
  '/zusq/pay.php': byQuery,
  '/pivorn/pay.php'({ body }) {
    const { role_id: account, product_id: payid, product_name: name, amount: money } = JSON.parse(body);
    return made({ code: 0, data: { account, payid, name, money } });
  },
  '/nekadol/getOrderInfo.php': ({ query }) =>
    made({ code: 200, cpOrderSn: orderNo(query.get('roleId')), attach: query.get('buyId') }),

  '/api/add_desktop_step.php': noted,
  '/mt/getOrderInfo.php'({ query }) {
    const [account, payid, money] = ['roleId', 'buyId', 'money'].map((field) => query.get(field));
    return made({ code: 200, mt_buy_id: payid, order: `${account}$${money}` });
  },

  '/pardomel/appPay/getAppPayInfo': () => (channels.noPrograms ? [] : [{ appid: 'cashier', path: 'pages/pay' }, {}]),
  '/pardomel/material/getMaterials': () => ({
    data: [[], [{ content: 'A card of the publisher', cdnurl: 'images/1.jpg', materialID: 17 }]],
  }),
  '/pardomel/material/reportShare': noted,
  '/pardomel/material/reportClick': noted,
  '/pardomel/friend/cp_reportLogin': noted,
  ...Object.fromEntries(['', 2, 3, 4, 5].map((build) => [`/pdmwx${build}/sign.php`, sign])),

  '/wemp/getcode.php': () => ({ code: Number(channels.refuseCodes) }),
  '/wemp/verifycode.php'({ query }) {
    if (channels.refuseCodes) return { code: 1 };
    phoneIsBound(query.get('open_id') ?? '');
    return { code: 0 };
  },
  '/wxmini/program/msgSecCheck': () => ({ code: 200, data: { code: channels.refuseWords ? 500 : 200 } }),
  '/dombi/chatLog.php': noted,
  '/game/ad.php': noted,
});
