import { Register } from '../base/registers';
import { Toast } from './Toast';

export const NOT_OPEN_YET = '功能尚未开放，敬请期待';

type Run<Given extends unknown[], T> = (...given: Given) => T;

/** `Own` is what the feature gives back, and `T` what the caller hears. */
interface Entry<Given extends unknown[], T, Own = T> {
  (...given: Given): T;
  fill(run: Run<Given, Own>): void;
}
interface Entries<Key extends string | number, Given extends unknown[], T, Own = T> {
  (key: Key, ...given: Given): T;
  fill(runs: Readonly<Partial<Record<Key, Run<Given, Own>>>>): void;
}

/**
 * A way into a feature that may not be there yet. Who needs it declares it, with what comes along, and simply calls it:
 *
 *     export const writeMail = entry<[to: RoleBaseInfo]>();
 *     this.press('btnMail', () => writeMail(this.role));
 *
 * The feature fills it, in its index.ts: `writeMail.fill((to) => MailWritePanel.instance.show(to))`. Until then the player
 * reads that it is not open yet, and the caller hears false.
 *
 * What a feature knows is an entry, too: `entry((_place: number) => 0)` says what holds until the feature is there.
 */
export function entry<Given extends unknown[] = []>(): Entry<Given, boolean, unknown>;
export function entry<Given extends unknown[], T>(otherwise: Run<Given, T>): Entry<Given, T>;
export function entry(otherwise?: Run<never[], unknown>): Entry<never[], unknown> {
  const only = entries(otherwise && ((_key: '', ...given: never[]) => otherwise(...given)));
  return Object.assign((...given: never[]) => only('', ...given), {
    fill: (run: Run<never[], unknown>) => only.fill({ '': run }),
  });
}

/**
 * Entries that are told apart by the id of a panel, a kind of battle, the name of a button:
 * `export const drawMore = entries<Panel, [times: number]>()`, called as `drawMore(Panel.RECRUITING, 10)` and filled as
 * `drawMore.fill({ [Panel.RECRUITING]: (times) => DrawcardPanel.instance.draw(times) })`.
 */
export function entries<Key extends string | number, Given extends unknown[] = []>(): Entries<
  Key,
  Given,
  boolean,
  unknown
>;
export function entries<Key extends string | number, Given extends unknown[], T>(
  otherwise?: (key: Key, ...given: Given) => T,
): Entries<Key, Given, T>;
export function entries(otherwise?: (key: never, ...given: never[]) => unknown): Entries<never, never[], unknown> {
  const filled = new Register<Run<never[], unknown>>('the entry');
  const follow = (key: never, ...given: never[]) => {
    const run = filled.get(key);
    if (otherwise) return run ? run(...given) : otherwise(key, ...given);
    if (run) run(...given);
    else Toast.show(NOT_OPEN_YET);
    return !!run;
  };
  return Object.assign(follow, { fill: (runs: Record<string, Run<never[], unknown>>) => filled.add(runs) });
}
