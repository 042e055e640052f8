/*
 * Checks what the publishers' programs and the game's services hear when a channel's hook runs.
 * `record` puts objects on the page that note their calls, and `serve` stands in for the network;
 * `doing` sets up one known player and build, runs a hook and gives back the calls. Similar
 * figures are chosen to differ, such as 9000 and 9001 for strength, so an expected call also shows
 * which source a channel reads. Later tests add orders made by a service, the player's origin,
 * payment by another mini program and the word checks.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { prepareGame } from '../../../../test/game';
import '../apps/install';
import { Channel, HostKind } from '../../../boot/platform/codes';
import { adapter } from '../../../boot/platform/hooks';
import { settings } from '../../../boot/platform/settings';
import { CHECK_FAILED, checkWords, SENSITIVE } from '../../../boot/platform/wordChecks';
import { Attr } from '../../../data/Attr';
import { clock } from '../../../engine/clock';
import { device } from '../../../engine/device';
import { http, type Transport } from '../../../engine/http';
import { BuyItemInfo, Global, RoleData, set, Toast, type Written } from '../../../uikit/panel';
import { ANSWER } from '../sdk';
import { cashier } from './cashier';
import { item, player } from './facts';

/**
 * Remembered before a test changes it, because `doing` sets the device to 'android' for its run.
 */
const { system } = device;
afterEach(() => {
  device.system = system;
  // Takes the recorded programs off the page again, so that the next test does not find a
  // publisher it has not set up.
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

type Hook = (...given: unknown[]) => unknown;
/**
 * The odd 250 milliseconds tell the clocks apart: order numbers with `cp_` are cut to the second,
 * dotted ones keep the milliseconds, and reports in seconds end in .25.
 */
const NOW = 1_800_000_000_250;
const SECOND = 1_800_000_000_000;
/**
 * Costs 6, so an expected 6 means that a channel sends the price and 600 that it sends cents.
 */
const card = set(new BuyItemInfo(), { buyID: 5, name: '月卡', desc: '三十天', cost: 6, region: 'CN' });

/** All that is called below an object in the page, by its whole name. It answers by what `answers` says. */
function record(answers: Record<string, unknown> = {}) {
  const calls: unknown[][] = [];
  // The target is an arrow function because a proxy can be called only if its target can. Reading
  // a name from it gives another such proxy with a longer path, so a program need not be declared
  // beforehand.
  const at = (path: string): object =>
    new Proxy(() => {}, {
      // `apply` has to be the real one: a program called through it then still reaches the trap
      // below under its own path, instead of being noted as 'name.apply'.
      get: (_, name) => (name === 'apply' ? Function.prototype.apply : at(`${path}.${String(name)}`)),
      apply(_, __, given: unknown[]) {
        calls.push([path, ...given]);
        const answer = answers[path];
        // Callbacks among the arguments are answered at once. Those inside a table, such as
        // `success`, are left alone, and a test that needs one calls it by hand.
        for (const tell of given) if (typeof tell === 'function') tell(answer);
        // The answer is returned as well, for programs that are read by their result and not by a
        // callback.
        return answer;
      },
    });
  for (const name of ['wx', 'qq', 'rv_mini_sdk', 'kp_mini_sdk', 'kelzanSdk', 'pivornsdk', 'wolquatSdk', 'mini_sdk']) {
    vi.stubGlobal(name, at(name));
  }
  for (const name of ['sdk', 'tofsdk', 'Rbgame', 'CSelvaneSDK']) vi.stubGlobal(name, at(name));
  return calls;
}

/** Programs and services have answered. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

/** What the player does in a build of this channel: the publisher's program hears it. */
async function doing(
  channel: string,
  hook: string,
  given: unknown[],
  {
    answers = {},
    transport,
    way = 0,
    kind = HostKind.WX_MINI_GAME,
  }: { answers?: Record<string, unknown>; transport?: Transport; way?: number; kind?: string } = {},
) {
  prepareGame();
  // Without a transport of its own a test gets services that answer 404 to whatever is asked.
  http.transport = transport ?? serve({}).transport;
  // Pardomel's services are asked only where the build names them, so an address has to be set.
  settings.pardomel.service = 'https://pardomel';
  device.system = 'android';
  clock.now = NOW;
  // `GLOBAL_PF` and `GAME_PLATFORM` have to be set before `adapter()` is asked below. `BUY_CODE`
  // is 0 unless a test passes `way`, and with 0 pardomel offers no `pay`.
  set(Global, {
    ...{
      GLOBAL_PF: kind,
      GAME_PLATFORM: channel,
      GLOBAL_APPID: 'app',
      GLOBAL_OPENID: 'open',
      GLOBAL_ACCOUNT: 'ann',
    },
    ...{ GLOBAL_SERVER_ID: 45, GLOBAL_SERVER_NAME: '许昌', KP_UID: 8, GLOBAL_MI_OFFER_ID: 1450 },
    ...{ GLOBAL_ENTRY_DOMAIN: 'https://game/', BUY_CODE: way },
    SDK_CONF: { gid: 'g', sub_gid: 's', game_key: 'key' },
  });
  // Strength is 9000 here and 9001 among the attributes below. `player.power` shows up as the
  // number 9000, `player.powerText` as the text '9001'.
  set(RoleData.roleBase, { name: '甄宓', lv: 36, zhandouli: 9000, uuid: 'u1' });
  set(RoleData, { vipLv: 3, unionName: '虎卫', unionIdentity: '会长', createTimeTS: 1_700_000_000 });
  for (const [id, value] of [
    [Attr.ZUANSHI, 70],
    [Attr.JINBI, 800],
    [Attr.ZHANDOULI, 9001],
    [Attr.LEVEL, 36],
  ]) {
    // Diamonds and coins reach the orders from here, as `gold: 70` and `coin: 800`.
    RoleData.setAttrValue(id, value);
  }
  // Recording starts after the player is complete, right before the hook runs, so the list holds
  // the calls of this hook.
  const calls = record(answers);
  // A hook that the channel does not have is skipped, not an error; the word checks below use that
  // to prepare a channel without doing anything in it.
  (adapter() as Record<string, Hook>)[hook]?.(...given);
  // Hooks may go on after they have returned, for instance with an order from a service, and what
  // they return is not awaited here.
  await settled();
  return calls;
}
/**
 * Replaces functions among the arguments by 'ƒ', so the tables can write them as text. It does not
 * look into tables, where the matcher `ƒ` is needed instead.
 */
const told = (calls: unknown[][]) => calls.map((call) => call.map((one) => (typeof one === 'function' ? 'ƒ' : one)));
const ƒ = expect.any(Function);

/**
 * Shared by two publishers that take the same words. The role id is the server's number and the
 * account joined by a dash: 45 and 'ann' give '45-ann'.
 */
const rv = {
  ...{
    cp_server_id: 45,
    cp_server_name: '许昌',
    role_id: '45-ann',
    role_name: '甄宓',
    level: 36,
    vip_lv: 3,
    gender: 0,
  },
};
/**
 * The order number is cut to the second: 1800000000250 gives `cp_180000000000045-ann`, where the
 * final 45-ann is the role.
 */
const rvOrder = {
  ...{ product_id: 5, product_name: '月卡', product_desc: '三十天', pay_money: 6, cp_order_id: `cp_${SECOND}45-ann` },
  ...{ ...rv, gold: 70, coin: 800 },
};
const rvRole = { ...rv, part_id: '会长', part_name: '虎卫' };
/**
 * Joined by dots from role, full time, item and region: `45-ann.1800000000250.5.CN`.
 */
const dotted = `45-ann.${NOW}.5.CN`;
/**
 * Holds the matcher and not 'ƒ', since `success` lies inside the table.
 */
const dv = { userId: 'ann', orderId: dotted, payMoney: 6, value: 1, exvalue: '', payDesc: '月卡', success: ƒ };
/**
 * Also used for the QQ build, which borrows this table from the zu channel.
 */
const zuRole = { game_key: 'key', open_id: 'open', role: '45-ann', nickname: '甄宓', area: '', group: 45 };
/**
 * Names the role by '45-ann'. The row for `Rbgame.rbPay` replaces it by 'u1', as that publisher
 * takes the uuid.
 */
const role = { role_id: '45-ann', role_name: '甄宓', role_level: 36 };
const server = { server_id: 45, server_name: '许昌' };
/**
 * Here the role id is the uuid and the strength 9000, so this channel reads `roleBase` and not the
 * attribute.
 */
const kelzan = {
  ...{ 'role-server_id': 45, 'role-server_name': '许昌', 'role-role_id': 'u1', 'role-role_name': '甄宓' },
  ...{ 'role-role_level': 36, 'role-role_vip': 3, 'role-combat_num': 9000 },
};

// After channel, hook and arguments a row lists the calls it expects, in their order. Items that
// cost 6 appear as 6 or as 600, and roles as '45-ann' or 'u1', depending on what the publisher
// takes.
test.each<[channel: string, hook: string, given: unknown[], ...calls: unknown[][]]>([
  [Channel.SOBRANT, 'reportLogin', [], ['rv_mini_sdk.reportEvent', 'login', rvRole]],
  [Channel.SOBRANT, 'pay', [card], ['rv_mini_sdk.genOrder', rvOrder, 'ƒ']],
  [Channel.KP, 'reportLevelUp', [], ['kp_mini_sdk.sdkReportEvent', 'lvup', rvRole]],
  [Channel.KP, 'pay', [card], ['kp_mini_sdk.sdkGenOrder', rvOrder, 'ƒ']],
  [Channel.KP, 'platORCode', [], ['kp_mini_sdk.getWXmpQR', { uid: 8, gid: 'g', sub_gid: 's' }]],
  [Channel.DALVERN, 'reportCreate', [], ['wx.dot.auth']],
  [Channel.DALVERN, 'pay', [card], ['wx.dvPay', dv, { ...dv, buyRate: 10, offerId: '1450' }]],
  [Channel.KELZAN, 'reportCreate', [], ['kelzanSdk.updateRole', { data: { 'role-event': 2, ...kelzan } }]],
  [
    Channel.ZU_WEMP,
    'reportCreate',
    [],
    [
      ...['wolquatSdk.gameReport', 'enterGame', zuRole],
      { level: 36, vipLevel: 3, score: 9000, isNew: 1, shareRole: 0, isnewRole: 1 },
      'ƒ',
    ],
  ],
  [
    Channel.DOMBI,
    'pay',
    [card],
    [
      'mini_sdk.pay',
      { ...role, ...server, amt: 6, goods_name: '月卡', game_order_no: `cp_${SECOND}45-ann`, game_ext: 5 },
    ],
  ],
  [
    Channel.DOMBI,
    'reportChangeName',
    [],
    [
      'mini_sdk.submitRoleInfo',
      {
        ...{
          action: 'changeName',
          ...server,
          ...role,
          role_createtime: 1_700_000_000,
          role_leveltime: '1800000000.25',
        },
        ...{ role_gender: '无', role_vip: 3, role_balance: 0, role_fightvalue: '9001', role_profession: '无' },
        ...{ role_partyname: '虎卫', role_oldname: '' },
      },
    ],
  ],
  [Channel.NK, 'reportLogin', [], ['sdk.setRoleLoginEvent', 45, '许昌', '45-ann', '甄宓', 36]],
  [
    Channel.TFWX,
    'pay',
    [card],
    [
      'tofsdk.charge',
      {
        ...{ orderId: `cp_${SECOND}45-ann`, goodsName: '月卡', roleId: '45-ann', roleName: '甄宓', serverId: 45 },
        ...{ amount: 600, ratio: 10, mark: '45-ann#5' },
      },
      'ƒ',
    ],
  ],
  [
    Channel.RBWX,
    'pay',
    [card],
    [
      'Rbgame.rbPay',
      {
        ...{
          product_name: '月卡',
          product_id: 5,
          order_id: `app_${SECOND}45-ann`,
          product_price: 6,
          extends_param1: '45-ann',
        },
        ...{ extends_param2: 5, ...role, role_id: 'u1', ...server, role_vip: 3 },
      },
    ],
  ],
  [
    Channel._Selvane,
    'pay',
    [card],
    [
      'CSelvaneSDK.SDKPay.toPay',
      {
        ...{ productMoney: 6, role_id: '45-ann', productName: '月卡', productID: 5, roleId: 'u1', roleName: '甄宓' },
        ...{
          serverId: 45,
          serverName: '许昌',
          role_level: 36,
          game_order_no: `cp_${SECOND}45-ann`,
          extraData: '45-ann#5',
        },
      },
    ],
  ],
  [
    Channel.VO,
    'pay',
    [set(new BuyItemInfo(), { ...card, desc: '' })],
    [
      'mini_sdk.pay',
      {
        ...{ order_amt: 6, cp_order_no: `cp_${SECOND}45-ann`, ...role, ...server, product_id: 5, product_name: '月卡' },
        ...{ product_amount: 1, product_desc: '月卡', cp_ext: 5 },
      },
    ],
  ],
  [Channel.PELV2_DM, 'reportLevelUp', [], ['mini_sdk.role', { ...server, ...role, update_time: NOW / 1000 }]],
  [
    Channel.PELV2_DM,
    'pay',
    [card],
    [
      'mini_sdk.pay',
      { cp_order_num: `cp_${SECOND}45-ann`, total_fee: 600, ...server, ...role, product_id: 5, ext: 5, vip_level: 3 },
    ],
  ],
])('%s hears %s in its own words', async (channel, hook, given, ...calls) => {
  // Compares the complete list, so an additional call fails a row just like a missing or changed
  // one.
  expect(told(await doing(channel, hook, given))).toEqual(calls);
});

// These rows need the QQ kind of host, which `doing` does not choose by itself. The level-up row
// also shows that the zu report there carries the level and nothing else.
test.each([
  ['tornveil', 'reportLevelUp', ['qq.setUserCloudStorage', { KVDataList: [{ key: 'level', value: '36' }] }]],
  [
    Channel.ZU_QQ,
    'reportLogin',
    [
      ...['wolquatSdk.gameReport', 'enterGame', zuRole],
      { level: 36, vipLevel: 3, score: 0, isNew: 0, shareRole: 0 },
      'ƒ',
    ],
  ],
  [Channel.ZU_QQ, 'reportLevelUp', ['wolquatSdk.gameReport', 'levelUpgrade', zuRole, { level: 36 }, 'ƒ']],
])('on QQ %s hears %s', async (channel, hook, call) => {
  expect(told(await doing(channel, hook, [], { kind: HostKind.QQ_MINI_GAME }))).toEqual([call]);
});

test('how strong players become, one of the quick games wants to know', async () => {
  // The kind differs from the usual one, because the strength report belongs to the quick game's
  // build.
  const calls = await doing(Channel.ZU, 'reportPowerChange', [], { kind: HostKind.MINI_GAME });
  expect(told(calls)).toEqual([
    ['wolquatSdk.gameReport', 'scoreUpgrade', zuRole, { level: 36, vipLevel: 3, score: '9001' }, 'ƒ'],
  ]);
});

// Shows that a new publisher needs no code beyond its table: `cashier` finds the program by its
// path and fills in the facts, also those inside a list.
test('a publisher whom nobody has heard of takes one table', async () => {
  prepareGame();
  const sell = vi.fn();
  // Stubbed by hand, because `record` covers a fixed list of names and `newSdk` is not among them.
  vi.stubGlobal('newSdk', { shop: { sell } });
  RoleData.roleBase.name = '甄宓' as Written;
  cashier('newSdk.shop.sell', { what: item.id, cents: item.cents, who: [player.name, 'lord'] }, ANSWER)(card, 1);
  // The 1 that was passed after the item does not appear: the program hears just what the table
  // names.
  expect(sell.mock.calls).toEqual([[{ what: 5, cents: 600, who: ['甄宓', 'lord'] }, ƒ]]);
});

// Checks 1 and 2 let the payment through, 0 and 3 stop it before an order is placed.
test.each([
  [0, 0],
  [1, 1],
  [2, 1],
  [3, 0],
])('kelzan allows payments with %i: %i orders', async (check, orders) => {
  const calls = await doing(Channel.KELZAN, 'pay', [card], {
    answers: { 'kelzanSdk.userCheckpay': { data: { check } } },
  });
  // The question whether the player may pay is recorded too, so the orders have to be picked out.
  const made = calls.filter(([name]) => name === 'kelzanSdk.checkPay');
  expect(made).toHaveLength(orders);
  // Runs no round where no order is expected; the length above has already settled those rows.
  for (const [, order] of made) {
    // An order carries the role facts of the reports except the strength, which is taken out
    // before comparing.
    const { 'role-combat_num': _, ...who } = kelzan;
    expect(order).toEqual({
      data: {
        ...{ 'order-currency': 'CNY', 'order-cp_order_id': dotted, 'order-product_price': 6, 'order-product_id': 5 },
        ...{ 'order-product_cnt': 1, 'order-product_name': '月卡', 'order-product_desc': '三十天', 'order-ext': '' },
        ...{ 'role-event': '5', ...who },
      },
    });
  }
});

/** Services that answer by the ends of their addresses. */
function serve(answers: Record<string, unknown>) {
  const asked: string[] = [];
  const transport = async ({ url, body = '' }: { url: string; body?: string }) => {
    // Notes the address without the game's own domain, followed by the body if there is one. A
    // post with an empty body therefore looks the same as a get.
    asked.push([url.replace('https://game/', ''), body].filter(Boolean).join(' '));
    // The first key found anywhere in the address gives the answer, so keys should not be
    // contained in one another's addresses.
    const [, answer = ''] = Object.entries(answers).find(([path]) => url.includes(path)) ?? [];
    // Without a matching key the reply is a 404, which is how a test makes a service fail.
    return { status: answer ? 200 : 404, text: JSON.stringify(answer) };
  };
  return { asked, transport };
}

// Gives channel, service answers, the one question expected and the payment that follows. Two
// channels ask by address; pivorn posts a body, so its question is the path, a space and the JSON,
// whose keys must come in the same order.
test.each([
  [
    Channel.ZU_WEMP,
    { 'wemp/pay.php': { result: 0, data: 'order' } },
    'wemp/pay.php?open_id=open&account=45-ann&pay_id=5&money=6&name=月卡%26礼&sid=45&game_key=key',
    ['wolquatSdk.pay', 'order', '', 'ƒ'],
  ],
  [
    Channel.NK,
    { 'nekadol/': { code: 200, cpOrderSn: 'sn', attach: 'more' } },
    'nekadol/getOrderInfo.php?amount=6&roleId=45-ann&buyId=5',
    [
      'sdk.payOrder',
      {
        ...{ cpOrderSn: 'sn', amount: 600, propName: '月卡&礼', serverId: 45, roleId: '45-ann', roleLevel: 36 },
        attach: 'more',
      },
      'ƒ',
    ],
  ],
  [
    Channel.PIVORN,
    { 'pivorn/': { code: 0, data: { id: 1 } } },
    `pivorn/pay.php ${JSON.stringify({
      ...{
        product_id: 5,
        product_name: '月卡&礼',
        product_desc: '三十天',
        ...server,
        role_id: '45-ann',
        role_level: 36,
      },
      ...{ role_name: '甄宓', role_vip_level: 3, amount: 6, user_id: 'ann' },
    })}`,
    ['pivornsdk.payment', { id: 1 }, 'ƒ'],
  ],
])('%s pays by an order of the game’s own service, and not without one', async (channel, answers, question, call) => {
  // The & in the name would cut the address in two if it were not escaped: zu has to ask with
  // `月卡%26礼`, while a JSON body keeps the sign as it is.
  const gift = set(new BuyItemInfo(), { ...card, name: '月卡&礼' });
  for (const isMade of [true, false]) {
    // The second round has no answers, so the order fails with a 404.
    const { asked, transport } = serve(isMade ? answers : {});
    const calls = await doing(channel, 'pay', [gift], { transport });
    // Holds in both rounds: the service is asked exactly once, and a failure is not tried again,
    // which could make a second order.
    expect(asked).toEqual([question]);
    // Without an order the publisher's program must not be called at all.
    expect(told(calls)).toEqual(isMade ? [call] : []);
  }
});

// Gives the launch options, then channel, platform id and advertising id. `from: 'ad'` beats a
// scene that means a card, an empty `from` does not, and missing options still give 'pdm001'.
test.each([
  [{ scene: 1008, query: {} }, 'share', '', ''],
  [{ scene: 1008, query: { from: 'ad' } }, 'ad', '', ''],
  [{ scene: 1044, query: { from: '' } }, 'share', '', ''],
  [{ scene: 1001, referrerInfo: { appId: 'other' } }, 'pdm001', 'other', ''],
  [{ query: { weixinadinfo: '17.x.y' } }, 'pdm001', '', '17'],
  [{ query: { weixinadinfo: '17' } }, 'pdm001', '', '17'],
  [undefined, 'pdm001', '', ''],
])('pardomel learns from %o where the player comes from', async (options, channel, app, ad) => {
  await doing(Channel.PARDOMEL, 'onShow', [options]);
  expect([Global.GLOBAL_CHANNELID, Global.GLOBAL_PLATID, Global.GLOBAL_AID]).toEqual([channel, app, ad]);
});

test('pardomel takes money by another mini program, whose order is signed', async () => {
  // The first program has no path and has to be passed over, so the payment must go to 'till'.
  const programs = [{ appid: 'x' }, { appid: 'till', path: 'pay' }];
  // The signing service answers with 7 where the game asks for 6, to show whose amount is handed
  // over.
  const { asked, transport } = serve({
    getAppPayInfo: programs,
    'sign.php': { cporderid: 'order', sign: 'signed', amount: 7 },
  });
  // `way: 1` sets `BUY_CODE`; without it this channel would have no `pay` to call.
  const calls = await doing(Channel.PARDOMEL, 'pay', [card], { transport, way: 1 });
  // The order of the keys counts, since the posted text is compared as a whole: `payid` is added
  // after the facts and comes last.
  const order = {
    ...{ amount: 6, channelid: '', extdata: 'payment', openid: 'open', productid: 5, productname: '月卡' },
    ...{ roleid: '45-ann', serverid: 45, payid: 10048 },
  };
  // The program is looked up first and the order signed second, both under the same number 10048
  // of the build that fits when no other does.
  expect(asked).toEqual([
    'https://pardomel/appPay/getAppPayInfo?payid=10048',
    `pdmwx/sign.php ${JSON.stringify(order)}`,
  ]);
  const extraData = { ...order, cporderid: 'order', sign: 'signed', amount: 7 };
  // Compares the calls themselves and not through `told`, so the callback is met by the matcher.
  expect(calls).toEqual([
    ['wx.navigateToMiniProgram', { appId: 'till', path: 'pay', extraData, envVersion: 'release', fail: ƒ }],
  ]);

  // The only program on offer cannot be opened for want of a path, so the player is shown the way
  // to customer service instead.
  const without = serve({ getAppPayInfo: [{ appid: 'x' }] });
  const shown = await doing(Channel.PARDOMEL, 'pay', [card], { transport: without.transport, way: 1 });
  expect(shown).toMatchObject([['wx.showModal', { title: '充值教程' }]]);
  // `record` does not answer callbacks inside a table, so the player's confirmation is given by
  // hand.
  (shown[0][1] as { success(answer: object): void }).success({ confirm: true });
  // `shown` is the list that `record` goes on filling, so the chat opened by the confirmation
  // appears as its second call.
  expect(shown[1]).toMatchObject(['wx.openCustomerServiceConversation', { sessionFrom: '45$ann$5$月卡$6$ann' }]);
});

// Gives an answer that passes, one that does not and the text the player reads then. Most refusals
// read `SENSITIVE`; selvane's empty data counts as a failed check, and dombi shows the message
// that came with the answer.
test.each<[channel: string, program: string, passed: object, refused: object, reason: string]>([
  [Channel.NK, 'sdk.wxCheckWord', { code: 1, data: { label: 100 } }, { code: 1, data: { label: 200 } }, SENSITIVE],
  [Channel.TFWX, 'tofsdk.msgSecCheck', { code: 0 }, { code: 3 }, SENSITIVE],
  [Channel.RBWX, 'Rbgame.rbMsgSecCheck', { status: 1001 }, { status: 4001 }, SENSITIVE],
  [
    ...[Channel._Selvane, 'CSelvaneSDK.SDKSensitiveWord.check'],
    ...[{ data: { data: { status: true } } }, { data: {} }, CHECK_FAILED],
  ] as never,
  [Channel.VO, 'mini_sdk.contentCheck', { data: { pass: true } }, { data: { pass: false } }, SENSITIVE],
  [Channel.DOMBI, 'mini_sdk.checkContent', { data: { pass: true } }, { data: { pass: false }, msg: '不雅' }, '不雅'],
])('%s posts only what has passed, and says why', async (channel, program, passed, refused, reason) => {
  const show = vi.spyOn(Toast, 'show');
  const done = vi.fn();
  const check = async (answer: unknown) => {
    // Cleared before each check, so that the returned toasts belong to this answer alone.
    show.mockClear();
    // Runs `onHide` merely to set up the channel and its recorded answers, which stay on the page
    // for `checkWords`.
    await doing(channel, 'onHide', [], { answers: { [program]: answer } });
    checkWords('你好', done, 2);
    await settled();
    return show.mock.calls;
  };
  expect(await check(refused)).toEqual([[reason]]);
  // A program that answers nothing is not a refusal: the player reads that checking is impossible
  // for now, and the text is held back all the same.
  expect(await check(undefined)).toEqual([['暂时无法检查文字，内容没有发出']]);
  // Has to stand before the passing answer, because `done` is not cleared between the checks.
  expect(done).not.toHaveBeenCalled();
  expect(await check(passed)).toEqual([]);
  // Passed words arrive once and unchanged, and no toast is shown.
  expect(done.mock.calls).toEqual([[{ text: '你好' }]]);
});
