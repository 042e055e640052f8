import { ItemConst } from '../../../data/ItemConst';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';

type Stages = Node & Record<`imgIcon${1 | 2 | 3}`, Image> & Record<`txtAttr${1 | 2 | 3}`, Node>;

/** Lights the bonuses up to a rune's stage. */
export function showStages(stages: Stages, rune: number) {
  for (const n of [1, 2, 3] as const) {
    const isLit = rune >= ItemConst.ITEM_DRAGON_RUNE + n - 1;
    stages[`imgIcon${n}`].skin = `fuwen/stage_${isLit ? 'on' : 'off'}.png`;
    stages[`txtAttr${n}`].alpha = isLit ? 1 : 0.55;
  }
}
