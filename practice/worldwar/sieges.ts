// What cities bring that were taken, by their number.
import { ItemConst } from '../../src/data/ItemConst';
import { System } from '../../src/data/System';
import { BuildState } from '../../src/features/worldwar/map/states';
import { answer, type Goods, type Player, reward } from '../kit';
import { sendUnclaimed } from '../mail';
import { isOpenTo } from '../notices';
import { listOf } from '../role';
import { cities, cityIds, PALACE_ID, prizeOf } from './cities';
import { fallen, isClaimed, stateAt } from './land';
import { canBow, war } from './week';

/**
 * Rewards the player for how many cities have fallen this week. A reward's state is not stored but
 * worked out in `stateOf` from the fallen cities and the ids already taken. The list, the request
 * to take one and the mail at the week's end all go by it, so that what was taken is not mailed
 * again.
 */
const { ITEM_WORLDMARKET, ITEM_ZUANSHI } = ItemConst;
const WAITS = 1;
const TAKEN = 2;

/**
 * Numbered from 1: reward 5 needs 9 cities and brings 250 and 150 of the two items, since goods
 * grow with the number of the step, not with the cities.
 */
const steps = [1, 2, 4, 6, 9, 12, 16, 20];
const goodsOf = (step: number): Goods => ({ [ITEM_WORLDMARKET]: 50 * step, [ITEM_ZUANSHI]: 30 * step });
const taken = war.state('worldWarSieges', () => ({ ids: [] as number[] }));

function stateOf(player: Player, id: number) {
  if (taken(player).ids.includes(id)) return TAKEN;
  // An unknown id compares with `undefined`, which is false, and so counts as not reached.
  return fallen(player).length >= steps[id - 1] ? WAITS : 0;
}
export const hasSiegeReward = (player: Player) => steps.some((_, i) => stateOf(player, i + 1) === WAITS);

war.ends((player) => {
  if (!isOpenTo(player, System.WORLD_WAR)) return;
  const reached = steps.flatMap((_, i) => (stateOf(player, i + 1) === WAITS ? [goodsOf(i + 1)] : []));
  // This `taken` hides the outer one only here; `stateOf` still reads the ids taken.
  const taken = fallen(player).flatMap((id) => (isClaimed(player, id) ? [] : [prizeOf(cities[id])]));
  sendUnclaimed(player, '全民战役', [...reached, ...taken]);
});

/** Something can be taken there, or somebody waits to be honoured. */
export const hasNewsOfWar = (player: Player) =>
  hasSiegeReward(player) || canBow(player) || cityIds.some((id) => stateAt(player, id) === BuildState.REWARD);

answer({
  CG_WORLDWAR_REWARD_LIST: (player) =>
    player.send.GC_WORLDWAR_REWARD_LIST({
      rewards: steps.map((cnt, i) => ({
        id: i + 1,
        cnt,
        rewards: listOf(goodsOf(i + 1)),
        state: stateOf(player, i + 1),
      })),
      cityCnt: fallen(player).length,
      grandPrize: listOf(prizeOf(cities[PALACE_ID])),
      isGet: Number(isClaimed(player, PALACE_ID)),
    }),
  CG_WORLDWAR_REWARD_GET(player, id) {
    if (stateOf(player, id) !== WAITS) {
      player.refuse('条件未达成');
      return;
    }
    // Noted before the answer is built, so `rewardRed` speaks of the other rewards only.
    taken(player).ids.push(id);
    reward(player, goodsOf(id));
    player.send.GC_WORLDWAR_REWARD_GET({ rewardId: id, rewardRed: Number(hasSiegeReward(player)) });
  },
});
