// Players send their ships down the river, the best of them with soldiers of a friend aboard.
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { DRAGON } from '../../src/features/grain/kinds';
import { isChosen } from '../fight/lineups';
import { briefsIn } from '../fight/rivals';
import { friendsOf } from '../friends';
import { answer, day, inPieces, type Player, state, take } from '../kit';
import { armiesAt } from '../people/armies';
import { OWN_SERVER } from '../people/guilds';
import { personAt } from '../people/neighbours';
import { holds } from '../privileges/held';
import { kindOf } from './kinds';
import { LogType, record } from './log';
import { emptiest, hasRoom, raidTime, setOut, shipsOf } from './rivers';
import { leftOf, maxOf, shipInfo, spend } from './tell';

const LUCKY = 0.5;
/**
 * The percentage waits here from the draw until a ship takes it along. isDrawn guards against a
 * second draw, and isNew marks luck that the player has not been told about yet.
 */
const luck = state('grainLuck', () => ({ percent: 0, isNew: false, isDrawn: false }));

/** Whoever has the privilege may be lucky, once for each ship. */
function drawLuck(player: Player) {
  const mine = luck(player);
  // Asking again must not roll again, so an unlucky draw counts as drawn too. Without trips or the
  // privilege nothing is marked, and the draw stays open for later.
  if (mine.isDrawn || !leftOf(player, 'trips') || !holds(player, Panel.GRAIN_PRIVILEGE)) return;
  mine.isDrawn = true;
  mine.isNew = player.random() < LUCKY;
  // A roll of 0.5 gives 10 * (1 + 2), so 30 percent; the steps run from 10 to 50.
  mine.percent = mine.isNew ? 10 * (1 + Math.floor(5 * player.random())) : 0;
}

function sendTrips(player: Player) {
  drawLuck(player);
  const mine = luck(player);
  const [left, most] = [leftOf(player, 'trips'), maxOf(player, 'trips')];
  player.send.GC_CAOYUN_YUNSHU_QUERY({
    leftCnt: left,
    maxCnt: most,
    luck: mine.percent,
    isLucky: Number(mine.isNew),
    leftTime: left < most ? day(player).left : 0,
  });
  // Cleared only after the message has read it, so that each stroke of luck is announced once.
  mine.isNew = false;
}

/** A friend with a ship of his own on the river has no soldiers to spare. */
const isBusy = (player: Player, uuid: string) =>
  shipsOf(player).some((ship) => ship.uuid === uuid || ship.helper === uuid);

function send(player: Player, helper: string, quality: number) {
  const type = kindOf(quality);
  if (!type) return;
  if (!isChosen(player, Combat.GRAIN_SHIP_LINEUP)) {
    player.refuse('先选好谁来护船，再扬帆启航');
    player.send.GC_CAOYUN_SET_TEAM();
    return;
  }
  const isFriend = friendsOf(player).friends.some(({ uuid }) => uuid === helper);
  // An empty helper means that the ship sails without one and skips these conditions. Otherwise it
  // takes the best kind of ship and a friend who is not busy.
  if (helper && (quality !== DRAGON || !isFriend || isBusy(player, helper))) {
    player.refuse('好友无法助阵');
    return;
  }
  if (!leftOf(player, 'trips')) {
    spend(player, 'trips');
    return;
  }
  // If even the river with most free lanes is full, all of them are, so one check is enough.
  const river = emptiest(player);
  if (!hasRoom(player, river)) {
    player.refuse('河道已满，请稍后再来');
    return;
  }
  // The goods go first, so that no trip is spent on a ship that the player cannot afford. The
  // check of leftOf above has to stay ahead of this, or goods would be taken with no trip left.
  if (!take(player, type.cost) || !spend(player, 'trips')) return;
  const mine = luck(player);
  // setOut returns undefined only when the river has no free lane, which hasRoom has ruled out
  // above.
  const ship = setOut(player, river, {
    quality,
    uuid: player.account,
    helper,
    luck: mine.percent,
    raidAt: raidTime(player, quality),
  })!;
  // The luck has gone with this ship, and the next query for trips may draw again.
  Object.assign(mine, { percent: 0, isDrawn: false });
  record(player, { type: LogType.ESCORTED, time: ship.since, quality, id: ship.id });
  player.send.GC_CAOYUN_YUNSHU_DO();
  player.send.GC_CAOYUN_ADD_SHIP({ river, ship: shipInfo(player, ship), leftCnt: leftOf(player, 'trips') });
}

const BUSY = 2;
/** In one message. */
const FRIENDS = 10;

answer({
  CG_CAOYUN_YUNSHU_QUERY: sendTrips,
  CG_CAOYUN_YUNSHU_DO: send,
  CG_CAOYUN_FRIEND_QUERY(player) {
    // Friends without a role or without an army for escorting ships are left out of the list.
    const friends = friendsOf(player).friends.flatMap(({ uuid }) => {
      const roleBase = personAt(player, uuid)?.role;
      const [army] = armiesAt(player, uuid, Combat.GRAIN_SHIP_LINEUP);
      return roleBase && army ? [{ roleBase, heros: briefsIn(army), status: isBusy(player, uuid) ? BUSY : 1 }] : [];
    });
    inPieces(
      friends,
      (piece, _, isEnd) => player.send.GC_CAOYUN_FRIEND_QUERY({ friends: piece, isEnd, svrName: OWN_SERVER }),
      FRIENDS,
    );
  },
});
