// The war begins anew every week, and the best of the old one is honoured in the next.
import { WEEK } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { roleAt } from '../arena/people';
import type { Player } from '../frame/Player';
import { answer, day, reward, seasons, state } from '../kit';
import { prizes } from '../mail/prizes';
import { crowdOf } from '../people/crowd';
import { type Place, ranked, told } from '../rankings/places';

/**
 * Runs the weekly season, counts the player's merit and ranks it against the crowd. When the week
 * ends, `honour` sends the reward for the player's rank and keeps the first of the ranking in
 * `best`. Next week's bow goes to that one, once a day, for some gold.
 */
const { ITEM_WORLDMARKET, ITEM_ZUANSHI, ITEM_GOLD } = ItemConst;
const SHOWN = 50;
/** What the best of the others has won by now, and by how much each one is behind the one before. */
const MOST = 1260;
/**
 * The fourth of the crowd has 1260 - 3 * 23 = 1191; these values stay the same all week.
 */
const STEP = 23;

const rewards = prizes([1, 2, 3, 10, 20, SHOWN], (share) => ({
  [ITEM_ZUANSHI]: 100 * share,
  [ITEM_WORLDMARKET]: 150 * share,
  [ITEM_GOLD]: 40_000 * share,
}));

/**
 * Kept by `state`, not `war.state`, so that a winner outlasts his week. Until a first week has
 * ended, the fourth of the crowd stands in.
 */
const best = state('worldWarBest', () => ({ uuid: crowdOf(0)[3] }));
const worship = day.state('worldWarWorship', () => ({ hasBowed: false }));

export const war = seasons('worldwar', {
  about: 'the week of the great war',
  phases: [{ lasts: WEEK, ends: honour, begins: (player) => player.send.GC_WORLDWAR_REFRESH() }],
});

const own = war.state('worldWarMerit', () => ({ merit: 0 }));
export const earn = (player: Player, merit: number) => {
  own(player).merit += merit;
};

const board = (player: Player) =>
  ranked(
    player,
    crowdOf(0).map((uuid, i) => ({ uuid, value: MOST - STEP * i })),
    own(player).merit,
  );

/**
 * Ranks by the merit of the ending week, so it must run before that is reset. The player himself
 * may become `best`; then `canBow` stays false for him.
 */
function honour(player: Player) {
  const { places, own } = board(player);
  rewards.send(player, own.rank, '全民战役周奖励', '本周战役已经结束，您的战绩排名第{1}，这是您的奖励。');
  best(player).uuid = places[0].uuid;
}

/** Nobody bows to himself. */
const hasBowed = (player: Player) => worship(player).hasBowed || best(player).uuid === player.account;
export const canBow = (player: Player) => !hasBowed(player);

answer({
  CG_WORLDWAR_BOARD_LIST(player) {
    const lineOf = ({ uuid, rank, value }: Place) => ({
      rank,
      gongxun: value,
      roleBase: roleAt(player, uuid),
      rewards: rewards.itemsFor(rank),
    });
    const { uuid } = best(player);
    const { name, head, headFrame, lv } = roleAt(player, uuid);
    player.send.GC_WORLDWAR_BOARD_LIST({
      ...told(board(player), SHOWN, lineOf),
      lastTops: [{ uuid, name, head, headFrame, lv, hasMobai: Number(hasBowed(player)) }],
    });
  },
  CG_WORLDWAR_BOARD_MOBAI(player) {
    // This also turns away the player who is himself the best.
    if (hasBowed(player)) {
      player.refuse('今日已膜拜');
      return;
    }
    worship(player).hasBowed = true;
    reward(player, { [ITEM_GOLD]: 20_000 });
    player.send.GC_WORLDWAR_BOARD_MOBAI({ mobaiRed: 0 });
  },
});
