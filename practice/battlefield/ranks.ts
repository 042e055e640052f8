// Who has fought best, what that brings in the end, and the bow to the first of all.
import { ItemConst } from '../../src/data/ItemConst';
import { roleAt } from '../arena/people';
import { answer, day, type Player, reward } from '../kit';
import { prizes } from '../mail/prizes';
import { crowdOf } from '../people/crowd';
import { campaign, whenOver } from './war';

const { ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_GOLD } = ItemConst;
/** Ranks travel in one byte. */
const SHOWN = 100;
const MOST = 1480;

const rewards = prizes([1, 2, 3, 10, 20, 50, SHOWN], (share) => ({
  [ITEM_ZUANSHI]: 150 * share,
  [ITEM_ZHAOJINLIN]: share,
  [ITEM_GOLD]: 50_000 * share,
}));

/** Few are far ahead. */
const pointsAt = (place: number) => Math.round(10 + MOST * (1 - place / SHOWN) ** 3);

function board(player: Player) {
  const others = crowdOf(0)
    .slice(0, SHOWN)
    .map((uuid, place) => ({ uuid, point: pointsAt(place) }));
  return [{ uuid: player.account, point: campaign(player).points }, ...others]
    .filter(({ point }) => point > 0)
    .sort((a, b) => b.point - a.point)
    .slice(0, SHOWN);
}
const rankOf = (player: Player) => board(player).findIndex(({ uuid }) => uuid === player.account) + 1;

whenOver((player) =>
  rewards.send(player, rankOf(player), '战场排行奖励', '烽火战场已经结束，您的最终排名是第{1}，这是您的奖励。'),
);

const worship = day.state('battlefieldWorship', () => ({ hasBowed: false }));

/** Nobody bows to himself. */
const hasBowed = (player: Player) => worship(player).hasBowed || rankOf(player) === 1;

answer({
  CG_GARDEN_BATTLE_BOARD_LIST(player) {
    const lineOf = (uuid: string, rank: number, point: number) => ({ rank, point, roleBase: roleAt(player, uuid) });
    player.send.GC_GARDEN_BATTLE_BOARD_LIST({
      ranks: board(player).map(({ uuid, point }, i) => lineOf(uuid, i + 1, point)),
      ownRank: lineOf(player.account, rankOf(player), campaign(player).points),
      isMobai: Number(hasBowed(player)),
    });
  },
  CG_GARDEN_BATTLE_BOARD_REWARD_QUERY(player, rank) {
    const tiers = rewards.tiers.filter(({ minRank, maxRank }) => !rank || (rank >= minRank && rank <= maxRank));
    player.send.GC_GARDEN_BATTLE_BOARD_REWARD_QUERY({
      rank,
      rewards: tiers.map(({ minRank, maxRank, items }) => ({ range: [minRank, maxRank], items })),
    });
  },
  CG_GARDEN_BATTLE_MOBAI(player) {
    if (hasBowed(player)) player.refuse('今日已膜拜');
    else {
      worship(player).hasBowed = true;
      reward(player, { [ITEM_GOLD]: 20_000 });
    }
  },
});
