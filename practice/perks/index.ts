// What players get for what they do in the host: following the publisher, binding a phone, telling friends.
import { HostKind } from '../../src/boot/platform/codes';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { cityIcons } from '../events/icons';
import { playerOf } from '../frame/server';
import { services } from '../frame/services';
import { answer, day, type Goods, greet, type Player, playersHere, state, switches } from '../kit';
import { sendGift } from '../mail';
import { listOf, reward } from '../role';
import { paidInAll } from '../welfare/payments';
import { firstGift } from './friends';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN } = ItemConst;

/** What the publisher has told of the player: that alone counts here, not what a client says. */
const known = state('publisher', () => ({ follows: false, hasPhone: false, hasClient: false, isYoung: false }));
/** Publishers know their players by an account for all servers. */
export function phoneIsBound(openId: string) {
  for (const player of playersHere()) if (player.account.endsWith(`-${openId}`)) known(player).hasPhone = true;
}
const taken = state('perks', () => ({ follows: false, hasPhone: false, hasClient: false }));
const today = day.state('phonePerk', () => ({ isTaken: false }));

type Perk = 'follows' | 'hasPhone' | 'hasClient';
const isPerk = (what: string | null): what is Perk => !!what && what in perks;
const perks: Record<Perk, { goods: Goods; missing: string }> = {
  follows: { goods: { [ITEM_ZUANSHI]: 100, [ITEM_YINGHUN]: 500 }, missing: '请先关注官方账号' },
  hasPhone: { goods: { [ITEM_ZUANSHI]: 200, [ITEM_GOLD]: 100_000 }, missing: '请先绑定手机' },
  hasClient: { goods: { [ITEM_ZUANSHI]: 200, [ITEM_YINGHUN]: 800 }, missing: '请先下载微端' },
};
const daily: Goods = { [ITEM_ZUANSHI]: 30, [ITEM_GOLD]: 50_000 };

const told = (player: Player, perk: Perk) => ({
  isGet: Number(taken(player)[perk]),
  rewards: listOf(perks[perk].goods),
});
const tellFollowing = (player: Player) => player.send.GC_FENNICK_GUUANZHU_QUERY(told(player, 'follows'));
const tellPhone = (player: Player) => player.send.GC_FENNICK_BIND_PHONE_QUERY(told(player, 'hasPhone'));
const tellDaily = (player: Player) =>
  player.send.GC_BIND_PHONE_QUERY({ isGet: Number(today(player).isTaken), rewards: listOf(daily) });

function give(player: Player, perk: Perk) {
  const mine = taken(player);
  if (!known(player)[perk]) player.refuse(perks[perk].missing);
  else if (mine[perk]) player.refuse('奖励已领取');
  else {
    mine[perk] = true;
    reward(player, perks[perk].goods);
  }
}

answer({
  CG_FENNICK_GUUANZHU_QUERY: tellFollowing,
  CG_FENNICK_GUUANZHU_GET(player) {
    give(player, 'follows');
    tellFollowing(player);
  },
  CG_FENNICK_BIND_PHONE_QUERY: tellPhone,
  CG_FENNICK_BIND_PHONE_GET(player) {
    give(player, 'hasPhone');
    tellPhone(player);
  },

  CG_WEIDUAN_DOWNLOAD_REWARD_QUERY(player) {
    player.send.GC_WEIDUAN_DOWNLOAD_REWARD_QUERY({ items: told(player, 'hasClient').rewards });
  },
  CG_WEIDUAN_DOWNLOAD_REWARD_GET(player) {
    give(player, 'hasClient');
    if (taken(player).hasClient) player.send.GC_WEIDUAN_DOWNLOAD_REWARD_GET();
  },

  CG_BIND_PHONE_QUERY: tellDaily,
  CG_BIND_PHONE_GET(player) {
    const mine = today(player);
    if (!known(player).hasPhone) player.refuse(perks.hasPhone.missing);
    else if (mine.isTaken) player.refuse('今日已领取');
    else {
      mine.isTaken = true;
      sendGift(player, '每日奖励', '感谢您绑定手机，这是今天的奖励。', daily);
    }
    tellDaily(player);
  },

  CG_FENNICK_VIPQQ_QUERY(player) {
    player.send.GC_FENNICK_VIPQQ_QUERY({ needCharge: service.needed, nowCharge: paidInAll(player) });
  },
  /** 0 is a player whose name nobody knows. */
  CG_FMC_STATE(player, fcm) {
    known(player).isYoung = fcm === 0;
    if (fcm === 0 && service.youngEnd) player.send.GC_DISCONNECT({ code: TIME_IS_UP });
  },
});

greet((player) => {
  if (player.host === HostKind.TORNVEIL) {
    player.send.GC_WEIDUAN_DOWNLOAD_REWARD_LOGIN({ isTaken: Number(taken(player).hasClient) });
  }
});

const TIME_IS_UP = 10;

const service = switches('hosts', {
  needed: { about: 'What opens the service for good customers of a publisher, in money', value: 500 },
  code: { about: 'The code of the customer service that a channel gives its good customers; -1 is none', value: 1 },
  youngEnd: { about: 'Players whose real name is not known have played enough for today', value: false },
  firstShare: {
    about: 'Tells everybody what the first friend brings; they read it when they come into the city',
    run() {
      for (const player of playersHere()) {
        player.send.GC_SHARE_PLATFORM_FIRST_TIP({ items: listOf(firstGift) });
      }
    },
  },
});

services({
  '/api/vipConfig.php': () => ({ code: service.code }),
  /** The publisher's own server tells the game's one what its player has done. */
  '/practice/done'({ query }) {
    const what = query.get('what');
    if (!isPerk(what)) return { result: 1 };
    known(playerOf(query.get('account') ?? ''))[what] = true;
    return { result: 0 };
  },
});

const apps: readonly string[] = [HostKind.IOS, HostKind.ANDROID];
cityIcons({
  [Panel.PHONE_BINDING_291]: {
    name: '每日奖励',
    order: 3,
    lv: 1,
    now: (player) => (apps.includes(player.host) ? { isRed: !today(player).isTaken } : undefined),
  },
});
