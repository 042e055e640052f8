// What the player is told of the land: everything when he comes, and after each deed what has changed.
import { BuildType } from '../../src/features/worldwar/buildings/kinds';
import { filled } from '../items/template';
import { type Player, regrowing, switches } from '../kit';
import { listOf } from '../role';
import { buffInfo, buffsOf } from './buffs';
import { cities, cityIds, LAIR_ID, prizeOf, spoilsOf } from './cities';
import { guardsOf } from './guards';
import { advance, doneAt, mapOf, stateAt } from './land';
import { hasSiegeReward } from './sieges';
import { canBow, war } from './week';

/**
 * Builds the messages about the land and remembers which state of each city was sent last.
 * `tellLand` sends everything and fills that memory; `tellChanges` compares with it and sends only
 * what differs. Victories of the player and of others take the same path: `won` advances the
 * siege, then `tellNews` sends changed states and the city's details.
 */
const MOST_FIGHTS = 10;
const WORLD_LEVEL = 62;

export const pace = switches('worldwar', {
  wait: { about: 'Seconds until one more fight can be fought', value: 1200 },
  might: { about: 'What a victory counts towards taking a city; they hold out for 500 and more', value: 60 },
});

/**
 * With the preset 1200 seconds, ten spent fights take 200 minutes to come back.
 */
export const fights = regrowing('worldWarFights', { most: MOST_FIGHTS, each: () => pace.wait });

/** What the client shows, to tell it of changes only. */
const shown = new WeakMap<Player, Map<number, number>>();

export function tellLand(player: Player) {
  shown.set(player, new Map(cityIds.map((id) => [id, stateAt(player, id)])));
  const { count, next } = fights(player);
  player.send.GC_WORLDWAR_QUERY({
    builds: cityIds.map((id) => mapOf(player, id)),
    info: {
      worldLv: WORLD_LEVEL,
      leftTime: war(player).left,
      cnt: count,
      cntMax: MOST_FIGHTS,
      cntTime: next,
      rewardRed: Number(hasSiegeReward(player)),
      mobaiRed: Number(canBow(player)),
      bufList: buffsOf(player).map((buff) => buffInfo(player, buff)),
      shuaguaiID: LAIR_ID,
    },
  });
}

/** The land as it looks now, where that is new. */
export function tellChanges(player: Player) {
  // Nothing is there until `tellLand` has run, and without it no update is sent.
  const before = shown.get(player);
  // All cities are checked, since one that falls can also open its neighbours.
  for (const id of cityIds) {
    const state = stateAt(player, id);
    if (!before || before.get(id) === state) continue;
    before.set(id, state);
    player.send.GC_WORLDWAR_BUILD_UPDATE({ build: mapOf(player, id) });
  }
}

export function tellFights(player: Player) {
  const { count: cnt, next: leftTime } = fights(player);
  player.send.GC_WORLDWAR_REFRESH_CNT({ cnt, leftTime });
}

/** Who may fight there; nothing if anybody may. */
export function limitsOf(id: number) {
  // An id without a city gives the empty text, too.
  const { limit } = cities[id] ?? {};
  return limit ? filled('至多上阵{1}名武将', limit) : '';
}

/**
 * The id must belong to a city. Bosses show what is left, other cities what is done: of 600 with
 * 180 done, a boss shows 420. A monster's camp is its id without the last five digits, 300123
 * giving 3.
 */
export function tellCity(player: Player, id: number) {
  const city = cities[id];
  const { heros, role } = guardsOf(player, id);
  const isLife = city.type === BuildType.BOSS || city.type === BuildType.FINALBOSS;
  const done = doneAt(player, id);
  player.send.GC_WORLDWAR_BUILD_COMMON({
    build: {
      buildType: city.type,
      id,
      name: city.name,
      icon: city.source,
      diff: city.ring,
      limitDesc: limitsOf(id),
      ownerRewards: listOf(prizeOf(city)),
      ownerBuffs: city.buff ? [buffInfo(player, city.buff)] : [],
      singleReward: listOf(spoilsOf(city)),
      monsters: heros.map(({ id = 0, lv, star }) => ({ id, icon: id, lv, star, camp: Math.floor(id / 100_000) })),
      zhandouli: role?.zhandouli,
      value1: isLife ? city.most - done : done,
      value2: city.most,
      state: stateAt(player, id),
    },
  });
}

/** Something has happened there. */
export function tellNews(player: Player, id: number) {
  tellChanges(player);
  tellCity(player, id);
}

/** Somebody has won there, and whoever looks sees it. */
export function won(player: Player, id: number, by: number, uuid = player.account) {
  // Advancing first lets the news show the new progress. `uuid` serves to name the conqueror in
  // the log.
  advance(player, id, by, uuid);
  tellNews(player, id);
}
