// Crystals get attributes of other kinds, or become better ones.
import { ItemConst } from '../../src/data/ItemConst';
import { answer, type Goods, type Player, state, take } from '../kit';
import {
  countOf,
  crystalOf,
  drawKinds,
  firstKinds,
  isLast,
  keepKinds,
  LAST_CRYSTAL,
  priceOfCrystal,
  priceOfKeeping,
  priceOfKinds,
} from './crystals';
import { tellOn } from './gear';
import { change, heroAt, type Owned, total } from './heroes';

const { EQUIP_SUBTYPE_SHUIJIN, ITEM_GOLD, ITEM_SHUIJING_UPLEVEL_ID, ITEM_ZUANSHI } = ItemConst;
const KEEPS_KINDS = 2;

/** What the last roll has brought, until it is kept: kinds by the places of heroes. */
const rolled = state('crystals', () => ({ kinds: {} as Record<number, readonly number[]> }));

/** A hero with a crystal. */
function wearerAt(player: Player, heroIndex: number) {
  const hero = heroAt(player, heroIndex);
  const crystal = hero?.worn?.[EQUIP_SUBTYPE_SHUIJIN];
  return hero && crystal ? { hero, crystal, kinds: hero.crystalKinds ?? firstKinds } : undefined;
}

const one = (crystal: number, kinds: readonly number[]) => ({ ...crystalOf(crystal, kinds), cnt: 1 });
const costs = (price: Goods) => ({ needJinbi: price[ITEM_GOLD], needItemCnt: price[ITEM_SHUIJING_UPLEVEL_ID] });

function put(player: Player, hero: Owned, crystal: number, kinds: readonly number[]) {
  change(player, hero, () => {
    hero.worn = { ...hero.worn, [EQUIP_SUBTYPE_SHUIJIN]: crystal };
    hero.crystalKinds = kinds;
  });
  delete rolled(player).kinds[hero.index];
  tellOn(player, hero, EQUIP_SUBTYPE_SHUIJIN);
}

answer({
  CG_SHUIJING_TRANS_QUERY(player, heroId, heroIndex) {
    const worn = wearerAt(player, heroIndex);
    if (worn) player.send.GC_SHUIJING_TRANS_QUERY({ heroId, heroIndex, ...costs(priceOfKinds(worn.crystal)) });
  },
  CG_SHUIJING_TRANS_DO(player, heroId, heroIndex) {
    const worn = wearerAt(player, heroIndex);
    if (!worn || !take(player, priceOfKinds(worn.crystal))) return;
    const kinds = drawKinds(countOf(worn.crystal), () => player.random());
    rolled(player).kinds[heroIndex] = kinds;
    player.send.GC_SHUIJING_TRANS_DO({ heroId, heroIndex, item: one(worn.crystal, kinds) });
  },
  CG_SHUIJING_TRANS_SAVE(player, _id, heroIndex) {
    const worn = wearerAt(player, heroIndex);
    const kinds = rolled(player).kinds[heroIndex];
    if (!worn || !kinds) return;
    put(player, worn.hero, worn.crystal, kinds);
    player.send.GC_SHUIJING_TRANS_SAVE();
  },

  CG_SHUIJING_UPLV_QUERY(player, _mode, heroId, heroIndex) {
    const worn = wearerAt(player, heroIndex);
    if (!worn || isLast(worn.crystal)) return;
    const next = worn.crystal + 1;
    player.send.GC_SHUIJING_UPLV_QUERY({
      heroId,
      heroIndex,
      ...costs(priceOfCrystal(worn.crystal)),
      nextItems: [one(next, keepKinds(next, worn.kinds))],
      needZuanshi: priceOfKeeping(worn.crystal),
    });
  },
  CG_SHUIJING_UPLV_DO(player, mode, heroId, heroIndex) {
    const worn = wearerAt(player, heroIndex);
    if (!worn || isLast(worn.crystal)) return;
    const keeps = mode === KEEPS_KINDS;
    const price = total([priceOfCrystal(worn.crystal), { [ITEM_ZUANSHI]: keeps ? priceOfKeeping(worn.crystal) : 0 }]);
    if (!take(player, price)) return;
    const next = worn.crystal + 1;
    const kinds = keeps ? keepKinds(next, worn.kinds) : drawKinds(countOf(next), () => player.random());
    put(player, worn.hero, next, kinds);
    player.send.GC_SHUIJING_UPLV_DO({ heroId, heroIndex, item: one(next, kinds) });
  },

  /** Each time with other attributes. */
  CG_SHUIJING_BEST_QUERY(player) {
    const kinds = drawKinds(countOf(LAST_CRYSTAL), () => player.random());
    player.send.GC_SHUIJING_BEST_QUERY({ item: one(LAST_CRYSTAL, kinds) });
  },
});
