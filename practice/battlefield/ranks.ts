// Who has fought best, what that brings in the end, and the bow to the first of all.
import { ItemConst } from '../../src/data/ItemConst';
import { roleAt } from '../arena/people';
import { answer, day, type Player, reward } from '../kit';
import { prizes } from '../mail/prizes';
import { crowdOf } from '../people/crowd';
import { ranked, told } from '../rankings/places';
import { campaign, war } from './war';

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

const board = (player: Player) =>
  ranked(
    player,
    crowdOf(0).map((uuid, place) => ({ uuid, value: pointsAt(place) })),
    campaign(player).points,
  );
const rankOf = (player: Player) => board(player).own.rank;

war.ends(
  (player) =>
    rewards.send(player, rankOf(player), '战场排行奖励', '烽火战场已经结束，您的最终排名是第{1}，这是您的奖励。'),
  'fights',
);

const worship = day.state('battlefieldWorship', () => ({ hasBowed: false }));

/** Nobody bows to himself. */
const hasBowed = (player: Player) => worship(player).hasBowed || rankOf(player) === 1;

answer({
  CG_GARDEN_BATTLE_BOARD_LIST(player) {
    player.send.GC_GARDEN_BATTLE_BOARD_LIST({
      ...told(board(player), SHOWN, ({ uuid, rank, value }) => ({
        rank,
        point: value,
        roleBase: roleAt(player, uuid),
      })),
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
