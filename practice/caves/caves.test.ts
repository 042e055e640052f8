import { beforeEach, describe, expect, test } from 'vitest';
import { Plan } from '../../art/isoMap/plan';
import { Combat } from '../../src/data/Combat';
import { type Heard, startServer } from '../../test/server';
import { campaign } from '../campaign/stages';
import { fight } from '../fight';
import { isFit } from '../fight/fighters';
import { setLineup } from '../fight/lineups';
import { Player } from '../frame/Player';
import { start } from '../frame/server';
import { newcomers } from '../role/newcomers';
import { lockOf } from './doors';
import { eat, learn, over, take } from './events';
import { idOf } from './objects';
import { armyOf, foesOf, gather, isFor, keepWounds, partyOf } from './party';
import { adventure, honours, nextEvent, present, type Strategy, stories } from './progress';
import type { Battle, Event, Story } from './story';
import { offerOf } from './strategies';

type Kind =
  'talk' | 'fight' | 'riddle' | 'wants' | 'finds' | 'meal' | 'nectar' | 'companions' | 'strategies' | 'chest' | 'trap';
const kindOf = (event: Event) => Object.keys(event)[0] as Kind;

/** Whom the player can reach, past all who stand in his way. */
function reachable(player: Player, { plan: text, start }: Story): string[] {
  const plan = new Plan(text);
  const { beings } = stories.find(({ id }) => id === adventure(player).copy)!;
  const there = present(player);
  const keyOf = (col: number, row: number) => `${col}/${row}`;
  const taken = there.flatMap((name) => {
    const { col, row } = plan.places.get(name)!;
    return beings[name].body ? [keyOf(col, row)] : [];
  });
  const { col, row } = plan.places.get(start)!;
  const open = [[col, row]];
  const seen = new Set([keyOf(col, row)]);
  for (let cell = open.pop(); cell; cell = open.pop()) {
    for (const [x, y] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ]) {
      const [nextCol, nextRow] = [cell[0] + x, cell[1] + y];
      const key = keyOf(nextCol, nextRow);
      if (seen.has(key)) continue;
      seen.add(key);
      if (plan.isOpen(nextCol, nextRow) && !taken.includes(key)) open.push([nextCol, nextRow]);
    }
  }
  return there.filter((name) => seen.has(keyOf(plan.places.get(name)!.col, plan.places.get(name)!.row)));
}

/** The six with the most life left, as players choose them. */
function chooseHeroes(player: Player) {
  const { party, companions } = adventure(player);
  const share = ({ hp, hpMax }: { hp: number; hpMax: number }) => hp / hpMax;
  const all = [
    ...companions.map((life, i) => ({ life, index: 0, helper: i + 1 })),
    ...Object.entries(party).map(([index, life]) => ({ life, index: Number(index), helper: 0 })),
  ].filter(({ life }) => life.hp > 0);
  const best = all.sort((a, b) => share(b.life) - share(a.life)).slice(0, 6);
  const places = Array.from({ length: 6 }, (_, i) => best[i]);
  const written = (what: 'index' | 'helper') => places.map((one) => one?.[what] ?? 0).join('|');
  setLineup(player, Combat.CAVE_MONSTER, written('index'), written('helper'));
}

/** Whether the player's heroes have won. */
function fought(player: Player, name: string, event: Battle) {
  chooseHeroes(player);
  const attackers = armyOf(player);
  if (!attackers.heros.some(isFit)) return false;
  const seed = player.seed();
  const defenders = foesOf(player, name, event);
  const result = fight({ attackers, defenders, seed, type: Combat.CAVE_MONSTER });
  keepWounds(player, result);
  return result.isWon;
}

const HELP: readonly Kind[] = ['riddle', 'meal', 'nectar', 'companions', 'strategies'];

/** Who takes all the help there is; who only fights, but everybody; and who only wants to get to the end. */
type Way = 'helped' | 'fighting' | 'rushing';

/** Plays until the campaign is won or nobody is left. */
function play(story: Story, account: string, way: Way) {
  const { places } = new Plan(story.plan);
  const end = places.get(story.last)!;
  const far = (name: string) => {
    const { col, row } = places.get(name)!;
    return Math.abs(col - end.col) + Math.abs(row - end.row);
  };
  const player = new Player(account, {}, () => {});
  adventure(player).copy = story.id;
  gather(player);
  const refused = new Set<string>();
  const isHurt = (least: number) => Object.values(adventure(player).party).some(({ hp, hpMax }) => hp < hpMax * least);
  for (let turn = 0; turn < 400; turn++) {
    if ((adventure(player).steps[story.last] ?? 0) >= story.beings[story.last].events!.length) return true;
    const choices = reachable(player, story).flatMap((name) => {
      const event = nextEvent(player, name);
      return event && !refused.has(name) ? [{ name, event, kind: kindOf(event) }] : [];
    });
    const strengthOf = (event: Event) => ('fight' in event ? event.strength : 0);
    const rests = choices.filter(({ kind }) => kind === 'meal' || kind === 'nectar');
    const others = choices
      .filter((choice) => !rests.includes(choice))
      .sort((a, b) => (way === 'rushing' ? far(a.name) - far(b.name) : strengthOf(a.event) - strengthOf(b.event)));
    // Before the general everybody rests, and otherwise only when somebody needs it.
    const isLast = others[0]?.name === story.last;
    const next = (isHurt(isLast ? 0.9 : 0.4) && rests[0]) || others[0] || rests[0];
    if (!next) return false;
    const { name, event, kind } = next;
    if (way !== 'helped' && HELP.includes(kind)) refused.add(name);
    else if ('fight' in event) {
      if (fought(player, name, event)) over(player, name);
      else if (!rests.length && !Object.values(adventure(player).party).some(({ hp }) => hp > 0)) return false;
    } else if (kind === 'meal' || kind === 'nectar') eat(player, name);
    else if ('companions' in event) take(player, name, 1);
    else if ('strategies' in event) {
      const worth = (one: Strategy) => one.power * partyOf(player).filter(({ id = 0 }) => isFor(one, id)).length;
      const [best] = offerOf(player, event.strategies).sort((a, b) => worth(b) - worth(a));
      adventure(player).offer = [best];
      learn(player, name, best.bufferID!);
    } else over(player, name);
  }
  return false;
}

beforeEach(() => {
  const failed = (error: unknown) => {
    throw error;
  };
  start({ address: '', saved: new Map(), now: () => 0, after() {}, failed });
});

describe.each(stories.map((story) => [story.name, story] as const))('%s', (_, story) => {
  const players = Array.from({ length: 4 }, (_, i) => `player ${i}`);

  test('is won by whoever takes help, and by nobody who only fights', () => {
    const won = (way: Way) => players.filter((one) => play(story, one, way)).length;
    expect([won('helped'), won('fighting'), won('rushing')]).toEqual([players.length, 0, 0]);
  });

  test('nobody gets stuck, in whatever order he meets everybody', () => {
    for (let round = 0; round < 40; round++) {
      const player = new Player(`wanderer ${round}`, {}, () => {});
      const mine = adventure(player);
      mine.copy = story.id;
      const meetSomebody = () => {
        const choices = reachable(player, story).flatMap((name) => {
          const event = nextEvent(player, name);
          return event && !('wants' in event && !mine.things[event.wants.id]) ? [{ name, event }] : [];
        });
        if (!choices.length) return false;
        const { name, event } = player.oneOf(choices)!;
        if ('finds' in event) mine.things[event.finds.id] = 1;
        mine.steps[name] = (mine.steps[name] ?? 0) + 1;
        return true;
      };
      while (meetSomebody());
      const left = present(player).filter((name) => nextEvent(player, name));
      expect([mine.steps[story.last], left]).toEqual([story.beings[story.last].events!.length, []]);
    }
  });
});

test('newcomers win their way into one campaign after another', () => {
  const openTo = (player: Player, stage: number) => {
    campaign(player).stage = stage;
    return stories.filter(({ id }) => !lockOf(player, id)).length;
  };
  newcomers.rich = false;
  const newcomer = new Player('newcomer', {}, () => {});
  expect([15, 16, 46, 136].map((stage) => openTo(newcomer, stage))).toEqual([0, 1, 2, 3]);
  newcomers.rich = true;
  expect(openTo(new Player('rich', {}, () => {}), 1)).toBe(3);
});

/** In the first campaign, whose opening is about to begin. */
function inValley() {
  const server = startServer();
  server.ask('CG_CAVE_COPY_ENTER', 1);
  const touch = (name: string) => server.ask('CG_CAVE_OBJ_TOUCH', idOf(name), 1, 1, 1);
  /** What is shown is seen to its end. */
  const see = ({ GC_CAVE_CAMERA_SET: look, GC_CAVE_TALK_LIST: talk, GC_CAVE_EFFECT_PLAY: effect }: Heard) => {
    if (talk) return server.ask('CG_CAVE_TALK_FINISH', talk.talkId);
    return look
      ? server.ask('CG_CAVE_CAMERA_SET_OK', look.cameraId)
      : server.ask('CG_CAVE_EFFECT_PLAY_OK', effect!.effectId);
  };
  return { server, touch, see };
}

test('a talk that was cut off is told again, and whoever is met while something is seen has his turn after it', () => {
  const { server, touch, see } = inValley();
  let seen = see(server.ask('CG_CAVE_ENTER_OK', 1001));
  const { talks } = seen.GC_CAVE_TALK_LIST!;
  seen = server.ask('CG_CAVE_ENTER_OK', 1001);
  expect(seen.GC_CAVE_TALK_LIST?.talks).toEqual(talks);
  while (seen.GC_CAVE_TALK_LIST || seen.GC_CAVE_CAMERA_SET) seen = see(seen);

  const trap = touch('M');
  expect(touch('E')).toEqual({});
  expect(see(see(trap)).GC_CAVE_TALK_LIST?.talks[0].name).toBe('老学究');
});

test('a campaign that is won is in no way of another, and begins anew after its last chest', () => {
  const { server } = inValley();
  const { player } = server;
  const [story] = stories;
  server.ask('CG_CAVE_ENTER_OK', 1001);
  const list = () => {
    const { nowCopyId, copies } = server.ask('CG_CAVE_COPY_LIST').GC_CAVE_COPY_LIST!;
    return [nowCopyId, copies[0].state];
  };
  expect(list()).toEqual([1, 1]);
  expect(server.ask('CG_CAVE_COPY_ENTER', 2).GC_CAVE_COPY_RESET_TIP).toBeDefined();
  adventure(player).steps[story.last] = story.beings[story.last].events!.length - 1;
  over(player, story.last);
  expect(list()).toEqual([0, 2]);
  // Somebody has missed a chest.
  server.ask('CG_CAVE_COPY_ENTER', 1);
  expect(adventure(player).steps[story.last]).toBeGreaterThan(0);
  honours(player).opened = Object.keys(story.beings).map((name) => `1/${name}`);
  server.ask('CG_CAVE_COPY_ENTER', 1);
  expect(adventure(player).steps).toEqual({});
});
