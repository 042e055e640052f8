// Great heroes refine their treasures. After every deed the server tells anew how the hero stands.

import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { change, heroAt, heroBag, type Owned, personOf } from '../heroes/heroes';
import {
  HOLES,
  MAX_REFINING,
  newSoul,
  priceOfRefining,
  REFINING_STARS,
  type Refined,
  refinedAttributes,
  refiningCap,
  soulAttributes,
  soulInfo,
  soulSkills,
  spentOnRefining,
} from '../heroes/refining';
import { spend } from '../heroes/stars';
import { catalogue } from '../items/catalogue';
import { GEM_DUST } from '../items/money';
import { answer, type Goods, give, helps, itemInfo, type Player, reward, take } from '../kit';
import { listOf } from '../role';

const { ITEM_GOLD, ITEM_ZUANSHI, EQUIP_SUBTYPE_SHENQI } = ItemConst;
/**
 * The help text at the end names these two numbers, and RESET_PRICE as well, so they have to
 * change together.
 */
const GIVEN = { heroes: 2, star: 5 };
const RESET_PRICE = 50;
const RECAST: Goods = { [GEM_DUST]: 60, [ITEM_GOLD]: 20_000 };
const KEEPING_A_LINE: Goods = { [GEM_DUST]: 150, [ITEM_GOLD]: 50_000 };

/** The dust first. */
const costsOf = (price: Goods) => [GEM_DUST, ITEM_GOLD].map((item) => itemInfo(item, price[item]!));
/**
 * An empty hole gives an empty list, a filled one a list of one; tell reads the state of the hole
 * from its length.
 */
const gemIn = ({ gems }: Refined, hole: number) => (gems[hole] ? [itemInfo(gems[hole], 1)] : []);
/**
 * The star must be exactly 5: a hero with more is not accepted either.
 */
const canBeGiven = (one: Owned, hero: Owned) =>
  one !== hero && !one.isLock && one.star === GIVEN.star && personOf(one.id)?.camp === personOf(hero.id)?.camp;

function tell(player: Player, hero: Owned) {
  const { id: heroId, index: heroIndex, refined, worn } = hero;
  if (!refined) {
    // Counts candidates for isRed only; the heroes a player picks are checked again in open.
    const others = heroBag(player).owned.filter((one) => canBeGiven(one, hero)).length;
    player.send.GC_LIANBAO_OPEN_QUERY({
      heroIndex,
      heroId,
      needHeros: GIVEN.heroes,
      holeOpenLvs: [...HOLES],
      isRed: Number(others >= GIVEN.heroes),
      attrs: refinedAttributes(1),
    });
    return;
  }
  const { lv, soul, gems } = refined;
  const treasure = worn?.[EQUIP_SUBTYPE_SHENQI];
  const isLast = lv >= MAX_REFINING;
  player.send.GC_LIANBAO_MAIN_QUERY({
    heroIndex,
    heroId,
    items: treasure ? [itemInfo(treasure, 1)] : [],
    maxLv: refiningCap(hero),
    lv,
    holes: HOLES.map((holeOpenLV, i) => {
      // Holes count from 1 in the messages and in gems, but from 0 in HOLES. State 0 is a hole
      // whose level is not reached, 1 an open and empty one, 2 one with a gem.
      const gem = gemIn(refined, i + 1);
      return { holeID: i + 1, holeOpenLV, state: lv < holeOpenLV ? 0 : gem.length ? 2 : 1, gem };
    }),
    attrs: refinedAttributes(lv),
    nextAttrs: isLast ? [] : refinedAttributes(lv + 1),
    costs: isLast ? [] : costsOf(priceOfRefining(lv)),
    soul: soulInfo(soul, gems),
  });
}

/** Does something to a hero's refined treasure, if there is one. */
function refine(player: Player, heroIndex: number, run: (refined: Refined, hero: Owned) => boolean) {
  const hero = heroAt(player, heroIndex);
  const refined = hero?.refined;
  if (!refined) return;
  let isDone = false;
  // The work is done inside change, and run says whether anything came of it. Since tell comes
  // after, it sends the new state; if run returns false, it is not called.
  change(player, hero, () => {
    isDone = run(refined, hero);
  });
  if (isDone) tell(player, hero);
}

function open(player: Player, hero: Owned, places: readonly number[]) {
  // The same place given twice counts once, and places without a hero drop out, so 4|4 yields at
  // most one hero and is refused.
  const given = [...new Set(places)].flatMap((place) => heroAt(player, place) ?? []);
  if (hero.refined || hero.star < REFINING_STARS) return;
  if (given.length !== GIVEN.heroes || !given.every((one) => canBeGiven(one, hero))) {
    player.refuse('解锁材料不足');
    return;
  }
  // Everything is checked before this line, because the given heroes are used up here.
  spend(player, given);
  change(player, hero, () => {
    hero.refined = { lv: 1, gems: {}, soul: newSoul(() => player.random()) };
  });
  tell(player, hero);
}

answer({
  CG_LIANBAO_MAIN_QUERY(player, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero && hero.star >= REFINING_STARS) tell(player, hero);
  },
  CG_LIANBAO_OPEN_DO(player, heroIndex, _id, materialIndexes) {
    const hero = heroAt(player, heroIndex);
    // The places come as one string: 3|7 becomes 3 and 7.
    if (hero) open(player, hero, materialIndexes.split('|').map(Number));
  },
  CG_LIANBAO_DO_UP(player, heroIndex) {
    refine(player, heroIndex, (refined, hero) => {
      const canRise = refined.lv < refiningCap(hero);
      if (!canRise) player.refuse('武将升星后可继续炼宝');
      // The price is that of the level it has now, so it has to be taken before the rise.
      if (!canRise || !take(player, priceOfRefining(refined.lv))) return false;
      refined.lv++;
      return true;
    });
  },

  // Gems

  CG_LIANBAO_HOLE_WEAR_QUERY(player, heroIndex, _id, gemType, holeId) {
    const refined = heroAt(player, heroIndex)?.refined;
    if (refined) player.send.GC_LIANBAO_HOLE_WEAR_QUERY({ gemType, holeId, gem: gemIn(refined, holeId) });
  },
  CG_LIANBAO_HOLE_WEAR_DO(player, heroIndex, _id, hole, gem) {
    refine(player, heroIndex, (refined) => {
      // A hole that HOLES does not know gets infinity as its level and is never open.
      const isOpen = refined.lv >= (HOLES[hole - 1] ?? Number.POSITIVE_INFINITY);
      // Taking stands last, so no gem is lost to a closed hole, and nothing is taken when the item
      // is no gem.
      if (!isOpen || !catalogue.get(gem)?.gem || !take(player, { [gem]: 1 })) return false;
      // The gem that was there goes back to the player before its place is overwritten.
      const old = refined.gems[hole];
      if (old) give(player, { [old]: 1 });
      refined.gems[hole] = gem;
      player.send.GC_LIANBAO_HOLE_WEAR_DO();
      return true;
    });
  },
  CG_LIANBAO_HOLE_WEAR_OFF(player, heroIndex, _id, hole) {
    refine(player, heroIndex, ({ gems }) => {
      const old = gems[hole];
      if (!old) return false;
      give(player, { [old]: 1 });
      delete gems[hole];
      player.send.GC_LIANBAO_HOLE_WEAR_OFF();
      return true;
    });
  },

  // The soul

  CG_LIANBAO_SOUL_PREVIEW: (player) =>
    player.send.GC_LIANBAO_SOUL_PREVIEW({ attrs: [...soulAttributes], skills: soulSkills }),
  CG_LIANBAO_SOUL_REMAKE_QUERY(player, heroIndex) {
    const refined = heroAt(player, heroIndex)?.refined;
    if (!refined) return;
    // A recast soul stays here until it is saved or replaced by the next one.
    const { recast, gems } = refined;
    player.send.GC_LIANBAO_SOUL_REMAKE_QUERY({
      costs: costsOf(RECAST),
      lockCosts: costsOf(KEEPING_A_LINE),
      unsaved: recast ? [soulInfo(recast, gems)] : [],
    });
  },
  CG_LIANBAO_SOUL_REMAKE(player, heroIndex, heroId, lockedLine) {
    // Does not go through refine: the soul in use stays as it is, and only recast changes.
    const refined = heroAt(player, heroIndex)?.refined;
    if (!refined || !take(player, lockedLine ? KEEPING_A_LINE : RECAST)) return;
    // Starts from the soul in use, not from an earlier recast, which is replaced even if it was
    // never saved.
    refined.recast = newSoul(() => player.random(), refined.soul, lockedLine);
    player.send.GC_LIANBAO_SOUL_REMAKE({ heroIndex, heroId, soul: soulInfo(refined.recast, refined.gems) });
  },
  CG_LIANBAO_SOUL_SAVE(player, heroIndex, heroId) {
    refine(player, heroIndex, (refined) => {
      if (!refined.recast) return false;
      refined.soul = refined.recast;
      // Without this, the same recast could be saved again and would still be listed as unsaved.
      delete refined.recast;
      player.send.GC_LIANBAO_SOUL_SAVE({ heroIndex, heroId, soul: soulInfo(refined.soul, refined.gems) });
      return true;
    });
  },

  // Back to the beginning

  CG_LIANBAO_REMAKE_QUERY(player, heroIndex, heroId) {
    const refined = heroAt(player, heroIndex)?.refined;
    if (!refined) return;
    const returned = listOf(spentOnRefining(refined));
    player.send.GC_LIANBAO_REMAKE_QUERY({ heroIndex, heroId, cost: itemInfo(ITEM_ZUANSHI, RESET_PRICE), returned });
  },
  CG_LIANBAO_REMAKE_DO(player, heroIndex) {
    refine(player, heroIndex, (refined) => {
      // Has to be reckoned before lv and gems are set back, since refined is what it is worked out
      // from.
      const spent = spentOnRefining(refined);
      if (!Object.keys(spent).length) {
        player.refuse('没有可以返还的材料');
        return false;
      }
      // Paid only once it is sure that there is something to return. The soul, and a recast not
      // yet saved, are kept.
      if (!take(player, { [ITEM_ZUANSHI]: RESET_PRICE })) return false;
      reward(player, spent);
      refined.lv = 1;
      refined.gems = {};
      return true;
    });
  },
});

helps({
  [Help.REFINED_TREASURES]: [
    '炼宝',
    '武将达到8星后，献出两名同阵营的5星武将，即可炼宝。',
    '炼宝等级越高，可以镶嵌的宝石越多；等级上限随武将的星级提升。',
    '宝石的形状符合宝魂的要求时，宝魂会给予额外的属性与技能。',
    '重置炼宝消耗50元宝，返还全部宝石与材料。',
  ],
});
