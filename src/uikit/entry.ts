import { Register } from '../base/registers';
import { awaitFeatures } from './lateFeatures';
import { Toast } from './Toast';

export const NOT_OPEN_YET = '功能尚未开放，敬请期待';
export const sayNotOpen = () => Toast.show(NOT_OPEN_YET);

type Run<Given extends unknown[], T> = (...given: Given) => T;

/** `Own` is what the feature answers, and `T` what the caller hears. */
interface Entry<Given extends unknown[], T, Own = T> {
  (...given: Given): T;
  fill(run: Run<Given, Own>): void;
}
interface Entries<Key extends string | number, Given extends unknown[], T, Own = T> {
  (key: Key, ...given: Given): T;
  fill(runs: Readonly<Partial<Record<Key, Run<Given, Own>>>>): void;
  /** Whether it leads anywhere: a button that does not can stay away. */
  has(key: Key): boolean;
}

/**
 * A way into a feature that may not be there yet. Who needs it declares it, with what comes along, and simply calls it:
 *
 *     export const writeMail = entry<[to: RoleBaseInfo]>();
 *     this.press('btnMail', () => writeMail(this.role));
 *
 * The feature fills it, in its index.ts: `writeMail.fill((to) => MailWritePanel.instance.show(to))`. Until then the player
 * reads that it is not open yet, and the caller hears false; later only if the feature answers false. Where callers rely
 * on that, every feature has to answer: `entry<[count: number], boolean>()`.
 *
 * What a feature knows is an entry, too: `entry((_place: number) => 0)` says what holds until the feature is there.
 *
 * Two features can't fill the same. A test may, after `startGame`: the next one forgets it.
 */
export function entry<Given extends unknown[] = [], Own = unknown>(): Entry<Given, boolean, Own>;
export function entry<Given extends unknown[], T>(otherwise: Run<Given, T>): Entry<Given, T>;
export function entry(otherwise?: Run<never[], unknown>): Entry<never[], unknown> {
  const only = fillable(otherwise && ((_key, ...given) => otherwise(...given)));
  return Object.assign((...given: never[]) => only('', ...given), {
    fill: (run: Run<never[], unknown>) => only.fill({ '': run }),
  });
}

/**
 * Entries that are told apart by the id of a panel, a kind of battle, the name of a button:
 * `export const drawMore = entries<Panel, [times: number]>()`, called as `drawMore(Panel.RECRUITING, 10)` and filled as
 * `drawMore.fill({ [Panel.RECRUITING]: (times) => DrawcardPanel.instance.draw(times) })`.
 */
export function entries<Key extends string | number, Given extends unknown[] = [], Own = unknown>(): Entries<
  Key,
  Given,
  boolean,
  Own
>;
export function entries<Key extends string | number, Given extends unknown[], T>(
  otherwise: (key: Key, ...given: Given) => T,
): Entries<Key, Given, T>;
export function entries(otherwise?: Otherwise): Entries<string | number, never[], unknown> {
  return fillable(otherwise);
}

type Otherwise = (key: never, ...given: never[]) => unknown;

function fillable(otherwise?: Otherwise) {
  const filled = new Register<Run<never[], unknown>>('the entry');
  const follow = (key: string | number, ...given: never[]) => {
    const run = filled.get(key);
    if (otherwise) return run ? run(...given) : otherwise(key as never, ...given);
    if (run) return run(...given) !== false;
    if (awaitFeatures(() => follow(key, ...given))) return true;
    sayNotOpen();
    return false;
  };
  return Object.assign(follow, {
    fill: (runs: Record<string, Run<never[], unknown>>) => filled.add(runs),
    has: (key: string | number) => !!filled.get(key),
  });
}
