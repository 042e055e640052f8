// Heroes have two slots for runes. A slot opens with a hero's growth, and is activated once.
import { change, heroAt, inFight, type Owned } from '../heroes/heroes';
import { answer, type Player } from '../kit';
import { putRune, removeRune, runeBag, runesIn } from './bag';
import { powerOf, runeInfo, WORN } from './rune';
import { OPENING_LEVEL, wornRunes } from './worn';

const SLOTS = [1, 2];
const isOpen = (hero: Owned, slot: number) => (slot === 1 ? inFight(hero).lv >= OPENING_LEVEL : hero.star >= 7);
const isActive = (hero: Owned, slot: number) => wornRunes(hero).slots.includes(slot);

function putOn(player: Player, hero: Owned, slot: number, index: number) {
  const rune = runeBag(player).runes[index];
  if (!rune) return;
  const { runes } = wornRunes(hero);
  const old = runes[slot];
  removeRune(player, index);
  if (old) putRune(player, old);
  change(player, hero, () => {
    runes[slot] = rune;
  });
  const { id: heroId, index: heroIndex } = hero;
  player.send.GC_FUWEN_PUTON({ heroId, heroIndex, slot, fuwen: runeInfo(rune, WORN) });
}

answer({
  CG_FUWEN_UNLOCK_GRID(player, slot, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero || !SLOTS.includes(slot)) return;
    if (!isOpen(hero, slot)) {
      player.refuse('武将还不能携带兵符');
      return;
    }
    const worn = wornRunes(hero);
    if (!isActive(hero, slot)) worn.slots = [...worn.slots, slot];
    player.send.GC_FUWEN_UNLOCK_GRID({ state: 1, slot });
  },
  CG_FUWEN_PUTON(player, _id, heroIndex, slot, index) {
    const hero = heroAt(player, heroIndex);
    if (hero && isActive(hero, slot)) putOn(player, hero, slot, index);
    else player.refuse('请先激活兵符');
  },
  CG_FUWEN_PUTOFF(player, heroId, heroIndex, slot) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    const { runes } = wornRunes(hero);
    const rune = runes[slot];
    if (!rune) return;
    putRune(player, rune);
    change(player, hero, () => {
      delete runes[slot];
    });
    player.send.GC_FUWEN_PUTOFF({ heroId, heroIndex, slot });
  },
  /** The best ones there are, into all slots that are empty. */
  CG_FUWEN_PUTON_QUICK(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    const empty = SLOTS.filter((slot) => isActive(hero, slot) && !wornRunes(hero).runes[slot]);
    const best = runesIn(player).sort((a, b) => powerOf(b.rune) - powerOf(a.rune));
    if (!empty.length) player.refuse('请先激活兵符');
    else if (!best.length) player.refuse('没有可以携带的兵符');
    else for (const [i, slot] of empty.entries()) if (best[i]) putOn(player, hero, slot, best[i].index);
  },
});
