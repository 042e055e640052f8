import type { LineGrids } from '../../gamekit/widgets/LineGrids';
import type { HeroBriefInfo } from '../../net/records';

const IN_FRONT = 2;
const bar = ['grid/frame_jindutiao1.png', 'grid/frame_jindutiaodi1.png'] as const;

/** Fills a `foeRow`, in the order of the list. */
export function showFoes({ front, behind }: { front: LineGrids; behind: LineGrids }, foes: readonly HeroBriefInfo[]) {
  for (const grids of [front, behind]) grids.setExpSkin(...bar);
  front.setDatas(foes.slice(0, IN_FRONT));
  behind.setDatas(foes.slice(IN_FRONT));
}
