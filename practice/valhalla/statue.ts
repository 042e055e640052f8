// The statue: whoever worships it makes all heroes stronger.
import { AttrId } from '../../src/data/attributes';
import { CAMPS } from '../../src/data/camps';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { AttrInfo, HeroBriefInfo } from '../../src/net/records';
import { briefOf, changeAll } from '../heroes/heroes';
import { whenRaised } from '../heroes/stars';
import { HERO_SPIRIT, SANDALWOOD } from '../items/hall';
import { answer, countOf, type Given, gives, isNewcomer, itemInfo, type Player, state, take } from '../kit';
import { EVERY, giveHeroes, heroesFor } from './breakthroughs';
import { News, newsOf } from './news';

export const HIGHEST = 120;

/**
 * A picture of the hero as he was when he left the spirits, so it can be shown after he is gone.
 */
interface Left {
  hero: Given<HeroBriefInfo>;
  spirits: number;
}

/**
 * The spirits are the balance that worship spends; left is just the list to show, and emptying it
 * costs the player nothing. Level 9 is one short of the first breakthrough.
 */
export const statue = state('statue', (player) => ({
  lv: isNewcomer(player) ? 0 : 9,
  spirits: isNewcomer(player) ? 0 : 1200,
  breakthroughs: 0,
  /** What heroes have left since the player has last looked. Some of them may have gone by now. */
  left: [] as Left[],
}));

/**
 * The patterns open by this level.
 */
export const statueLevel = (player: Player) => statue(player).lv;

const bonusAt = (lv: number): AttrInfo[] => [
  { key: AttrId.ATK, value: 60 * lv },
  { key: AttrId.HP, value: 480 * lv },
  { key: AttrId.DEF, value: 24 * lv },
  { key: AttrId.SPEED, value: lv },
];
export const statueBonus = (player: Player) => bonusAt(statue(player).lv);

const woodFor = (lv: number) => 6 + 2 * lv;
const spiritsFor = (lv: number) => 20 + 8 * lv;

/** The heroes and the money that the next level takes; nothing as long as the statue wants none. */
function dueBreakthrough(player: Player) {
  // The count of breakthroughs done picks camp, heroes and gold together. With 2 done it is the
  // third camp, 1 + 2 / 2 = 2 heroes and 150000 gold; with 6 done the first camp has its turn
  // again.
  const { lv, breakthroughs: done } = statue(player);
  // The level may not pass the next multiple of EVERY until its breakthrough is done. At the
  // highest level none is due, so the last one comes at 110.
  if (lv >= HIGHEST || lv < EVERY * (done + 1)) return undefined;
  const camps = CAMPS.slice(0, 6);
  return { need: heroesFor(camps[done % camps.length], done), price: { [ItemConst.ITEM_GOLD]: 50_000 * (done + 1) } };
}

function tellStatue(player: Player) {
  const { lv, spirits } = statue(player);
  const due = dueBreakthrough(player);
  player.send.GC_VALHALLA_SHENGXIANG_QUERY({
    lv,
    attrs: bonusAt(lv),
    nextAttrs: lv < HIGHEST ? bonusAt(lv + 1) : [],
    costs: lv < HIGHEST ? [itemInfo(SANDALWOOD, woodFor(lv)), itemInfo(HERO_SPIRIT, spiritsFor(lv))] : [],
    value: spirits,
    camps: due
      ? [
          {
            camp: due.need.camp,
            needStar: due.need.star,
            needCnt: due.need.cnt,
            upCost: itemInfo(ItemConst.ITEM_GOLD, due.price[ItemConst.ITEM_GOLD]),
          },
        ]
      : [],
  });
}

/**
 * Spirits come from the statue's own state, sandalwood from the bag, so the two are checked in
 * different ways.
 */
const canWorship = (player: Player) => {
  const { lv, spirits } = statue(player);
  return (
    lv < HIGHEST && !dueBreakthrough(player) && spirits >= spiritsFor(lv) && countOf(player, SANDALWOOD) >= woodFor(lv)
  );
};
newsOf(News.STATUE, canWorship);

/**
 * Worship and breakthroughs both end here, so a breakthrough brings a level too, without wood or
 * spirits.
 */
function rise(player: Player) {
  changeAll(player, () => statue(player).lv++);
  player.send.GC_VALHALLA_SHENGXIANG_UP();
  tellStatue(player);
}

/** Great heroes leave more. */
const SPIRITS = 15;
whenRaised((player, hero) => {
  const mine = statue(player);
  const spirits = SPIRITS * hero.star;
  // The spirits count at once, whether or not the player ever opens the statue.
  mine.spirits += spirits;
  // Earlier versions have kept no more than their places.
  const seen = mine.left.filter((one) => one.hero);
  seen.push({ hero: briefOf(player, hero), spirits });
  mine.left = seen;
  // The whole list goes out again with its sum, not just the newest hero: after one who left 90
  // and one who left 75 the item shows 165.
  player.send.GC_VALHALLA_SHENGXIANG_ITEM_GET({
    heros: seen.map(({ hero }) => hero),
    counts: seen.map(({ spirits }) => spirits),
    item: itemInfo(
      HERO_SPIRIT,
      seen.reduce((sum, { spirits }) => sum + spirits, 0),
    ),
  });
});

answer({
  CG_VALHALLA_SHENGXIANG_QUERY(player) {
    // Having looked, the player starts a new list; the next raised hero will be alone in it.
    statue(player).left = [];
    tellStatue(player);
  },
  CG_VALHALLA_SHENGXIANG_UP(player) {
    const mine = statue(player);
    const { lv, spirits } = mine;
    // Spirits are checked before the wood is taken, so a lack of them costs no wood.
    if (lv >= HIGHEST) player.refuse('神像已达最高等级');
    else if (dueBreakthrough(player)) player.refuse('请先突破');
    else if (spirits < spiritsFor(lv)) player.refuse('英灵不足');
    else if (take(player, { [SANDALWOOD]: woodFor(lv) })) {
      // The price still uses the level read above, so it has to be paid before the rise.
      mine.spirits -= spiritsFor(lv);
      rise(player);
    }
  },
  CG_VALHALLA_SHENGXIANG_TUPO_DO(player, camp, _ids, indexes) {
    const due = dueBreakthrough(player);
    if (due?.need.camp !== camp) return player.refuse('尚未到突破的时候');
    // The gold is asked for after the heroes are accepted and before they are spent: wrong heroes
    // cost no gold, and missing gold costs no heroes.
    if (!giveHeroes(player, due.need, indexes, () => take(player, due.price))) return;
    // This comes before the rise, since tellStatue would otherwise show the same breakthrough as
    // still due.
    statue(player).breakthroughs++;
    rise(player);
  },
});

gives(Panel.HERO_PROMOTION, () => [HERO_SPIRIT]);
