import { expect, test } from 'vitest';
import { HostKind } from '../../src/boot/platform/codes';
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import type { ReceivedFields } from '../../src/net/generated/received';
import { type Server, startServer } from '../../test/server';
import { campaign as battlefield } from '../battlefield/war';
import { campaign } from '../campaign/stages';
import { run as fogWar } from '../fogwar/run';
import { Deed, deed } from '../frame/deeds';
import { turn } from '../frame/switches';
import { heroBag } from '../heroes';
import { earnOrder } from '../kingwar/order';
import { role } from '../role';
import { cityIds } from '../worldwar/cities';
import { advance } from '../worldwar/land';

/** The dots that a client shows now, by panel id at the icons around the city, and by system. */
function dotsOf({ told }: Server) {
  const icons = new Map<number, number>();
  const systems = new Map<number, number>();
  for (const [name, fields] of told) {
    if (name === 'GC_ROLESYSTEM_QUERY')
      for (const { id, dot } of (fields as ReceivedFields['GC_ROLESYSTEM_QUERY']).systems) systems.set(id, dot);
    if (name === 'GC_YUNYING_LIST')
      for (const { panelID, red } of (fields as ReceivedFields['GC_YUNYING_LIST']).icons) icons.set(panelID, red);
    if (name === 'GC_YUNYING_UPDATE') {
      const { panelID, red } = (fields as ReceivedFields['GC_YUNYING_UPDATE']).icon;
      icons.set(panelID, red);
    }
    if (name === 'GC_YUNYING_DEL') icons.delete((fields as ReceivedFields['GC_YUNYING_DEL']).iconId);
  }
  return { icons, systems };
}

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const mails = (ask: Server['ask']) =>
  [1, 2].flatMap((folder) => ask('CG_MAIL_QUERY', folder).GC_MAIL_QUERY!.mails.map(({ uuid }) => uuid));
interface Place {
  icon?: Panel;
  system?: System;
  /** Of the hall of dungeons. */
  door?: Panel;
  /** Something waits there from now on. */
  fill(server: Server): unknown;
  /** Takes one thing after another. */
  take(server: Server): (() => unknown)[];
}
const places: Record<string, Place> = {
  'the king war': {
    icon: Panel.KING_WAR,
    fill({ player }) {
      deed(player, Deed.FIGHT, 10, Combat.LADDER);
      earnOrder(player, 250);
    },
    take: ({ ask }) => [
      ...upTo(10).flatMap((id) => [1, 2].map((type) => () => ask('CG_KINGBATTLE_REWARD_GET', type, id))),
      ...upTo(5).map((lv) => () => ask('CG_KINGBATTLE_WARORDER_GET', lv)),
    ],
  },
  'the battlefield': {
    icon: Panel.BATTLEFIELD,
    fill: ({ player }) => Object.assign(battlefield(player), { used: 60 }),
    take: ({ ask }) => [() => ask('CG_GARDEN_BATTLE_CHARGE_GET'), () => ask('CG_GARDEN_BATTLE_REWARD_GET')],
  },
  'the fog war': {
    icon: Panel.FOG_WAR,
    fill: ({ player }) => Object.assign(fogWar(player), { field: [201001], wins: 5 }),
    take: ({ ask }) => [
      ...upTo(12).map((box) => () => ask('CG_HEROWAR_BOX_GET', box)),
      ...upTo(3).map((place) => () => ask('CG_HEROWAR_MOBAI', place)),
    ],
  },
  'the trial of the famous': {
    icon: Panel.TRIAL_EVENT,
    fill: ({ player }) => deed(player, Deed.FIGHT, 5, Combat.TRIAL_EVENT),
    take: ({ ask }) => upTo(3).map((id) => () => ask('CG_HEROSHILIAN_TASK_GET', id)),
  },
  'the fantasy land': {
    icon: Panel.FANTASY_LAND,
    fill() {
      turn('contests.kind', 'fantasy');
      turn('fantasy.won', '12');
    },
    take: ({ ask }) => upTo(8).map((id) => () => ask('CG_TPHUANJING_REWARD_GET', id)),
  },
  'the way to the web version': {
    icon: Panel.MOVE_TO_WEB,
    fill({ player }) {
      player.host = HostKind.TORNVEIL;
      deed(player, Deed.LOGIN, 2);
    },
    take: ({ ask }) => upTo(3).map((day) => () => ask('CG_ABS_TRANSFER_GET', day)),
  },
  'the tasks of the day': {
    system: System.DAILY_TASKS,
    fill: () => turn('tasks.finish', ''),
    take({ ask }) {
      const tasks = upTo(7).map((id) => () => ask('CG_DAILYTASK_GET_REWARD', 1, id - 1));
      // They open with what the tasks bring.
      const boxes = upTo(4).map((id) => () => ask('CG_DAILYTASK_GET_HUOYUEBOX', 1, id - 1));
      return [...boxes, ...tasks, ...boxes];
    },
  },
  achievements: {
    system: System.ACHIEVEMENTS,
    fill: ({ player }) => Object.assign(role(player), { lv: 60 }),
    take: ({ ask }) => upTo(30).map((id) => () => ask('CG_CHENGJIU_GET', id - 1)),
  },
  'the campaign': {
    system: System.CAMPAIGN,
    fill: ({ player }) => Object.assign(campaign(player), { stage: 20 }),
    take: ({ ask }) => [
      () => ask('CG_BATTLE_HANG_GET'),
      ...upTo(20).map((stage) => () => ask('CG_BATTLE_TONGGUAN_REWARD_GET', stage)),
      ...upTo(6).map(() => () => ask('CG_BATTLE_EXTRA_REWARD')),
    ],
  },
  'the great war': {
    door: Panel.WORLD_WAR,
    fill({ player }) {
      for (const id of cityIds) advance(player, id, 900);
    },
    take: ({ ask }) => [
      () => ask('CG_WORLDWAR_BOARD_MOBAI'),
      ...upTo(8).map((id) => () => ask('CG_WORLDWAR_REWARD_GET', id)),
      ...cityIds.map((id) => () => ask('CG_WORLDWAR_BUILD_GET', id)),
      ...cityIds.flatMap((id) => upTo(3).map(() => () => ask('CG_WORLDWAR_BAOKU_GET', id))),
    ],
  },
  mail: {
    system: System.MAIL,
    fill: ({ ask }) => mails(ask).map((uuid) => ask('CG_MAIL_READ', uuid)),
    take: ({ ask }) => mails(ask).map((uuid) => () => ask('CG_MAIL_GET', uuid)),
  },
  bounties: {
    system: System.BOUNTIES,
    fill: () => turn('bounties.back', ''),
    take: ({ ask }) => upTo(8).map((id) => () => ask('CG_BARTASK_FINISH_TASK', id)),
  },
  'the sky tower': {
    system: System.TOWERS,
    fill: () => turn('towers.floor', '31'),
    take: ({ ask }) => upTo(20).map((id) => () => ask('CG_HUANGJINGTOWER_REWARD_GET', id)),
  },
  'the trial tower': {
    system: System.TRIAL_TOWER,
    fill: ({ player }) => Object.assign(player.saved, { trialTower: { stars: upTo(20).map(() => 7) } }),
    take: ({ ask }) => upTo(12).map((id) => () => ask('CG_SHILIAN_TOWER_REWARD_GET', id)),
  },
};

/** All that the player has, item by item. */
const belongings = ({ player }: Server) => {
  const { gold, diamonds, items } = role(player);
  return [gold, diamonds, heroBag(player).owned.length, ...Object.values(items)].reduce((sum, count) => sum + count, 0);
};

/** Takes one thing after another: when that has brought something for the last time, and after which the dot was there. */
function takeAll(place: Place, isReversed: boolean) {
  const server = startServer();
  const isRed = () => {
    server.pass(1);
    const { icons, systems } = dotsOf(server);
    const { doors } = server.ask('CG_COPY_LIST_QUERY').GC_COPY_LIST_QUERY!;
    if (place.door) return !!doors.find(({ panelID }) => panelID === place.door)?.isRed;
    return !!(place.icon ? icons.get(place.icon) : systems.get(place.system!));
  };
  place.fill(server);
  expect(isRed()).toBe(true);
  let last = -1;
  const all = place.take(server);
  const seen = (isReversed ? all.toReversed() : all).map((take, i) => {
    const before = belongings(server);
    take();
    if (belongings(server) > before) last = i;
    return isRed();
  });
  return { last, seen };
}

test.each(Object.entries(places))('the dot goes with the last thing that can be taken: %s', (_, place) => {
  for (const isReversed of [false, true]) {
    const { last, seen } = takeAll(place, isReversed);
    expect(last).toBeGreaterThanOrEqual(0);
    expect(seen).toEqual(seen.map((_, i) => i < last));
  }
});
