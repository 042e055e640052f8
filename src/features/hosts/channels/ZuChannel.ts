/*
 * Serves the zu family of builds through `wolquatSdk`, and lends its role table, purchase facts
 * and order test to the family's QQ build. Reports and payment share the publisher's programs, but
 * an order is first made by the game's own service, at an address that depends on build and
 * channel. Phone binding, strength reports and the way to the web game are adapters of their own,
 * so that single builds can have them without the others.
 */
import { Global } from '../../../base/Global';
import { app } from '../../../boot/platform/ChannelTests';
import type { HostChannelId } from '../../../boot/platform/codes';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { jsonOf, plainQuery, serviceAt, withQuery } from '../../../boot/web';
import { http } from '../../../engine/http';
import type { BuyItemInfo } from '../../../net/records';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { cardsWith, epicTitles } from '../cards';
import { ANSWER, type Answer, sdk, service } from '../sdk';
import { cashierByOrder, made } from './cashier';
import { build, item, player, server } from './facts';
import { phoneBound } from './phoneBound';

export const role = {
  game_key: build.gameKey,
  open_id: player.openId,
  role: player.id,
  nickname: player.name,
  area: '',
  group: server.id,
};

/** Tells of the player's login; newcomers are told of as such. */
const enters = (isNew: 0 | 1) =>
  sdk(
    'wolquatSdk.gameReport',
    'enterGame',
    role,
    {
      level: player.level,
      vipLevel: player.vip,
      score: player.power,
      isNew,
      shareRole: 0,
      // Gives 1 just for a created role whose account the server does not call new; a plain login
      // gives 0 whatever the account.
      isnewRole: () => Number(isNew && !Global.serverData?.isNewAccount),
    },
    ANSWER,
  );
/**
 * Sends strength as `powerText`, whereas the login reports send `player.power`.
 */
const grows = (event: string) =>
  sdk(
    'wolquatSdk.gameReport',
    event,
    role,
    { level: player.level, vipLevel: player.vip, score: player.powerText },
    ANSWER,
  );

/**
 * An answer without a `result` does not count as an order.
 */
export const isMade = ({ result }: Answer) => result === 0;
/**
 * Has no game key, because not every address that uses these facts carries one; `order.path` adds
 * it where needed.
 */
export const purchase = (bought: BuyItemInfo) => ({
  open_id: Global.GLOBAL_OPENID,
  account: Global.getAccount(),
  pay_id: bought.buyID,
  money: item.price(bought),
  name: bought.name,
  sid: Global.GLOBAL_SERVER_ID,
});

/** As a number: the login need not bring the table of their names. */
const MEITUAN: (typeof HostChannelId)['mt'] = 1002;
/**
 * Kept as a question and asked for each order, not answered while the module loads.
 */
const isHn = app('QE_APPID_HN');
const order = {
  path(bought: BuyItemInfo) {
    const path = `${isHn() ? 'zuqe' : 'wemp'}/pay.php`;
    if (Global.CHANNEL_ID === MEITUAN) return withQuery(path, purchase(bought));
    // `plainQuery` leaves 月卡 readable but still escapes what would split the query: 月卡&礼 becomes
    // `name=月卡%26礼`.
    return `${path}?${plainQuery({ ...purchase(bought), game_key: build.gameKey() })}`;
  },
  isMade,
};

export const ZuChannel: HostAdapter = {
  reportLogin: enters(0),
  reportCreate: enters(1),
  reportLevelUp: grows('levelUpgrade'),
  pay: cashierByOrder(order, ['wolquatSdk.pay', made('data'), '', ANSWER]),
  onShareAppMessage: cardsWith(epicTitles),
};

async function askZu(path: string, query: Record<string, string>) {
  // The game key is spread last, so a query cannot replace it.
  const known = { open_id: Global.GLOBAL_OPENID, ...query, game_key: build.gameKey() };
  const reply = await http.get(withQuery(serviceAt(`wemp/${path}`), known));
  // A failed request has no code and reads as false, the same as a refusal by the service.
  return fieldsOf(reply.ok && jsonOf(reply.text)).code === 0;
}

/** One of its builds binds the players' phones. */
export const zuPhones: HostAdapter = {
  async getPhoneCode(mobile, failed) {
    const isSent = await askZu('getcode.php', { mobile });
    Toast.show(isSent ? '获取验证码成功' : '获取验证码失败');
    // The caller hears of failure alone; success is told to the player by the toast.
    if (!isSent) failed();
  },
  async bindPhoneWithYzm(mobile, code) {
    // The phone counts as bound once the service has accepted the code, not when the code was
    // sent.
    if (await askZu('verifycode.php', { code, mobile })) phoneBound();
    else Toast.show('绑定手机号失败');
  },
};

/** One wants to know how strong players become. */
export const zuPower: HostAdapter = { reportPowerChange: grows('scoreUpgrade') };

/** Another one leads to the game on the web. */
export const zuMove: HostAdapter = {
  miniGameToH5: service('wolquatSdk.getAward'),
};
