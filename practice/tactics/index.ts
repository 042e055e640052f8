// Tactics of heroes: a slot is unlocked with other heroes, and holds one that grows with scrolls.
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import type { ZhanfaInfo } from '../../src/net/records';
import { joined } from '../fight/effects';
import { growth } from '../heroes/growths';
import { change, heroAt, type Owned, personOf } from '../heroes/heroes';
import { conditionOf, givenFor, spend } from '../heroes/stars';
import { TACTICS_SCROLL } from '../items/growth';
import { answer, type Given, helps, itemInfo, type Player, reward, take } from '../kit';
import { listOf } from '../role';
import { effectAt, HIGHEST, ids, priceOf, rarityOf, slots, tacticInfo } from './tactics';

/** What is in a slot that was unlocked, and what was spent on that. */
interface Slot {
  /**
   * 0 while the slot is unlocked but empty.
   */
  tactic: number;
  lv: number;
  /**
   * Sum of what was paid since the slot was last empty, so that forgetting can return it in full.
   */
  scrolls: number;
}

/**
 * Called with a hero, this gives his slots, keyed by position from 1. A position without an entry
 * is still locked.
 */
const tactics = growth('tactics', {
  begin: () => ({ slots: {} as Partial<Record<number, Slot>> }),
  // 400 for each level: slots at levels 3 and 5 give 3200, an empty one 0.
  skills: (all) => Object.values(all.slots).reduce((sum, one) => sum + 400 * (one?.lv ?? 0), 0),
  effects: (all) =>
    joined(...Object.values(all.slots).map((one) => (one?.tactic ? effectAt(one.tactic, one.lv) : undefined))),
  // The bonus comes with unlocking, even while no tactic is in the slot. Keys are strings counted
  // from 1, the table counts from 0.
  attributes: (all) => Object.keys(all.slots).flatMap((pos) => slots[Number(pos) - 1].bonus),
  spent: (all) => ({ [TACTICS_SCROLL]: Object.values(all.slots).reduce((sum, one) => sum + (one?.scrolls ?? 0), 0) }),
});

/**
 * Holds as the lowest star because the table rises from 9 to 12.
 */
const FIRST_STARS = slots[0].star;
const FEE = 100;
const State = { OPEN: 1, LOCKED: 2 };

helps({
  [Help.TACTICS]: [
    '战法',
    '武将达到9星后，可以解锁战法栏，并领悟一种战法。',
    '战法残卷可以提升战法的等级。',
    '遗忘战法会返还全部残卷。',
  ],
});

/**
 * The skill list stays empty for a locked slot and for an empty one; status alone tells these two
 * apart.
 */
function slotInfo(hero: Owned, pos: number): Given<ZhanfaInfo> {
  const mine = tactics(hero).slots[pos];
  const skill = mine?.tactic ? [tacticInfo(mine.tactic, mine.lv)] : [];
  return { pos, id: mine?.tactic ?? 0, skill, status: mine ? State.OPEN : State.LOCKED, star: slots[pos - 1].star };
}

/** A slot can be unlocked, or is empty. */
const hasNews = (hero: Owned) =>
  Number(slots.some(({ star }, i) => hero.star >= star && !tactics(hero).slots[i + 1]?.tactic));

/**
 * Has to come after a change, since the slot and the red mark are both read from the hero as he is
 * now.
 */
const tellSlot = (player: Player, hero: Owned, pos: number) =>
  player.send.GC_ZHANFA_UPDATE({ heroIndex: hero.index, zhanfa: slotInfo(hero, pos), isRed: hasNews(hero) });

/** Where somebody wants to do something, if he can. */
function placeOf(player: Player, heroIndex: number, pos: number) {
  const hero = heroAt(player, heroIndex);
  const rule = slots[pos - 1];
  // An unknown hero or position ends in silence; too few stars are told. The slot in the result
  // may be undefined, which means locked, and callers have to check it.
  if (!hero || !rule) return undefined;
  if (hero.star >= rule.star) return { hero, rule, slot: tactics(hero).slots[pos] };
  player.refuse('武将星级不足');
  return undefined;
}

const needOf = ({ id }: Owned, pos: number) => slots[pos - 1].need(id, personOf(id)!.camp);

/**
 * At the highest level there is one skill and no cost. Otherwise the present and the next level
 * are shown: for 9301 at level 3 that is 3 and 4, for 12 * 1 * 4 = 48 scrolls.
 */
function tellLevels(player: Player, heroIndex: number, pos: number, { tactic, lv }: Slot) {
  const isFull = lv === HIGHEST;
  const skills = (isFull ? [lv] : [lv, lv + 1]).map((one) => tacticInfo(tactic, one));
  player.send.GC_ZHANFA_UP_QUERY({ heroIndex, pos, skills, costs: isFull ? [] : listOf(priceOf(tactic, lv)) });
}

answer({
  CG_ZHANFA_QUERY(player, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero || hero.star < FIRST_STARS) return;
    const zhanfas = slots.map((_, i) => slotInfo(hero, i + 1));
    player.send.GC_ZHANFA_QUERY({ heroIndex, isRed: hasNews(hero), zhanfas });
  },
  /** Whatever can be done with the slot now. */
  CG_ZHANFA_GRID_QUERY(player, heroIndex, pos) {
    const place = placeOf(player, heroIndex, pos);
    if (!place) return;
    const { hero, rule, slot } = place;
    if (!slot) {
      const material = conditionOf(needOf(hero, pos));
      player.send.GC_ZHANFA_LOCK_QUERY({ heroIndex, pos, attrs: rule.bonus, material });
    } else if (slot.tactic) tellLevels(player, heroIndex, pos, slot);
    else {
      // Tactics in his other slots are left out of the offer. The 0 of empty slots matches no id.
      const known = Object.values(tactics(hero).slots).map((one) => one?.tactic);
      const zhanfas = ids
        .filter((id) => !known.includes(id))
        .map((id) => ({
          id,
          skill: tacticInfo(id, 1),
          cost: itemInfo(TACTICS_SCROLL, priceOf(id, 0)[TACTICS_SCROLL]),
          tuijian: Number((id + hero.id) % 4 === 0),
        }));
      player.send.GC_ZHANFA_JIHUO_QUERY({ heroIndex, pos, zhanfas });
    }
  },
  CG_ZHANFA_LOCK_DO(player, heroIndex, pos, _ids, indexes) {
    const place = placeOf(player, heroIndex, pos);
    // A slot that is there already must not be written again, as that would wipe its tactic and
    // scrolls.
    if (!place || place.slot) return;
    const { hero } = place;
    // The heroes are found by index; the ids of the request are not used. Nothing is spent if this
    // gives no result.
    const given = givenFor(player, hero, [needOf(hero, pos)], indexes);
    if (!given) return;
    spend(player, given);
    change(player, hero, () => {
      tactics(hero).slots[pos] = { tactic: 0, lv: 0, scrolls: 0 };
    });
    player.send.GC_ZHANFA_LOCK_DO({ heroIndex, pos });
    tellSlot(player, hero, pos);
  },
  CG_ZHANFA_JIHUO_DO(player, heroIndex, pos, tactic) {
    const place = placeOf(player, heroIndex, pos);
    if (!place?.slot || place.slot.tactic || !ids.includes(tactic)) return;
    const { hero, slot } = place;
    const price = priceOf(tactic, 0);
    // Payment first: if it fails, the slot stays as it was.
    if (!take(player, price)) return;
    change(player, hero, () => Object.assign(slot, { tactic, lv: 1, scrolls: price[TACTICS_SCROLL] }));
    player.send.GC_ZHANFA_JIHUO_DO({ heroIndex, pos, skill: tacticInfo(tactic, 1) });
    tellSlot(player, hero, pos);
  },
  CG_ZHANFA_UP_DO(player, heroIndex, pos) {
    const place = placeOf(player, heroIndex, pos);
    if (!place?.slot?.tactic || place.slot.lv === HIGHEST) return;
    const { hero, slot } = place;
    // Read before the level rises, because the price depends on it: rarity 2 from level 2 to 3
    // costs 12 * 2 * 3 = 72.
    const price = priceOf(slot.tactic, slot.lv);
    if (!take(player, price)) return;
    change(player, hero, () => {
      slot.lv++;
      slot.scrolls += price[TACTICS_SCROLL];
    });
    player.send.GC_ZHANFA_UP_DO({ heroIndex, pos });
    tellSlot(player, hero, pos);
    tellLevels(player, heroIndex, pos, slot);
  },
  CG_ZHANFA_RESET_QUERY(player, heroIndex, pos) {
    const scrolls = placeOf(player, heroIndex, pos)?.slot?.scrolls;
    // A missing hero, a locked slot and an empty one all end here, with nothing to return.
    if (!scrolls) return;
    const returned = [itemInfo(TACTICS_SCROLL, scrolls)];
    player.send.GC_ZHANFA_RESET_QUERY({ heroIndex, pos, returned, costs: [itemInfo(ItemConst.ITEM_ZUANSHI, FEE)] });
  },
  CG_ZHANFA_RESET_DO(player, heroIndex, pos) {
    const place = placeOf(player, heroIndex, pos);
    // The fee is last in the condition, so it isn't taken for a slot without a tactic.
    if (!place?.slot?.tactic || !take(player, { [ItemConst.ITEM_ZUANSHI]: FEE })) return;
    const { hero, slot } = place;
    // Kept aside, as the next step sets the slot's own count to 0. Rarity 3 at level 5 gives back
    // 36 * (1 + 2 + 3 + 4 + 5) = 540.
    const { scrolls } = slot;
    change(player, hero, () => Object.assign(slot, { tactic: 0, lv: 0, scrolls: 0 }));
    reward(player, { [TACTICS_SCROLL]: scrolls });
    player.send.GC_ZHANFA_RESET_DO({ heroIndex, pos });
    tellSlot(player, hero, pos);
  },
  CG_ZHANFA_SKILL_VIEW(player, type) {
    // Shown at the highest level, whatever the player has. A type without tactics gives an empty
    // list.
    const skills = ids
      .filter((id) => rarityOf(id) === type)
      .map((id, order) => ({
        rare: Number(type > 2),
        special: Number(type === 4),
        order,
        skill: tacticInfo(id, HIGHEST),
      }));
    player.send.GC_ZHANFA_SKILL_VIEW({ type, skills });
  },
});
