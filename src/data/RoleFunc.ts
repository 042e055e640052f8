import { store } from '../engine/store';
import { receive } from '../net/receive';

/** Functions that the server can switch off for a player. */
export const RoleFunc = store(
  class {
    readonly ROLE_FUNC_ID1 = 1;
    readonly ROLE_FUNC_ID2 = 2;
    readonly ROLE_FUNC_ID3 = 3;
    /** The hall of heroes in the city. */
    readonly ROLE_FUNC_ID4 = 4;
    /** The lord trial's ranking. */
    readonly ROLE_FUNC_ID5 = 5;
    /** Rankings of the camp towers. */
    readonly ROLE_FUNC_ID6 = 6;
    /** Awakening of war souls. */
    readonly ROLE_FUNC_ID7 = 7;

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
