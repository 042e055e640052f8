import type { Wording } from '../../../../engine/text/written';
import type { ReceivedFields } from '../../../../uikit/panel';
import { Phase, Stage } from '../stages';

type Told = Pick<ReceivedFields['GC_KINGWAR_GOD_MYMATCH_QUERY'], 'state' | 'round' | 'in32'> & {
  teams: readonly unknown[];
};

/** Why the player has no match to look at; nothing if he has one. */
export function noticeOf({ state, in32, teams }: Told): [title: Wording, more: Wording] | undefined {
  if (state === Stage.CLOSED) return ['本次巅峰赛尚未开启', '王者争霸常规赛前128名玩家将自动参与'];
  if (in32 !== 1) return ['您未能晋级本轮比赛', '非常遗憾!'];
  return teams.length ? undefined : ['恭喜您晋级本轮比赛', '届时将为您匹配对手，请稍后'];
}

export const canChooseTeams = ({ state, round, in32 }: Told) =>
  state !== Stage.CLOSED && in32 === 1 && (state === Stage.CHEERS || round === Phase.LINEUPS);
