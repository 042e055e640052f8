import { Lang } from '../../base/Lang';
import { EventBus } from '../../data/EventBus';
import { RoleData } from '../../data/RoleData';
import { System } from '../../data/System';
import { store } from '../../engine/store';
import type { ReceivedFields } from '../../net/generated/received';
import { isReceived, ReceiveOrder, receive } from '../../net/receive';
import type { RoleSystemInfo } from '../../net/records';
import { NOT_OPEN_YET } from '../entry';
import { Toast } from '../Toast';

declare module '../../data/EventBus' {
  interface GameEvents {
    /** The player has tried something that is not open yet: the time to show what leads there. */
    system_locked: [systemId: number];
  }
}

/** Whether an answer of the server has a page that shows it. If not, the player is told so: ask before you ask for it. */
export function hasPageFor(answer: string): boolean {
  const isShown = isReceived(answer);
  if (!isShown) Toast.show(NOT_OPEN_YET);
  return isShown;
}

/** Which systems the player may use, and which have something new. What the server has not told of is closed. */
export const SystemOpen = store(
  class SystemOpen {
    id2data = new Map<number, RoleSystemInfo>();
    /** Systems whose contest across servers runs. */
    id2datakf = new Map<number, number>();

    getData(id: number) {
      return this.id2data.get(id);
    }

    /** Tells the player what unlocks it, unless `feedback` is off; `recommendation` offers what to do until then. */
    isOpen(id: number, feedback = true, recommendation = true) {
      const isOpen = this.getData(id)?.isOpen === 1;
      if (isOpen || !feedback) return isOpen;
      if (recommendation) EventBus.event('system_locked', id);
      // The hall of heroes is explained by the recommendation alone.
      if (!this.getData(id) || id !== System.HALL_OF_HEROES) Toast.show(this.lockText(id));
      return false;
    }

    private lockText(id: number) {
      return this.untilOpen(id, '{1}级解锁', '开服{1}天后开放') ?? NOT_OPEN_YET;
    }
    /** In a word, for signs on locks. */
    whenOpen(id: number) {
      return this.untilOpen(id, '{1}级', '第{1}天') ?? '';
    }

    /** Who has the level waits for a day of the server. */
    private untilOpen(id: number, level: string, day: string) {
      const system = this.getData(id);
      if (!system) return undefined;
      const { lv, openSvrDay } = system;
      const isLate = openSvrDay > 0 && RoleData.roleBase.lv >= lv;
      return isLate ? Lang.getLangArg(day, [openSvrDay]) : Lang.getLangArg(level, [lv]);
    }

    isRed(id: number) {
      return this.getData(id)?.dot === 1;
    }
    /** Everybody who shows red dots looks again. */
    refresh() {
      EventBus.event('refresh_red');
    }

    isKuaFuBattle(id: number) {
      return this.id2datakf.get(id) === 1;
    }

    GC_ROLESYSTEM_QUERY({ systems }: ReceivedFields['GC_ROLESYSTEM_QUERY']) {
      for (const system of systems) this.id2data.set(system.id, system);
      this.refresh();
    }
    GC_KFEXTACT_STATE_QUERY({ actType }: ReceivedFields['GC_KFEXTACT_STATE_QUERY']) {
      this.id2datakf.clear();
      if (actType === 1) this.id2datakf.set(System.ARENA, 1);
    }
  },
);

receive(SystemOpen, ReceiveOrder.STORES);
