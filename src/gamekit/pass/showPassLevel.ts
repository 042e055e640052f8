import type { Button } from '../../engine/controls/Button';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import { setDot } from '../../uikit/rewards';
import type { Grid } from '../cells/Grid';
import { LevelState, lookOfLevel } from './passRules';

interface Row {
  way: Node;
  badge: Image;
  txtLevel: Label;
  cells: readonly (Node & { item: Grid; lock: Image; taken: Image })[];
  claim: Node & { take: Button; taken: Node };
}

interface Level {
  lv: number;
  /** The player has come so far. */
  isReached: boolean;
  /** For everybody, and for those who have bought the pass. */
  free: readonly ItemInfo[];
  bought: readonly ItemInfo[];
  state: number;
  isBought: boolean;
  isReady: boolean;
}

/** Fills a row of `passLevels`. Says what its button does: take the rewards, or buy the pass. */
export function showPassLevel(row: Row, { lv, isReached, free, bought, ...standing }: Level) {
  const { isBought, state } = standing;
  const { deed, taken, calls } = lookOfLevel(standing);
  row.way.visible = isReached;
  row.badge.grey = !isReached;
  row.txtLevel.rawText = lv;
  row.cells.forEach((cell, i) => {
    const item = i ? bought[i - 1] : free[0];
    const isTaken = i ? taken.bought : taken.free;
    cell.visible = !!item;
    if (!item) return;
    cell.item.setItemData(item);
    cell.item.setGray(isTaken || (i > 0 && !isBought));
    cell.lock.visible = i > 0 && !isBought;
    cell.taken.visible = isTaken;
    setDot(cell, i ? calls.bought : calls.free);
  });
  row.claim.take.visible = !!deed;
  row.claim.take.label = deed === 'unlock' ? '解锁' : '领取';
  row.claim.take.skin = `common/btn_${deed === 'unlock' ? 'gold' : 'red'}_small.png`;
  row.claim.taken.visible = state === LevelState.TAKEN;
  return deed;
}
