// Runes are levelled, cast anew, and one of them refined.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { answer, type Goods, gives, itemInfo, type Player, take } from '../kit';
import { listOf } from '../role';
import { removeRune, runeBag } from './bag';
import { type Named, type Place, placeOf } from './place';
import {
  attributesOf,
  brokenThrough,
  fuwenInfo,
  Growth,
  growthOf,
  LUCKY_AFTER,
  levelOf,
  newCast,
  type Rune,
  raised,
  rarityOf,
  refined,
  runeInfo,
} from './rune';

const { ITEM_GOLD, ITEM_FUWENLV, ITEM_FUWENSHENGJIE, ITEM_JINGHUA, ITEM_DRAGON_RUNE } = ItemConst;
const LAST_STAGE = ITEM_DRAGON_RUNE + 3;

const named = (fuwenId: number, index: number, slot: number, heroId: number, heroIndex: number): Named => ({
  fuwenId,
  index,
  slot,
  heroId,
  heroIndex,
});

// Levels

function priceOfGrowth(rune: Rune): Goods {
  const lv = levelOf(rune);
  const growth = growthOf(rune);
  if (growth === Growth.NONE) return {};
  return growth === Growth.STEP
    ? { [ITEM_GOLD]: 3000 * lv, [ITEM_FUWENSHENGJIE]: 2 * lv }
    : { [ITEM_GOLD]: 500 * lv, [ITEM_FUWENLV]: 3 * lv };
}

function tellLevel(player: Player, about: Named) {
  const rune = placeOf(player, about)?.rune;
  if (!rune) return;
  player.send.GC_FUWEN_LV_UP_QUERY({
    ...about,
    status: growthOf(rune),
    lv: levelOf(rune),
    attrs: attributesOf(rune),
    nextAttrs: growthOf(rune) === Growth.NONE ? [] : attributesOf(raised(rune)),
    costs: listOf(priceOfGrowth(rune)),
  });
}

function grow(player: Player, about: Named, way: number, next: (rune: Rune) => Rune) {
  const place = placeOf(player, about);
  if (!place || growthOf(place.rune) !== way || !take(player, priceOfGrowth(place.rune))) return;
  place.put(next(place.rune));
  tellLevel(player, about);
}

// Casting

const priceOfCast = (rune: Rune) => ({ [ITEM_GOLD]: 2000 * rarityOf(rune), [ITEM_JINGHUA]: 5 * rarityOf(rune) });

function tellCast(player: Player, about: Named) {
  const rune = placeOf(player, about)?.rune;
  if (!rune) return;
  const { recast, casts = 0 } = rune;
  const price = priceOfCast(rune);
  player.send.GC_FUWEN_REFRESH_QUERY({
    fuwen: fuwenInfo(rune, about.index),
    fuwenTemp: recast ? fuwenInfo({ ...rune, ...recast }, about.index) : {},
    costJinbi: price[ITEM_GOLD],
    costJinghua: price[ITEM_JINGHUA],
    refreshCnt: casts,
    needCnt: LUCKY_AFTER,
  });
}

function cast(player: Player, about: Named) {
  const place = placeOf(player, about);
  if (!place || !take(player, priceOfCast(place.rune))) return;
  const { rune } = place;
  const casts = rune.casts ?? 0;
  const isLucky = casts >= LUCKY_AFTER;
  place.put({ ...rune, recast: newCast(rune, isLucky, () => player.random()), casts: isLucky ? 0 : casts + 1 });
  player.send.GC_FUWEN_REFRESH_DO({ unused: runeInfo(rune, about.index) });
  tellCast(player, about);
}

// Refining

const priceOfStage = ({ id }: Rune): Goods => ({
  [ITEM_FUWENSHENGJIE]: 40 * (id - ITEM_DRAGON_RUNE + 1),
  [ITEM_GOLD]: 50_000 * (id - ITEM_DRAGON_RUNE + 1),
});
const canRefine = (place?: Place): place is Place =>
  !!place && place.rune.id >= ITEM_DRAGON_RUNE && place.rune.id < LAST_STAGE;

answer({
  CG_FUWEN_LV_UP_QUERY: (player, ...about) => tellLevel(player, named(...about)),
  CG_FUWEN_LV_UP: (player, ...about) => grow(player, named(...about), Growth.LEVEL, raised),
  CG_FUWEN_TUPO: (player, ...about) => grow(player, named(...about), Growth.STEP, brokenThrough),

  CG_FUWEN_REFRESH_QUERY: (player, ...about) => tellCast(player, named(...about)),
  CG_FUWEN_REFRESH_DO: (player, id, index, heroId, heroIndex, slot) =>
    cast(player, named(id, index, slot, heroId, heroIndex)),
  CG_FUWEN_REFRESH_SAVE(player, ...args) {
    const about = named(...args);
    const place = placeOf(player, about);
    if (!place?.rune.recast) return;
    place.put({ ...place.rune, ...place.rune.recast, recast: undefined });
    tellCast(player, about);
  },

  CG_FUWEN_JINGLIAN_QUERY(player, ...args) {
    const about = named(...args);
    const place = placeOf(player, about);
    if (!canRefine(place)) return;
    const price = priceOfStage(place.rune);
    player.send.GC_FUWEN_JINGLIAN_QUERY({
      ...about,
      costs: [ITEM_FUWENSHENGJIE, ITEM_GOLD].map((item) => itemInfo(item, price[item]!)),
      fuwen: runeInfo(refined(place.rune), 0),
      flag: 1,
    });
  },
  CG_FUWEN_JINGLIAN_DO(player, id, index, slot, heroId, heroIndex, costIndex) {
    const place = placeOf(player, named(id, index, slot, heroId, heroIndex));
    const other = runeBag(player).runes[costIndex];
    if (!canRefine(place)) return;
    if (costIndex === index || other?.id !== ITEM_DRAGON_RUNE) player.refuse('请选择一个兵符');
    else if (take(player, priceOfStage(place.rune))) {
      removeRune(player, costIndex);
      place.put(refined(place.rune));
      player.send.GC_FUWEN_JINGLIAN_DO({ flag: 1 });
    }
  },
});

gives(Panel.BAG_RUNES, () => [1, 2, 3].map((stage) => ITEM_DRAGON_RUNE + stage));
