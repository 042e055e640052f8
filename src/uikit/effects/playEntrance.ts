import type { Node } from '../../engine/Node';
import type { Props } from '../../engine/scene';
import { NodeEffectConfig } from './NodeEffectConfig';

type Settings = Props<Omit<NodeEffectConfig, 'node'>>;

/** Rows come in from the side and out of the light. */
const ROWS: Settings = { activeChiren: true, xoff: -0.4, alphaOff: 1, ease: 'quadOut', duration: 1000 };

/** Five cells in a row grow one after another. */
export const CELLS: Settings = {
  activeChiren: true,
  scaleXOff: 0.4,
  scaleYOff: 0.4,
  alphaOff: 1,
  ease: 'backOut',
  duration: 900,
  chirenRowNum: 5,
  chirenRowDelay: 120,
  chirenDelay: 30,
};

/**
 * Lets the rows of a list come in one after another: `playEntrance(this.ui.goods)`, after it was filled. A control that
 * has an effect in its scene plays that one; other settings make other entrances, such as `CELLS`.
 */
export function playEntrance(node: Node, settings: Settings = ROWS) {
  const effect =
    node.component(NodeEffectConfig) ??
    node.attach(Object.assign(new NodeEffectConfig(), { when: 'shoudong' }, settings));
  effect.startEffect();
}
