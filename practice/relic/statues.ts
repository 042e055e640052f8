// The two ways past a statue: a fight, or heroes for it to see. Members of the guild help with both.
import { ItemConst } from '../../src/data/ItemConst';
import { RelicCell } from '../../src/data/RelicCell';
import { answerMembers } from '../guild/guild';
import { heroAt } from '../heroes';
import { after, countOf, give, itemInfo, type Player, take } from '../kit';
import { listOf } from '../role';
import { postRequest, Request } from './asking';
import { type Condition, conditionsOf, Filled, meets, somebodyFor } from './conditions';
import { cellAt } from './fights';
import { clear, forStatue } from './floors';
import { areAllDead, relic, run, seenAs, shownWith } from './run';
import { sendChanges } from './tell';

const { ITEM_DIAOXIANGZHILING } = ItemConst;
const Way = { FIGHT: 1, SKIP: 2, HEROES: 3 } as const;

const HELPERS = 3;
const MOST_HELPERS = 6;
/** Each helper takes so much from the life of every guard. */
const HELP = 0.05;
const FIRST_HELP = 2500;
const NEXT_HELP = 1500;

const statues = relic.state('relicStatues', (player) => ({
  /** Of the floor where the player is. */
  floor: 0,
  seed: player.seed(),
  conditions: [] as Condition[],
  helpers: 0,
}));

function statueOf(player: Player) {
  const mine = statues(player);
  const { floor } = run(player);
  if (mine.floor !== floor) Object.assign(mine, { floor, helpers: 0, conditions: conditionsOf(mine.seed + floor) });
  return mine;
}

const priceOf = (player: Player) => run(player).floor;

/** A statue can only be spoken to by whoever stands before it. */
function statueAt(player: Player, id: number, ...kinds: RelicCell[]) {
  const cell = cellAt(player, id);
  const isThere = !!cell && !cell.isFar && kinds.includes(cell.status);
  if (!isThere) player.refuse('这座雕像已经沉睡');
  return isThere ? cell : undefined;
}

export const sendStatue = (player: Player, id: number) =>
  player.send.GC_UNION_TERR_RELIC_BOSS_INFO({
    cnt: countOf(player, ITEM_DIAOXIANGZHILING),
    needCnt: priceOf(player),
    itemName: itemInfo(ITEM_DIAOXIANGZHILING, 1).name,
    gridId: id,
    way: cellAt(player, id)?.status === RelicCell.HERO_STATUE ? 2 : 1,
  });

const sendGuards = (player: Player, id: number) =>
  player.send.GC_UNION_TERR_RELIC_BOSS_FIGHT_INFO({
    heros: cellAt(player, id)?.team?.map(seenAs),
    rewards: listOf(forStatue(run(player).floor)),
    state: Number(areAllDead(player)),
  });

function sendWishes(player: Player) {
  const { conditions } = statueOf(player);
  const { shown } = run(player);
  player.send.GC_UNION_TERR_RELIC_SJ_QUERY({
    conditions,
    rewards: listOf(forStatue(run(player).floor)),
    state: Number(conditions.every(({ status }) => status !== Filled.NOT)),
    submitted: shown.flatMap((bagIndex) => {
      const hero = heroAt(player, bagIndex);
      return hero ? [{ bagIndex, id: hero.id }] : [];
    }),
  });
}

/** It leaves its key. */
function pass(player: Player, id: number) {
  const cell = cellAt(player, id);
  if (!cell) return;
  const goods = forStatue(run(player).floor);
  give(player, goods);
  sendChanges(player, clear(run(player).cells, cell));
  player.send.GC_UNION_TERR_RELIC_REWARD_TIPS({ kind: 0, items: listOf(goods) });
}

/** What others need to know who help. */
export const wishAt = (player: Player, slot: number) => statueOf(player).conditions.find(({ index }) => index === slot);
export function statueGuards(player: Player, id: number) {
  const cell = cellAt(player, id);
  return cell?.status === RelicCell.STATUE ? cell.team : undefined;
}

export function weaken(player: Player, id: number) {
  const cell = cellAt(player, id);
  const mine = statueOf(player);
  if (cell?.status !== RelicCell.STATUE || mine.helpers >= MOST_HELPERS) return;
  mine.helpers++;
  cell.team = cell.team?.map((one) => {
    const { hp = 0, hpMax = 0 } = shownWith(one);
    return { ...one, hpMax, hp: hp && Math.max(1, Math.round(hp - HELP * hpMax)) };
  });
  sendGuards(player, id);
}

/** Without a hero, others find one. */
export function lend(player: Player, slot: number, hero?: number) {
  const condition = wishAt(player, slot);
  if (condition?.status !== Filled.NOT) return;
  const icon = hero ?? somebodyFor(condition);
  Object.assign(condition, { status: Filled.HELP, id: icon, icon });
  sendWishes(player);
}

answerMembers({
  CG_UNION_TERR_RELIC_BOSS_FIGHT_INFO(player, id, way) {
    const isFight = way === Way.FIGHT;
    const kinds = way === Way.SKIP ? [RelicCell.STATUE, RelicCell.HERO_STATUE] : [];
    const cell = statueAt(player, id, ...kinds, isFight ? RelicCell.STATUE : RelicCell.HERO_STATUE);
    if (!cell) return;
    if (isFight) sendGuards(player, id);
    else if (way === Way.HEROES) sendWishes(player);
    else if (take(player, { [ITEM_DIAOXIANGZHILING]: priceOf(player) })) pass(player, id);
  },
  CG_UNION_TERR_RELIC_SJ_SUBMIT(player, id, slot, bagIndex) {
    if (!statueAt(player, id, RelicCell.HERO_STATUE)) return;
    const { conditions } = statueOf(player);
    const { shown } = run(player);
    const condition = conditions.find(({ index }) => index === slot);
    const hero = heroAt(player, bagIndex);
    const isTaken =
      shown.includes(bagIndex) || conditions.some((one) => one !== condition && one.bagIndex === bagIndex);
    if (!condition || condition.status === Filled.HELP) return;
    if (bagIndex && (isTaken || !meets(hero, condition))) {
      player.refuse('该武将不符合条件');
      return;
    }
    const icon = hero?.id ?? condition.father;
    Object.assign(condition, { bagIndex, id: icon, icon, status: bagIndex ? Filled.OWN : Filled.NOT });
    sendWishes(player);
  },
  CG_UNION_TERR_RELIC_SJ_CONFIRM(player, id) {
    if (!statueAt(player, id, RelicCell.HERO_STATUE)) return;
    const { conditions } = statueOf(player);
    const { shown } = run(player);
    if (conditions.some(({ status }) => status === Filled.NOT)) {
      player.refuse('武将尚未集齐');
      return;
    }
    shown.push(...conditions.flatMap(({ bagIndex }) => bagIndex || []));
    pass(player, id);
  },
  /** Who has lent a hero is known by the hero alone. */
  CG_UNION_TERR_RELIC_HELP_INDEX_QUERY: (player) => player.send.GC_UNION_TERR_RELIC_HELP_INDEX_QUERY(),
  CG_UNION_TERR_RELIC_HELP(player, kind, id, slot) {
    const isFight = kind === Request.GUARDS;
    const cell = statueAt(player, id, isFight ? RelicCell.STATUE : RelicCell.HERO_STATUE);
    if (!cell) return;
    const wish = wishAt(player, slot);
    const [leader] = cell.team ?? [];
    postRequest(player, { kind, gridId: id, hero: isFight ? leader : wish });
    if (!isFight) after(FIRST_HELP, () => lend(player, slot));
    for (let i = 0; isFight && i < HELPERS; i++) after(FIRST_HELP + i * NEXT_HELP, () => weaken(player, id));
  },
});
