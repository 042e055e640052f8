import { ArenaKind } from '../../../data/ArenaKind';
import { clock } from '../../../engine/clock';
import { store } from '../../../engine/store';
import { ReceiveOrder } from '../../../net/receive';
import { endIn } from '../../../uikit/countdown';
import { type JjcCrossMemberInfo, type ReceivedFields, RoleData, receive, type Written } from '../../../uikit/panel';

const LEADER = 1;

/** The player's own team, as the server has told of it last. Without members there is none. */
export const MyTeam = store(
  class {
    id = 0;
    power = 0;
    name: Written = '';
    members: readonly JjcCrossMemberInfo[] = [];
    /** Fights that were left when the server has told of them, and when there is one more; 0 if that is not known. */
    private told = 0;
    nextAttempt = 0;

    get isThere() {
      return this.members.length > 0;
    }
    get attempts() {
      return this.told + Number(this.nextAttempt > 0 && this.nextAttempt <= clock.now);
    }
    /** The player leads it. */
    get isLed() {
      return this.members.find(({ isMaster }) => isMaster === LEADER)?.roleBase.uuid === RoleData.uuid;
    }

    GC_JJC_CROSS_TEAM_QUERY({ teamId, zhandouli, name, members, leftCnt }: ReceivedFields['GC_JJC_CROSS_TEAM_QUERY']) {
      Object.assign(this, { id: teamId, power: zhandouli, name, members, told: leftCnt, nextAttempt: 0 });
    }
    GC_JJC_CROSS_TEAM_TARGET_FIND({ kind, leftCnt, leftTime }: ReceivedFields['GC_JJC_CROSS_TEAM_TARGET_FIND']) {
      if (kind !== ArenaKind.TEAM) return;
      this.told = leftCnt;
      this.nextAttempt = endIn(leftTime);
    }
  },
);

receive(MyTeam, ReceiveOrder.STORES);
