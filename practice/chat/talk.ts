// What others say in the world chat: every few minutes somebody has something else on his mind.
import { MINUTE } from '../../src/base/durations';
import { draw, seedOf } from '../frame/random';
import type { Player } from '../kit';
import { neighboursOf, writtenTo } from '../people/neighbours';

const lines = [
  ['刚刚抽到了赵云，运气真好。', 'Just drew Zhao Yun. What luck!'],
  ['通天塔又上了一层，守塔人是越来越凶了。', 'One more floor of the tower. Those guards get nastier!'],
  ['今天谁去虎牢关？一起走。', 'Anybody for Hulao Pass today? Let us go together.'],
  ['渔场里钓了一晚上，全是小鱼。', 'Fished all evening, and nothing but small fry.'],
  ['我的粮船又被劫了，这仇我记下了。', 'My grain ship was robbed again. I will remember that.'],
  ['求一颗爱心，有送必回！', 'Send me a heart and I will send one back!'],
  ['战士放前排，别再让牧师挡刀了。', 'Warriors to the front. Stop hiding behind your priests!'],
  ['铁匠铺终于出了一件好装备。', 'At last, a fine piece from the smithy.'],
  ['龙脉的好位置，一早就没了。', 'The good seats at the dragon vein are gone by morning.'],
  ['皇城就差一口气了，大家加把劲！', 'The palace is about to fall. One more push, everybody!'],
  ['攒了半个月的招将令，今晚全抽了。', 'Two weeks of recruiting orders, and I will spend them all tonight.'],
  ['有没有人教教我怎么配阵容？', 'Can anybody tell me how to put a line-up together?'],
  ['悬赏接了就忘，武将还在外面呢。', 'I forgot my bounties, and my heroes are still out there.'],
  ['今天的公会红包手慢了。', 'Too slow for the red envelopes of my guild today.'],
  ['刚升了一级，继续打！', 'Level up! On we go.'],
  ['早起的主公有粮吃。', 'The early lord gets the grain.'],
] as const;

const EVERY = 7 * MINUTE;

/** Who has said what lately, the oldest first; and the seconds until somebody says something else. */
export function talkBy(player: Player, moment: number, count: number) {
  const last = Math.floor(moment / EVERY);
  const said = Array.from({ length: count }, (_, i) => {
    const turn = last - count + 1 + i;
    const people = neighboursOf(player);
    const { role } = people[Math.floor(draw(seedOf(`talk ${turn}`)) * people.length)];
    // Nobody repeats what was said just before.
    return { role, words: writtenTo(player, lines[(turn * 5) % lines.length]), sendTime: turn * EVERY };
  });
  return { said, next: (last + 1) * EVERY - moment };
}
