import { guard, reportFailure } from '../engine/errors';

type Offered = (...given: unknown[]) => unknown;
type Place = Readonly<Record<string, unknown>> | undefined;

/**
 * A function that the host of the game has put into the page, or into an object there: `offered('showCode')?.()`,
 * `offered('wx.exitMiniProgram')?.()`. Nothing where it is missing or is something else. What it throws is reported, and
 * counts as no answer.
 *
 * Where somebody waits for what comes of it, `otherwise` runs if it is missing or fails: `offered('showVIP', sayNotOpen)()`.
 */
export function offered(path: string): Offered | undefined;
export function offered(path: string, otherwise: () => void): Offered;
export function offered(path: string, otherwise?: () => void): Offered | undefined {
  const names = path.split('.');
  const name = names.pop()!;
  const place = guard(() => names.reduce<Place>((held, one) => held?.[one] as Place, globalThis as unknown as Place));
  const own = guard(() => place?.[name]);
  if (typeof own !== 'function') return otherwise;
  return (...given) => {
    try {
      return own.apply(place, given);
    } catch (error) {
      reportFailure(error);
      return otherwise?.();
    }
  };
}
