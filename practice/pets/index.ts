// The immortal beasts. What is done to one of them has no answer of its own: the server tells anew how they all stand.
import { ItemConst } from '../../src/data/ItemConst';
import { changeAll } from '../heroes/heroes';
import { shares } from '../heroes/shared';
import { CRYSTAL, FRUITS, SOULS_TO_WAKE, soulOf } from '../items/beasts';
import { answer, countOf, type Goods, itemInfo, type Player, take } from '../kit';
import {
  beastAt,
  capOf,
  fromLevel,
  fromMeals,
  fromStars,
  type Grown,
  isAtBreak,
  isHungry,
  MEAL,
  MOST_STARS,
  priceOfLevel,
  priceOfMeal,
  priceOfStar,
  skillOf,
} from './beasts';
import { MOST_CRYSTALS } from './crystals';
import { FOR_GOOD, fightingPet, pets, skinInUse, skinsOf } from './kept';
import { allPets, has, itemsOf, petInfo, skinInfo, teamAttributes } from './records';
import { priceOfSkin, skinAt, skins } from './skins';

type Beast = NonNullable<ReturnType<typeof beastAt>>;

/** How levels and stars stand. */
const CAN_RISE = 1;
const BREAKS = 2;
const LAST = 3;
/** Of the frame around what is devoured. */
const MEAL_RARITY = 4;

function tellRoster(player: Player) {
  const { crystals } = pets(player);
  player.send.GC_PET_QUERY({
    pets: allPets(player),
    totalAttrs: teamAttributes(player),
    huanhuaId: skinInUse(player),
    huanhuaRed: Number(skins.some((skin) => skinsOf(player)[skin.id] === undefined && has(player, priceOfSkin(skin)))),
    soulRed: Number(crystals < MOST_CRYSTALS && countOf(player, CRYSTAL) > 0),
  });
}

/** Of one that sleeps there is nothing to tell but what its first level brings. */
function tellLevel(player: Player, petId: number) {
  const beast = beastAt(petId);
  if (!beast) return;
  const grown = pets(player).awake[petId];
  const { lv } = grown ?? { lv: 0 };
  const isLast = !!grown && lv >= capOf(grown);
  const breaks = !!grown && !isLast && isAtBreak(grown);
  player.send.GC_PET_LV_UP_QUERY({
    petId,
    state: !grown ? 0 : isLast ? LAST : breaks ? BREAKS : CAN_RISE,
    attrs: fromLevel(lv),
    nextAttrs: isLast ? [] : fromLevel(lv + 1),
    skills: breaks ? [skillOf(beast, lv - 1), skillOf(beast, lv)] : [],
    costs: grown && !isLast ? itemsOf(priceOfLevel(grown)) : [],
  });
}

function tellStars(player: Player, petId: number) {
  const beast = beastAt(petId);
  if (!beast) return;
  const grown = pets(player).awake[petId];
  const { star } = grown ?? { star: 0 };
  const isLast = star >= MOST_STARS;
  player.send.GC_PET_STAR_UP_QUERY({
    petId,
    star,
    state: !grown ? 0 : isLast ? LAST : CAN_RISE,
    attrs: fromStars(beast, star),
    nextAttrs: isLast ? [] : fromStars(beast, star + 1),
    costs: grown && !isLast ? itemsOf(priceOfStar(beast, grown)) : [],
  });
}

const fruitsOf = (player: Player) => FRUITS.reduce((sum, fruit) => sum + countOf(player, fruit), 0);

function tellMeals(player: Player, petId: number) {
  const grown = pets(player).awake[petId];
  if (!grown) {
    player.send.GC_PET_SWALLOW_QUERY({});
    return;
  }
  const isReady = isHungry(grown);
  const { ITEM_SHOULINGDAN, ITEM_GOLD } = ItemConst;
  const price = priceOfMeal(grown);
  player.send.GC_PET_SWALLOW_QUERY({
    canSwallow: 1,
    attrs: isReady ? fromMeals(grown.meals) : [],
    nextAttrs: isReady ? fromMeals(grown.meals + 1) : [],
    costs: isReady ? [ITEM_SHOULINGDAN, ITEM_GOLD].map((item) => itemInfo(item, price[item])) : [],
    materialFrame: MEAL_RARITY,
    materialCnt: MEAL,
    materialIcon: FRUITS[0],
    isRed: Number(isReady && has(player, price) && fruitsOf(player) >= MEAL),
    maxLv: capOf(grown),
    nextMaxLv: capOf({ ...grown, meals: grown.meals + 1 }),
  });
}

function tellAll(player: Player, petId: number) {
  tellRoster(player);
  tellLevel(player, petId);
  tellStars(player, petId);
  tellMeals(player, petId);
}

/** Does something for one that is awake. What it returns is the reason why not. */
function raise(
  player: Player,
  petId: number,
  run: (grown: Grown, beast: Beast) => string | Goods,
  done: Partial<Grown>,
) {
  const grown = pets(player).awake[petId];
  const beast = beastAt(petId);
  if (!grown || !beast) {
    player.refuse('神仙未激活');
    return;
  }
  const price = run(grown, beast);
  if (typeof price === 'string') player.refuse(price);
  else if (take(player, price)) {
    changeAll(player, () => {
      for (const key of ['lv', 'star', 'meals'] as const) grown[key] += done[key] ?? 0;
    });
    tellAll(player, petId);
  }
}

const levelUp = (player: Player, petId: number, breaks: boolean) =>
  raise(
    player,
    petId,
    (grown) => (grown.lv >= capOf(grown) || isAtBreak(grown) !== breaks ? '等级已达上限' : priceOfLevel(grown)),
    { lv: 1 },
  );

/** "64006|64012" and "1|2": what is devoured, if that is a meal. */
function mealOf(ids: string, counts: string): Goods | undefined {
  const numbers = counts.split('|').map(Number);
  const meal = Object.fromEntries(ids.split('|').map((id, i) => [Number(id), numbers[i]]));
  const isFine =
    Object.keys(meal).every((id) => FRUITS.includes(Number(id))) &&
    numbers.every((count) => Number.isInteger(count) && count > 0) &&
    Object.values(meal).reduce((sum, count) => sum + count, 0) === MEAL;
  return isFine ? meal : undefined;
}

shares({ attributes: teamAttributes });

answer({
  CG_PET_QUERY: tellRoster,
  CG_PET_LV_UP_QUERY: tellLevel,
  CG_PET_STAR_UP_QUERY: tellStars,
  CG_PET_SWALLOW_QUERY: tellMeals,

  CG_PET_ACTIVE(player, petId) {
    const { awake } = pets(player);
    const beast = beastAt(petId);
    if (!beast || awake[petId]) {
      player.refuse('该神仙已激活');
      return;
    }
    if (!take(player, { [soulOf(beast.body)]: SOULS_TO_WAKE })) return;
    changeAll(player, () => {
      awake[petId] = { lv: 1, star: 0, meals: 0 };
    });
    player.send.GC_PET_ACTIVE({ petId });
    tellAll(player, petId);
  },
  CG_PET_LV_UP: (player, petId) => levelUp(player, petId, false),
  CG_PET_JUEXING_UP: (player, petId) => levelUp(player, petId, true),
  CG_PET_STAR_UP: (player, petId) =>
    raise(player, petId, (grown, beast) => (grown.star >= MOST_STARS ? '已达最高星级' : priceOfStar(beast, grown)), {
      star: 1,
    }),
  CG_PET_SWALLOW_ITEM_SELECT: (player, petId) =>
    player.send.GC_PET_SWALLOW_ITEM_SELECT({
      petId,
      materials: FRUITS.flatMap((id) => (countOf(player, id) ? [itemInfo(id, countOf(player, id))] : [])),
    }),
  CG_PET_SWALLOW_DO(player, petId, ids, counts) {
    const meal = mealOf(ids, counts);
    raise(
      player,
      petId,
      (grown) =>
        !isHungry(grown) ? '提升神仙等级，可以继续吞噬！' : meal ? { ...priceOfMeal(grown), ...meal } : '吞噬材料不足',
      { meals: 1 },
    );
  },

  /** With all its levels and stars. */
  CG_PET_MAX_PREVIEW(player, petId) {
    if (beastAt(petId))
      player.send.GC_PET_MAX_PREVIEW({ pet: petInfo(player, petId, { lv: 100, star: MOST_STARS, meals: 6 }) });
  },

  // Skins

  CG_PET_HUANHUA_QUERY: (player) =>
    player.send.GC_PET_HUANHUA_QUERY({
      skins: skins.map((skin) => skinInfo(player, skin)),
      huanhuaId: skinInUse(player),
    }),
  CG_PET_HUANHUA_ACTIVE(player, id) {
    const skin = skinAt(id);
    if (!skin || skinsOf(player)[id] !== undefined || !take(player, priceOfSkin(skin))) return;
    changeAll(player, () => {
      skinsOf(player)[id] = FOR_GOOD;
    });
    player.send.GC_PET_HUANHUA_ACTIVE({ skin: skinInfo(player, skin) });
    tellRoster(player);
  },
  CG_PET_HUANHUA_SET(player, id) {
    if (id && skinsOf(player)[id] === undefined) {
      player.refuse('尚未拥有该幻化');
      return;
    }
    pets(player).skin = id;
    player.send.GC_PET_HUANHUA_SET({ huanhuaId: id });
  },

  // Fights

  CG_PET_COMBAT_QUERY: (player, combatType, slot) =>
    player.send.GC_PET_COMBAT_QUERY({
      combatType,
      slot,
      petId: fightingPet(player, combatType),
      huanhuaId: skinInUse(player),
      pets: allPets(player),
    }),
  CG_PET_COMBAT_SET(player, combatType, slot, petId) {
    if (!pets(player).awake[petId]) {
      player.refuse('神仙未激活');
      return;
    }
    pets(player).fighting[combatType] = petId;
    player.send.GC_PET_COMBAT_SET({ combatType, slot, petId });
  },
});
