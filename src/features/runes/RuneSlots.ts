import { SoundManager } from '../../base/SoundManager';
import { store } from '../../engine/store';
import { HeroGear } from '../../gamekit/bags/HeroGear';
import { RuneBag } from '../../gamekit/bags/RuneBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { Msg, type ReceivedFields, Toast } from '../../uikit/panel';
import { Question } from '../../uikit/Question';
import { FuWenListPanel } from './wearing/FuWenListPanel';

export const SLOTS = [1, 2] as const;
const LEVEL = 100;
const STARS = 7;

/** A hero opens his slots as he grows. An open one is activated once, and then it can hold a rune. */
export const SlotState = { CLOSED: 0, OPEN: 1, EMPTY: 2, FULL: 3 } as const;
export type SlotState = (typeof SlotState)[keyof typeof SlotState];

export function slotState(hero: DataHero, slot: number): SlotState {
  const gear = HeroGear.of(hero);
  if (gear?.runes.has(slot)) return SlotState.FULL;
  if (slot === 1 ? hero.lv < LEVEL : hero.star < STARS) return SlotState.CLOSED;
  return gear?.runeStates[slot - 1] ? SlotState.EMPTY : SlotState.OPEN;
}

const isKnown = (hero: DataHero) => !!HeroGear.of(hero);
export const canActivate = (hero: DataHero, slot: number) => isKnown(hero) && slotState(hero, slot) === SlotState.OPEN;
/** There are runes for an empty slot. */
export const couldFill = (hero: DataHero, slot: number) =>
  isKnown(hero) && slotState(hero, slot) === SlotState.EMPTY && RuneBag.datas.size > 0;

interface Slot {
  hero: DataHero;
  slot: number;
}

/** What a tap on a slot without a rune does. */
export const RuneSlots = store(
  class {
    /** Their answer names no hero. */
    private readonly unlocks = new Question(({ hero, slot }: Slot) =>
      Msg.CG_FUWEN_UNLOCK_GRID(slot, hero.id, hero.index),
    );

    touchEmpty(hero: DataHero, slot: number, isExplained = true) {
      const state = slotState(hero, slot);
      SoundManager.playUISound('click');
      if (state === SlotState.EMPTY) FuWenListPanel.instance.show(hero, slot);
      else if (state === SlotState.OPEN) {
        if (!this.unlocks.open) this.unlocks.ask({ hero, slot });
      } else if (isExplained) Toast.show(slot === 1 ? '武将达到100级解锁兵符' : '武将达到7星解锁兵符');
    }

    GC_FUWEN_UNLOCK_GRID({ slot, state }: ReceivedFields['GC_FUWEN_UNLOCK_GRID']) {
      const asked = this.unlocks.answered();
      if (asked?.slot === slot) HeroGear.unlockRunes(asked.hero, slot, state);
    }
  },
);
