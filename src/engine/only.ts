import { onReset } from './store';

const made = new Map<abstract new () => unknown, unknown>();

/**
 * The one object of a class, made when it is first asked for:
 * `static get instance() { return only(this); }`
 */
export function only<T>(type: new () => T): T {
  if (!made.has(type)) made.set(type, new type());
  return made.get(type) as T;
}

onReset(() => made.clear());
