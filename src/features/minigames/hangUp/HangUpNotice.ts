import { Emitter } from '../../../engine/Emitter';
import type { Owner } from '../../../engine/owner';

/** What the pages of the idle game tell each other. */
type Notices = {
  /** Every second, once the expeditions were seen. */
  G_SECOND: unknown[];
  /** Every second, from the home page on. */
  M_SECOND: unknown[];
};

export class HangUpNotice {
  static readonly eventDispatcher = new Emitter<Notices>();

  static Emit<K extends keyof Notices>(name: K, args: Notices[K]) {
    HangUpNotice.eventDispatcher.emit(name, ...args);
  }

  /** An argument of the listener's own comes before those of the notice. */
  static AddNotice(name: keyof Notices, caller: Owner, listener: (...args: unknown[]) => void, argument?: unknown) {
    const own = argument === undefined ? [] : [argument];
    HangUpNotice.eventDispatcher.on(name, caller, (...args) => listener(...own, ...args));
  }

  static removeNotice(name: keyof Notices, caller: Owner) {
    HangUpNotice.eventDispatcher.off(name, caller);
  }
}

// Places in the hero's table of frames: first what he does, then where he looks.
export const HangUpRoleAction = { Idle: 0, Attack: 1 } as const;
export const HangUpDirection = { Up: 0, Right: 1, Down: 2, Left: 3 } as const;
