// Battles: line-ups, fights, and the records of those that were worth keeping.
import { Combat } from '../../src/data/Combat';
import { say } from '../chat/say';
import { fight, type Order, type Team } from '../fight';
import { playKept, playRetold } from '../fight/archive';
import { campBonuses, campGifts } from '../fight/camps';
import { sampleEnding } from '../fight/endings';
import { beginBattle, lineupSaved, showLineup } from '../fight/kinds';
import { canSkip, setLineup, teamOf } from '../fight/lineups';
import { type PackedOrder, packed, unpacked } from '../fight/packed';
import { play, playNext, watching } from '../fight/play';
import { rivals } from '../fight/rivals';
import { answer } from '../frame/answer';
import type { Player } from '../frame/Player';
import { playersHere, seconds } from '../frame/server';
import { state } from '../frame/state';
import { switches } from '../frame/switches';
import { playerAt } from '../people/players';

/** Everybody who can do something special, and strong enough to do it. */
const masters = (name: string, ids: readonly number[], beast: number): Team => ({
  heros: ids.map((id, i) => ({ id, index: i + 1, lv: 70, star: i < 2 ? 10 : 8, quality: 3 })),
  role: { name, lv: 70, maxLv: 70, head: ids[0], body: String(ids[0]) },
  beast,
});

const samples: Record<string, (player: Player) => Omit<Order, 'seed' | 'type'>> = {
  own: (player) => ({
    attackers: teamOf(player, Combat.CAMPAIGN),
    defenders: { ...rivals('虎牢关守将', 5, { lv: 74, star: 6, quality: 4 }), beast: 90_002 },
  }),
  short: () => ({
    attackers: rivals('先锋', 3, { lv: 30, count: 2 }),
    defenders: rivals('山贼', 8, { lv: 12, star: 3, count: 2 }),
  }),
  everything: () => ({
    attackers: masters('五虎上将', [201003, 201001, 202001, 203001, 205002, 204001], 90_003),
    defenders: masters('群雄', [401001, 301002, 302001, 103001, 405003, 304002], 90_000),
    mapId: 2,
  }),
  boss: (player) => ({
    attackers: teamOf(player, Combat.CAMPAIGN),
    defenders: rivals('魔王', 21, { lv: 60, star: 12, quality: 5, count: 1, boss: 6 }),
    mapId: 3,
  }),
};

let seed = 0;
const sample = switches('fight', {
  kind: { about: 'What "fight.start" shows', value: 'everything', choices: Object.keys(samples) },
  type: {
    about: 'What it counts as: a number of `Combat` in src/data/',
    value: Combat.CAMPAIGN as number,
    choices: Object.values(Combat),
  },
  start: { about: 'Everybody watches a fight, each time another one', run: () => playersHere().forEach(startSample) },
});

function startSample(player: Player) {
  const fought = fight({ ...samples[sample.kind](player), seed: ++seed, type: sample.type });
  play(player, fought, sampleEnding(player, fought));
}

interface Kept {
  uuid: string;
  order: PackedOrder;
  isWon: boolean;
  time: number;
}
const records = state('fights', () => ({ kept: [] as Kept[], next: 1 }));
const MOST_RECORDS = 20;

/** Where the player has found a fight, and goes back to: besides contests with records of their own. */
const CHAT = 1;
const PROFILE = 2;
/** A message in the chat that leads to a fight. */
const VIDEO = 3;

const sendRecords = (player: Player) =>
  player.send.GC_COMBAT_VIDEO_QUERY({
    videos: records(player).kept.map(({ uuid, order, isWon, time }) => {
      const { attackers, defenders } = unpacked(player, order);
      return {
        videoUuid: uuid,
        atkRoleBase: attackers.role,
        defRoleBase: defenders.role,
        isWin: Number(isWon),
        combatTime: time,
      };
    }),
  });

/** Puts the last fight to the records, and says under which name. */
function keepLast(player: Player) {
  const { last: order } = watching(player);
  if (!order) return undefined;
  const mine = records(player);
  const uuid = `${player.account}.${mine.next++}`;
  mine.kept.unshift({ uuid, order: packed(player, order), isWon: fight(order).isWon, time: seconds() });
  mine.kept.length = Math.min(mine.kept.length, MOST_RECORDS);
  return uuid;
}

answer({
  CG_COMBAT_BEGIN: (player, target, combatType) => beginBattle(player, combatType, target),
  CG_COMBAT_REPEAT(player, _combatType, param) {
    // The number of the fight alone, or before it the name of the match or the number of its record.
    const [first, second] = param.split('|');
    const isOn = watching(player).matchName === first;
    const isThere = second && !isOn && playKept(player, Number(first), Number(second));
    if (!isThere && !playNext(player, Number(second ?? first))) player.refuse('没有更多的战斗');
  },
  CG_COMBAT_SPEED(player, speed) {
    watching(player).speed = speed;
  },
  CG_COMBAT_SET_QUICK: (player, combatType, isQuick) => setQuick(player, combatType, isQuick),

  CG_COMBAT_POS_QUERY: (player, param, combatType) => showLineup(player, combatType, param),
  CG_COMBAT_POS_UPDATE(player, combatType, lineup, isQuick, helpers) {
    // Without a line-up it is only about skipping.
    if (lineup && !setLineup(player, combatType, lineup, helpers)) {
      player.refuse('阵容不正确');
      return;
    }
    setQuick(player, combatType, isQuick);
    lineupSaved(player, combatType, !!lineup);
  },
  CG_COMBAT_POS_ATTR_QUERY: (player) => player.send.GC_COMBAT_POS_ATTR_QUERY({ basic: campBonuses, camps: campGifts }),

  CG_COMBAT_SAVE_VIDEO(player) {
    if (keepLast(player)) player.send.GC_BROADCAST({ content: '录像已保存，在系统攻略中可以重看' });
  },
  CG_CHAT_COMBAT_SHARE(player, channel) {
    const videoUuid = keepLast(player);
    if (!videoUuid) return;
    const msg = JSON.stringify({ desc: '快来看我刚才的这一战！', videoUuid });
    say(player, channel, msg, { isJson: VIDEO });
  },
  CG_COMBAT_VIDEO_QUERY: sendRecords,
  CG_COMBAT_LOOK_VIDEO(player, videoUuid, source) {
    const owner = playerAt(player, videoUuid.slice(0, videoUuid.lastIndexOf('.'))) ?? player;
    const found = records(owner).kept.find(({ uuid }) => uuid === videoUuid);
    if (found)
      play(player, fight(unpacked(owner, found.order)), { isVideo: 1, lookType: source === CHAT ? CHAT : PROFILE });
    else if (!playKept(player, Number(videoUuid)) && !playRetold(player, videoUuid)) player.refuse('录像已不存在');
  },
  CG_COMBAT_DEL_VIDEO(player, videoUuid) {
    const mine = records(player);
    mine.kept = mine.kept.filter(({ uuid }) => uuid !== videoUuid);
    sendRecords(player);
  },
});

function setQuick(player: Player, combatType: number, isQuick: number) {
  if (!canSkip(player)) return;
  const mine = watching(player);
  mine.quick = mine.quick.filter((one) => one !== combatType);
  if (isQuick === 1) mine.quick.push(combatType);
}
