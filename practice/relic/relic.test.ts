import { beforeEach, expect, test } from 'vitest';
import { heroes } from '../../art/people';
import { DAY } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { RelicCell, relicPlaces } from '../../src/data/RelicCell';
import { beginBattle } from '../fight/kinds';
import { type Player, playerOf, start } from '../frame';
import { answerTo } from '../frame/answer';
import { guildOf } from '../guild/guild';
import { join } from '../guild/membership';
import { addHero, heroBag } from '../heroes';
import { day } from '../kit';
import { role } from '../role';
import { Filled } from './conditions';
import type { Cell } from './floors';
import { goIn, guardsFor, heroesIn, run, shownWith } from './run';
import { wishAt } from './statues';

/** Ten in the morning, wherever that is. */
let now = new Date(2024, 4, 15, 10).getTime();
const later: (() => void)[] = [];

beforeEach(() =>
  start({
    address: 'ws://here/',
    saved: new Map(),
    now: () => now,
    after: (_, run) => later.push(run),
    failed(error) {
      throw error;
    },
  }),
);

const ask = (player: Player, name: string, ...fields: unknown[]) => {
  answerTo(name)!(player, ...(fields as never[]));
  for (const run of later.splice(0)) run();
};

type Script = (player: Player) => boolean;
const { BRIGHT, STAMINA, ITEM, HEALING, MONSTER, STATUE, CHEST, OPEN_DOOR, KEY, WEAK_GUARDS, HERO_STATUE } = RelicCell;
const turn = (player: Player, { id }: Cell) => ask(player, 'CG_UNION_TERR_RELIC_TURN', id);
const fight = (player: Player, { id }: Cell) => beginBattle(player, Combat.RELIC_TREASURE, String(id), true);
const near = (player: Player, ...kinds: RelicCell[]) =>
  run(player).cells.find(({ status, isFar }) => kinds.includes(status) && !isFar);

/** Others lend what the statue wants to see. */
function showHeroes(player: Player, { id }: Cell) {
  for (const slot of [1, 2, 3]) ask(player, 'CG_UNION_TERR_RELIC_HELP', 2, id, slot);
  ask(player, 'CG_UNION_TERR_RELIC_SJ_CONFIRM', id);
}

/** Turns whatever comes next, and fights whoever is there. */
const careless: Script = (player) => {
  const next = near(
    player,
    STAMINA,
    ITEM,
    HEALING,
    CHEST,
    KEY,
    BRIGHT,
    WEAK_GUARDS,
    MONSTER,
    STATUE,
    HERO_STATUE,
    OPEN_DOOR,
  );
  if (!next || (next.status === BRIGHT && !run(player).stamina)) return false;
  if (next.status === MONSTER || next.status === STATUE) fight(player, next);
  else if (next.status === HERO_STATUE) showHeroes(player, next);
  else turn(player, next);
  return heroesIn(player).some(({ hp }) => hp);
};

const far = (a: Cell, b: Cell) => {
  const [[x, y], [toX, toY]] = [relicPlaces[a.id - 1], relicPlaces[b.id - 1]];
  return Math.abs(x - toX) + Math.abs(y - toY) / 2;
};

/** Goes where it has to, keeps healing for when it helps, and lets others help. */
const sensible: Script = (player) => {
  const { cells, stamina } = run(player);
  const life = heroesIn(player).reduce((sum, { hp = 0, hpMax = 1 }) => sum + hp / hpMax, 0) / 6;
  const ready = near(player, STAMINA, ITEM, CHEST, KEY) ?? (life < 0.7 ? near(player, HEALING) : undefined);
  const door = near(player, OPEN_DOOR);
  const statue = near(player, STATUE, HERO_STATUE);
  if (ready) turn(player, ready);
  else if (door) turn(player, door);
  else if (statue?.status === STATUE) {
    ask(player, 'CG_UNION_TERR_RELIC_HELP', 1, statue.id, 0);
    ask(player, 'CG_UNION_TERR_RELIC_HELP', 1, statue.id, 0);
    fight(player, statue);
  } else if (statue) showHeroes(player, statue);
  else {
    const goal = cells.find(({ status }) => status === STATUE || status === HERO_STATUE)!;
    const ways = cells
      .filter(({ status }) => status === BRIGHT || status === MONSTER || status === WEAK_GUARDS)
      .filter(({ status }) => status !== BRIGHT || stamina)
      .toSorted((a, b) => far(a, goal) + Number(a.status === MONSTER) - far(b, goal) - Number(b.status === MONSTER));
    const [way] = ways;
    if (!way) return false;
    if (way.status !== MONSTER) turn(player, way);
    else {
      const { uuid } = guildOf(player).members.find((one) => !run(player).called.includes(one.uuid))!;
      beginBattle(player, Combat.RELIC_HELP, `${uuid}|${way.id}`, true);
    }
  }
  return heroesIn(player).some(({ hp }) => hp);
};

function explore(player: Player, script: Script) {
  goIn(player, heroBag(player).lineup);
  for (let i = 0; i < 200 && !run(player).isDone && script(player); i++);
  return run(player).isDone;
}

test('whoever chooses sensibly clears three floors on most days, and whoever does not on hardly any', () => {
  const cleared = [careless, sensible].map((script, i) => {
    const player = playerOf(`player${i}`);
    join(player, 'guild2');
    let days = 0;
    for (let day = 0; day < 100; day++) {
      now += 1000 * DAY;
      if (explore(player, script)) days++;
    }
    return days;
  });
  expect(cleared[0]).toBeLessThan(10);
  expect(cleared[1]).toBeGreaterThan(90);
});

test('members who really play help with what waits for the other one, as often as it is asked for', () => {
  const [me, you] = ['me', 'you'].map(playerOf);
  for (const one of [me, you]) {
    role(one);
    join(one, 'guild2');
  }
  goIn(me, heroBag(me).lineup);
  const [first, second] = run(me).cells;
  Object.assign(first, { status: HERO_STATUE, isFar: false });
  Object.assign(second, { status: STATUE, isFar: false, team: guardsFor(heroBag(me).owned, 1, 3, 0.1) });
  const lent = heroes.findLast(({ job }) => job === wishAt(me, 3)?.camp)!.body;
  addHero(you, lent, 9);
  ask(you, 'CG_UNION_TERR_RELIC_HELP_SJ_SUBMIT', 'me', first.id, 3, heroBag(you).owned.at(-1)!.index);
  expect(wishAt(me, 3)).toMatchObject({ status: Filled.HELP, id: lent });

  ask(you, 'CG_UNION_TERR_RELIC_HELP_QUERY', 'me', second.id);
  const [{ hp: before }] = second.team!.map(shownWith);
  day.hurry(you);
  beginBattle(you, Combat.RELIC_MONSTER, `me|${second.id}|1`, true);
  expect(second.team!.map(shownWith)[0].hp).toBeLessThan(before);
});
