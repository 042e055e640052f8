import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import { showPlace } from '../../uikit/rewards';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { LineGrids } from './LineGrids';

interface Tier {
  minRank: number;
  maxRank: number;
  items: readonly ItemInfo[];
}
type Row = Node & { place: { ground: Image; medal: Image; number: Label }; rewards: LineGrids };

/** Fills `rewardTiers`, from the top. */
export const showTiers = <R extends Row>(list: ScrollViewRoll<R>, tiers: readonly Tier[]) =>
  list.show(
    tiers,
    (row, { minRank, maxRank, items }) => {
      showPlace(row.place, minRank, maxRank);
      row.rewards.setDatas(items);
    },
    'top',
  );

/** What a rank brings. Where several tiers hold it, the last one counts; one without an end holds none. */
export const tierOf = <T extends Tier>(tiers: readonly T[], rank: number): T | undefined =>
  tiers.findLast(({ minRank, maxRank }) => rank >= minRank && rank <= maxRank);
