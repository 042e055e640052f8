import { disconnected } from '../../base/moments';
import { condition } from '../../base/registers';
import { store } from '../../engine/store';
import { momentIn } from '../../uikit/countdown';
import { Msg, type ReceivedFields, type WorldWarInfo, type WorldWarMapBuildInfo } from '../../uikit/panel';
import { Question } from '../../uikit/Question';
import { type Buff, buffOf } from './buffs/buffs';

/** The player looks at the land: what stands there can open. */
export const isOnLand = condition();

/** The world war as the server has last told it. Moments are on the game's clock. */
export const WorldWarData = store(
  class {
    /** Buildings of the land, by their ids. */
    readonly datas = new Map<number, WorldWarMapBuildInfo>();
    info?: WorldWarInfo;
    /** When there is one more fight, and when the week is over. */
    countAt = 0;
    endsAt = 0;
    buffs: readonly Buff[] = [];
    /** What the player wants to look at: only its answer opens anything. */
    readonly visits = new Question((id: number) => Msg.CG_WORLDWAR_BUILD_QUERY(id));
    /** What he has looked at last. */
    lastVisit = 0;

    GC_WORLDWAR_QUERY({ builds, info }: ReceivedFields['GC_WORLDWAR_QUERY']) {
      for (const build of builds) this.datas.set(build.id, build);
      this.info = info;
      this.countAt = momentIn(info.cntTime);
      this.endsAt = momentIn(info.leftTime);
      this.buffs = info.bufList.map(buffOf);
    }

    GC_WORLDWAR_BUILD_UPDATE({ build }: ReceivedFields['GC_WORLDWAR_BUILD_UPDATE']) {
      if (this.datas.has(build.id)) this.datas.set(build.id, build);
    }

    GC_WORLDWAR_REFRESH_CNT({ cnt, leftTime }: ReceivedFields['GC_WORLDWAR_REFRESH_CNT']) {
      if (!this.info) return;
      this.info.cnt = cnt;
      this.countAt = momentIn(leftTime);
    }

    GC_WORLDWAR_BOARD_MOBAI({ mobaiRed }: ReceivedFields['GC_WORLDWAR_BOARD_MOBAI']) {
      if (this.info) this.info.mobaiRed = mobaiRed;
    }

    GC_WORLDWAR_REWARD_GET({ rewardRed }: ReceivedFields['GC_WORLDWAR_REWARD_GET']) {
      if (this.info) this.info.rewardRed = rewardRed;
    }

    getBuildDataById(id: number) {
      return this.datas.get(id);
    }

    /** Whether this is the answer that the player waits for, and still can see. */
    isVisited(id: number) {
      if (this.visits.open !== id || this.visits.answered() !== id || !isOnLand()) return false;
      this.lastVisit = id;
      return true;
    }

    get hasFights() {
      return (this.info?.cnt ?? 0) > 0;
    }

    /** Whoever comes next may meet another land. */
    forget() {
      this.datas.clear();
      this.info = undefined;
      this.lastVisit = 0;
    }
  },
);

disconnected.add(() => WorldWarData.forget());
