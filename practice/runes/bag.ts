// The runes that no hero wears.
import { ItemConst } from '../../src/data/ItemConst';
import { catalogue } from '../items/catalogue';
import { isNewcomer, type Player, state } from '../kit';
import { type Rune, runeInfo } from './rune';

const { ITEM_DRAGON_RUNE, MAINTYPE_FUWEN } = ItemConst;
export const ordinary = [...catalogue.values()].filter(
  ({ id, mainType }) => mainType === MAINTYPE_FUWEN && id < ITEM_DRAGON_RUNE,
);
/** One to be refined, and what that takes. */
const DRAGONS = 5;

const firstRunes = (): Rune[] => [
  ...ordinary.map(({ id }) => ({ id })),
  ...Array(DRAGONS).fill({ id: ITEM_DRAGON_RUNE }),
];

/** By their places in the bag, from 1 on. */
export const runeBag = state('runeBag', (player) => {
  const runes = isNewcomer(player) ? [] : firstRunes();
  return {
    runes: Object.fromEntries(runes.map((rune, i) => [i + 1, rune])) as Record<number, Rune>,
    next: runes.length + 1,
  };
});

export const runesIn = (player: Player) =>
  Object.entries(runeBag(player).runes).map(([index, rune]) => ({ index: Number(index), rune }));

/** A rune comes, or another one takes its place. */
export function putRune(player: Player, rune: Rune, index = runeBag(player).next++) {
  runeBag(player).runes[index] = rune;
  const item = runeInfo(rune, index);
  player.send.GC_FUWEN_BAG_CHANGE({ cnt: 1, index, items: [item] });
  return item;
}

export function removeRune(player: Player, index: number) {
  delete runeBag(player).runes[index];
  player.send.GC_FUWEN_BAG_CHANGE({ cnt: 0, index, items: [] });
}
