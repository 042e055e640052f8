// War ships: every lord owns some, and lords take them from each other.
import { HOUR, MINUTE } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { HeroBriefInfo } from '../../src/net/records';
import { roleAt } from '../arena/people';
import type { Team } from '../fight';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { draw, seedOf } from '../frame/random';
import { guildAt } from '../guild/guild';
import { total } from '../heroes/heroes';
import { filled } from '../items/template';
import {
  answer,
  drop,
  foretold,
  type Given,
  type Goods,
  give,
  type Loot,
  meanwhile,
  type Player,
  playersHere,
  reward,
  role,
  seconds,
  state,
  switches,
} from '../kit';
import { sendGift } from '../mail';
import { armiesAt } from '../people/armies';
import { crowdOf } from '../people/crowd';
import { personAt } from '../people/neighbours';
import { listOf } from '../role';
import { spendOrders } from './orders';
import { estate } from './state';
import { sendEstate } from './tell';

const { ITEM_GOLD, ITEM_HONGNI, ITEM_YINGHUN } = ItemConst;

/** The level of the office at which each ship is launched, and each berth for a captured one. */
const opensAt = [1, 4, 8];
export const shipsAt = (lv: number) => opensAt.filter((needed) => needed <= lv).length;

/** What a ship has loaded after such a time is worth a way. */
const RIPE = 2 * HOUR;
const FIRST_LOAD = 10 * MINUTE;
/** Until whoever has lost a ship gets it back. */
const KEPT = 8 * HOUR;
/** Until anybody may attack a ship again. */
const SAFE = 10 * MINUTE;
const RAIDS = 14 * HOUR;
const SEARCHES = 30;
const FOUND = 5;
const NEAR = 24;

interface Captured {
  uuid: string;
  index: number;
  since: number;
  taken: number;
}
const fleet = state('fiefShips', () => ({
  /** Since when each ship gathers what is aboard, and who has captured it. */
  own: opensAt.map(() => ({ since: seconds() - RIPE, holder: '', taken: 0 })),
  captured: {} as Record<number, Captured>,
  found: [] as string[],
  searchAt: 0,
}));
type Own = ReturnType<typeof fleet>['own'][number];

/** For whoever beats the crew of a ship. */
const ofCrew = (player: Player): Loot => ({
  sure: { [ITEM_GOLD]: 400 * role(player).lv, [ITEM_HONGNI]: 8 },
  lucky: { [ITEM_YINGHUN]: 200 },
});

/** From 0 to 1, always the same for the same ship. */
const chanceOf = (uuid: string, index: number, what: string) => draw(seedOf(`${uuid}/${index}/${what}`));
const someone = (chance: number) => crowdOf(0)[Math.floor(chance * crowdOf(0).length)];

/** Somebody about as strong as the player has taken one of his ships. */
function raid(player: Player, at = seconds()) {
  const free = fleet(player).own.find(({ holder }, i) => !holder && i < shipsAt(estate(player).lv));
  if (!free) return;
  const near = crowdOf(0).filter((uuid) => (personAt(player, uuid)?.role.lv ?? 0) <= role(player).lv);
  free.holder = near[Math.floor(player.random() * Math.min(near.length, 12))] ?? crowdOf(0).at(-1)!;
  free.taken = at;
}

/** With all that was aboard when it was captured. */
const comeHome = (ship: Own, at = seconds()) =>
  Object.assign(ship, { holder: '', since: ship.since + at - ship.taken });

function returnKept(player: Player, at: number) {
  for (const ship of fleet(player).own) if (ship.holder && ship.taken + KEPT <= at) comeHome(ship, ship.taken + KEPT);
}

/** Nobody loses a second ship before the first one is back. */
const raids = meanwhile('fiefRaids', {
  every: RAIDS,
  happens(player, at) {
    returnKept(player, at);
    if (fleet(player).own.every(({ holder }) => !holder)) raid(player, at);
  },
});

/** What has happened meanwhile. */
function fleetOf(player: Player) {
  raids(player);
  returnKept(player, seconds());
  const mine = fleet(player);
  for (const [slot, ship] of Object.entries(mine.captured)) {
    if (ship.taken + KEPT > seconds()) continue;
    delete mine.captured[Number(slot)];
    const goods = gatheredIn(player, ship, FIRST_LOAD, ship.taken + KEPT);
    if (goods) sendGift(player, '战舫货物', '您占领的战舫已经回到主人手中，这是船上尚未卸下的货物。', goods);
  }
  return mine;
}

const capturedBy = (player: Player, uuid: string, index: number) =>
  Object.values(fleetOf(player).captured).find((ship) => ship.uuid === uuid && ship.index === index);

/** Who has a ship that is not his: nobody for those in the hands of their owners. */
function holderOf(player: Player, uuid: string, index: number) {
  if (uuid === player.account) return fleetOf(player).own[index - 1]?.holder ?? '';
  if (capturedBy(player, uuid, index)) return player.account;
  return chanceOf(uuid, index, 'held') < 0.3 ? someone(chanceOf(uuid, index, 'holder')) : '';
}
/** Seconds until it can be attacked. */
function safeFor(player: Player, uuid: string, index: number) {
  const mine = capturedBy(player, uuid, index);
  if (mine) return Math.max(0, mine.taken + SAFE - seconds());
  const isSafe = uuid !== player.account && chanceOf(uuid, index, 'safe') < 0.15;
  return isSafe ? SAFE - (seconds() % SAFE) : 0;
}

const NO_BANNER = -1;
const flagOf = (player: Player, uuid: string) => {
  const { name = '', flag = NO_BANNER } = guildAt(player, uuid) ?? {};
  return { name, banner: flag };
};
export const shipsOf = (player: Player, uuid: string) =>
  uuid === player.account ? shipsAt(estate(player).lv) : 1 + Math.floor(2.99 * chanceOf(uuid, 0, 'ships'));

/** Who fights for a ship. */
const crewOf = (player: Player, uuid: string, index: number): Team | undefined =>
  armiesAt(player, holderOf(player, uuid, index) || uuid, Combat.DEFENCE)[0];

/** Ships grow with the office: each level has room for a tenth more. */
function load(player: Player, hours: number): Goods {
  const full = (hours * (9 + estate(player).lv)) / 10;
  return { [ITEM_GOLD]: Math.round(300 * role(player).lv * full), [ITEM_HONGNI]: Math.max(1, Math.round(3 * full)) };
}

/** All that has come together by then, if it is worth a way. */
function gatheredIn(player: Player, { since }: { since: number }, least: number, at = seconds()) {
  const time = at - since;
  return time < least ? undefined : load(player, Math.min(time, KEPT) / HOUR);
}

function sendShips(player: Player) {
  const { own, captured } = fleetOf(player);
  const { lv } = estate(player);
  const needLvAt = (i: number) => (opensAt[i] > lv ? opensAt[i] : 0);
  player.send.GC_GARDEN_TREASURE_QUERY({
    ownShips: own.map(({ since, holder }, i) => ({
      index: i + 1,
      state: Number(!!holder),
      attackTime: holder ? 0 : Math.max(0, since + RIPE - seconds()),
      needLv: needLvAt(i),
    })),
    capturedShips: opensAt.map((_, i) => {
      const ship = captured[i + 1];
      if (!ship) return { index: i + 1, needLv: needLvAt(i) };
      return {
        index: i + 1,
        state: 1,
        attackTime: ship.taken + KEPT - seconds(),
        enemyUuid: ship.uuid,
        enemyIndex: ship.index,
        surTime: seconds() - ship.since,
      };
    }),
  });
}

const sendFound = (player: Player) => {
  const { found, searchAt } = fleet(player);
  player.send.GC_GARDEN_TREASURE_TARGET_QUERY({
    roles: found.map((uuid) => roleAt(player, uuid)),
    leftTime: Math.max(0, searchAt - seconds()),
  });
};

/** Both sides of a ship unload what has been gathered since somebody last did. */
function unload(player: Player, side: number, slot: number): Goods | undefined {
  const { own, captured } = fleetOf(player);
  const ship = side === 1 ? own[slot - 1] : captured[slot];
  if (!ship || ('holder' in ship && ship.holder)) return undefined;
  const goods = gatheredIn(player, ship, side === 1 ? RIPE : FIRST_LOAD);
  if (goods) ship.since = seconds();
  return goods;
}

/** It lies in the player's berth from now on, with some of its load. */
export function capture(player: Player, slot: number, uuid: string, index: number) {
  fleetOf(player).captured[slot] = { uuid, index, since: seconds() - FIRST_LOAD, taken: seconds() };
  sendShips(player);
}

battles({
  [Combat.FIEF_RIVAL]: {
    field: Field.NIGHT_LAKE,
    opponent(player, target) {
      const [uuid, index] = target.split('|');
      const wait = safeFor(player, uuid, Number(index));
      if (wait) {
        player.refuse(filled('战舫尚在休整，{1}分钟后可攻打', Math.ceil(wait / MINUTE)));
        return undefined;
      }
      if (uuid === player.account && !holderOf(player, uuid, Number(index))) return undefined;
      // Whoever wants to keep a captured ship for longer beats its owner once more.
      const isMine = !!capturedBy(player, uuid, Number(index));
      return isMine ? armiesAt(player, uuid, Combat.DEFENCE)[0] : crewOf(player, uuid, Number(index));
    },
    begins(player, target) {
      const [uuid, index] = target.split('|');
      if (uuid === player.account) return true;
      const { captured } = fleetOf(player);
      const isFull = Object.keys(captured).length >= shipsAt(estate(player).lv);
      if (!isFull || capturedBy(player, uuid, Number(index))) return spendOrders(player);
      player.refuse('没有空闲的船坞，请先放弃一艘战舫');
      return false;
    },
    fought(player, { isWon }, target) {
      const [uuid, place] = target.split('|');
      const index = Number(place);
      const { own, captured } = fleetOf(player);
      const gains = isWon ? drop(player, ofCrew(player)) : {};
      if (isWon && uuid === player.account) comeHome(own[index - 1]);
      else if (isWon) {
        const mine = capturedBy(player, uuid, index);
        const slot = [1, 2, 3].find((i) => !captured[i])!;
        if (mine) mine.taken = seconds();
        else capture(player, slot, uuid, index);
      }
      give(player, gains);
      sendShips(player);
      sendEstate(player);
      return { items: listOf(gains), panelIDs: [Panel.FIEF_EXPEDITIONS] };
    },
  },
});

const briefs = (team: Team | undefined) =>
  (team?.heros ?? []).map((hero): Given<HeroBriefInfo> => ({ ...hero, hp: 100, hpMax: 100 }));

answer({
  CG_GARDEN_TREASURE_QUERY: sendShips,
  CG_GARDEN_TREASURE_GET_RESOURCE(player, side, index) {
    const gains = unload(player, side, index);
    if (!gains) {
      player.refuse('船上还没有多少货物');
      return;
    }
    reward(player, gains);
    sendShips(player);
    sendEstate(player);
  },
  CG_GARDEN_GET_ONEKEY(player) {
    const all = [1, 2].flatMap((side) =>
      [1, 2, 3].flatMap((slot): Goods[] => {
        const goods = unload(player, side, slot);
        return goods ? [goods] : [];
      }),
    );
    if (!all.length) {
      player.refuse('船上还没有多少货物');
      return;
    }
    reward(player, total(all));
    sendShips(player);
    sendEstate(player);
  },
  CG_GARDEN_TREASURE_TARGET_QUERY(player) {
    const mine = fleet(player);
    if (!mine.found.length) search(player);
    sendFound(player);
  },
  CG_GARDEN_TREASURE_TARGET_FIND(player) {
    const mine = fleet(player);
    if (mine.searchAt > seconds()) {
      player.refuse('搜寻冷却中');
      return;
    }
    mine.searchAt = seconds() + SEARCHES;
    search(player);
    sendFound(player);
  },
  CG_GARDEN_TREASURE_TARGET_ONE(player, uuid) {
    player.send.GC_GARDEN_TREASURE_TARGET_ONE({
      role: roleAt(player, uuid),
      ships: Array.from({ length: shipsOf(player, uuid) }, (_, i) => {
        const holder = holderOf(player, uuid, i + 1);
        const { name, banner } = flagOf(player, holder);
        return {
          index: i + 1,
          state: Number(!!holder),
          roleBase: holder ? roleAt(player, holder) : {},
          attackTime: safeFor(player, uuid, i + 1),
          unionBannerID: banner,
          unionName: name,
        };
      }),
    });
  },
  CG_GARDEN_TREASURE_TARGET_COPY(player, uuid, index) {
    if (index < 1 || index > shipsOf(player, uuid)) return;
    const holder = holderOf(player, uuid, index);
    const taken = capturedBy(player, uuid, index)?.taken ?? fleet(player).own[index - 1].taken;
    const guilds = { holder: flagOf(player, holder), owner: flagOf(player, uuid) };
    player.send.GC_GARDEN_TREASURE_TARGET_COPY({
      index,
      isHeld: Number(!!holder),
      holder: holder ? roleAt(player, holder) : {},
      owner: roleAt(player, uuid),
      holderBannerId: guilds.holder.banner,
      holderUnionName: guilds.holder.name,
      ownerBannerId: guilds.owner.banner,
      ownerUnionName: guilds.owner.name,
      attackTime: safeFor(player, uuid, index),
      isOwnHold: Number(holder === player.account),
      heros: briefs(crewOf(player, uuid, index)),
      ...foretold(ofCrew(player)),
      isOwnShip: Number(uuid === player.account),
      leftTime: holder ? Math.max(0, taken + KEPT - seconds()) : 0,
    });
  },
  CG_GARDEN_TREASURE_GIVEUP_COPY(player, index) {
    const goods = unload(player, 2, index);
    if (goods) reward(player, goods);
    delete fleetOf(player).captured[index];
    sendShips(player);
  },
});

/** Those whose level is next to the player's, however high that is. */
function search(player: Player) {
  const distance = (uuid: string) => Math.abs((roleAt(player, uuid).lv ?? 0) - role(player).lv + 4);
  const near = crowdOf(0)
    .toSorted((a, b) => distance(a) - distance(b))
    .slice(0, NEAR);
  const from = Math.floor(player.random() * near.length);
  fleet(player).found = Array.from({ length: FOUND }, (_, i) => near[(from + i * 3) % near.length]);
}

switches('fief', {
  raid: {
    about: 'Somebody captures a war ship of everybody',
    run() {
      for (const player of playersHere()) {
        raid(player);
        sendShips(player);
      }
    },
  },
});
