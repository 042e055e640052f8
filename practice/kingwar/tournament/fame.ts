// What remains of a tournament: the hall of fame, where everybody bows to the best of his server, and their fireworks.
import { ItemConst } from '../../../src/data/ItemConst';
import { quoted } from '../../../src/net/quoted';
import { roleAt } from '../../arena/people';
import { GUESS_COIN, PEAK_COIN } from '../../items/money';
import { filled } from '../../items/template';
import { after, answer, type Goods, give, greet, isNewcomer, type Player, playersHere, reward, state } from '../../kit';
import { prizes } from '../../mail/prizes';
import { crowdOf } from '../../people/crowd';
import { listOf } from '../../role';
import { ofOwnServer } from './cheers';
import { contestants } from './field';
import { placed, roleOf } from './matches';
import { Stage, whenReached } from './stages';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN } = ItemConst;
const PEDESTALS = 3;
const SHOWN = 32;
const NEWS = 20;
const OWN_SERVER = 1;
/** How long fireworks last, in milliseconds. */
const SHOW = 2000;

export const places = prizes([1, 2, 4, 8, 16, 32, 64, 128], (share) => ({
  [ITEM_ZUANSHI]: 200 * share,
  [PEAK_COIN]: 250 * share,
  [ITEM_ZHAOJINLIN]: share,
  [ITEM_GOLD]: 80_000 * share,
}));

/** Whoever bows draws one of them. */
const pool: readonly Goods[] = [
  { [ITEM_ZUANSHI]: 30 },
  { [PEAK_COIN]: 60 },
  { [GUESS_COIN]: 100 },
  { [ITEM_YINGHUN]: 800 },
  { [ITEM_JINJIEGUO]: 60 },
  { [ITEM_ZHAOJINLIN]: 1 },
];
const forAll: Goods = { [ITEM_ZUANSHI]: 20, [ITEM_GOLD]: 50_000 };
const forOwn: Goods = { [ITEM_ZUANSHI]: 200, [PEAK_COIN]: 300 };

/** Whoever has played for long has seen a tournament before. */
const fame = state('tournamentFame', (player) => ({
  /** The first eight of the player's server, who may light fireworks. */
  own: isNewcomer(player) ? [] : crowdOf(0).slice(0, 8),
  all: isNewcomer(player) ? [] : crowdOf(2).slice(0, SHOWN),
  /** The places to which the player has bowed. */
  bows: [] as number[],
  news: [] as string[],
  isLit: false,
  /** Whose fireworks still have something for the player, by their places. */
  gifts: [] as number[],
}));
export const hasFame = (player: Player) => fame(player).all.length > 0;

/** The place of the player's own fireworks; 0 for none. */
const ownPlace = (player: Player) => fame(player).own.indexOf(player.account) + 1;

const tellGifts = (player: Player) => player.send.GC_KINGWAR_LIHUA_GIFT_STATE({ ranks: fame(player).gifts });

greet((player) => fame(player).gifts.length && tellGifts(player));

whenReached((player, { stage }) => {
  if (stage !== Stage.OVER) return;
  const all = placed(player);
  const own = ofOwnServer(player, all).slice(0, 8);
  // Others light theirs at once.
  const gifts = own.flatMap((uuid, i) => (uuid === player.account ? [] : i + 1));
  Object.assign(fame(player), { own, all: all.slice(0, SHOWN), bows: [], news: [], isLit: false, gifts });
  tellGifts(player);
  if (contestants(player).includes(player.account)) {
    const text = '巅峰赛已经结束，您的最终排名是第{1}，这是您的奖励。';
    places.send(player, all.indexOf(player.account) + 1, '巅峰决赛奖励', text);
  }
});

const lineOf = (player: Player, uuids: readonly string[], goods: Goods) => {
  const names = uuids.map((uuid) => quoted(roleAt(player, uuid).name ?? ''));
  return filled('{1}膜拜了{2}，获得{3}', ...names, listOf(goods)[0].name ?? '');
};
/** Others were there before the player. */
function newsOf(player: Player) {
  const { own, news } = fame(player);
  const before = own.slice(0, PEDESTALS).map((uuid, i) => lineOf(player, [crowdOf(0)[40 + 7 * i], uuid], pool[i]));
  return [...news, ...before].map((desc) => ({ desc }));
}
/** Others have bowed as well, most of them to the first. */
const bowsTo = (player: Player, place: number) => Math.round(960 / place) + Number(fame(player).bows.includes(place));

answer({
  CG_KINGWAR_MINGREN_QUERY(player, tab) {
    const { own, all, bows, isLit } = fame(player);
    if (tab !== OWN_SERVER) {
      player.send.GC_KINGWAR_MINGREN_MIDDLE({ roles: all.map((uuid) => roleOf(player, uuid)) });
      return;
    }
    player.send.GC_KINGWAR_MINGREN_LOGIC({
      mingrens: own.slice(0, PEDESTALS).map((uuid, i) => ({
        rank: i + 1,
        roleBase: roleOf(player, uuid),
        mobaiCnt: bowsTo(player, i + 1),
        isMobai: Number(bows.includes(i + 1)),
      })),
      prizes: pool.flatMap(listOf),
      news: newsOf(player),
      liHuaRank: ownPlace(player),
      liHuaRankRed: Number(ownPlace(player) > 0 && !isLit),
    });
  },
  CG_KINGWAR_GOD_MOBAI_DO(player, place) {
    const { own, bows, news } = fame(player);
    const uuid = place <= PEDESTALS ? own[place - 1] : undefined;
    if (!uuid) player.refuse('虚位以待');
    else if (bows.includes(place)) player.refuse('您已经膜拜过了');
    else {
      const goods = player.oneOf(pool)!;
      bows.push(place);
      news.unshift(lineOf(player, [player.account, uuid], goods));
      news.length = Math.min(news.length, NEWS);
      reward(player, goods);
      player.send.GC_KINGWAR_GOD_MOBAI_DO({ unused: place, news: newsOf(player) });
    }
  },
  CG_KINGWAR_MINGREN_LIHUA_QUERY(player) {
    const leftCnt = Number(ownPlace(player) > 0 && !fame(player).isLit);
    player.send.GC_KINGWAR_MINGREN_LIHUA_QUERY({ items: listOf(forAll), items2: listOf(forOwn), leftCnt });
  },
  CG_KINGWAR_MINGREN_LIHUA_DO(player) {
    const place = ownPlace(player);
    if (!place || fame(player).isLit) {
      player.refuse('没有可燃放的烟花');
      return;
    }
    fame(player).isLit = true;
    // The sky comes first.
    after(SHOW, () => reward(player, forOwn));
    player.send.GC_KINGWAR_MINGREN_LIHUA_DO({ liHuaRank: place });
    for (const one of playersHere()) {
      // Whoever has seen no tournament yet knows nobody there.
      if (!fame(one).own[place - 1]) continue;
      fame(one).gifts.push(place);
      tellGifts(one);
    }
  },
  CG_KINGWAR_MINGREN_LIHUA_GET(player, place) {
    const mine = fame(player);
    if (mine.gifts.includes(place)) {
      mine.gifts = mine.gifts.filter((one) => one !== place);
      give(player, forAll);
      const name = quoted(roleAt(player, mine.own[place - 1]).name ?? '');
      player.send.GC_KINGWAR_MINGREN_LIHUA_GET({
        content: filled('{1}燃放的烟花照亮了全城', name),
        items: listOf(forAll),
      });
    } else player.refuse('不能领取');
    tellGifts(player);
  },
});
