// What digging brings besides: for the player's own coins, and for the place of his guild.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { DragonLairRankInfo } from '../../src/net/records';
import { guildOf } from '../guild/guild';
import { answer, day, type Given, type Goods, gives, type Player, reward } from '../kit';
import { sendUnclaimed } from '../mail';
import { prizes } from '../mail/prizes';
import { listOf } from '../role';
import { boardOf, mined, ownPlace, type Place } from './guilds';
import { log } from './log';
import { lair } from './season';

const { ITEM_ZUANSHI, ITEM_LONGMAI, ITEM_GOLD, ITEM_ZHAOJINLIN } = ItemConst;
const GUILDS = 16;

export const rewards = prizes([1, 2, 3, 6, 10, GUILDS], (share) => ({
  [ITEM_LONGMAI]: 30 * share,
  [ITEM_ZUANSHI]: 30 * share,
  [ITEM_GOLD]: 30_000 * share,
}));
lair.ends((player) =>
  rewards.send(
    player,
    ownPlace(player)?.rank ?? 0,
    '龙脉结算',
    '本期龙脉争夺已经结束，您的公会排名第{1}，这是您的奖励。',
  ),
);

// For the player's own coins

const steps = [20, 60, 120, 200, 320, 480, 700, 1000];
/** For whoever has held the palace, too. */
const GREAT = { id: steps.length + 1, jifen: 300 };
const goodsOf = (id: number): Goods =>
  id === GREAT.id
    ? { [ITEM_ZUANSHI]: 800, [ITEM_ZHAOJINLIN]: 20, [ITEM_LONGMAI]: 100 }
    : { [ITEM_LONGMAI]: 5 * id, [ITEM_ZUANSHI]: 20 * id, [ITEM_GOLD]: 20_000 * id };
const ids = [...steps.keys(), steps.length].map((i) => i + 1);
const jifenOf = (id: number) => steps[id - 1] ?? GREAT.jifen;

const READY = 1;
const TAKEN = 2;
function stateOf(player: Player, id: number) {
  const { coins, taken, hasHeldPalace } = mined(player);
  if (taken.includes(id)) return TAKEN;
  return coins >= jifenOf(id) && (id !== GREAT.id || hasHeldPalace) ? READY : 0;
}

lair.ends((player) =>
  sendUnclaimed(player, '龙脉争夺', ids.filter((id) => stateOf(player, id) === READY).map(goodsOf)),
);

const tellAims = (player: Player) =>
  player.send.GC_LONGXUE_DABIAO({
    rewards: ids.map((id) => ({ id, items: listOf(goodsOf(id)), jifen: jifenOf(id), status: stateOf(player, id) })),
    jifen: mined(player).coins,
    grandPrizeId: GREAT.id,
  });

export const tellDots = (player: Player) =>
  player.send.GC_LONGXUE_DOT({
    dots: (ids.some((id) => stateOf(player, id) === READY) ? 2 : 0) + (log(player).hasNews ? 4 : 0),
  });

// For the guild

const lineOf = ({ rank, guild, jifen }: Place): Given<DragonLairRankInfo> => ({
  rank,
  bannerID: guild.flag,
  name: guild.name,
  svrName: guild.server,
  jifen,
});
const worship = day.state('lairWorship', () => ({ hasBowed: false }));

export const tellBest = (player: Player) =>
  player.send.GC_LONGXUE_SIMPLE_BOARD({
    ranks: boardOf(player)
      .slice(0, 3)
      .map(({ rank, guild }) => ({ rank, name: guild.name })),
  });

answer({
  CG_LONGXUE_DABIAO: tellAims,
  CG_LONGXUE_DABIAO_GET(player, id) {
    if (!ids.includes(id) || stateOf(player, id) !== READY) {
      player.refuse('条件未达成');
      return;
    }
    mined(player).taken.push(id);
    reward(player, goodsOf(id));
    tellAims(player);
    tellDots(player);
  },
  CG_LONGXUE_BOARD(player) {
    const mine = ownPlace(player);
    const { name, flag } = guildOf(player);
    player.send.GC_LONGXUE_BOARD({
      ranks: boardOf(player).map(lineOf),
      ownRank: mine ? lineOf(mine) : { rank: 0, name, bannerID: name ? flag : 0 },
      rewards: rewards.tiers.map(({ minRank, maxRank, items }) => ({ rank1: minRank, rank2: maxRank, items })),
    });
  },
  CG_LONGXUE_MOBAI(player) {
    if (worship(player).hasBowed) {
      player.refuse('今日已膜拜');
      return;
    }
    worship(player).hasBowed = true;
    reward(player, { [ITEM_GOLD]: 20_000 });
  },
});

gives(Panel.DRAGON_LAIR, () => ids.map(goodsOf));
