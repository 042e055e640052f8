// Fights between two line-ups. The same order always gives the same fight.
import type { CombatStatInfo, CombatUnitInfo } from '../../src/net/records';
import { draw } from '../frame/random';
import type { Given, Reply } from '../frame/wire';
import { Battle } from './Battle';
import { buffs } from './buffs';
import { bonusOf } from './camps';
import { type Beast, beastOf, type Fighter, FULL, fightersOf, type Member, sideOf, type Team } from './fighters';
import { allCommands } from './record';
import { weaponSkill } from './skills';

export type { Member, Team } from './fighters';

/** Who fights whom: plain data, to be kept by whoever wants to see the fight again. */
export interface Order {
  attackers: Team;
  defenders: Team;
  seed: number;
  /** One of `Combat`. */
  type: number;
  /** Where: a picture of a battlefield. */
  mapId?: number;
}

export interface Fight {
  order: Order;
  /** The attackers have. */
  isWon: boolean;
  rounds: number;
  /** What everybody did, the attackers first. */
  stats: readonly Given<CombatStatInfo>[];
  /** Both sides as the fight has left them, the fallen included: they can go into the next one like that. */
  left: { attackers: LeftTeam; defenders: LeftTeam };
  /** The messages that show it, but for the result: `play` sends them. */
  begin: Reply<'GC_COMBAT_BEGIN'>;
  frames: readonly NonNullable<Reply<'GC_COMBAT_FRAME'>['frames']>[number][];
}

interface LeftTeam extends Team {
  heros: readonly (Member & { hp: number; hpMax: number })[];
}

/** `fight({ attackers: teamOf(player), defenders: { heros: neighbour.defence }, seed: 7, type: 2 }).isWon` */
export function fight(order: Order): Fight {
  const { attackers, defenders, mapId = 1 } = order;
  const seed = { at: order.seed };
  const random = () => draw(seed);
  const own = fightersOf(attackers, 0, random);
  const others = fightersOf(defenders, 6, random);
  const fighters = [...own, ...others];
  const beasts = [...beastOf(attackers, 13, own), ...beastOf(defenders, 14, others)];
  const begin = beginOf(fighters, beasts, mapId);
  const battle = new Battle(fighters, beasts, random);
  battle.run();
  return {
    order,
    isWon: battle.stands(1) && !battle.stands(-1),
    rounds: battle.record.round,
    stats: [...fighters.map(statOf), ...beasts.map(beastStatOf)],
    left: { attackers: leftOf(attackers, own), defenders: leftOf(defenders, others) },
    begin,
    frames: battle.record.frames,
  };
}

/** How much life is left in a team. */
const lifeIn = ({ heros }: LeftTeam) => heros.reduce((sum, { hp, hpMax }) => sum + hp / hpMax, 0);

/** Most of several fights, or the only one. If both sides have won as many, those have won who are less worn out. */
export function isWonBy(fights: readonly Fight[]): boolean {
  const lead = fights.reduce((sum, { isWon }) => sum + (isWon ? 1 : -1), 0);
  if (lead) return lead > 0;
  return fights.reduce((sum, { left }) => sum + lifeIn(left.attackers) - lifeIn(left.defenders), 0) > 0;
}

function beginOf(fighters: readonly Fighter[], beasts: readonly Beast[], mapId: number): Reply<'GC_COMBAT_BEGIN'> {
  const carried = [...new Set(fighters.flatMap(({ weapon }) => weapon ?? []))];
  const skills = [
    ...fighters.flatMap(({ plain, great }) => [plain, great]),
    ...beasts.map(({ skill }) => skill),
    ...carried.map(weaponSkill),
  ];
  const camps = (side: 1 | -1) => fighters.filter((one) => sideOf(one) === side).map(({ camp }) => camp);
  return {
    units: fighters.map(unitOf),
    pets: beasts.map(({ pos, body }) => ({ pos, body, head: body, size: 5000 })),
    mapId,
    skills: [...new Map(skills.map(({ id, look }) => [id, look])).values()],
    cmds: allCommands,
    buffers: Object.values(buffs).map(({ id, look }) => ({ bufferID: id, ...look })),
    ownAttrs: bonusOf(camps(1)),
    targetAttrs: bonusOf(camps(-1)),
    shenbings: carried.map(({ id, name, body }) => ({ shenBingID: id, name, body, head: id, rare: 5 })),
  };
}

const unitOf = (fighter: Fighter): Given<CombatUnitInfo> => {
  const { pos, hero, star, lv, hpMax, hp: hpNow, mp: mpNow, isBoss, weapon } = fighter;
  const { body: heroID, name, camp } = hero;
  return {
    pos,
    heroID,
    icon: heroID,
    body: fighter.body,
    name,
    camp,
    star,
    lv,
    hpMax,
    hpNow,
    mpNow,
    mpMax: FULL,
    width: 150,
    height: 165,
    size: 5000,
    isBoss: Number(isBoss),
    shenBing: weapon ? [{ shenBingID: weapon.id, lv, star: 1 }] : [],
  };
};

const statOf = ({ pos, hero, body, lv, star, hp, done }: Fighter): Given<CombatStatInfo> => ({
  pos,
  hurt: done.hurt,
  hp: done.healed,
  beHurt: done.suffered,
  bout: done.turns,
  isDie: Number(hp <= 0),
  heroID: hero.body,
  head: hero.body,
  body,
  name: hero.name,
  camp: hero.camp,
  lv,
  star,
});

const beastStatOf = ({ pos, body, done }: Beast): Given<CombatStatInfo> => ({
  pos,
  hurt: done.hurt,
  bout: done.turns,
  head: body,
  body: String(body),
  name: '神仙',
});

const leftOf = (team: Team, fighters: readonly Fighter[]): LeftTeam => ({
  ...team,
  heros: team.heros.map((member) => {
    const { hp = 0, hpMax = 0, mp } = fighters.find((fighter) => fighter.member === member) ?? member;
    return { ...member, hp, hpMax, mp };
  }),
});
