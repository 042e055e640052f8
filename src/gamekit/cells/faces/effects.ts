import { GridType } from '../../../data/GridPreset';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { type MagicOptions, playMagic } from '../../../uikit/figures/playMagic';
import { effectPlace, Level, MIDDLE } from '../cellRules';
import type { GridData } from '../GridData';
import type { CellClass } from './face';

/** Runs around what is selected. */
const SELECTION = 10488;
/** Bursts when a thing is gained. */
const GAIN = 10193;

/** Everything in a cell that moves. */
export function withEffects<B extends CellClass>(Base: B) {
  abstract class Lively extends Base {
    private iconEffect?: MagicEffect;
    private glow?: Node;
    private selection?: MagicEffect;
    private readonly magics = new Map<number, MagicEffect>();

    /** A light around the cell, or another effect. */
    setSelect(
      on: boolean,
      effect = 0,
      { dx = 0, dy = 0, ...options }: MagicOptions & { dx?: number; dy?: number } = {},
    ) {
      this.selection?.dispose();
      this.selection = undefined;
      if (!on) return;
      const isOwnPlace = !this.isHeroLike && effect;
      const [x, y] = isOwnPlace ? [52, 59] : [MIDDLE, MIDDLE];
      const scale = this.isHeroLike || effect ? 1 : this.look.selectScale;
      this.selection = this.loop(effect || SELECTION, x + dx, y + dy, { scale, ...options });
    }

    /** Lets an effect play on the cell until it is taken away or the cell shows something else. */
    playMagic(effect: number, dx = 0, dy = 0, action = 'animation') {
      this.delMagic(effect);
      this.magics.set(effect, this.loop(effect, MIDDLE + dx, MIDDLE + dy, { action }));
    }
    getMagic(effect: number) {
      return this.magics.get(effect);
    }
    delMagic(effect: number) {
      this.magics.get(effect)?.dispose();
      this.magics.delete(effect);
    }
    clearMagicList() {
      for (const effect of [...this.magics.keys()]) this.delMagic(effect);
    }

    /** The thing bursts into its place. */
    override PlayGetAni(done?: () => void) {
      this.delMagic(GAIN);
      const burst = playMagic(this, MIDDLE, MIDDLE, GAIN);
      burst.onEnd = () => this.magics.delete(GAIN);
      this.magics.set(GAIN, burst);
      super.PlayGetAni(done);
    }

    override clear() {
      super.clear();
      this.clearMagicList();
      this.setSelect(false);
    }

    protected override draw(data?: GridData) {
      super.draw(data);
      this.clearMagicList();
      this.showIconEffect(this.type & GridType.GRID_TYPE12 ? 0 : (data?.iconEffect ?? 0));
    }

    /** In a list the next thing often has the same effect: it goes on. */
    private showIconEffect(effect: number) {
      if (this.iconEffect?.bodyID !== String(effect || '')) {
        this.iconEffect?.dispose();
        this.iconEffect = undefined;
      }
      if (!effect) return;
      const { x, y, scale } = effectPlace(effect, this.gridType);
      this.glow ??= this.box.add(set(new Node(), { zOrder: Level.EFFECT }));
      this.iconEffect ??= this.loop(effect, x, y, {}, this.glow);
      set(this.iconEffect, { x, y });
      this.iconEffect.setScale(scale);
    }

    private loop(effect: number, x: number, y: number, options: MagicOptions, parent: Node = this) {
      const magic = playMagic(parent, x, y, effect, { loop: true, ...options });
      // Cells come and go by the dozen.
      magic.isPool = true;
      return magic;
    }
  }
  return Lively;
}
