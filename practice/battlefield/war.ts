// How far a player has come on the battlefield, and the tokens that every fight costs.
import { WEEK } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { measureOf } from '../fight/measured';
import { day, type Player, regrowing, seasons, seconds, switches, take } from '../kit';
import { type Ground, grounds, placeOf } from './maps';

/** While the prizes are given out. */
const PAUSE = 600;

export const setting = switches('battlefield', {
  open: { about: 'All maps of the battlefield are open', value: false },
  token: { about: 'Seconds until a token of the battlefield is back', value: 600 },
});

/** Who hears that the event has begun or has ended. */
const listeners: ((player: Player) => void)[] = [];
export const whenChanged = (tell: (player: Player) => void) => {
  listeners.push(tell);
};
const tellAll = (player: Player) => {
  for (const tell of listeners) tell(player);
};

export const war = seasons('battlefield', {
  about: 'the battlefield',
  phases: [
    {
      phase: 'fights',
      lasts: WEEK - PAUSE,
      begins: tellAll,
    },
    { phase: 'rest', lasts: PAUSE, begins: tellAll },
  ],
});

/** Otherwise the player hears that it is over. */
export function isOn(player: Player) {
  const isRunning = war(player).phase === 'fights';
  if (!isRunning) player.refuse('活动已结束');
  return isRunning;
}

export interface Entry {
  ts: number;
  desc: string;
}

const startOf = (ground: Ground) => ground.plan.places.get('S')!;

export const campaign = war.state('battlefield', (player) => ({
  since: seconds(),
  /** What enemies are measured by. */
  measure: measureOf(player),
  mapId: grounds[0].id,
  /** Where the hero stands on each map, and how many he has beaten there. */
  maps: Object.fromEntries(grounds.map((ground) => [ground.id, { ...startOf(ground), beaten: 0 }])) as Record<
    number,
    { col: number; row: number; beaten: number }
  >,
  /** Tokens that were spent. */
  used: 0,
  points: 0,
  records: [] as Entry[],
}));

/** Leaders who were swept today, by their map and number. */
export const today = day.state('battlefieldSweeps', () => ({ swept: {} as Record<string, number>, bought: 0 }));

export const groundOf = (player: Player) => grounds.find(({ id }) => id === campaign(player).mapId)!;
export const beatenOn = (player: Player, { id }: Ground) => campaign(player).maps[id].beaten;
export const progressOn = (player: Player, ground: Ground) =>
  Math.floor((100 * beatenOn(player, ground)) / ground.enemies.length);
/** 0 when all are beaten. */
export const nextOn = (player: Player, ground: Ground) =>
  beatenOn(player, ground) < ground.enemies.length ? beatenOn(player, ground) + 1 : 0;

/** Seconds until a map opens. */
export const opensIn = (player: Player, { opensAfter }: Ground) =>
  setting.open ? 0 : Math.max(0, campaign(player).since + opensAfter - seconds());

/** Whether the hero stands beside an enemy, as far as the server knows. */
export function isBeside(player: Player, ground: Ground, id: number) {
  const { col, row } = campaign(player).maps[ground.id];
  const enemy = placeOf(ground, id);
  return Math.abs(col - enemy.col) < 2 && Math.abs(row - enemy.row) < 2;
}

const MOST_RECORDS = 40;
export function note(player: Player, desc: string) {
  const mine = campaign(player);
  mine.records = [{ ts: seconds(), desc }, ...mine.records].slice(0, MOST_RECORDS);
}

// Tokens

export const MOST_TOKENS = 30;
export const PRICE = 20;
export const PURCHASES = 20;
export const tokens = regrowing('battlefieldTokens', { most: MOST_TOKENS, each: () => setting.token });

export function spendToken(player: Player) {
  tokens.spend(player);
  campaign(player).used++;
}

export function buyTokens(player: Player, count: number) {
  const mine = today(player);
  if (count < 1 || mine.bought + count > PURCHASES) player.refuse('今日兑换次数已用完');
  else if (take(player, { [ItemConst.ITEM_ZUANSHI]: PRICE * count })) {
    mine.bought += count;
    tokens.add(player, count);
  }
}
