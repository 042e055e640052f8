import { Rect } from '../../../../engine/controls/shapes';
import { Node } from '../../../../engine/Node';
import { stage } from '../../../../engine/stage';
import { tween } from '../../../../engine/tweens';
import { whenWhole } from '../../../../uikit/covers';
import { set } from '../../../../uikit/panel';

const SLIDE = 200;
const GAP = 80;
/** Frames until a page has been built. */
const BUILDING = 3;
const SHADES = [0.5, 0.6, 0.7, 0.8, 0.9, 1];

/** It darkens from the left, in six waves that take all touches until what comes next is there as a whole. */
export function hangUpWipe(done: () => void) {
  const { x, y, width, height } = stage;
  const wipe = set(new Node(), { x: -x, y: -y, width, height, solid: true });
  stage.add(wipe);
  SHADES.forEach((alpha, i) => {
    const box = wipe.add(set(new Rect(), { x: -width, width, height, fill: '#000000', alpha }));
    const isLast = i === SHADES.length - 1;
    tween<Node>(wipe, box, { x: 0 }, SLIDE, { delay: GAP * i, done: isLast ? leave : undefined });
  });
  function leave() {
    done();
    whenWhole(wipe, BUILDING, () => wipe.destroy());
  }
}
