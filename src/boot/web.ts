import { Global } from '../base/Global';
import { seen } from '../engine/text/written';

type Values = Readonly<Record<string, string | number>>;

/** Hands on every value as it is, whatever players have put into it. */
export const queryOf = (values: Values) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
/** Below an address, whether it ends with a slash or not. */
export const below = (address: string, path: string) => `${address.replace(/\/*$/, '/')}${path}`;
/** One of the game's own services. */
export const serviceAt = (path: string) => below(Global.GLOBAL_ENTRY_DOMAIN, path);

export const withQuery = (address: string, values: Values) => `${address}?${queryOf(values)}`;

/** The part of an address behind the question mark, for pages that may not decode it: usual texts stay readable. */
export const plainQuery = (values: Values) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${String(value).replace(/[%&=#+\s]/g, encodeURIComponent)}`)
    .join('&');

/**
 * Nothing when it is not JSON at all. Services behind others sometimes answer with a page that says sorry. Players have
 * written some of what it holds.
 */
export function jsonOf(text: string): unknown {
  try {
    return JSON.parse(text, (_, value) => (typeof value === 'string' ? seen(value) : value));
  } catch {
    return undefined;
  }
}
