import { whenStageSeen } from '../../boot/stageSeen';
import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { tween } from '../../engine/tweens';
import { keepMagic } from '../../uikit/figures/playMagic';
import { set } from '../../uikit/panel';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Storey } from './showStoreys';
import { STEP } from './sizes';

const CLOUDS = 'tower/clouds';
const MIST = 'tower/mist';
const RISES = 900;
const OPENS = 500;

interface Tower {
  list: Pick<ScrollViewRoll<Storey>, 'toBottom' | 'content' | 'items' | 'rowOf'>;
  clouds: Node;
  mist: Node;
}

/**
 * The player comes to a `towerPage`: his own floor is in sight, its door opens, and clouds pass by. Who has won the one below
 * sees himself rise, as soon as `whenSeen` lets him.
 */
export function enterTower(
  owner: Owner,
  { list, clouds, mist }: Tower,
  hasRisen: boolean,
  whenSeen = (run: () => void) => whenStageSeen(owner, run),
) {
  list.toBottom();
  keepMagic(clouds, 0, 0, CLOUDS);
  keepMagic(mist, 0, 0, MIST);
  const { content } = list;
  content.pivotY = hasRisen ? STEP : 0;
  const gate = list.rowOf(list.items.length - 1)?.gate;
  const opens = !!gate && !gate.visible;
  if (opens) gate.visible = true;
  whenSeen(() => {
    if (hasRisen) tween(owner, content, { pivotY: 0 }, RISES, { ease: 'sineInOut' });
    const delay = hasRisen ? RISES : 0;
    if (opens) tween(owner, gate, { alpha: 0 }, OPENS, { delay, done: () => set(gate, { visible: false, alpha: 1 }) });
  });
}
