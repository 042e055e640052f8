// Talents of heroes: in each slot one of three, which grows with books.
import { ItemConst } from '../../src/data/ItemConst';
import type { TianfuInfo } from '../../src/net/records';
import { joined } from '../fight/effects';
import { growth } from '../heroes/growths';
import { change, heroAt, type Owned, tellWithGrowth, total } from '../heroes/heroes';
import { TALENT_BOOK } from '../items/growth';
import { answer, countOf, type Given, type Goods, itemInfo, type Player, reward, take } from '../kit';
import { listOf } from '../role';
import { attributeOf, effectAt, HIGHEST, priceOf, priceOfChange, slots, talentInfo } from './talents';

/** A slot that was unlocked: which of the three is active, from 1 on, and what was spent on it. */
interface Slot {
  /**
   * 0 until a talent is activated, and again after a reset.
   */
  choose: number;
  /**
   * Belongs to the slot, not to the talent, so it outlives a change.
   */
  lv: number;
  /**
   * Includes what changes cost, not just the levels.
   */
  books: number;
}

const talents = growth('talents', {
  begin: () => ({ slots: {} as Partial<Record<number, Slot>> }),
  skills: ({ slots }) => 250 * Object.values(slots).reduce((sum, one) => sum + (one?.lv ?? 0), 0),
  // A slot gives something once a talent is chosen; unlocking alone adds nothing.
  attributes: ({ slots }) =>
    Object.entries(slots).flatMap(([id, one]) => (one?.choose ? [attributeOf(Number(id), one.choose, one.lv)] : [])),
  effects: ({ slots }) =>
    joined(
      ...Object.entries(slots).map(([id, one]) => (one?.choose ? effectAt(Number(id), one.choose, one.lv) : undefined)),
    ),
  spent: ({ slots }) => ({ [TALENT_BOOK]: Object.values(slots).reduce((sum, one) => sum + (one?.books ?? 0), 0) }),
});

const RESET = 200;
const FIRST_STARS = slots[0].star;
const State = { TOO_FEW_STARS: 0, UNLOCKED: 1, READY: 2 };

/**
 * Looks without taking; a price without entries counts as payable.
 */
const canPay = (player: Player, price: Goods) =>
  Object.entries(price).every(([item, count]) => countOf(player, Number(item)) >= count);

/**
 * An unlocked slot counts as such whatever the stars are. Texts are for level 1 until the slot has
 * a level. The dot means that the next step can be paid: slot 2 at level 3 needs 10 * 2 * 4 = 80
 * books.
 */
function slotInfo(player: Player, hero: Owned, id: number): Given<TianfuInfo> {
  const { star } = slots[id - 1];
  const mine = talents(hero).slots[id];
  const status = mine ? State.UNLOCKED : hero.star >= star ? State.READY : State.TOO_FEW_STARS;
  const isMaxLv = mine?.lv === HIGHEST;
  return {
    id,
    star,
    status,
    choose: mine?.choose ?? 0,
    subList: [1, 2, 3].map((sub) => talentInfo(id, sub, mine?.lv || 1)),
    isMaxLv: Number(isMaxLv),
    dot: Number(!!mine && !isMaxLv && canPay(player, priceOf(id, mine.lv))),
  };
}

const allOf = (player: Player, hero: Owned) => slots.map((_, i) => slotInfo(player, hero, i + 1));

const tell = (player: Player, hero: Owned) =>
  player.send.GC_TIANFU_QUERY({
    heroIndex: hero.index,
    tianfus: allOf(player, hero),
    item: itemInfo(TALENT_BOOK, countOf(player, TALENT_BOOK)),
  });

// Below six stars no slot can be opened, so nothing is sent about the button. It turns red for a
// slot that waits to be unlocked or a step that can be paid.
tellWithGrowth((player, hero) => {
  if (hero.star < FIRST_STARS) return;
  const isRed = allOf(player, hero).some(({ status, dot }) => status === State.READY || dot);
  player.send.GC_TIANFU_BTN({ isRed: Number(isRed) });
});

/** What somebody wants to do something with, if he can. */
function unlocked(player: Player, heroIndex: number, id: number) {
  const hero = heroAt(player, heroIndex);
  const slot = hero && talents(hero).slots[id];
  // Stars need no check here, as an entry is made by unlocking, which checks them. An unknown hero
  // gets the same refusal as a locked slot.
  if (hero && slot) return { hero, slot };
  player.refuse('天赋尚未解锁');
  return undefined;
}

/**
 * Undefined if the slot is locked or another talent is active; the player is told of the first
 * case alone.
 */
function levels(player: Player, heroIndex: number, tianfuId: number, subId: number) {
  const found = unlocked(player, heroIndex, tianfuId);
  if (!found || found.slot.choose !== subId) return undefined;
  const { lv } = found.slot;
  const isFull = lv === HIGHEST;
  return {
    heroIndex,
    tianfuId,
    subId,
    levels: (isFull ? [lv] : [lv, lv + 1]).map((one) => talentInfo(tianfuId, subId, one)),
    costs: isFull ? [] : listOf(priceOf(tianfuId, lv)),
  };
}

answer({
  CG_TIANFU_QUERY(player, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero) tell(player, hero);
  },
  CG_TIANFU_LOCK_QUERY(player, heroIndex, tianfuId) {
    const hero = heroAt(player, heroIndex);
    if (!hero || !slots[tianfuId - 1]) return;
    if (hero.star < slots[tianfuId - 1].star) player.refuse('武将星级不足');
    else {
      const subs = [1, 2, 3].map((sub) => talentInfo(tianfuId, sub, 1));
      // The empty costs are right: unlocking asks for stars and takes nothing.
      player.send.GC_TIANFU_LOCK_QUERY({ heroIndex, tianfuId, subs, costs: [] });
    }
  },
  CG_TIANFU_LOCK_DO(player, heroIndex, tianfuId) {
    const hero = heroAt(player, heroIndex);
    // An unknown slot needs infinitely many stars, so one comparison turns it down too.
    if (!hero || hero.star < (slots[tianfuId - 1]?.star ?? Number.POSITIVE_INFINITY)) return;
    // Keeps an entry that is there already; a repeated request would otherwise wipe level and
    // books.
    talents(hero).slots[tianfuId] ??= { choose: 0, lv: 0, books: 0 };
    player.send.GC_TIANFU_LOCK_DO({ heroIndex, tianfuId });
    tell(player, hero);
  },
  CG_TIANFU_ON_QUERY(player, heroIndex, tianfuId, subId) {
    const found = unlocked(player, heroIndex, tianfuId);
    if (!found) return;
    const { choose, lv } = found.slot;
    const costs = listOf(choose ? priceOfChange(tianfuId) : priceOf(tianfuId, 0));
    const subs = [talentInfo(tianfuId, subId, lv || 1)];
    player.send.GC_TIANFU_ON_QUERY({ heroIndex, mode: choose ? 2 : 1, tianfuId, subId, subs, costs });
  },
  CG_TIANFU_ON_DO(player, heroIndex, tianfuId, subId) {
    const found = unlocked(player, heroIndex, tianfuId);
    // Asking for the active talent again must not cost anything.
    if (!found || found.slot.choose === subId) return;
    const { hero, slot } = found;
    // In slot 3 the first choice costs 10 * 3 * 1 = 30 books and a later change 15 * 3 = 45,
    // whatever the level.
    const price = slot.choose ? priceOfChange(tianfuId) : priceOf(tianfuId, 0);
    if (!take(player, price)) return;
    change(player, hero, () => {
      slot.books += price[TALENT_BOOK];
      slot.choose = subId;
      // A slot at level 0 starts at 1; a change keeps the level.
      slot.lv ||= 1;
    });
    player.send.GC_TIANFU_ON_DO({ heroIndex, tianfuId, subId });
    tell(player, hero);
  },
  CG_TIANFU_UP_QUERY(player, heroIndex, tianfuId, subId) {
    const told = levels(player, heroIndex, tianfuId, subId);
    if (told) player.send.GC_TIANFU_UP_QUERY(told);
  },
  CG_TIANFU_UP_DO(player, heroIndex, tianfuId, subId) {
    const found = unlocked(player, heroIndex, tianfuId);
    if (!found || found.slot.choose !== subId || found.slot.lv === HIGHEST) return;
    const { hero, slot } = found;
    // Taken before the level rises, or it would be the price of the step after.
    const price = priceOf(tianfuId, slot.lv);
    if (!take(player, price)) return;
    change(player, hero, () => {
      slot.books += price[TALENT_BOOK];
      slot.lv++;
    });
    // Reads the slot anew, so it tells the raised level. It can't be undefined, as the same slot
    // and talent were checked above.
    player.send.GC_TIANFU_UP_DO(levels(player, heroIndex, tianfuId, subId)!);
    tell(player, hero);
  },
  CG_TIANFU_PREVIEW(player, heroIndex, tianfuId, subId) {
    const all = Array.from({ length: HIGHEST }, (_, i) => talentInfo(tianfuId, subId, i + 1));
    player.send.GC_TIANFU_PREVIEW({ heroIndex, tianfuId, subId, levels: all });
  },
  CG_TIANFU_RESET_QUERY(player, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    const returned = spentOn(hero);
    if (!returned[TALENT_BOOK]) player.refuse('没有可以返还的材料');
    else player.send.GC_TIANFU_RESET_QUERY({ heroIndex, returned: listOf(returned), price: RESET });
  },
  CG_TIANFU_RESET_DO(player, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    // Has to be summed up before the slots are emptied, or there would be nothing left to give
    // back.
    const returned = spentOn(hero);
    // Without spent books the fee isn't taken.
    if (!returned[TALENT_BOOK] || !take(player, { [ItemConst.ITEM_ZUANSHI]: RESET })) return;
    change(player, hero, () => {
      // The slots stay unlocked and lose just talent, level and books.
      for (const slot of Object.values(talents(hero).slots)) Object.assign(slot!, { choose: 0, lv: 0, books: 0 });
    });
    reward(player, returned);
    player.send.GC_TIANFU_RESET_DO({ heroIndex });
    tell(player, hero);
  },
});

/**
 * Stands below the handlers that use it, which works because they run when a request comes in,
 * after the module has loaded.
 */
const spentOn = (hero: Owned): Goods =>
  total(Object.values(talents(hero).slots).map((slot) => ({ [TALENT_BOOK]: slot!.books })));
