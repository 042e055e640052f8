// Heroes begin anew, and so do their crystals. All that was spent comes back, for diamonds and a few times a day.
import { ItemConst } from '../../src/data/ItemConst';
import { answer, day, type Goods, type Player, reward, take } from '../kit';
import { listOf } from '../role';
import { FIRST_CRYSTAL, priceSince } from './crystals';
import { tellOn } from './gear';
import { change, heroAt, type Owned, total, trainingOf, untrained } from './heroes';

const { EQUIP_SUBTYPE_SHUIJIN, ITEM_ZUANSHI } = ItemConst;
const MOST = 3;

interface Kind {
  name: 'heroes' | 'crystals';
  price: number;
  refund(hero: Owned): Goods;
  setBack(hero: Owned): unknown;
}

const heroes: Kind = {
  name: 'heroes',
  price: 100,
  refund: trainingOf,
  setBack: (hero) => Object.assign(hero, untrained(hero)),
};
const crystals: Kind = {
  name: 'crystals',
  price: 50,
  refund: ({ worn }) => total(priceSince(worn?.[EQUIP_SUBTYPE_SHUIJIN] ?? FIRST_CRYSTAL)),
  setBack(hero) {
    hero.worn = { ...hero.worn, [EQUIP_SUBTYPE_SHUIJIN]: FIRST_CRYSTAL };
    hero.crystalKinds = undefined;
  },
};

const resets = day.state('resets', () => ({ heroes: 0, crystals: 0 }));
const leftToday = (player: Player, { name }: Kind) => MOST - resets(player)[name];

/** Whom it can be done to; with a word to the player otherwise. */
function toSetBack(player: Player, heroIndex: number, kind: Kind) {
  const hero = heroAt(player, heroIndex);
  if (!hero) return undefined;
  if (Object.keys(kind.refund(hero)).length) return hero;
  player.refuse('没有可以返还的材料');
  return undefined;
}

const termsOf = (player: Player, hero: Owned, kind: Kind) => ({
  price: kind.price,
  maxFreeCnt: MOST,
  leftFreeCnt: leftToday(player, kind),
  returned: listOf(kind.refund(hero)),
});

function setBack(player: Player, heroIndex: number, kind: Kind) {
  const hero = toSetBack(player, heroIndex, kind);
  if (!hero) return undefined;
  if (leftToday(player, kind) <= 0) {
    player.refuse('今日重置次数已用完');
    return undefined;
  }
  if (!take(player, { [ITEM_ZUANSHI]: kind.price })) return undefined;
  resets(player)[kind.name]++;
  const refund = kind.refund(hero);
  change(player, hero, () => kind.setBack(hero));
  reward(player, refund);
  return { hero, returned: listOf(refund) };
}

answer({
  CG_HERO_RESET_QUERY(player, heroId, heroIndex) {
    const hero = toSetBack(player, heroIndex, heroes);
    if (hero) player.send.GC_HERO_RESET_QUERY({ heroId, heroIndex, ...termsOf(player, hero, heroes) });
  },
  CG_HERO_RESET(player, heroId, heroIndex) {
    const done = setBack(player, heroIndex, heroes);
    if (done) player.send.GC_HERO_RESET({ heroId, heroIndex, returned: done.returned });
  },
  CG_SHUIJING_RESET_QUERY(player, _id, heroIndex) {
    const hero = toSetBack(player, heroIndex, crystals);
    if (hero) player.send.GC_SHUIJING_RESET_QUERY(termsOf(player, hero, crystals));
  },
  CG_SHUIJING_RESET_DO(player, _id, heroIndex) {
    const done = setBack(player, heroIndex, crystals);
    if (done) tellOn(player, done.hero, EQUIP_SUBTYPE_SHUIJIN);
  },
});
