import { store } from '../../../engine/store';
import { SeenAgain } from '../../../gamekit/fights/SeenAgain';
import { ReceiveOrder } from '../../../net/receive';
import { momentIn } from '../../../uikit/countdown';
import { type ReceivedFields, receive, Toast } from '../../../uikit/panel';

type Told = ReceivedFields['GC_UNION_TERR_WAR_QUERY'];

export const Stage = { PREPARATION: 1, MATCHING: 2, FIGHTING: 3, OVER: 4 } as const;
type Stage = (typeof Stage)[keyof typeof Stage];

/** The upper, the middle and the lower road; the server counts them from 1. */
export const wayNames = ['上路', '中路', '下路'] as const;

/** Only its times tell how far the war is. */
export function stageOf({ startTime, matchTime }: Pick<Told, 'startTime' | 'matchTime'>): Stage {
  if (startTime < 0) return Stage.OVER;
  if (startTime > 0) return Stage.PREPARATION;
  return matchTime > 0 ? Stage.MATCHING : Stage.FIGHTING;
}

const lengths: Record<Stage, (told: Told) => number> = {
  [Stage.PREPARATION]: ({ startTime }) => startTime,
  [Stage.MATCHING]: ({ matchTime }) => matchTime,
  [Stage.FIGHTING]: ({ endTime }) => endTime,
  [Stage.OVER]: () => 0,
};

/** The war for the treasure, as the server has last told it. */
export const Territory = store(
  class {
    stage: Stage = Stage.OVER;
    /** When the next stage begins. */
    ends = 0;
    told?: Told;
    /** The road whose fight the player has gone to see, from 0 on. */
    readonly again = new SeenAgain<number>();

    get isPrepared() {
      return this.stage === Stage.PREPARATION;
    }

    /** The guilds have met. */
    get isFought() {
      return this.stage === Stage.FIGHTING;
    }

    /** Whoever wants to change something too late reads so. */
    canPrepare() {
      if (!this.isPrepared) Toast.show('该活动进行中或者已结束时无法进行该操作');
      return this.isPrepared;
    }
  },
);

receive(
  {
    GC_UNION_TERR_WAR_QUERY(told) {
      Territory.told = told;
      Territory.stage = stageOf(told);
      Territory.ends = momentIn(lengths[Territory.stage](told));
    },
  },
  ReceiveOrder.STORES,
);
