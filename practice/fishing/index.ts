// The lake: the rod goes on by itself, and players rob each other of what it has brought.

import { Combat } from '../../src/data/Combat';
import { Help } from '../../src/data/Help';
import { Panel } from '../../src/data/Panel';
import { quoted } from '../../src/net/quoted';
import { roleAt } from '../arena/people';
import { cityIcons } from '../events/icons';
import { fight } from '../fight';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { teamOf } from '../fight/lineups';
import { draw, seedOf } from '../frame/random';
import { fish } from '../items/boxes';
import { catalogue, itemInfo } from '../items/catalogue';
import { filled } from '../items/template';
import { after, answer, helps, type Player, playersHere, role, seconds, switches, welcome } from '../kit';
import { armiesAt } from '../people/armies';
import { crowdOf } from '../people/crowd';
import { personAt } from '../people/neighbours';
import { told } from '../rankings/places';
import {
  add,
  basketOf,
  bite,
  board,
  evening,
  fishing,
  hasBetterRod,
  invite,
  isOpen,
  known,
  OPENS_AT,
  PATIENCE,
  PEACE,
  pullOut,
  rewards,
  waitForNext,
} from './event';

const GRABS = 5;
const REFRESHES = 2;
const TARGETS = 5;
const MOST_LINES = 30;
const SHOWN = 100;

const nameOf = (item: number) => catalogue.get(item)!.name!;
const nameAt = (player: Player, uuid: string) => quoted(roleAt(player, uuid).name ?? '');

/** Those who have the lake before their eyes. */
const watching = new WeakSet<Player>();

function land(player: Player) {
  const item = bite(player);
  add(player, item, 1);
  waitForNext(player);
  player.send.GC_HAPPYFISH_UP_QUERY({ item: itemInfo(item, 1) });
}

/** What has happened while nobody looked. */
function catchUp(player: Player) {
  pullOut(player);
  const mine = evening(player);
  if (mine.raidAt <= seconds()) {
    mine.raidAt = seconds() + PEACE;
    rob(player, someoneLike(player));
  }
}

/** The best of the evening, and the player. */
const best = (player: Player, count: number) =>
  told(board(player), count, ({ uuid, rank, value }) => ({ rank, jiFen: value, roleBase: roleAt(player, uuid) }));

function tell(player: Player) {
  const mine = evening(player);
  const now = seconds();
  player.send.GC_HAPPYFISH_QUERY({
    ranks: best(player, 3).ranks,
    records: rumours(player),
    leftCnt: Math.max(0, GRABS - mine.grabs),
    leftTime: fishing(player).left,
    rodTime: mine.biteAt - now,
    fishTime: PATIENCE.least,
    items: basketOf(player),
    isFishing: 1,
    hasPower: Number(hasBetterRod(player)),
  });
}

/** It is pulled out when its time has come, if somebody still sits there. */
function sit(player: Player) {
  watching.add(player);
  const { biteAt } = evening(player);
  after((biteAt - seconds()) * 1000, () => {
    if (player.line && watching.has(player) && isOpen(player) && evening(player).biteAt === biteAt) land(player);
  });
}

/** What others have caught lately. */
const rumours = (player: Player) =>
  [0, 1, 2].map((i) => {
    const moment = Math.floor(seconds() / 240) - i;
    const chance = seedOf(`rumour ${moment}`);
    const others = crowdOf(0);
    const uuid = others[Math.floor(draw(chance) * others.length)];
    const item = fish[draw(chance) < 0.3 ? 4 : 3];
    return { desc: filled('{1}钓到了{2}！', nameAt(player, uuid), nameOf(item)), time: seconds() - moment * 240 };
  });

function note(player: Player, text: string) {
  const mine = evening(player);
  mine.log = [{ text, time: seconds() }, ...mine.log].slice(0, MOST_LINES);
}

// Robbers

const near = (player: Player) => {
  const { lv } = role(player);
  const some = crowdOf(0).filter((uuid) => Math.abs((personAt(player, uuid)?.role.lv ?? 0) - lv + 4) < 9);
  return some.length < TARGETS ? crowdOf(0).slice(-20) : some;
};
const someoneLike = (player: Player) => near(player)[Math.floor(player.random() * near(player).length)];

/** Somebody comes for the player's fish, and whoever defends them fights. */
function rob(player: Player, uuid: string, force = 1) {
  const [item] = fish.filter((one) => evening(player).basket[one]).slice(-1);
  if (!item) return;
  const [army] = armiesAt(player, uuid, Combat.FISHING);
  const { isWon } = fight({
    attackers: { ...army, force },
    defenders: teamOf(player, Combat.FISHING),
    seed: player.seed(),
    type: Combat.FISHING_ROBBERY,
  });
  if (!isWon) {
    note(player, filled('{1}想抢你的鱼，被你打退了', nameAt(player, uuid)));
    return;
  }
  const count = Math.min(3, evening(player).basket[item]);
  add(player, item, -count);
  note(player, filled('{1}抢走了你的{2}×{3}', nameAt(player, uuid), nameOf(item), count));
  if (watching.has(player)) tell(player);
}

const found = fishing.state('fishingTargets', () => ({ uuids: [] as string[], robbed: {} as Record<string, number> }));

/** Three kinds, always the same for somebody until he is robbed. */
function fishOf(player: Player, uuid: string) {
  const chance = seedOf(`basket ${uuid} ${fishing(player).passed}`);
  const taken = found(player).robbed[uuid] ?? 0;
  const first = Math.floor(draw(chance) * 2.2);
  return [0, 1, 2].map((i) => ({
    item: fish[first + i],
    count: Math.max(0, 2 + Math.floor(draw(chance) * 5) - taken),
  }));
}

function tellTargets(player: Player, op: number) {
  const mine = found(player);
  if (op === REFRESHES || !mine.uuids.length) {
    const others = [...near(player)];
    mine.uuids = Array.from(
      { length: Math.min(TARGETS, others.length) },
      () => others.splice(Math.floor(player.random() * others.length), 1)[0],
    );
  }
  const points = new Map(board(player).places.map(({ uuid, value }) => [uuid, value]));
  player.send.GC_HAPPYFISH_FIGHT_QUERY({
    op,
    targets: mine.uuids.map((uuid) => ({
      roleBase: roleAt(player, uuid),
      jiFen: points.get(uuid),
      fish: fishOf(player, uuid).map(({ item, count }) => itemInfo(item, count)),
    })),
  });
}

function isReady(player: Player) {
  if (!isOpen(player)) player.refuse(filled('渔场每日{1}点开竿', OPENS_AT));
  return isOpen(player);
}

answer({
  CG_HAPPYFISH_QUERY(player) {
    if (!isReady(player)) return;
    catchUp(player);
    known(player).evening = fishing(player).passed;
    tell(player);
    sit(player);
  },
  CG_HAPPYFISH_LEAVE: (player) => {
    watching.delete(player);
  },
  CG_HAPPYFISH_FIGHT_QUERY(player, op) {
    if (isReady(player)) tellTargets(player, op);
  },
  CG_HAPPYFISH_FIGHT_RECORD_QUERY: (player) =>
    player.send.GC_HAPPYFISH_FIGHT_RECORD_QUERY({
      records: evening(player).log.map(({ text, time }) => ({ desc: text, time: seconds() - time })),
    }),
  CG_HAPPYFISH_BOARD_QUERY(player) {
    player.send.GC_HAPPYFISH_BOARD_QUERY({
      ...best(player, SHOWN),
      rewards: rewards.tiers.map((tier, id) => ({ id, ...tier })),
    });
  },
});

battles({
  [Combat.FISHING]: { about: () => ({ isAttack: 0, isQuick: -1, combatName: '防守阵容' }) },
  [Combat.FISHING_ROBBERY]: {
    field: Field.NIGHT_LAKE,
    about: () => ({ combatName: '湖边抢鱼' }),
    opponent(player, uuid) {
      const isThere = found(player).uuids.includes(uuid);
      if (!isThere) player.refuse('对方已经收竿回家了');
      return isThere ? armiesAt(player, uuid, Combat.FISHING)[0] : undefined;
    },
    begins(player) {
      const mine = evening(player);
      const canGrab = isReady(player) && mine.grabs < GRABS;
      if (!canGrab && isOpen(player)) player.refuse('今日抢鱼次数已用完');
      if (!canGrab) return false;
      mine.grabs++;
      watching.delete(player);
      return true;
    },
    fought(player, { isWon }, uuid) {
      const panelIDs = [Panel.FISHING];
      const best = fishOf(player, uuid).findLast(({ count }) => count > 0);
      if (!isWon || !best) {
        note(player, filled('你想抢{1}的鱼，没有得手', nameAt(player, uuid)));
        return { panelIDs };
      }
      const count = Math.min(2, best.count);
      const { robbed } = found(player);
      robbed[uuid] = (robbed[uuid] ?? 0) + count;
      add(player, best.item, count);
      note(player, filled('你抢到了{1}的{2}×{3}', nameAt(player, uuid), nameOf(best.item), count));
      return { panelIDs, items: [itemInfo(best.item, count)] };
    },
  },
});

cityIcons({
  [Panel.FISHING]: {
    name: '渔场',
    order: 8,
    hasTime: true,
    now: (player) => (isOpen(player) ? { left: fishing(player).left } : undefined),
  },
});

// Whoever knows the lake hears that it is open again.
welcome((player) => {
  const { passed } = fishing(player);
  const mine = known(player);
  if (mine.evening < 0 || mine.evening === passed || !isOpen(player)) return;
  mine.evening = passed;
  invite(player);
});

switches('fishing', {
  bite: {
    about: 'The next fish bites, for everybody at the lake',
    run() {
      for (const player of playersHere()) if (watching.has(player)) land(player);
    },
  },
  rob: {
    about: 'Somebody whom nobody can stop takes fish from everybody',
    run() {
      for (const player of playersHere()) rob(player, crowdOf(0)[0], 100);
    },
  },
  invite: { about: 'Everybody hears that the lake is open', run: () => playersHere().forEach(invite) },
});

helps({
  [Help.FISHING]: [
    '渔场风云',
    '架好鱼竿，鱼儿自会上钩。离开湖边，鱼竿也不会停下。',
    '钓到的鱼越稀有，积分越高，每日按积分排名发放奖励。',
    '每日可以抢鱼五次，也要布好防守阵容，提防别人来抢你的鱼。',
    '收竿时，鱼篓里剩下的鱼会通过邮件发放，刮下的鱼鳞可以兑换珍宝。',
    '激活钓竿特权，稀有的鱼更容易上钩。',
  ],
});
