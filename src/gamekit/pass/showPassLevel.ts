import type { Button } from '../../engine/controls/Button';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import type { ItemInfo } from '../../net/records';
import { setDot } from '../../uikit/rewards';
import type { Grid } from '../cells/Grid';
import { type LevelStanding, LevelState, lookOfLevel } from './passRules';
import type { ThemeBarItem } from './ThemeBarItem';
import { placeOfThing, trackBeside } from './track';

interface Row {
  track: Node;
  way: Node;
  stage: ThemeBarItem;
  cells: readonly (Node & { item: Grid; lock: Image; taken: Image })[];
  claim: Node & { take: Button; taken: Node };
}

/** Where a level stands among all of them, and how many the player has reached, as `stagesReached` counts. */
interface Place {
  place: number;
  count: number;
  reached: number;
}

interface Level extends LevelStanding {
  /** What it takes, as its stage on the track tells, and how much of that the player has. */
  need: number;
  held: number;
  /** For everybody, and for those who have bought the pass. */
  free: readonly ItemInfo[];
  bought: readonly ItemInfo[];
}

const labels = { claim: '领取', unlock: '解锁', wait: '领取' } as const;

/** Fills a row of `passLevels`. Says what its button does: take the rewards, buy the pass, or tell what is missing. */
export function showPassLevel(row: Row, { need, held, free, bought, ...standing }: Level, along: Place) {
  const { isBought, state } = standing;
  const { deed, taken, calls } = lookOfLevel(standing);
  const { from, to, filledTo } = trackBeside(along.place, along.count, along.reached);
  row.track.y = row.way.y = from;
  row.track.height = to - from;
  row.way.height = filledTo - from;
  row.way.visible = filledTo > from;
  row.stage.setData({ needProcess: need }, { cnt: held });
  // Where nobody gets anything for free, that place stays empty.
  const forAll = Math.max(1, free.length);
  row.cells.forEach((cell, i) => {
    const isForAll = i < forAll;
    const item = isForAll ? free[i] : bought[i - forAll];
    const isTaken = isForAll ? taken.free : taken.bought;
    cell.visible = !!item;
    if (!item) return;
    set(cell, placeOfThing(i, forAll + bought.length, isForAll));
    cell.item.setItemData(item);
    cell.item.setGray(isTaken || !(isForAll || isBought));
    cell.lock.visible = !(isForAll || isBought);
    cell.taken.visible = isTaken;
    setDot(cell, isForAll ? calls.free : calls.bought);
  });
  row.claim.take.visible = !!deed;
  if (deed) row.claim.take.label = labels[deed];
  row.claim.take.grey = deed === 'wait';
  row.claim.take.skin = `common/btn_${deed === 'unlock' ? 'gold' : 'red'}_small.png`;
  row.claim.taken.visible = state === LevelState.TAKEN;
  return deed;
}
