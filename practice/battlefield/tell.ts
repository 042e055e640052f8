import { Panel } from '../../src/data/Panel';
import type { BattlefieldMapInfo, BattlefieldPointInfo } from '../../src/net/records';
import { BATTLE_TOKEN } from '../items/money';
import { type Given, gives, itemInfo, type Player, playersHere, switches } from '../kit';
import { type Ground, grounds, isLeader, placeOf, wallOf, wayOfWall } from './maps';
import { hasReward, hasTreasure } from './rewards';
import {
  beatenOn,
  campaign,
  groundOf,
  MOST_TOKENS,
  nextOn,
  opensIn,
  progressOn,
  today,
  tokens,
  war,
  whenChanged,
} from './war';

const NO_LIMIT = -1;
const TO_RIGHT = 1;

/** How often somebody can still be swept today; -1 for no limit. */
export function sweepsLeft(player: Player, ground: Ground, id: number) {
  const { sweeps = 0 } = ground.enemies[id - 1] ?? {};
  if (sweeps === NO_LIMIT) return sweeps;
  return Math.max(0, sweeps - (today(player).swept[`${ground.id}.${id}`] ?? 0));
}
/** Only who was beaten before. */
export const canBeSwept = (player: Player, ground: Ground, id: number) =>
  id <= beatenOn(player, ground) && isLeader(ground, id);
/** 1 for soldiers, 2 for leaders. */
export const kindOf = (ground: Ground, id: number) => (isLeader(ground, id) ? 2 : 1);

function pointsOn(player: Player, ground: Ground): Given<BattlefieldPointInfo>[] {
  const start = ground.plan.places.get('S')!;
  return ground.enemies.map(({ name, body }, i) => {
    const id = i + 1;
    const place = placeOf(ground, id);
    const wall = wallOf(ground, id);
    // He looks to where the hero comes from.
    const from = i ? (wallOf(ground, i) ?? start) : start;
    const way = from.col - from.row >= place.col - place.row ? TO_RIGHT : -1;
    return {
      ...{ id, body, name, monsterType: kindOf(ground, id), posX: place.col, posY: place.row, way },
      ...(wall && { wallX: wall.col, wallY: wall.row, wallWay: wayOfWall(ground, wall) }),
      isCanSaodang: Number(canBeSwept(player, ground, id)),
      canSaodangCnt: sweepsLeft(player, ground, id),
    };
  });
}

const mapOf = (player: Player, ground: Ground): Given<BattlefieldMapInfo> => ({
  mapID: ground.id,
  mapBinID: ground.file,
  mapName: ground.name,
  openLeftTime: opensIn(player, ground),
  progress: progressOn(player, ground),
});

const SHOWN_AHEAD = 2;

export function tellField(player: Player, cloud = false) {
  const { phase, left } = war(player);
  const ground = groundOf(player);
  const place = grounds.indexOf(ground);
  const maps = grounds.map((one) => mapOf(player, one));
  const { col, row } = campaign(player).maps[ground.id];
  player.send.GC_GARDEN_BATTLE_QUERY({
    ...{ leftTime: phase === 'fights' ? left : 0, col, row, nextPointId: nextOn(player, ground), cloud: Number(cloud) },
    points: pointsOn(player, ground),
    map: maps[place],
    lastMaps: maps.slice(Math.max(0, place - 1), place),
    nextMaps: maps.slice(place + 1, place + 1 + SHOWN_AHEAD),
  });
}

export const tellPoints = (player: Player) =>
  player.send.GC_GARDEN_BATTLE_POINT_LIST({ points: pointsOn(player, groundOf(player)) });

export function tellTokens(player: Player) {
  const { count, next } = tokens(player);
  player.send.GC_GARDEN_BATTLE_ZCL_QUERY({
    item: itemInfo(BATTLE_TOKEN, count),
    maxCnt: MOST_TOKENS,
    leftTime: next,
  });
}

const Dot = { REWARDS: 1, TREASURY: 2 } as const;
export function tellDots(player: Player) {
  const rewards = hasReward(player) ? Dot.REWARDS : 0;
  player.send.GC_GARDEN_BATTLE_REWARD_RED({ dots: rewards + (hasTreasure(player) ? Dot.TREASURY : 0) });
}

whenChanged((player) => {
  tellDots(player);
  tellField(player);
});

switches('battlefield', {
  refill: {
    about: 'Everybody has all tokens of the battlefield again',
    run() {
      for (const player of playersHere()) {
        tokens.add(player, Math.max(0, MOST_TOKENS - tokens(player).count));
        tellTokens(player);
      }
    },
  },
});

gives(Panel.BATTLEFIELD, () => [BATTLE_TOKEN]);
