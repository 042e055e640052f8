import { guard } from '../engine/errors';

type Offered = (...given: unknown[]) => unknown;
type Place = Readonly<Record<string, unknown>> | undefined;

/**
 * A function that the host of the game has put into the page, or into an object there: `offered('showCode')?.()`,
 * `offered('wx.exitMiniProgram')?.()`. Nothing where it is missing or is something else. What it throws is reported, and
 * counts as no answer.
 */
export function offered(path: string): Offered | undefined {
  const names = path.split('.');
  const name = names.pop()!;
  const place = guard(() => names.reduce<Place>((held, one) => held?.[one] as Place, globalThis as unknown as Place));
  const own = guard(() => place?.[name]);
  return typeof own === 'function' ? (...given) => guard(() => own.apply(place, given)) : undefined;
}
