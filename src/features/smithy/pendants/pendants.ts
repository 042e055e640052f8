import type { DataYuPei } from '../../../gamekit/cells/GridData';
import type { GemHoleInfo } from '../../../net/records';

/** Heroes with so many have an ornament. */
export const PENDANT_STARS = 10;

type Pendant = Pick<DataYuPei, 'index' | 'id' | 'rare' | 'lv' | 'cnt'>;

/** By their rarity. */
export const rareValue = ['灰品', '灰品', '绿品', '蓝品', '紫品', '橙品', '红品', '红品'];
/** Each hangs in any hole. */
export const kinds = ['青龙佩玉', '白虎佩玉', '朱雀佩玉', '玄武佩玉', '麒麟佩玉'];

/** The best first. */
export const comparePendants = (a: Pendant, b: Pendant) =>
  b.rare - a.rare || b.lv - a.lv || a.id - b.id || a.index - b.index;

// Holes

export const Hole = { LOCKED: 0, OPEN: 1, FILLED: 2 } as const;
export const Tab = { ORNAMENT: 0, PENDANTS: 1 } as const;

/** What the workbench is for: it depends on how far the ornament is, on the tab, and on the hole that is chosen. */
type Bench = 'unlock' | 'upgrade' | 'strengthen' | 'put' | 'none';
export function benchFor(ornamentLv: number, tab: number, hole?: Pick<GemHoleInfo, 'state'>): Bench {
  if (!ornamentLv) return 'unlock';
  if (tab === Tab.ORNAMENT) return 'upgrade';
  if (hole?.state === Hole.FILLED) return 'strengthen';
  return hole?.state === Hole.OPEN ? 'put' : 'none';
}
/** Another hero may not have opened it yet. */
export const holeToShow = (holes: readonly Pick<GemHoleInfo, 'state'>[], chosen: number) =>
  holes[chosen]?.state ? chosen : 0;

// Melting

export const ROOM = 10;
/** From here on it would be a pity, and so it would be if it was strengthened. */
export const PRECIOUS = 4;
export const isPrecious = ({ rare, lv }: Pick<Pendant, 'rare' | 'lv'>) => rare >= PRECIOUS || lv > 0;

/** Which pendants, by their places in the bag, and how many of each. */
export type Choice = ReadonlyMap<number, number>;
export const totalOf = (choice: Choice) => [...choice.values()].reduce((sum, count) => sum + count, 0);
/** A place for each piece, in their order. */
export const piecesOf = (choice: Choice): number[] =>
  [...choice].sort(([a], [b]) => a - b).flatMap(([index, count]) => Array.from({ length: count }, () => index));

/** Fills the room that is left with what nobody will miss. */
export function quickChoice(choice: Choice, listed: readonly Pendant[]): Choice {
  const more = new Map(choice);
  let room = ROOM - totalOf(choice);
  for (const pendant of listed) {
    if (room <= 0) break;
    if (more.has(pendant.index) || isPrecious(pendant)) continue;
    const count = Math.min(pendant.cnt, room);
    more.set(pendant.index, count);
    room -= count;
  }
  return more;
}
/** One piece less. */
export function without(choice: Choice, index: number): Choice {
  const less = new Map(choice);
  const count = less.get(index) ?? 0;
  if (count > 1) less.set(index, count - 1);
  else less.delete(index);
  return less;
}
