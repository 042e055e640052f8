// The rivers on which grain is brought home: who sails there, what has happened, and what floats around wrecks.
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { roleAt } from '../arena/people';
import { briefsIn } from '../fight/rivals';
import { total } from '../heroes/heroes';
import { answer, type Player, playersHere, reward, switches } from '../kit';
import { armiesAt } from '../people/armies';
import { crowdOf, serverOf } from '../people/crowd';
import { holds } from '../privileges/held';
import { flotsam, shipTypes } from './kinds';
import { log } from './log';
import { flow, hurry, isOwn, LANES, raid, Status, shipAt, shipsOf } from './rivers';
import { leftOf, maxOf, tellRivers, watch } from './tell';

/**
 * Ids of ships start at 1, so 0 is free to mean every wreck.
 */
const ALL = 0;

function salvage(player: Player, id: number) {
  const wrecks = shipsOf(player).filter((ship) => ship.status === Status.SUNK && (id === ALL || ship.id === id));
  if (!wrecks.length) {
    player.refuse('河上没有沉船');
    return;
  }
  // A salvaged ship keeps its place in the list until its arrival time, but a second request no
  // longer finds it. It still counts as robbed when it arrives, because arrive tests for anything
  // other than SAILS. It also no longer counts towards MOST_WRECKS.
  for (const ship of wrecks) ship.status = Status.SALVAGED;
  reward(player, total(wrecks.map(({ quality }) => flotsam(quality))));
  player.send.GC_CAOYUN_DALAO({ shipIds: wrecks.map((ship) => ship.id) });
}

/**
 * Ids follow the order of this list, and both entries show the same status, as they hang on one
 * privilege.
 */
const ownPrivileges = [
  ['漕运大师特权', '每日可多运输一次，随时扬帆。'],
  ['漕运幸运特权', '每次出航都可能触发幸运加成，奖励最多提升50%。'],
];

answer({
  CG_CAOYUN_QUERY(player) {
    player.send.GC_CAOYUN_SHIP_CONF({ ships: shipTypes(), maxShipCnt: LANES });
    tellRivers(player);
    watch(player);
  },
  CG_CAOYUN_DALAO: salvage,
  CG_CAOYUN_SHIP_DETAIL(player, id) {
    // Time has to catch up first: flow removes ships that have arrived, so that the lookup below
    // finds only those still on the river.
    flow(player);
    const ship = shipAt(player, id);
    if (!ship) {
      player.refuse('这艘船已经到达');
      return;
    }
    // Only the first hero carries the owner's rank, his place in the crowd counted from 1. For an
    // owner outside the crowd indexOf gives -1, which makes the rank 0.
    const { uuid, quality, status } = ship;
    player.send.GC_CAOYUN_SHIP_DETAIL({
      shipId: id,
      quality,
      owner: roleAt(player, uuid),
      svrName: serverOf(uuid),
      status,
      leftCnt: leftOf(player, 'raids'),
      maxCnt: maxOf(player, 'raids'),
      heros: armiesAt(player, uuid, Combat.GRAIN_SHIP_LINEUP)
        .flatMap(briefsIn)
        .map((hero, i) => ({ ...hero, rank: i ? 0 : 1 + crowdOf(0).indexOf(uuid) })),
    });
  },
  CG_CAOYUN_LOG(player) {
    const mine = log(player);
    // Opening the log is what marks its news as read.
    mine.hasNews = false;
    // An avenged entry keeps the name of the other player but sends an empty uuid. Entries that
    // involve nobody else send both empty.
    player.send.GC_CAOYUN_LOG({
      logs: mine.entries.map(({ type, time, quality, id, text, uuid = '', isAvenged }) => ({
        logTime: time,
        quality,
        logType: type,
        itemDesc: text,
        svrName: uuid && serverOf(uuid),
        name: uuid && roleAt(player, uuid).name,
        uuid: isAvenged ? '' : uuid,
        id,
      })),
    });
  },
  CG_CAOYUN_TEQUAN(player) {
    const status = Number(holds(player, Panel.GRAIN_PRIVILEGE));
    player.send.GC_CAOYUN_TEQUAN({
      privileges: ownPrivileges.map(([name, desc], i) => ({ id: i + 1, name, desc, status })),
    });
  },
});

switches('grain', {
  hurry: {
    about: 'All grain ships arrive within half a minute',
    run() {
      for (const player of playersHere()) {
        // hurry moves the departure times back instead of shortening the voyage: three ships
        // arrive 6, 14 and 22 seconds from now.
        hurry(player);
        tellRivers(player);
      }
    },
  },
  rob: {
    about: 'Somebody whom nobody can stop robs a grain ship of everybody',
    run() {
      for (const player of playersHere()) {
        // Takes the first of the player's own ships that still sails. Whoever has none is skipped,
        // but is still sent the rivers.
        const ship = shipsOf(player).find((one) => isOwn(player, one) && one.status === Status.SAILS);
        if (ship) raid(player, ship, crowdOf(0)[0], { force: 100 });
        tellRivers(player);
      }
    },
  },
});
