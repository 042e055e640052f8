// What the client is told of the rivers, and how often a day players may sail and rob.
import { Panel } from '../../src/data/Panel';
import type { CaoyunShipInfo } from '../../src/net/records';
import { after, day, type Given, type Player, seconds } from '../kit';
import { personAt } from '../people/neighbours';
import { holds } from '../privileges/held';
import { role } from '../role';
import { Blessing, isBlessed } from './blessings';
import { log } from './log';
import { arrivalOf, flow, rivers, robbed, type Ship, Status, shipsOf } from './rivers';

const TRIPS = 3;
const RAIDS = 5;

const used = day.state('grainUsed', () => ({ trips: 0, raids: 0 }));
const most = {
  trips: (player: Player) =>
    TRIPS + Number(isBlessed(player, Blessing.TRIP)) + Number(holds(player, Panel.GRAIN_PRIVILEGE)),
  raids: (player: Player) => RAIDS + 2 * Number(isBlessed(player, Blessing.RAIDS)),
};
type What = keyof typeof most;

export const maxOf = (player: Player, what: What) => most[what](player);
export const leftOf = (player: Player, what: What) => Math.max(0, maxOf(player, what) - used(player)[what]);
/** Counts one more, or says that there is none left. */
export function spend(player: Player, what: What) {
  const isThere = leftOf(player, what) > 0;
  if (isThere) used(player)[what]++;
  else player.refuse(what === 'trips' ? '今日运输次数已用完' : '今日拦截次数已用完');
  return isThere;
}

export const shipInfo = (player: Player, ship: Ship): Given<CaoyunShipInfo> => ({
  id: ship.id,
  quality: ship.quality,
  sailTime: Math.max(0, arrivalOf(ship) - seconds()),
  status: ship.status,
  pos: ship.pos,
  head: ship.uuid === player.account ? role(player).head : personAt(player, ship.uuid)?.role.head,
});

function sendInfo(player: Player) {
  const hasWrecks = shipsOf(player).some(({ status }) => status === Status.SUNK);
  player.send.GC_CAOYUN_INFO({
    leftCnt: leftOf(player, 'trips'),
    maxCnt: maxOf(player, 'trips'),
    leftLanjieCnt: leftOf(player, 'raids'),
    maxLanjieCnt: maxOf(player, 'raids'),
    beLanjieCnt: robbed(player).count,
    dots: (log(player).hasNews ? 2 : 0) + (hasWrecks ? 4 : 0),
  });
}

/** All rivers as they are now, the empty ones as well. */
export function tellRivers(player: Player) {
  flow(player);
  for (const river of rivers) {
    const ships = shipsOf(player).filter((ship) => ship.river === river);
    player.send.GC_CAOYUN_LIST({
      river,
      ships: ships.map((ship) => shipInfo(player, ship)),
      isFirst: Number(river === rivers[0]),
    });
  }
  sendInfo(player);
}

const PAUSE = 10_000;
const watching = new WeakSet<Player>();

/** Whoever has seen the rivers hears of all that changes there. */
export function watch(player: Player) {
  if (watching.has(player)) return;
  watching.add(player);
  const look = () => {
    if (!player.line) watching.delete(player);
    else {
      if (flow(player)) tellRivers(player);
      after(PAUSE, look);
    }
  };
  after(PAUSE, look);
}
