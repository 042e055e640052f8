// A pattern for each camp, and a master who watches over all of them.
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import type { AttrInfo } from '../../src/net/records';
import { changeAll, type Owned, personOf } from '../heroes/heroes';
import { PATTERN_STONE } from '../items/hall';
import { answer, countOf, isNewcomer, itemInfo, type Player, state, take } from '../kit';
import { EVERY, giveHeroes, heroesFor } from './breakthroughs';
import { News, newsOf } from './news';
import { statueLevel } from './statue';

/**
 * The order matters: the starting levels below are matched to the camps by position, so camp 1
 * starts at 9 and camp 2 at 4.
 */
const CAMPS = [1, 2, 3, 4, 5, 6];
const HIGHEST = 60;
/** All patterns at so many levels more make one of the master's. */
const MASTERS_STEP = 5;
const MASTERS_HIGHEST = HIGHEST / MASTERS_STEP;
/** Of the statue, before anybody sees the patterns. */
const STATUE_LEVEL = 5;

interface Pattern {
  lv: number;
  breakthroughs: number;
}
/**
 * The starting levels all lie below the first breakthrough, which is why zero breakthroughs fit
 * them.
 */
const patterns = state('patterns', (player) => ({
  byCamp: Object.fromEntries(
    CAMPS.map((camp, i) => [camp, { lv: isNewcomer(player) ? 0 : [9, 4, 6, 5, 5, 7][i], breakthroughs: 0 }]),
  ) as Record<number, Pattern>,
}));

/**
 * Undefined for a camp without a pattern; camps also come from the player's messages.
 */
const patternOf = (player: Player, camp: number): Pattern | undefined => patterns(player).byCamp[camp];
/**
 * The weakest pattern decides. From the starting levels the lowest is 4, which makes master level
 * 0; one more level for camp 2 makes the lowest 5 and the master 1.
 */
const masterOf = (player: Player) =>
  Math.floor(Math.min(...CAMPS.map((camp) => patternOf(player, camp)!.lv)) / MASTERS_STEP);

const bonusAt = (lv: number): AttrInfo[] =>
  lv
    ? [
        { key: AttrId.ATK, value: 50 * lv },
        { key: AttrId.HP, value: 400 * lv },
      ]
    : [];
/**
 * This is for the messages only. What heroes gain is reckoned in patternBonus, a tenth more for
 * each master level, so a change to one needs the other: a pattern at level 10 gives 500 attack,
 * and 600 with the master at 2.
 */
const masterBonusAt = (lv: number): AttrInfo[] =>
  lv
    ? [AttrId.VALHALLA_LINGWEN_ATK_RATE, AttrId.VALHALLA_LINGWEN_HP_RATE].map((key) => ({ key, value: 1000 * lv }))
    : [];

/** The master makes all patterns stronger. */
export const patternBonus = (player: Player, { id }: Owned): AttrInfo[] =>
  bonusAt(patternOf(player, personOf(id)!.camp)?.lv ?? 0).map(({ key, value }) => ({
    key,
    value: Math.round(value * (1 + masterOf(player) / 10)),
  }));

/**
 * The price goes by the level before the rise: from 9 to 10 it is 26 stones and 40000 gold.
 */
const stonesFor = ({ lv }: Pattern) => 8 + 2 * lv;
const goldFor = ({ lv }: Pattern) => 4000 * (lv + 1);
/**
 * With no breakthrough done a pattern stops at 10, after one at 20, and so on. The last stop is at
 * 50, because at 60 nothing is due any more.
 */
const isDue = ({ lv, breakthroughs }: Pattern) => lv < HIGHEST && lv >= EVERY * (breakthroughs + 1);
const priceOf = (pattern: Pattern) => ({
  [PATTERN_STONE]: stonesFor(pattern),
  [ItemConst.ITEM_GOLD]: goldFor(pattern),
});

const isOpen = (player: Player) => statueLevel(player) >= STATUE_LEVEL;
// The dot stands for levels that can be bought. A pattern that waits for its breakthrough does not
// light it, even if the heroes are there.
newsOf(
  News.PATTERNS,
  (player) =>
    isOpen(player) &&
    CAMPS.map((camp) => patternOf(player, camp)!).some(
      (pattern) =>
        pattern.lv < HIGHEST &&
        !isDue(pattern) &&
        Object.entries(priceOf(pattern)).every(([item, count]) => countOf(player, Number(item)) >= count),
    ),
);

function tellPattern(player: Player, campID: number) {
  const pattern = patternOf(player, campID);
  if (!pattern) return;
  const { lv, breakthroughs } = pattern;
  const isMax = lv >= HIGHEST;
  // Without a breakthrough to make, both needs go out as 0. The first two breakthroughs take one
  // hero each, the next two take two, the fifth takes three.
  const need = isDue(pattern) ? heroesFor(campID, breakthroughs) : undefined;
  player.send.GC_VALHALLA_LINGWEN_DETAIL_QUERY({
    lingwen: { campID, lv },
    attrs: bonusAt(lv),
    nextAttrs: isMax ? [] : bonusAt(lv + 1),
    costs: isMax ? [] : [itemInfo(PATTERN_STONE, stonesFor(pattern)), itemInfo(ItemConst.ITEM_GOLD, goldFor(pattern))],
    isMax: Number(isMax),
    needStar: need?.star ?? 0,
    needCnt: need?.cnt ?? 0,
  });
}

/** One level more. The master may have risen with it. */
function rise(player: Player, pattern: Pattern, tell: () => void) {
  // This must be read before the level goes up, or there would be nothing to compare with.
  const oldLv = masterOf(player);
  // One pattern can raise the master and so the bonus of all camps, hence changeAll and not just
  // the heroes of this camp.
  changeAll(player, () => pattern.lv++);
  // The answer to the request goes out before the news about the master.
  tell();
  const newLv = masterOf(player);
  if (newLv === oldLv) return;
  player.send.GC_VALHALLA_LINGWEN_MASTER_ACTIVE({
    oldLv,
    newLv,
    oldAttrs: masterBonusAt(oldLv),
    newAttrs: masterBonusAt(newLv),
  });
}

answer({
  CG_VALHALLA_LINGWEN_BASE_QUERY(player) {
    player.send.GC_VALHALLA_LINGWEN_BASE_QUERY({
      lingwens: CAMPS.map((campID) => ({ campID, lv: patternOf(player, campID)!.lv })),
      isOpen: Number(isOpen(player)),
    });
    // The levels are sent in any case; the refusal only adds the reason why the patterns are
    // closed.
    if (!isOpen(player)) player.refuse('神像达到5级后开启灵纹');
  },
  CG_VALHALLA_LINGWEN_MASTER_QUERY(player) {
    const lv = masterOf(player);
    const isMax = lv >= MASTERS_HIGHEST;
    player.send.GC_VALHALLA_LINGWEN_MASTER_QUERY({
      lv,
      isMax: Number(isMax),
      needLv: MASTERS_STEP * (lv + 1),
      attrs: masterBonusAt(lv),
      nextAttrs: isMax ? [] : masterBonusAt(lv + 1),
    });
  },
  CG_VALHALLA_LINGWEN_DETAIL_QUERY: tellPattern,
  CG_VALHALLA_LINGWEN_UP(player, camp) {
    const pattern = patternOf(player, camp);
    if (!pattern || !isOpen(player)) return;
    // Payment is the last condition, so a pattern that cannot rise costs nothing.
    if (pattern.lv >= HIGHEST) player.refuse('灵纹已达最高等级');
    else if (isDue(pattern)) player.refuse('请先突破');
    else if (take(player, priceOf(pattern))) {
      rise(player, pattern, () => {
        player.send.GC_VALHALLA_LINGWEN_UP();
        tellPattern(player, camp);
      });
    }
  },
  CG_VALHALLA_LINGWEN_TUPO(player, camp, _ids, indexes) {
    const pattern = patternOf(player, camp);
    if (!pattern || !isDue(pattern)) return player.refuse('尚未到突破的时候');
    // The heroes are the whole price here; no stones or gold are taken for this level.
    if (!giveHeroes(player, heroesFor(camp, pattern.breakthroughs), indexes)) return;
    // This is counted before the rise, because tellPattern asks isDue again: at level 11 with the
    // old count the pattern would still seem to wait.
    pattern.breakthroughs++;
    rise(player, pattern, () => {
      player.send.GC_VALHALLA_LINGWEN_TUPO();
      tellPattern(player, camp);
    });
  },
});
