// Divine weapons: woken from their pieces, refined, raised in stars, and carried by one hero each.
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { System } from '../../src/data/System';
import type { AttrInfo, ItemInfo, ShenbingInfo } from '../../src/net/records';
import { briefOf, heroAt } from '../heroes';
import { changeAll } from '../heroes/heroes';
import { pointsOf } from '../heroes/points';
import { together } from '../heroes/settled';
import { shares } from '../heroes/shared';
import { WEAPON_HAMMER } from '../items/money';
import { answer, countOf, type Given, type Goods, helps, isNewcomer, itemInfo, type Player, state, take } from '../kit';
import { dotAt } from '../notices';
import {
  attributesAt,
  breaksThrough,
  effectsAt,
  MAX_LEVEL,
  MAX_STAR,
  PIECES_TO_WAKE,
  priceOfLevel,
  priceOfStar,
  SKILL_STARS,
  SOUL,
  SOULS_PER_LEVEL,
  soulAttributes,
  type Weapon,
  weapons,
} from './weapons';

/** A weapon that is awake. */
interface Awake {
  lv: number;
  star: number;
  /** Who carries it, by the place in the hero bag. */
  hero?: number;
}

const [HALBERD, SWORD, GLAIVE, SPEAR] = weapons.map(({ id }) => id);
type Arms = Record<number, Awake | undefined>;
const someArms = (): Arms => ({
  [HALBERD]: { lv: 23, star: 3, hero: 1 },
  [SWORD]: { lv: MAX_LEVEL, star: MAX_STAR },
  [GLAIVE]: { lv: 9, star: 1 },
  [SPEAR]: { lv: 4, star: 2 },
});
const arms = state('weapons', (player) => ({
  awake: isNewcomer(player) ? ({} as Arms) : someArms(),
  /** How many souls have been used up. */
  souls: isNewcomer(player) ? 0 : 6,
}));

const weaponAt = (id: number) => weapons.find((weapon) => weapon.id === id);
const awakeOf = (player: Player, id: number) => arms(player).awake[id];
const canPay = (player: Player, price: Goods) =>
  Object.entries(price).every(([item, count]) => countOf(player, Number(item)) >= count);

const CAN_WAKE = 1;
const CAN_RISE = 8;
function newsOf(player: Player, weapon: Weapon, awake?: Awake) {
  if (!awake) return countOf(player, weapon.piece) >= PIECES_TO_WAKE ? CAN_WAKE : 0;
  return awake.star < MAX_STAR && canPay(player, priceOfStar(weapon, awake.star)) ? CAN_RISE : 0;
}

function infoOf(player: Player, weapon: Weapon): Given<ShenbingInfo> {
  const { id, order, name, body, head, rare, piece, skills } = weapon;
  const awake = awakeOf(player, id);
  const { lv, star, hero: place } = awake ?? { lv: 0, star: 1 };
  // One that sleeps shows what it will be at first.
  const attrs = attributesAt(weapon, lv || 1, star);
  const hero = place ? heroAt(player, place) : undefined;
  return {
    shenBingID: id,
    order,
    status: Number(!!awake),
    name,
    lv,
    star,
    body,
    head,
    rare,
    zhandouli: pointsOf(attrs),
    attrs,
    activeItem: itemInfo(piece, PIECES_TO_WAKE),
    skill: skills,
    skillStar: [...SKILL_STARS],
    putOnHero: hero ? [briefOf(player, hero)] : [],
    redPointFlag: newsOf(player, weapon, awake),
  };
}

/** All that are awake, and their souls. */
const totalOf = (player: Player): AttrInfo[] =>
  together(
    ...weapons.map((weapon) => {
      const awake = awakeOf(player, weapon.id);
      return awake ? attributesAt(weapon, awake.lv, awake.star) : [];
    }),
    soulAttributes(arms(player).souls),
  );
/** Whoever carries one has its skills in his fights. */
const carriedBy = (player: Player, place: number) => weapons.find(({ id }) => awakeOf(player, id)?.hero === place);
shares({
  attributes: totalOf,
  carried(player, { index }) {
    const weapon = carriedBy(player, index);
    return weapon && { weapon: weapon.id, effects: effectsAt(weapon, awakeOf(player, weapon.id)!.star) };
  },
});

const soulLimit = (player: Player) =>
  SOULS_PER_LEVEL * Object.values(arms(player).awake).reduce((sum, awake) => sum + Math.ceil((awake?.lv ?? 0) / 10), 0);

dotAt(System.DIVINE_WEAPONS, (player) =>
  weapons.some((weapon) => newsOf(player, weapon, awakeOf(player, weapon.id)) > 0),
);

const tellAll = (player: Player) =>
  player.send.GC_SHENBING_QUERY({
    shenbings: weapons.map((weapon) => infoOf(player, weapon)),
    totalAttrs: totalOf(player),
    soulRed: Number(countOf(player, SOUL) > 0 && arms(player).souls < soulLimit(player)),
  });

/** Money first. */
const costsOf = (price: Goods, material: number): Given<ItemInfo>[] =>
  [ItemConst.ITEM_GOLD, material].map((item) => itemInfo(item, price[item]!));

const REFINES = 1;
const BREAKS_THROUGH = 2;
const IS_LAST = 3;

function tellLevel(player: Player, weapon: Weapon, { lv, star }: Awake) {
  const isLast = lv >= MAX_LEVEL;
  player.send.GC_SHENBING_LV_UP_QUERY({
    shenbingId: weapon.id,
    lv,
    status: isLast ? IS_LAST : breaksThrough(lv) ? BREAKS_THROUGH : REFINES,
    attrs: attributesAt(weapon, lv, star),
    nextAttrs: isLast ? [] : attributesAt(weapon, lv + 1, star),
    costs: isLast ? [] : costsOf(priceOfLevel(lv), WEAPON_HAMMER),
  });
}

function tellStar(player: Player, weapon: Weapon, { lv, star }: Awake) {
  const isLast = star >= MAX_STAR;
  player.send.GC_SHENBING_STAR_UP_QUERY({
    shenbingId: weapon.id,
    star,
    status: isLast ? IS_LAST : REFINES,
    attrs: attributesAt(weapon, lv, star),
    nextAttrs: isLast ? [] : attributesAt(weapon, lv, star + 1),
    costs: isLast ? [] : costsOf(priceOfStar(weapon, star), weapon.piece),
    skills: weapon.skills,
    skillStars: [...SKILL_STARS],
  });
}

function tellSoul(player: Player) {
  const { souls } = arms(player);
  player.send.GC_SHENBING_SOUL_QUERY({
    cnt: souls,
    maxCnt: soulLimit(player),
    attrs: soulAttributes(souls),
    nextAttrs: soulAttributes(souls + 1),
    cost: itemInfo(SOUL, 1),
  });
}

/** Does something with a weapon that is awake. */
function withAwake(player: Player, id: number, run: (weapon: Weapon, awake: Awake) => void) {
  const weapon = weaponAt(id);
  const awake = awakeOf(player, id);
  if (weapon && awake) run(weapon, awake);
}

const raise = (breaks: boolean) => (player: Player, id: number) =>
  withAwake(player, id, (weapon, awake) => {
    if (awake.lv >= MAX_LEVEL || breaksThrough(awake.lv) !== breaks || !take(player, priceOfLevel(awake.lv))) return;
    changeAll(player, () => awake.lv++);
    tellAll(player);
    tellLevel(player, weapon, awake);
  });

helps({
  [Help.DIVINE_WEAPONS]: [
    '神兵',
    '集齐残片即可唤醒神兵，所有唤醒的神兵都为全军加成。',
    '神兵每精炼九次，便可突破一次。',
    '升星会唤起神兵沉睡的技能。一件神兵只能由一名武将佩戴。',
  ],
});

answer({
  CG_SHENBING_QUERY: tellAll,
  CG_SHENBING_ACTIVE(player, shenbingId) {
    const weapon = weaponAt(shenbingId);
    if (!weapon || awakeOf(player, shenbingId) || !take(player, { [weapon.piece]: PIECES_TO_WAKE })) return;
    changeAll(player, () => {
      arms(player).awake[shenbingId] = { lv: 1, star: 1 };
    });
    player.send.GC_SHENBING_ACTIVE({ shenbingId });
    tellAll(player);
  },

  CG_SHENBING_LV_UP_QUERY: (player, id) => withAwake(player, id, (...one) => tellLevel(player, ...one)),
  CG_SHENBING_LV_UP: raise(false),
  CG_SHENBING_JUEXING_UP: raise(true),

  CG_SHENBING_STAR_UP_QUERY: (player, id) => withAwake(player, id, (...one) => tellStar(player, ...one)),
  CG_SHENBING_STAR_UP(player, id) {
    withAwake(player, id, (weapon, awake) => {
      if (awake.star >= MAX_STAR || !take(player, priceOfStar(weapon, awake.star))) return;
      changeAll(player, () => awake.star++);
      tellStar(player, weapon, awake);
      tellAll(player);
    });
  },

  CG_SHENBING_SOUL_QUERY: tellSoul,
  CG_SHENBING_SOUL_USE(player) {
    if (arms(player).souls >= soulLimit(player)) player.refuse('使用已达上限');
    else if (take(player, { [SOUL]: 1 })) {
      changeAll(player, () => arms(player).souls++);
      player.send.GC_SHENBING_SOUL_USE();
      tellSoul(player);
      tellAll(player);
    }
  },

  // Who carries them

  CG_SHENBING_HERO_SELECT_QUERY: (player) =>
    player.send.GC_SHENBING_HERO_SELECT_QUERY({ shenbings: weapons.map((weapon) => infoOf(player, weapon)) }),
  CG_SHENBING_HERO_QUERY(player, _heroId, heroIndex) {
    const all = weapons.map((weapon) => ({ weapon, awake: awakeOf(player, weapon.id) }));
    const carried = all.find(({ awake }) => awake?.hero === heroIndex);
    player.send.GC_SHENBING_HERO_QUERY({
      isRed: Number(!carried && all.some(({ awake }) => awake && !heroAt(player, awake.hero ?? 0))),
      shenbings: carried ? [infoOf(player, carried.weapon)] : [],
    });
  },
  CG_SHENBING_HERO_PUTON(player, _heroId, heroIndex, id) {
    if (!heroAt(player, heroIndex)) return;
    withAwake(player, id, (_weapon, awake) => {
      for (const other of Object.values(arms(player).awake)) if (other?.hero === heroIndex) delete other.hero;
      awake.hero = heroIndex;
      tellAll(player);
    });
  },
  CG_SHENBING_HERO_PUTOFF(player, shenbingId) {
    withAwake(player, shenbingId, (_weapon, awake) => {
      delete awake.hero;
      player.send.GC_SHENBING_HERO_PUTOFF({ shenbingId });
      tellAll(player);
    });
  },
});
