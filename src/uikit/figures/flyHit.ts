import { ActionName } from '../../data/ActionName';
import { end } from '../../engine/owner';
import type { SkeletonSprite } from './SkeletonSprite';

/** Somebody who can be thrown. */
export interface FlyTarget {
  readonly isDead: boolean;
  readonly hp: number;
  play(action: string, loop?: boolean, speed?: number): void;
  /** Dies, with that animation. */
  dead(action: string): void;
  /** Follows this path from now on: matrices of six numbers. */
  setFlyData(frames: readonly number[][], attacker: SkeletonSprite): void;
  endFlyEffect(): void;
}

/** The bone that carries who is thrown. */
const CARRIER = 'bone_fly';

/** There is one throw at a time; its listeners belong to this. */
const current = {};
let thrown: readonly FlyTarget[] = [];

/** Plays the attacker's throw; the targets follow it through the air. Places without a target are none. */
export function roleSetFlyHit(attacker: SkeletonSprite, targets: readonly (FlyTarget | undefined)[], speed = 1) {
  const { skeleton } = attacker;
  if (!skeleton) return;
  end(current);
  thrown = targets.filter((target) => target !== undefined);
  skeleton.on('started', current, (action) => {
    if (action === ActionName.SKILL2) carry(attacker);
    else letGo();
  });
  skeleton.on('mark', current, (mark) => {
    if (mark === ActionName.FLY_OVER) land(speed);
  });
  skeleton.on('ended', current, () => end(current));
  attacker.play(ActionName.SKILL2, false, speed);
}

/** Ends the throw, wherever its targets are. */
export function clareRoleFly() {
  end(current);
  letGo();
}

function carry(attacker: SkeletonSprite) {
  const path = attacker.skeleton?.template.path(CARRIER, ActionName.SKILL2) ?? [];
  for (const target of thrown) target.setFlyData(path, attacker);
}

function letGo() {
  for (const target of thrown) target.endFlyEffect();
}

function land(speed: number) {
  for (const target of thrown) {
    if (target.isDead || target.hp <= 0) target.dead(ActionName.DEAD2);
    else target.play(ActionName.STAND, true, speed);
  }
  letGo();
}
