import { guard } from '../engine/errors';

type Offered = (...given: unknown[]) => unknown;

/**
 * A function that the host of the game has put into the page, or into an object there: `offered('showCode')?.()`. Nothing
 * where it is missing or is something else. What it throws is reported, and counts as no answer.
 */
export function offered(name: string, place: unknown = globalThis): Offered | undefined {
  const own = guard(() => (place as Readonly<Record<string, unknown>> | undefined)?.[name]);
  return typeof own === 'function' ? (...given) => guard(() => own.apply(place, given)) : undefined;
}
