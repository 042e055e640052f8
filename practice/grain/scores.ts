// Who has brought most grain home today, and who has taken most from others.

import { DAY } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { roleAt } from '../arena/people';
import { answer, day, type Player } from '../kit';
import { prizes } from '../mail/prizes';
import { crowdOf, serverOf } from '../people/crowd';
import { type Place, ranked, told } from '../rankings/places';
import { GRAIN } from './kinds';

const TRANSPORT = 1;
const names = ['transport', 'raids'] as const;
/** Ranks travel in one byte. */
const LAST = 127;
/** Of the best of the others by midnight. */
const MOST = [420, 300];

const rewards = prizes([1, 2, 3, 10, 20, 50, LAST], (share) => ({
  [GRAIN]: 15 * share,
  [ItemConst.ITEM_GOLD]: 20_000 * share,
}));

export const scores = day.state('grainScores', () => ({ transport: 0, raids: 0 }));

/** Others have done what their strength and the time of the day let expect. */
function board(player: Player, kind: number) {
  const share = 1 - day(player).left / DAY;
  const crowd = crowdOf(0);
  const others = crowd.map((uuid, i) => ({
    uuid,
    value: 10 * Math.floor(((MOST[kind - 1] ?? 0) * share * (1 - i / crowd.length) * (0.7 + ((i * 7) % 10) / 33)) / 10),
  }));
  return ranked(player, others, scores(player)[names[kind - 1]] ?? 0);
}

export function pay(player: Player) {
  for (const [i, title] of ['漕运运输奖励', '漕运拦截奖励'].entries()) {
    rewards.send(player, board(player, i + TRANSPORT).own.rank, title, '您今日在漕运中排名第{1}，这是您的奖励。');
  }
}

answer({
  CG_CAOYUN_BOARD(player, kind) {
    const lineOf = ({ uuid, rank, value }: Place) => ({
      rank,
      roleBase: roleAt(player, uuid),
      svrName: serverOf(uuid),
      jifen: value,
    });
    player.send.GC_CAOYUN_BOARD({ kind, ...told(board(player, kind), LAST, lineOf) });
  },
  CG_CAOYUN_REWARD(player, kind) {
    player.send.GC_CAOYUN_REWARD({
      kind,
      rewards: rewards.tiers.map(({ minRank, maxRank, items }) => ({ range: [minRank, maxRank], items })),
      rank: board(player, kind).own.rank,
    });
  },
});
