import { store } from '../../../engine/store';
import { ReceiveOrder } from '../../../net/receive';
import { momentIn } from '../../../uikit/countdown';
import { Lang, receive } from '../../../uikit/panel';

export const Stage = { UNKNOWN: -1, CLOSED: 0, CHEERS: 1, OVER: 9 } as const;
/** Of each stage in which they fight. */
export const Phase = { LINEUPS: 1, BETS: 2, FIGHTS: 3, RESULTS: 4 } as const;

const stages = ['尚未开启', '备战期', '128强', '64强', '32强', '16强', '8强', '4强', '决赛', '活动结束'];
const phases = ['', '准备阶段', '竞猜阶段', '战斗阶段', '展示阶段'];

export const getStateName = (state: number) => stages[state] ?? '';
export const getRoundName = (round: number) => Lang.getLang(phases[round] ?? '');

export const hasPhases = (state: number) => state > Stage.CHEERS && state < Stage.OVER;

/** How far the tournament has come. Every answer about it tells. */
export const Tournament = store(
  class {
    state: number = Stage.UNKNOWN;
    /** One of `Phase`, or 0. */
    round = 0;
    /** When it goes on. */
    end = 0;

    tell(state: number, round: number, leftTime: number) {
      Object.assign(this, { state, round, end: momentIn(leftTime) });
    }

    /** Where a stage has phases, these seconds are not those of the phase: another answer tells them. */
    tellStage(state: number, leftTime: number) {
      if (!hasPhases(state)) this.tell(state, 0, leftTime);
      else if (state !== this.state) this.tell(state, 0, 0);
    }
  },
);

receive(
  {
    GC_KINGWAR_GOD_DOOR_QUERY: ({ season }) => Tournament.tellStage(season.state, season.stateLeftTS),
    GC_KINGWAR_GOD_MYMATCH_QUERY: ({ state, round, leftTime }) => Tournament.tell(state, round, leftTime),
    GC_KINGWAR_GOD_JINGCAI: ({ state, phase, leftTime }) => Tournament.tell(state, phase, leftTime),
    GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY: ({ state, phase, leftTime }) => Tournament.tell(state, phase, leftTime),
  },
  ReceiveOrder.STORES,
);
