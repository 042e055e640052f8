import type { Node } from '../../../engine/Node';
import { keepMagic } from '../../../uikit/figures/playMagic';
import type { ScrollViewRoll } from '../../../uikit/scroll/ScrollViewRoll';

const CLOUDS = 'tower/clouds';
const MIST = 'tower/mist';

interface Tower {
  list: Pick<ScrollViewRoll, 'toBottom'>;
  clouds: Node;
  mist: Node;
}

/** The player comes to a `towerPage`: his own floor is in sight, and clouds pass by. */
export function enterTower({ list, clouds, mist }: Tower) {
  list.toBottom();
  keepMagic(clouds, 0, 0, CLOUDS);
  keepMagic(mist, 0, 0, MIST);
}
