import { store } from '../../../engine/store';
import type { Written } from '../../../engine/text/written';
import { ReceiveOrder } from '../../../net/receive';
import type { JjcCrossMemberInfo } from '../../../net/records';
import { type ReceivedFields, RoleData, receive } from '../../../uikit/panel';

const LEADER = 1;

/** The player's own team, as the server has told of it last. Without members there is none. */
export const MyTeam = store(
  class {
    id = 0;
    power = 0;
    name: Written = '';
    members: readonly JjcCrossMemberInfo[] = [];
    /** Fights that are left. */
    attempts = 0;

    get isThere() {
      return this.members.length > 0;
    }
    /** The player leads it. */
    get isLed() {
      return this.members.find(({ isMaster }) => isMaster === LEADER)?.roleBase.uuid === RoleData.uuid;
    }

    GC_JJC_CROSS_TEAM_QUERY({ teamId, zhandouli, name, members, leftCnt }: ReceivedFields['GC_JJC_CROSS_TEAM_QUERY']) {
      Object.assign(this, { id: teamId, power: zhandouli, name, members, attempts: leftCnt });
    }
  },
);

receive(MyTeam, ReceiveOrder.STORES);
