import { DataShenbing } from '../../gamekit/cells/GridData';
import type { StarRow } from '../../gamekit/cells/StarRow';

/** From here on a single great star stands for all. */
const GREAT = 10;
const MOST = 13;

interface Row {
  count: number;
  /** Each row in the stars of its own count; without one, as heroes have them. */
  skin?: string;
}
const plain = (star: number): Row => ({ count: Math.max(star, 1), skin: DataShenbing.getPetStarSkin(star) });

/** The stars now and after the next step. */
export function starStep(star: number): [now: Row, next: Row] {
  if (star < GREAT - 1) return [plain(star), plain(star + 1)];
  if (star < GREAT) return [plain(star), { count: GREAT }];
  const next = Math.min(star + 1, MOST);
  return [{ count: next - 1 }, { count: next }];
}

export function showStarStep(rows: readonly [StarRow, StarRow], star: number) {
  starStep(star).forEach(({ count, skin }, i) => {
    const row = rows[i];
    row.setSpace(0);
    row.setCenterX(0);
    if (skin) row.setSkins(skin);
    row.setCount(count, !skin);
  });
}
