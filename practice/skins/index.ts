// Costumes that heroes wear: each for one hero, and each gives him something.
import { type Costume, costumes } from '../../art/costumes';
import { heroNamed } from '../../art/people';
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo, SkinBagInfo } from '../../src/net/records';
import { SOUL } from '../draws/recruits';
import { growth } from '../heroes/growths';
import { beginner, change, dynamicOf, heroAt, heroBag, type Owned, staticOf } from '../heroes/heroes';
import { PIECES, piecesOf } from '../items/fragments';
import { filled } from '../items/template';
import {
  answer,
  countOf,
  type Given,
  type Goods,
  give,
  inPieces,
  isNewcomer,
  type Player,
  reward,
  state,
} from '../kit';
import { itemChanged } from '../role';

const { ATK_RATE, HP_RATE } = AttrId;
/** By their places in the wardrobe, from 1. */
const numberOf = (costume: Costume) => costumes.indexOf(costume) + 1;
/** Others can only be looked at. */
const FIRST_OWNED = 9;

/**
 * Holds numbers, not costumes. A newcomer begins with nothing, anybody else with the numbers 1 to
 * 9.
 */
const wardrobe = state('skins', (player) => ({
  owned: isNewcomer(player) ? [] : costumes.slice(0, FIRST_OWNED).map(numberOf),
}));

/** What the pieces of a costume leave that the player has already. */
const SCRAPS: Goods = { [SOUL]: 200 };

/** Whoever has all the pieces of a costume has the costume. */
function sew(player: Player, costume: Costume) {
  const pieces = piecesOf(costume);
  const { owned } = wardrobe(player);
  // The count is read anew each round, so several sets are used up in one go: with two full sets
  // and three pieces of a costume not yet owned, the first set makes the costume, the second
  // becomes 200 SOUL and three pieces stay.
  while (countOf(player, pieces) >= PIECES) {
    give(player, { [pieces]: -PIECES });
    if (owned.includes(numberOf(costume))) reward(player, SCRAPS);
    else {
      owned.push(numberOf(costume));
      player.send.GC_BROADCAST({ content: filled('集齐碎片，获得时装「{1}」', costume.name) });
    }
  }
}
// Hears of other items too; those that are not pieces of a costume are passed over.
itemChanged.push((player, item) => {
  const costume = costumes.find((one) => piecesOf(one) === item);
  if (costume) sew(player, costume);
});

/**
 * Number 3 gives 200 + 50 * 3 = 350 for ATK_RATE, number 4 gives 200 again.
 */
const attributes = (costume: Costume): AttrInfo[] => [
  { key: ATK_RATE, value: 200 + 50 * (numberOf(costume) % 4) },
  { key: HP_RATE, value: 300 },
];

/** The number of the costume that a hero wears, or 0. */
const dressed: (hero: Owned) => { on: number } = growth('skins', {
  begin: () => ({ on: 0 }),
  // Without the check for 0, costumes[-1] would be undefined, numberOf would make 0 of it, and a
  // hero without a costume would still get 200 and 300.
  attributes: ({ on }) => (on ? attributes(costumes[on - 1]) : []),
  body: ({ on }) => costumes[on - 1]?.body,
  spent: () => ({}),
  details(hero) {
    // Refers to dressed inside its own definition; that works because details runs later, and
    // TypeScript needs the written type of dressed for it.
    const costume = costumes[dressed(hero).on - 1];
    return costume ? { skin: [{ name: costume.name, body: costume.body }] } : {};
  },
});

/** There is one of each. */
const wearerOf = (player: Player, costume: Costume) =>
  heroBag(player).owned.find(
    (hero) => hero.id === heroNamed(costume.hero).body && dressed(hero).on === numberOf(costume),
  );

const skinOf = (player: Player, costume: Costume): Given<SkinBagInfo> => {
  const { camp, body } = heroNamed(costume.hero);
  return {
    ind: numberOf(costume),
    isOn: Number(!!wearerOf(player, costume)),
    data: {
      id: costume.body,
      heroName: costume.hero,
      name: costume.name,
      desc: '换上新装，气势更胜从前。',
      head: costume.body,
      body: costume.body,
      icon: body,
      camp,
      attrs: attributes(costume),
    },
  };
};

answer({
  CG_SKIN_BAG(player) {
    // Filtering costumes gives the order of the wardrobe, not the order in which they were won.
    const owned = costumes.filter((costume) => wardrobe(player).owned.includes(numberOf(costume)));
    inPieces(owned, (skins) => player.send.GC_SKIN_BAG({ skins: skins.map((one) => skinOf(player, one)) }));
  },
  CG_SKIN_BOOK(player) {
    inPieces(costumes, (skins) => player.send.GC_SKIN_BOOK({ skins: skins.map((one) => skinOf(player, one)) }));
  },
  CG_SKIN_HERO(player, heroId) {
    const skins = costumes.filter(({ hero }) => heroNamed(hero).body === heroId);
    player.send.GC_SKIN_HERO({ skins: skins.map((one) => skinOf(player, one)) });
  },
  CG_SKIN_ON(player, number, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    // Number 0 takes the costume off: there is no costumes[-1], so neither refusal below applies.
    const costume = costumes[number - 1];
    if (number && !wardrobe(player).owned.includes(number)) return player.refuse('你还没有这件时装');
    if (costume && heroNamed(costume.hero).body !== hero.id) return player.refuse('该武将不能穿这件时装');
    const own = costumes.find((one) => heroNamed(one.hero).body === hero.id);
    const wearer = own && wearerOf(player, own);
    const wear = (who: Owned, on: number) =>
      change(player, who, () => {
        dressed(who).on = on;
      });
    // With one of each costume, a second hero of the same id can wear it only once the first has
    // taken it off. Both go through change, one after the other.
    if (wearer && wearer !== hero) wear(wearer, 0);
    wear(hero, number);
    player.send.GC_HERO_BAG_STATIC({ fixed: staticOf(hero.id), dynamic: dynamicOf(beginner(hero.id)) });
  },
});
