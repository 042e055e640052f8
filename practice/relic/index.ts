// The relic below the hall of a guild: explored by day, fought for in the evening, and its treasure sent at night.
import { Help } from '../../src/data/Help';
import { guildDot } from '../guild/dots';
import { answerMembers } from '../guild/guild';
import { helps, type Player } from '../kit';
import { isGuarded } from './guardian';
import { isExplored, MOST, relic, rest, untilNext } from './run';
import { sendFloor } from './tell';

function sendRelic(player: Player) {
  const { phase, left } = relic(player);
  const { stamina, isDone } = rest(player);
  player.send.GC_UNION_TERR_QUERY({
    tili: stamina,
    maxTili: MOST,
    leftTime: untilNext(player),
    isCleared: Number(isDone),
    phase,
    phaseTime: left,
  });
}

const isInside = (player: Player) => {
  if (isGuarded(player)) player.refuse('请先击败秘境门神');
  return !isGuarded(player);
};

answerMembers({
  CG_UNION_TERR_QUERY(player) {
    if (isInside(player)) sendRelic(player);
  },
  CG_UNION_TERR_RELIC_QUERY(player) {
    if (!isInside(player)) return;
    // Whoever comes too late hears how things stand.
    if (isExplored(player)) sendFloor(player);
    else sendRelic(player);
  },
});

guildDot('unionTerrDot', (player) => {
  const { stamina, isDone } = rest(player);
  return !isGuarded(player) && isExplored(player) && stamina > 0 && !isDone;
});

helps({
  [Help.RELIC]: [
    '公会秘境',
    '每天21点前探索秘境，随后各公会争夺宝藏，22点宝藏以邮件送出。',
    '每翻开一格消耗1点体力，体力会随时间恢复。',
    '成员每日首次通过第一层，可为公会宝藏提供1点能量。',
  ],
  [Help.RELIC_FLOOR]: [
    '秘境探险',
    '只能翻开亮起的格子。怪物会挡住去路，击败它们才能继续前进。',
    '武将的伤势会保留一整天，草药能治疗尚未倒下的武将。',
    '守关雕像留下的钥匙，能打开下层的门和本层的宝箱。',
    '宁可绕路，也不必事事硬拼。',
  ],
  [Help.RELIC_HELP]: [
    '武将派遣',
    '雕像想见三位武将，带来给它看看即可，武将不会被消耗。',
    '没有合适的武将时，可以向公会成员求助。',
    '同一位武将每天只能派遣一次。',
  ],
  [Help.RELIC_TREASURE]: [
    '公会宝藏',
    '成员探索秘境为宝藏积攒能量，能量每满一星，宝藏就更丰厚。',
    '宝藏分上、中、下三路，公会之间会为它们交锋。',
  ],
  [Help.RELIC_CHEST]: [
    '遗迹宝箱',
    '宝箱里有虎符、元宝和公会币，层数越深越丰厚。',
    '上锁的宝箱要先拿到守关雕像的钥匙。',
  ],
  [Help.RELIC_RANKING]: [
    '秘境周榜',
    '统计本周翻开的格子、击败的怪物、助战的次数和争夺宝藏时击败的人数，每周一重新开始。',
  ],
});
