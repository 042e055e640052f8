// Souls are cast into the equipment of great heroes: a level for each place, as long as the piece there is a red one.
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { joined } from '../fight/effects';
import { growth } from '../heroes/growths';
import { change, fromJob, heroAt, type Owned, personOf, piecesOn, total } from '../heroes/heroes';
import { conditionOf, givenFor, spend } from '../heroes/stars';
import { answer, countOf, type Goods, helps, itemInfo, type Player, reward, take } from '../kit';
import { listOf } from '../role';
import { bonusAt, effectAt, HIGHEST, needAt, nextRise, PLACES, priceOf, skillAt, valuesAt } from './souls';

const STARS = 10;
const RED = 6;
const RESET = 100;
const State = { ASLEEP: 0, AWAKE: 1, FULL: 2 };

const { ITEM_ZUANSHI } = ItemConst;

/** Levels by places. */
type Levels = Partial<Record<number, number>>;

/** Heroes who were given for it don't come back. */
const spentOn = (hero: Owned, place: number, level: number): Goods =>
  total(Array.from({ length: level }, (_, at) => (needOf(hero, at) ? {} : priceOf(place, at))));

interface Souls {
  id: number;
  levels: Levels;
}
const souls: (hero: Owned) => Souls = growth<Souls>('souls', {
  begin: ({ id }) => ({ id, levels: {} }),
  skills: ({ levels }) => 60 * Object.values(levels).reduce<number>((sum, level) => sum + (level ?? 0), 0),
  attributes: ({ levels }, hero) =>
    PLACES.flatMap((place) =>
      levels[place] && isRed(hero, place)
        ? [...valuesAt(place, levels[place]), ...moreOfJob(hero, place, levels[place])]
        : [],
    ),
  effects: ({ levels }, hero) =>
    joined(
      ...PLACES.map((place) => (levels[place] && isRed(hero, place) ? effectAt(place, levels[place]) : undefined)),
    ),
  spent: ({ id, levels }) =>
    total(Object.entries(levels).map(([place, level]) => spentOn({ id } as Owned, Number(place), level ?? 0))),
  details: (hero) => ({ zhuHunRed: Number(hero.star >= STARS && PLACES.some((place) => canGrow(hero, place))) }),
});

const levelOf = (hero: Owned, place: number) => souls(hero).levels[place] ?? 0;
const needOf = ({ id }: Owned, level: number) => needAt(id, personOf(id)!.camp, level);
const isRed = (hero: Owned, place: number) =>
  piecesOn(hero).some(({ subType, rare }) => subType === place && rare >= RED);
/** The piece helps heroes of its job so much more. */
const moreOfJob = (hero: Owned, place: number, level: number) =>
  fromJob(hero, place).map(({ key, value }) => ({ key, value: Math.round((value * bonusAt(level)) / 100) }));
const canGrow = (hero: Owned, place: number) => isRed(hero, place) && levelOf(hero, place) < HIGHEST;

helps({
  [Help.GEAR_SOULS]: [
    '装备铸魂',
    '10星英雄穿戴红色装备后，可以在装备中铸入战魂。',
    '战魂属于部位，更换红色装备不会失去。',
    '重铸会返还全部材料，献出的武将不会返回。',
  ],
});

function tell(player: Player, hero: Owned, place: number) {
  const lv = levelOf(hero, place);
  const isFull = lv === HIGHEST;
  const need = isFull ? undefined : needOf(hero, lv);
  const now = valuesAt(place, lv);
  player.send.GC_HERO_EQUIP_ZHUHUN_QUERY({
    soul: {
      pos: place,
      lv,
      canDo: Number(isRed(hero, place)),
      state: isFull ? State.FULL : lv ? State.AWAKE : State.ASLEEP,
      cost: isFull || need ? [] : listOf(priceOf(place, lv)).reverse(),
      needHero: need ? [conditionOf(need)] : [],
      nowSkill: [skillAt(place, lv), ...(isFull ? [] : [skillAt(place, nextRise(lv))])],
      upValue: bonusAt(lv),
      nextValue: bonusAt(lv + 1) - bonusAt(lv),
      nextUpLV: nextRise(lv),
      canReset: Number(lv > 0),
      baseValues: now,
      nextBaseValues: valuesAt(place, lv + 1).map(({ key, value }, i) => ({ key, value: value - now[i].value })),
    },
    slots: PLACES.map((pos) => ({
      pos,
      lv: levelOf(hero, pos),
      isRed: Number(canGrow(hero, pos) && isAffordable(player, hero, pos)),
    })),
  });
}

const isAffordable = (player: Player, hero: Owned, place: number) => {
  const level = levelOf(hero, place);
  return (
    !needOf(hero, level) &&
    Object.entries(priceOf(place, level)).every(([item, count]) => countOf(player, Number(item)) >= count)
  );
};

/** Whose soul can be worked on there. */
function ownerAt(player: Player, heroIndex: number, place: number) {
  const hero = heroAt(player, heroIndex);
  if (!hero || !PLACES.some((one) => one === place)) return undefined;
  if (hero.star >= STARS) return hero;
  player.refuse('武将星级不足');
  return undefined;
}

answer({
  CG_HERO_EQUIP_ZHUHUN_QUERY(player, _id, heroIndex, place) {
    const hero = ownerAt(player, heroIndex, place);
    if (hero) tell(player, hero, place);
  },
  CG_HERO_EQUIP_ZHUHUN_UP(player, _id, heroIndex, place, _material, materialIndex) {
    const hero = ownerAt(player, heroIndex, place);
    if (!hero) return;
    const level = levelOf(hero, place);
    if (!canGrow(hero, place)) {
      player.refuse('需要穿戴红色装备才能铸魂');
      return;
    }
    const need = needOf(hero, level);
    const given = givenFor(player, hero, need ? [need] : [], materialIndex ? [materialIndex] : []);
    if (!given || (!need && !take(player, priceOf(place, level)))) return;
    spend(player, given);
    const [before, after] = [skillAt(place, level), skillAt(place, level + 1)];
    change(player, hero, () => {
      souls(hero).levels[place] = level + 1;
    });
    const newSkills = !level || after.lv !== before.lv ? [after] : [];
    player.send.GC_HERO_EQUIP_ZHUHUN_UP({ oldValue: bonusAt(level), newValue: bonusAt(level + 1), newSkills });
    tell(player, hero, place);
  },
  CG_HERO_EQUIP_ZHUHUN_PREVIEW(player, _id, _heroIndex, place) {
    player.send.GC_HERO_EQUIP_ZHUHUN_PREVIEW({
      levels: Array.from({ length: HIGHEST }, (_, i) => ({
        lv: i + 1,
        upValue: bonusAt(i + 1),
        skill: skillAt(place, i + 1),
      })),
    });
  },
  CG_HERO_EQUIP_ZHUHUN_RESET_QUERY(player, _id, heroIndex, place) {
    const hero = ownerAt(player, heroIndex, place);
    if (!hero || !levelOf(hero, place)) return;
    const returned = listOf(spentOn(hero, place, levelOf(hero, place)));
    player.send.GC_HERO_EQUIP_ZHUHUN_RESET_QUERY({ returned, cost: itemInfo(ITEM_ZUANSHI, RESET) });
  },
  CG_HERO_EQUIP_ZHUHUN_RESET(player, _id, heroIndex, place) {
    const hero = ownerAt(player, heroIndex, place);
    if (!hero || !levelOf(hero, place) || !take(player, { [ITEM_ZUANSHI]: RESET })) return;
    const returned = spentOn(hero, place, levelOf(hero, place));
    change(player, hero, () => {
      souls(hero).levels[place] = 0;
    });
    reward(player, returned);
    tell(player, hero, place);
  },
});
