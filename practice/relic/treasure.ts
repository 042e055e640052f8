// What the whole guild has earned by exploring, and will fight for.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { answerMembers, madeUpMates, playersIn } from '../guild/guild';
import type { Goods, Player } from '../kit';
import { listOf } from '../role';
import { isExplored, relic, run } from './run';

const { ITEM_ZUANSHI, ITEM_UNION_COIN, ITEM_HUFU_COIN, ITEM_GOLD, ITEM_ZHAOJINLIN } = ItemConst;
const STARS = 4;
const PER_STAR = 4;
/** So many of the members come that far, in the course of the day. */
const CAREFUL = 0.8;

/** What lies at the end of the upper, the middle and the lower road. */
export const chestsOf = (star: number): Goods[] => [
  { [ITEM_GOLD]: 60_000 * star, [ITEM_UNION_COIN]: 60 * star, [iconOf('box', 20)]: star },
  { [ITEM_ZUANSHI]: 40 * star, [ITEM_HUFU_COIN]: 50 * star },
  { [ITEM_ZHAOJINLIN]: star, [ITEM_UNION_COIN]: 40 * star },
];
const nodesOf = (star: number) => chestsOf(star).map((goods) => ({ node: listOf(goods) }));

/** A point for everybody who has left the first floor behind. */
function energyOf(player: Player) {
  const { left, lasts } = relic(player);
  const passed = isExplored(player) ? 1 - left / lasts : 1;
  const explorers = playersIn(player).filter((one) => {
    if (!relic.isSame(player, one)) return false;
    const { floor, isDone } = run(one);
    return floor > 1 || isDone;
  });
  return Math.floor(madeUpMates(player).length * CAREFUL * passed) + explorers.length;
}
const starsIn = (energy: number) => Math.min(STARS, Math.floor(energy / PER_STAR));
export const starsOf = (player: Player) => starsIn(energyOf(player));

answerMembers({
  CG_UNION_TERR_TREASURE_QUERY(player, kind) {
    const energy = energyOf(player);
    const stars = starsIn(energy);
    player.send.GC_UNION_TERR_TREASURE_QUERY({
      kind,
      energy,
      starEnergy: PER_STAR * Math.min(STARS, stars + 1),
      starCnt: stars,
      nodes: nodesOf(Math.max(1, stars)),
    });
  },
  CG_UNION_TERR_TREASURE_REWARD: (player) =>
    player.send.GC_UNION_TERR_TREASURE_REWARD({
      rewards: Array.from({ length: STARS }, (_, i) => ({ id: i + 1, reward: nodesOf(i + 1) })),
    }),
});
