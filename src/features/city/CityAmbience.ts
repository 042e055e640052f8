import { ResLoader } from '../../base/ResLoader';
import { skeletonFiles } from '../../base/SkeletonResource';
import { isStageSeen } from '../../boot/stageSeen';
import { clock } from '../../engine/clock';
import type { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { store } from '../../engine/store';
import { after, every } from '../../engine/timers';
import { MagicEffect } from '../../uikit/figures/MagicEffect';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { Walk } from '../../uikit/figures/Walk';
import { fixedRoleList, moveRoleList, type Standing, type Walker } from './view/townspeople';

/** From the back to the front. Names with "role" are people, all others are skeletons that move by themselves. */
const effectNameList: readonly string[] = [
  ...['far1', 'far2', 'txxiaoxi', 'judian9', 'judian10', 'judian11', 'judian7', 'role5', 'move_role5', 'judian6'],
  ...['judian8', 'move_role1', 'judian3', 'role2', 'move_role4', 'judian4', 'judian5', 'move_role2', 'move_role3'],
  ...['move_role6', 'judian1', 'judian2', 'role1', 'role3', 'role4', 'role6', 'role7', 'role8', 'move_role7'],
  ...['move_role8', 'screen'],
];

/** Where the painted ground ends: background life is measured from its lower left corner. */
const GROUND_HEIGHT = 2180;
const PEOPLE_SCALE = 1.3;
/** They are slow enough for every second frame. */
const WALK_STEP = 32;

/** Until it looks again whether the city can be seen. */
const PATIENCE = 300;

type Step = { body: string; show: () => void };

/** Brings the city to life, one thing after another and only while the player is there. */
export const CityAmbience = store(
  class {
    private container?: Node;
    private air?: Node;
    /** What is still to come, next one last. */
    private left: Step[] = [];
    private isLoad = false;
    private readonly walkers: Walk[] = [];
    private walked = 0;

    /** Life goes into the ground's container; what is far away floats in the air behind it. */
    setContainer(container: Node, air: Node) {
      this.container = container;
      this.air = air;
      this.left = [
        ...moveRoleList.map((walker) => ({ body: walker.body, show: () => this.showMoveEffect(walker) })),
        ...fixedRoleList.map((one) => ({ body: one.body, show: () => this.getRole(one) })),
        ...backgrounds.map((name) => ({ body: name, show: () => this.showBgEffect(name) })),
      ];
      every(this, 'walk', WALK_STEP, () => this.walk());
    }

    get isComplete() {
      return !this.left.length && !this.isLoad;
    }

    /** Goes on where the last visit ended. */
    checkRoleEffect() {
      if (!this.isLoad) this.next();
    }

    private next() {
      // Nobody sees them yet, and they would keep others waiting.
      if (!isStageSeen()) {
        after(this, 'next', PATIENCE, () => this.checkRoleEffect());
        return;
      }
      const step = this.left.pop();
      if (!step) return;
      this.isLoad = true;
      ResLoader.preLoad(skeletonFiles(`res/spine/city/${step.body}`), {
        done: () => {
          this.isLoad = false;
          step.show();
          if (this.container?.live) this.next();
        },
      });
    }

    private showBgEffect(name: string) {
      const isFar = name.startsWith('far');
      const effect = this.show(name, name, (isFar ? this.air : this.container)!);
      effect.y = GROUND_HEIGHT;
      effect.play('animation');
    }

    private getRole({ name, body, x, y, action, facing }: Standing) {
      const role = this.show(name, body, this.container!);
      role.setScale(PEOPLE_SCALE);
      set(role, { x, y, scaleX: facing ?? 1 });
      role.play(action);
      return role;
    }

    private showMoveEffect({ name, body, ways }: Walker) {
      const [{ x, y, idle }] = ways;
      this.walkers.push(new Walk(this.getRole({ name, body, x, y, action: idle }), ways));
    }

    /** They stand still while nobody looks. */
    private walk() {
      const ms = clock.time - this.walked;
      this.walked = clock.time;
      if (!this.container?.live) return;
      for (let i = 0; i < this.walkers.length; i++) this.walkers[i].step(ms);
    }

    private show(name: string, body: string, parent: Node) {
      const effect = new MagicEffect(SkeletonSprite.TYPE_CITY);
      effect.isPool = effect.autoDispose = false;
      effect.name = name;
      effect.zOrder = effectNameList.indexOf(name);
      effect.body = body;
      return parent.add(effect);
    }
  },
);

const backgrounds = effectNameList.filter((name) => !name.includes('role'));
