import { store } from '../engine/store';
import { receive } from '../net/receive';

/** Functions that the server can switch off for a player. */
export const RoleFunc = store(
  class {
    readonly ROLE_FUNC_ID1 = 1;
    readonly ROLE_FUNC_ID2 = 2;
    readonly ROLE_FUNC_ID3 = 3;
    readonly ROLE_FUNC_ID4 = 4;
    readonly ROLE_FUNC_ID5 = 5;
    readonly ROLE_FUNC_ID6 = 6;
    readonly ROLE_FUNC_ID7 = 7;

    // What they open.
    readonly HALL_OF_HEROES = this.ROLE_FUNC_ID4;
    readonly LORD_TRIAL_RANKING = this.ROLE_FUNC_ID5;
    readonly CAMP_TOWER_RANKINGS = this.ROLE_FUNC_ID6;
    readonly WAR_SOULS = this.ROLE_FUNC_ID7;

    /** Those that are off. */
    list: readonly number[] = [];

    isOpen(id: number) {
      return !this.list.includes(id);
    }
  },
);

receive({
  GC_ROLEFUNC_QUERY({ closedIds: off }) {
    RoleFunc.list = off;
  },
});
