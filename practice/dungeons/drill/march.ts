// How far the player has come, who holds the next gate, and what is left of the player's heroes.
import { DAY } from '../../../src/base/durations';
import { AttrId } from '../../../src/data/attributes';
import { ItemConst } from '../../../src/data/ItemConst';
import type { Team } from '../../fight';
import { membersOf } from '../../fight/lineups';
import { meanOf } from '../../fight/measured';
import { rivals, type Strength } from '../../fight/rivals';
import { type Condition, keptWounds } from '../../fight/wounds';
import { heroBag, powerOf } from '../../heroes';
import { pointsOf } from '../../heroes/points';
import { settled } from '../../heroes/settled';
import { type Goods, inPieces, type Player, seasons, state } from '../../kit';

const LASTS = 2 * DAY;
const { ITEM_GUOGUAN_ID: TICKET, ITEM_PATH_107: COIN, ITEM_GOLD } = ItemConst;

/** Who holds the gates, from the first one on. */
export const guardians = [
  '孔秀',
  '孟坦',
  '韩福',
  '卞喜',
  '王植',
  '胡班',
  '秦琪',
  '蔡阳',
  '裴元绍',
  '周仓',
  '夏侯兰',
  '韩浩',
  '牛金',
  '曹纯',
  '许褚',
];
export const GATES = guardians.length;

/** The gates are as strong as the six best are who see them first. */
const bestOf = (player: Player) =>
  heroBag(player)
    .owned.toSorted((a, b) => powerOf(b) - powerOf(a))
    .slice(0, 6);
function strengthOf(player: Player): Strength {
  const best = bestOf(player);
  const average = (value: (hero: (typeof best)[number]) => number) =>
    Math.round(best.reduce((sum, hero) => sum + value(hero), 0) / best.length);
  return { lv: average(({ lv }) => lv), star: average(({ star }) => star), quality: average(({ quality }) => quality) };
}

const season = seasons('drill', { about: 'the drill: its gates shut again', phases: [{ lasts: LASTS }] });
export const drillLeft = (player: Player) => season(player).left;
export const march = season.state('drill', (player) => ({
  /** The next one; behind the last there is none. */
  gate: 1,
  strength: strengthOf(player),
  attrs: meanOf(bestOf(player)),
  wounds: {} as Record<number, Condition>,
  /** How often each blessing was given since the last fight. */
  blessed: {} as Record<number, number>,
}));
/** The last gate that was ever passed: up to there nobody needs to fight again. */
export const record = state('drillRecord', () => ({ gate: 0 }));
export const wounds = keptWounds((player) => march(player).wounds);

/** From less than half of that strength to more than all of it, in ten-thousandths. */
const hardness = (gate: number) => -6000 + 530 * gate;

export function guards(player: Player, gate: number): Team {
  const { strength, attrs } = march(player);
  const { heros, role } = rivals(guardians[gate - 1], 300 + gate, strength);
  const value = hardness(gate);
  const bonus = [AttrId.HP_RATE, AttrId.ATK_RATE].map((key) => ({ key, value }));
  return {
    heros: heros.map((one) => ({ ...one, attrs })),
    role: { ...role, zhandouli: heros.length * pointsOf(settled(attrs, bonus)) },
    bonus,
  };
}

export const gainsOf = (gate: number): Goods => ({ [COIN]: 20 + 10 * gate, [ITEM_GOLD]: 8000 * gate, [TICKET]: 3 });

/** What passing a gate brings, once for each march. */
export function pass(player: Player): Goods {
  const mine = march(player);
  const gains = gainsOf(mine.gate);
  mine.gate++;
  const all = record(player);
  all.gate = Math.max(all.gate, mine.gate - 1);
  return gains;
}

export const isNext = (player: Player, gate: number) => {
  const { gate: next } = march(player);
  if (gate > next) player.refuse('请先通过前面的关卡');
  else if (gate < next) player.refuse('此关已经通过');
  return gate === next && gate <= GATES;
};

export const sendHeroes = (player: Player) =>
  inPieces(
    membersOf(
      player,
      heroBag(player).owned.map(({ index }) => index),
    ),
    (heros, isFirst, redraw) =>
      player.send.GC_DRILL_HERO({
        heros: heros.map((hero) => ({ ...hero, index: hero.bagIndex, ...wounds.left(player, hero) })),
        isFirst,
        redraw,
      }),
  );
