// The hall of the dungeons: a door for each of them.
import { Panel } from '../../src/data/Panel';
import type { RoleSystemId } from '../../src/data/RoleSystemId';
import { System } from '../../src/data/System';
import type { CopyDoorInfo, ItemInfo } from '../../src/net/records';
import { answer, day, type Given, kindsIn, type Player, role, week } from '../kit';
import { dotAt, opensAt, serverDay } from '../notices';
import { levelOf } from '../notices/openings';
import { cities, PALACE_ID, prizeOf } from '../worldwar/cities';
import { hasNewsOfWar } from '../worldwar/sieges';
import { war } from '../worldwar/week';
import { dailyLeft, dailyRewards } from './daily';
import { drillLeft, gainsOf } from './drill/march';
import { prisonRewards } from './prison';
import { isPrisonWaiting, prisonLeft } from './prison/run';
import { freeFights, weeklyRewards } from './weekly';

/** So many things a door has room for. */
const SHOWN = 3;
/**
 * The door's state tells only whether the day of the server has come; whether the player's own
 * level suffices is a separate matter.
 */
const OPEN = 1;
const CLOSED = 0;

/** Dungeons with a system of their own open with its level, and some on a later day of the server. */
function door(
  player: Player,
  id: number,
  system: RoleSystemId,
  rewards: readonly Given<ItemInfo>[],
  more: Given<CopyDoorInfo>,
): Given<CopyDoorInfo> {
  const { openLv, openSvrDay: openDay } = opensAt(player, system);
  const state = serverDay(player) < openDay ? CLOSED : OPEN;
  // A door may bring its own level, as the weekly one does, and that replaces the level of the
  // system. Doors without news, like the drill's, leave the dot out and get 0.
  const { isRed = 0, lv = openLv } = more;
  // Day and level must both be reached. With a level of 30 asked, a player of level 29 has no dot
  // even if the state is open.
  const isOpen = role(player).lv >= lv && state === OPEN;
  // The order of the fields counts: what the door brings is spread first, then lv and isRed are
  // set again. Were the spread last, a closed door could show its dot after all.
  return {
    id,
    bg: id,
    roleSystemID: system,
    openDay,
    state,
    showReward: rewards.slice(0, SHOWN),
    ...more,
    lv,
    // Nobody is called to a door that is still closed for him.
    isRed: isOpen ? isRed : 0,
  };
}

/**
 * Worked out once, as the first gate's gains are the same for every player.
 */
const drillRewards = kindsIn(gainsOf(1));
const warRewards = kindsIn(prizeOf(cities[PALACE_ID]));

/**
 * Made anew for each request, because the times left and the dots change. The ids are fixed
 * numbers and do not follow the order of the list.
 */
const doorsOf = (player: Player) => [
  door(player, 1, System.DUNGEONS, dailyRewards, {
    panelID: Panel.SILVER_DUNGEON,
    desc: '每日可战，银两、仙果、将魂取之不尽。',
    isRed: Number(dailyLeft(player).some((left) => left > 0)),
    startLefTime: day(player).left,
  }),
  door(player, 3, System.DUNGEONS, weeklyRewards, {
    panelID: Panel.WEEKLY_DUNGEON,
    desc: '七座星宫，七位魔将，一周一次的试炼。',
    lv: levelOf(Panel.WEEKLY_DUNGEON),
    isRed: Number(freeFights(player) > 0),
    startLefTime: week(player).left,
  }),
  door(player, 2, System.DRILL, drillRewards, {
    panelID: Panel.DRILL,
    desc: '十五道关卡，女神助战，一路斩过去。',
    startLefTime: drillLeft(player),
  }),
  door(player, 5, System.PRISON, prisonRewards, {
    panelID: Panel.PRISON,
    desc: '单人独骑，杀出重围。',
    isRed: Number(isPrisonWaiting(player)),
    startLefTime: prisonLeft(player),
  }),
  door(player, 4, System.WORLD_WAR, warRewards, {
    panelID: Panel.WORLD_WAR,
    desc: '全服并肩，共讨国贼。',
    isRed: Number(hasNewsOfWar(player)),
    startLefTime: war(player).left,
  }),
];

answer({ CG_COPY_LIST_QUERY: (player) => player.send.GC_COPY_LIST_QUERY({ doors: doorsOf(player) }) });

// Uses the same doors as the list, so the hall calls a player only when at least one door open to
// him has a dot.
dotAt(System.DUNGEONS, (player) => doorsOf(player).some(({ isRed }) => isRed));
