import type { Node } from '../../../engine/Node';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playMagic } from '../../../uikit/figures/playMagic';

/** Lights around the tabs. The places of a list show other tabs while it scrolls. */
export class TabEffects {
  private readonly shown = new Map<Node, { id: number; magic: MagicEffect }>();

  /** 0 for none. */
  show(place: Node, id: number) {
    const last = this.shown.get(place);
    // One that has left the stage with its panel has ended.
    if (last && last.id === id && last.magic.parent) return;
    if (last?.magic.parent) last.magic.dispose();
    this.shown.delete(place);
    if (!id) return;
    const magic = playMagic(place, 0, 0, id, { loop: true });
    magic.disposeOffStage = true;
    this.shown.set(place, { id, magic });
  }
}
