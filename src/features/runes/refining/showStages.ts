import { ItemConst } from '../../../data/ItemConst';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';

/** Lights the bonuses up to a rune's stage. */
export function showStages({ stages }: { stages: readonly { light: Image; bonus: Node }[] }, rune: number) {
  stages.forEach(({ light, bonus }, i) => {
    const isLit = rune >= ItemConst.ITEM_DRAGON_RUNE + i;
    light.skin = `fuwen/stage_${isLit ? 'on' : 'off'}.png`;
    bonus.alpha = isLit ? 1 : 0.55;
  });
}
