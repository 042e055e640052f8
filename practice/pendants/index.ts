// Jade pendants: hung into the ornaments of heroes, strengthened there, melted, and set back. After every deed the server
// tells anew how the hero stands.
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { change, heroAt, type Owned } from '../heroes/heroes';
import { catalogue } from '../items/catalogue';
import {
  answer,
  countOf,
  type Goods,
  give,
  greet,
  helps,
  isNewcomer,
  itemInfo,
  type Player,
  state,
  take,
} from '../kit';
import { itemChanged, listOf } from '../role';
import {
  activeSuit,
  attributesOfPendants,
  countFor,
  crystalLevel,
  gainsFrom,
  gainsOf,
  MAX_ORNAMENT,
  ORNAMENT_HOLES,
  ORNAMENT_STARS,
  type Ornament,
  ornamentAttributes,
  ornamentOf,
  type Pendant,
  pendantCap,
  pendantInfo,
  priceOfOrnament,
  priceOfPendant,
  rarityOf,
  spentOnOrnament,
  spentOnPendant,
  suits,
  sumOfGoods,
} from './ornaments';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_PEIYU, ITEM_SHUIJING_UPLEVEL_ID, MAINTYPE_YUPEI } = ItemConst;
const RESET_PRICE = 50;
const PENDANT_RESET_PRICE = 20;
const MOST_AT_ONCE = 10;

// The bag: pendants as they were found lie there by kind, and each one that was strengthened by itself

const kinds = [...catalogue.values()].filter(({ mainType }) => mainType === MAINTYPE_YUPEI).map(({ id }) => id);
const FIRST_STRENGTHENED = 1000;
const placeOfKind = (id: number) => kinds.indexOf(id) + 1;

const somePendants = (): Pendant[] => [
  { id: kinds[1], lv: 3 },
  { id: kinds[2], lv: 2 },
];
const strengthened = state('pendants', (player) => {
  const first = isNewcomer(player) ? [] : somePendants();
  return {
    owned: Object.fromEntries(first.map((one, i) => [FIRST_STRENGTHENED + i, one])) as Record<
      number,
      Pendant | undefined
    >,
    next: FIRST_STRENGTHENED + first.length,
  };
});

/** What lies in a place, and how many. */
function pendantAt(player: Player, index: number): (Pendant & { cnt: number }) | undefined {
  const id = kinds[index - 1];
  if (id) return { id, lv: 0, cnt: countOf(player, id) };
  const one = strengthened(player).owned[index];
  return one && { ...one, cnt: 1 };
}
const infoAt = (player: Player, index: number) => {
  const pendant = pendantAt(player, index);
  return pendant?.cnt ? [pendantInfo(pendant, index, pendant.cnt)] : [];
};

greet((player) => {
  const places = [...kinds.map(placeOfKind), ...Object.keys(strengthened(player).owned).map(Number)];
  player.send.GC_YUPEI_BAG_LIST({ items: places.flatMap((index) => infoAt(player, index)) });
});
const tellPlace = (player: Player, index: number) => {
  const items = infoAt(player, index);
  player.send.GC_YUPEI_BAG_CHANGE({ cnt: items.length, index, items });
};
itemChanged.push((player, item) => {
  if (kinds.includes(item)) tellPlace(player, placeOfKind(item));
});

function takeOne(player: Player, index: number): Pendant | undefined {
  const pendant = pendantAt(player, index);
  if (!pendant?.cnt) return undefined;
  const { id, lv } = pendant;
  if (kinds[index - 1]) give(player, { [id]: -1 });
  else {
    delete strengthened(player).owned[index];
    tellPlace(player, index);
  }
  return { id, lv };
}
function putBack(player: Player, pendant: Pendant) {
  if (!pendant.lv) {
    give(player, { [pendant.id]: 1 });
    return;
  }
  const mine = strengthened(player);
  const index = mine.next++;
  mine.owned[index] = pendant;
  tellPlace(player, index);
}

// Ornaments

/** The material first. */
const costsOf = (price: Goods, material: number) => [material, ITEM_GOLD].map((item) => itemInfo(item, price[item]!));

function tell(player: Player, hero: Owned) {
  const { id: heroId, index: heroIndex, worn } = hero;
  const ornament = ornamentOf(hero);
  const { lv, pendants } = ornament;
  const crystal = worn?.[ItemConst.EQUIP_SUBTYPE_SHUIJIN];
  const isLast = lv >= MAX_ORNAMENT;
  player.send.GC_PEISHI_MAIN_QUERY({
    heroIndex,
    heroId,
    items: crystal ? [itemInfo(crystal, 1)] : [],
    itemLv: crystalLevel(hero),
    lv,
    holes: ORNAMENT_HOLES.map((holeOpenLV, i) => {
      const pendant = pendants[i + 1];
      const gem = pendant ? [pendantInfo(pendant)] : [];
      return { holeID: i + 1, holeOpenLV, state: lv < holeOpenLV ? 0 : pendant ? 2 : 1, gem };
    }),
    attrs: lv ? gainsFrom(ornament, hero) : [],
    nextAttrs: isLast ? [] : ornamentAttributes(lv + 1),
    costs: isLast ? [] : costsOf(priceOfOrnament(lv), ITEM_SHUIJING_UPLEVEL_ID),
  });
}

/** Does something with a hero's ornament. Whoever is refused has heard why. */
function adorn(player: Player, heroIndex: number, run: (ornament: Ornament, hero: Owned) => Ornament | undefined) {
  const hero = heroAt(player, heroIndex);
  if (!hero) return;
  const before = { ...ornamentOf(hero) };
  const now = before.lv > 0 && run(before, hero);
  if (!now) return;
  change(player, hero, () => Object.assign(ornamentOf(hero), now));
  tell(player, hero);
  const suit = activeSuit(now);
  if (!suit || suit === activeSuit(before)) return;
  player.send.GC_YUPEI_SUIT_ACTIVE({ rare: suit.rare, count: suit.needCnt, attr: suit.attr });
}

function tellStrength(player: Player, hero: Owned, hole: number) {
  const { id: heroId, index: heroIndex } = hero;
  const ornament = ornamentOf(hero);
  const pendant = ornament.pendants[hole];
  if (!pendant) return;
  const maxLv = pendantCap(ornament);
  const isLast = pendant.lv >= maxLv;
  player.send.GC_YUPEI_UP_QUERY({
    heroId,
    heroIndex,
    holeId: hole,
    lv: pendant.lv,
    maxLv,
    costs: isLast ? [] : costsOf(priceOfPendant(pendant), ITEM_PEIYU),
    attrs: isLast ? [] : gainsOf(pendant),
  });
}

answer({
  CG_PEISHI_MAIN_QUERY(player, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero && hero.star >= ORNAMENT_STARS) tell(player, hero);
  },
  CG_PEISHI_OPEN_DO(player, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero || hero.star < ORNAMENT_STARS || ornamentOf(hero).lv) return;
    if (!crystalLevel(hero)) player.refuse('请先解锁饰品');
    else if (take(player, priceOfOrnament(0))) {
      change(player, hero, () => Object.assign(ornamentOf(hero), { lv: 1 }));
      tell(player, hero);
    }
  },
  CG_PEISHI_DO_UP(player, heroIndex) {
    adorn(player, heroIndex, (ornament, hero) => {
      const canRise = ornament.lv < Math.min(MAX_ORNAMENT, crystalLevel(hero));
      if (!canRise) player.refuse('提升饰品后可继续升级佩饰');
      return canRise && take(player, priceOfOrnament(ornament.lv)) ? { ...ornament, lv: ornament.lv + 1 } : undefined;
    });
  },

  // Pendants on a hero

  CG_PEISHI_HOLE_WEAR_DO(player, heroIndex, _heroId, hole, _item, index) {
    adorn(player, heroIndex, (ornament) => {
      if (ornament.lv < (ORNAMENT_HOLES[hole - 1] ?? Number.POSITIVE_INFINITY)) return undefined;
      const pendant = takeOne(player, index);
      if (!pendant) return undefined;
      const old = ornament.pendants[hole];
      if (old) putBack(player, old);
      player.send.GC_PEISHI_HOLE_WEAR_DO();
      return { ...ornament, pendants: { ...ornament.pendants, [hole]: pendant } };
    });
  },
  CG_PEISHI_HOLE_WEAR_OFF(player, heroIndex, _heroId, hole) {
    adorn(player, heroIndex, (ornament) => {
      const { [hole]: old, ...pendants } = ornament.pendants;
      if (!old) return undefined;
      putBack(player, old);
      player.send.GC_PEISHI_HOLE_WEAR_OFF();
      return { ...ornament, pendants };
    });
  },
  CG_YUPEI_UP_QUERY(player, _heroId, heroIndex, hole) {
    const hero = heroAt(player, heroIndex);
    if (hero) tellStrength(player, hero, hole);
  },
  CG_YUPEI_UP_DO(player, heroId, heroIndex, holeId) {
    adorn(player, heroIndex, (ornament) => {
      const pendant = ornament.pendants[holeId];
      if (!pendant) return undefined;
      const canRise = pendant.lv < pendantCap(ornament);
      if (!canRise) player.refuse('升级佩饰后可继续强化佩玉');
      if (!canRise || !take(player, priceOfPendant(pendant))) return undefined;
      const stronger = { ...pendant, lv: pendant.lv + 1 };
      player.send.GC_YUPEI_UP_DO({ heroId, heroIndex, holeId, yupei: pendantInfo(stronger) });
      return { ...ornament, pendants: { ...ornament.pendants, [holeId]: stronger } };
    });
    const hero = heroAt(player, heroIndex);
    if (hero) tellStrength(player, hero, holeId);
  },

  CG_YUPEI_SUIT_QUERY(player, heroId, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    const ornament = ornamentOf(hero);
    const suit = activeSuit(ornament);
    player.send.GC_YUPEI_SUIT_QUERY({
      heroId,
      heroIndex,
      attrs: attributesOfPendants(ornament, hero),
      suits: suits.map((one) => ({ ...one, nowCnt: countFor(ornament, one.rare) })),
      activeSuitId: suit?.suitID ?? 0,
    });
  },

  // An ornament back to the beginning

  CG_PEISHI_REMAKE_QUERY(player, heroIndex, heroId) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    const ornament = ornamentOf(hero);
    const returned = listOf(spentOnOrnament(ornament));
    player.send.GC_PEISHI_REMAKE_QUERY({ heroIndex, heroId, cost: itemInfo(ITEM_ZUANSHI, RESET_PRICE), returned });
  },
  CG_PEISHI_REMAKE_DO(player, heroIndex, heroId) {
    adorn(player, heroIndex, (ornament) => {
      if (ornament.lv < 2 || !take(player, { [ITEM_ZUANSHI]: RESET_PRICE })) return undefined;
      const spent = spentOnOrnament(ornament);
      give(player, spent);
      player.send.GC_PEISHI_REMAKE_DO({ heroIndex, heroId, returned: listOf(spent) });
      return { lv: 1, pendants: {} };
    });
  },

  // The workshop

  CG_YUPEI_FENJIE(player, isPreview, indexes) {
    const counts = new Map<number, number>();
    for (const index of indexes) counts.set(index, (counts.get(index) ?? 0) + 1);
    const pendants = [...counts].map(([index, count]) => ({ pendant: pendantAt(player, index), count }));
    const isThere = pendants.every(({ pendant, count }) => pendant && pendant.cnt >= count);
    if (!isThere || !indexes.length || indexes.length > MOST_AT_ONCE) {
      player.refuse('佩玉不足');
      return;
    }
    const leavings = sumOfGoods(
      pendants.flatMap(({ pendant, count }) => [
        { [ITEM_PEIYU]: count * 3 * 2 ** Math.max(0, rarityOf(pendant!) - 2) },
        spentOnPendant(pendant!),
      ]),
    );
    if (!isPreview) {
      for (const index of indexes) takeOne(player, index);
      give(player, leavings);
    }
    player.send.GC_YUPEI_FENJIE({ isPreview, items: listOf(leavings) });
  },
  CG_YUPEI_REMAKE(player, isPreview, index) {
    const pendant = pendantAt(player, index);
    if (!pendant?.lv) return;
    const returned = spentOnPendant(pendant);
    if (!isPreview) {
      if (!take(player, { [ITEM_ZUANSHI]: PENDANT_RESET_PRICE })) return;
      takeOne(player, index);
      give(player, { ...returned, [pendant.id]: 1 });
    }
    const cost = itemInfo(ITEM_ZUANSHI, PENDANT_RESET_PRICE);
    player.send.GC_YUPEI_REMAKE({ isPreview, cost, items: listOf(returned) });
  },
});

helps({
  [Help.ACCESSORIES]: [
    '佩饰',
    '十星武将可以解锁佩饰，佩饰等级不能超过饰品等级。',
    '佩饰升级会打开佩玉孔，每个孔镶嵌一枚佩玉。',
    '佩戴多枚同品质或更好的佩玉，可以激活套装加成。',
  ],
  [Help.PENDANTS]: ['佩玉工坊', '熔炼佩玉可以得到温玉膏，一次最多十枚。', '重置后强化材料全数返还。'],
});
