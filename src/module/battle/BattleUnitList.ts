import { Global } from '../../boot/base/global';
import type { Node } from '../../engine/node';
import { store } from '../../engine/store';
import type { SkeletonSprite } from '../../uikit/figures/skeletonSprite';
import type { BattleRole } from './BattleRole';

/** Room for other things between two figures. */
const STEP = 10;

/**
 * All that stands on the field. Who takes part in the present action is drawn above the others, and of both groups who
 * stands nearer is drawn later. Layers count from the back: layer 2 lies above the first two figures.
 */
export const BattleUnitList = store(
  class {
    /** From the back to the front. */
    readonly sortList: BattleRole[] = [];
    readonly effects = new Set<SkeletonSprite>();
    private readonly involved = new Set<BattleRole>();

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

    /** Brings these before all others, and says which layer lies between both groups. */
    involve(roles: readonly (BattleRole | undefined)[]): number {
      this.involved.clear();
      for (const role of roles) if (role) this.involved.add(role);
      this.update();
      return this.sortList.length - this.involved.size;
    }

    /** Puts something between those who take part and the others. */
    addBehindInvolved(node: Node) {
      node.zOrder = (this.sortList.length - this.involved.size) * STEP;
      Global.unitLayer.add(node);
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
      return isIn === this.involved.has(other) ? role.y < other.y : !isIn;
    }
  },
);
