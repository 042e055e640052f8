import { set } from '../engine/set';
/** For pages of hosts and the native shell, which find these by name. */
export const publish = (objects: Record<string, unknown>) => set(globalThis, objects);
