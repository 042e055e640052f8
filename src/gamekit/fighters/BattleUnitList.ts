import { Global } from '../../base/Global';
import type { Node } from '../../engine/Node';
import { store } from '../../engine/store';
import type { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import type { BattleRole } from './BattleRole';

/** Room for other things between two figures. */
const STEP = 10;

/**
 * All that stands on the field. Who stands nearer is drawn later; while something lies between those who take part in an
 * action and the others, the former come first. Layers count from the back: layer 2 lies above the first two figures.
 */
export const BattleUnitList = store(
  class {
    /** From the back to the front. */
    readonly sortList: BattleRole[] = [];
    readonly effects = new Set<SkeletonSprite>();
    private readonly involved = new Set<BattleRole>();
    private isParted = false;

    addUnit(role: BattleRole) {
      this.sortList.push(role);
      Global.unitLayer.add(role);
    }

    addEffect(effect: SkeletonSprite, layer: number, parent: Node = Global.unitLayer) {
      effect.zOrder = layer * STEP;
      this.effects.add(effect);
      parent.add(effect);
    }

    delUnit(effect: SkeletonSprite) {
      if (this.effects.delete(effect)) effect.dispose();
    }

    find(pos: number): BattleRole | undefined {
      return this.sortList.find(({ id }) => id === pos);
    }

    /** These take part in the next action. */
    involve(roles: readonly (BattleRole | undefined)[]) {
      this.involved.clear();
      for (const role of roles) if (role) this.involved.add(role);
    }

    /** Brings those who take part before all others, until it is called with false. Gives the layer between them. */
    part(isParted: boolean): number {
      this.isParted = isParted;
      this.update();
      return this.sortList.length - this.involved.size;
    }

    /** Lies between those who take part and the others. */
    addCurtain(node: Node) {
      node.zOrder = this.part(true) * STEP;
      Global.unitLayer.add(node);
    }

    /** The layer right behind a figure. */
    behind(role: BattleRole) {
      return (role.zOrder - 1) / STEP;
    }

    /** Every frame. */
    update() {
      const { sortList } = this;
      for (let i = 1; i < sortList.length; i++) {
        const role = sortList[i];
        let place = i;
        while (place > 0 && this.isBehind(role, sortList[place - 1])) {
          sortList[place] = sortList[place - 1];
          place--;
        }
        sortList[place] = role;
      }
      for (let i = 0; i < sortList.length; i++) sortList[i].zOrder = i * STEP + STEP / 2;
    }

    setSpeed(speed: number) {
      for (const role of this.sortList) role.playSpeed = speed;
      for (const effect of this.effects) effect.playSpeed = speed;
    }

    dispose() {
      for (const role of this.sortList) role.dispose();
      for (const effect of this.effects) effect.dispose();
      this.sortList.length = 0;
      this.effects.clear();
      this.involved.clear();
    }

    private isBehind(role: BattleRole, other: BattleRole) {
      const isIn = this.involved.has(role);
      return this.isParted && isIn !== this.involved.has(other) ? !isIn : role.y < other.y;
    }
  },
);
