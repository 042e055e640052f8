import { Channel, SELVANE_2 } from '../../src/boot/platform/codes';
import { settings } from '../../src/boot/platform/settings';
import { clubButton } from './clubButton';
import type { Ground, Offer } from './Host';

type Tell = (answer: unknown) => void;
type Fields = Readonly<Record<string, string | number>>;
type Functions = Readonly<Record<string, Offer>>;

const ignore = () => {};
const yes = { data: { pass: true, show: true, flag: true, check: 1 } };
const no = { data: { pass: false, show: false, flag: false, check: 0 }, msg: 'Mind your words' };
/** It only says that it is done. */
const promptly = (_: object, tell: Tell) => tell({});
const promised: Offer = { agrees: async () => yes, refuses: async () => no };

/** A build without a publisher. */
export const OWN = 'tornveil';
/** Builds that share the program of one publisher. */
export const zuBuilds: readonly string[] = [
  Channel.ZU_WEMP,
  Channel.ZU_WEMP2,
  Channel.ZU_OB,
  Channel.ZU_OB2,
  Channel.ZU_QE,
  Channel.ZU_YY,
  Channel.ZU_FX,
  Channel.ZU_QQ,
];
/** Those of the same publisher that are quick games. */
const zuQuickGames: readonly string[] = [Channel.ZU_KSDY, Channel.ZU_XYX, Channel.ZU];
export const dombiBuilds: readonly string[] = [
  Channel.DOMBI,
  Channel.PELV3,
  Channel.PELV4,
  Channel.PELV6,
  Channel.PELV7,
  Channel.PELV8,
  Channel.PELV10,
  Channel.PELV11,
  Channel.PELV13,
  Channel.PELV14,
];

/** The same functions below another name. */
const inside = (name: string, functions: Functions): Functions =>
  Object.fromEntries(Object.entries(functions).map(([path, offer]) => [`${name}.${path}`, offer]));

/** What all programs do for the game. */
function toolsOf({ page, openCashier, tellServer, account, known }: Ground) {
  /** Each takes money by fields of its own. */
  const cashier =
    (role: string, id: string, name: string, money: string, cents = 1) =>
    (order: Fields) =>
      openCashier({ account: order[role], payid: order[id], name: order[name], money: Number(order[money]) / cents });
  return {
    page,
    known,
    openCashier,
    cashier,
    /** An order of the game's own services says all that there is to know. */
    ordered: cashier('account', 'payid', 'name', 'money'),
    async noteBound() {
      known.hasPhone = 1;
      const who = encodeURIComponent(page.Global.getAccount() || account);
      await tellServer(`practice/done?what=hasPhone&account=${who}`);
    },
  };
}
type Tools = ReturnType<typeof toolsOf>;
/** As far as the game can see it. */
type Program = (tools: Tools) => Functions;

const rv = ({ cashier }: Tools, report: string, pay: string): Functions => ({
  [report]: ignore,
  [pay]: cashier('role_id', 'product_id', 'product_name', 'pay_money'),
  openGS: ignore,
  getWXmpQR: ignore,
});

const dombi: Program = ({ page, cashier, known, noteBound }) =>
  inside('mini_sdk', {
    submitRoleInfo: promised,
    pay: cashier('role_id', 'game_ext', 'goods_name', 'amt'),
    isShowPay: promised,
    checkContent: promised,
    gotoService: ignore,
    /** Whoever opens the side bar finds the game there, and comes back that way. */
    showSidebar() {
      known.isFromSidebar = 1;
    },
    isFromSidebar: async () => ({ data: { flag: known.isFromSidebar === 1 } }),
    gameClub: ({ style }: { style: Parameters<typeof clubButton>[1] }) => clubButton(page, style),
    newsSubscription: promised,
    exportFn: () => ({
      getVerifyCode: (_phone: string, tell: Tell) => tell({}),
      async bindPhone(_phone: string, _code: string, tell: Tell) {
        await noteBound();
        tell({ state: true });
      },
      isBindPhone: (tell: Tell) => tell(known.hasPhone === 1),
    }),
  });

const zu: Program = ({ ordered }) =>
  inside('wolquatSdk', {
    gameReport: ignore,
    pay(order: Fields, _: string, tell: Tell) {
      ordered(order);
      tell({ code: 0 });
    },
    getAward: ignore,
    startRecordVideo: promptly,
    stopRecordVideo: promptly,
    shareVideo: promptly,
    checkUic: {
      agrees: ({ content }: { content: string }, tell: Tell) => tell({ data: { text: content, count: 0 } }),
      refuses: ({ content }: { content: string }, tell: Tell) =>
        tell({ data: { text: content.replace(/./g, '*'), count: '1' } }),
    },
  });

const selvane: Program = ({ page, cashier }) =>
  inside('CSelvaneSDK', {
    'SDKReport.reportRole': promised,
    'SDKPay.toPay': cashier('role_id', 'productID', 'productName', 'productMoney'),
    'SDKGameShare.getShareContent': async () => ({
      data: { title: 'A card of the publisher', imageUrl: 'images/0.jpg' },
    }),
    'CustomerService.contact': ignore,
    'CustomerService.check': { agrees: async () => ({ status: true }), refuses: async () => ({ status: false }) },
    'SDKSensitiveWord.check': {
      agrees: async () => ({ data: { data: { status: true } } }),
      refuses: async () => ({ data: { data: { status: false } } }),
    },
    'Util.Tools.getTimestamp': () => page.Global.now,
  });

const programs: Readonly<Record<string, Program>> = {
  [Channel.SOBRANT]: (tools) => inside('rv_mini_sdk', rv(tools, 'reportEvent', 'genOrder')),
  [Channel.KP]: (tools) =>
    inside('kp_mini_sdk', {
      ...rv(tools, 'sdkReportEvent', 'sdkGenOrder'),
      getMigration: ignore,
      getPhoneCode: {
        agrees: (_: object, tell: Tell) => tell({ code: 200 }),
        refuses: (_: object, tell: Tell) => tell({ code: 403 }),
      },
      bindPhone: {
        async agrees(_: object, tell: Tell) {
          await tools.noteBound();
          tell({ code: 200 });
        },
        refuses: (_: object, tell: Tell) => tell({ code: 400, msg: 'This <b>code</b> is wrong' }),
      },
    }),
  [Channel.DALVERN]: ({ openCashier }) => ({
    'wx.dvPay': ({ userId, orderId, payMoney, payDesc }: Fields) => {
      const [role, , payid] = String(orderId).split('.');
      openCashier({ account: role || userId, payid, name: payDesc, money: payMoney });
    },
    'wx.dot.shareCount': ignore,
    'wx.dot.auth': ignore,
    'wx.dot.deepAuth': ignore,
  }),
  [Channel.KELZAN]: ({ openCashier }) =>
    inside('kelzanSdk', {
      userCheckpay: promised,
      async checkPay({ data }: { data: Fields }) {
        const [role, , payid] = String(data['order-cp_order_id']).split('.');
        openCashier({ account: role, payid, name: data['order-product_name'], money: data['order-product_price'] });
      },
      mpPayQuery: promised,
      getShareInfo: async () => ({ data: { title: 'A card of the publisher', images: 'images/0.jpg', state: 'a&b' } }),
      updateRole: promised,
    }),
  [Channel.PIVORN]: ({ ordered }) =>
    inside('pivornsdk', {
      payment: ordered,
      'role.enter': ignore,
      'role.create': ignore,
      'role.upgrade': ignore,
    }),
  [Channel.NK]: ({ cashier }) =>
    inside('sdk', {
      setCreateRoleEvent: ignore,
      setRoleLoginEvent: ignore,
      setLoadingCmp: ignore,
      payOrder: cashier('roleId', 'attach', 'propName', 'amount', 100),
      wxCheckWord: {
        agrees: (_: object, tell: Tell) => tell({ code: 1, data: { label: 100 } }),
        refuses: (_: object, tell: Tell) => tell({ code: 1, data: { label: 20001 } }),
      },
      toBindAccount: ignore,
      shareAppMessage: ignore,
    }),
  [Channel.TFWX]: ({ openCashier }) =>
    inside('tofsdk', {
      charge({ mark, goodsName, amount }: Fields) {
        const [role, payid] = String(mark).split('#');
        openCashier({ account: role, payid, name: goodsName, money: Number(amount) / 100 });
      },
      msgSecCheck: {
        agrees: (_: string, tell: Tell) => tell({ code: 0 }),
        refuses: (_: string, tell: Tell) => tell({ code: 1 }),
      },
    }),
  [Channel.RBWX]: ({ cashier }) =>
    inside('Rbgame', {
      rbPay: cashier('extends_param1', 'extends_param2', 'product_name', 'product_price'),
      rbReportRoleInfo: promised,
      rbMsgSecCheck: { agrees: async () => ({ status: 1001 }), refuses: async () => ({ status: 4001 }) },
      rbBindMobile: ignore,
    }),
  [Channel._Selvane]: selvane,
  [SELVANE_2]: selvane,
  [Channel.VO]: ({ cashier }) =>
    inside('mini_sdk', {
      submitRinfo: promised,
      pay: cashier('role_id', 'product_id', 'product_name', 'order_amt'),
      isShowPay: promised,
      contentCheck: promised,
    }),
  [Channel.PELV2_DM]: ({ cashier }) =>
    inside('mini_sdk', {
      role: promised,
      pay: cashier('role_id', 'product_id', 'ext', 'total_fee', 100),
    }),
};

/** What the publisher's program of a build offers. */
export function programOf(ground: Ground): Functions {
  const { channel, app } = ground;
  const isZu = [...zuBuilds, ...zuQuickGames].includes(channel) || app === settings.appIds.DOMBI_ALIPAY_APPID;
  const program = programs[channel] ?? (isZu ? zu : dombiBuilds.includes(channel) ? dombi : undefined);
  return program?.(toolsOf(ground)) ?? {};
}
