import { Global } from '../../base/Global';
import type { Node } from '../../engine/Node';
import { aimAt, nodeAt } from '../../engine/Pointer';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { onReset } from '../../engine/store';
import { every, stop } from '../../engine/timers';
import { armPose } from './armPose';
import type { MagicEffect } from './MagicEffect';
import { playMagic } from './playMagic';

const HAND = 10202;
const SIZE = 0.8;
const LOOK = 50;

interface Pointing {
  control: Node;
  hand?: MagicEffect;
  /** Where the control was. */
  spot: string;
}
const hands = new Map<object, Pointing>();
onReset(() => hands.clear());

function drop(pointing: Pointing) {
  pointing.hand?.dispose();
  pointing.hand = undefined;
}

/** It comes when its control stands still where a finger meets it, and goes with it. */
function look(pointing: Pointing) {
  const { control, spot } = pointing;
  const { x, y } = aimAt(control);
  pointing.spot = `${Math.round(x)},${Math.round(y)}`;
  const isThere = control.live && pointing.spot === spot && control.contains(nodeAt(stage, x, y));
  if (!isThere) drop(pointing);
  else if (!pointing.hand) {
    const layer = Global.broadcastLayer;
    const { x, y, scaleX, rotation } = armPose(control, layer, undefined, SIZE);
    const hand = playMagic(layer, x, y, HAND, { loop: true, scale: SIZE, facing: scaleX });
    pointing.hand = set(hand, { rotation, ghost: true });
  }
}

/**
 * A hand points at a control for as long as that is wanted, above everything else:
 * `keepHand(this, isNew ? ui.btnFight : undefined)`
 */
export function keepHand(owner: object, control: Node | undefined) {
  const last = hands.get(owner);
  if (last?.control === control) return;
  if (last) {
    stop(last, 'look');
    drop(last);
  }
  hands.delete(owner);
  if (!control) return;
  const pointing = { control, spot: '' };
  hands.set(owner, pointing);
  every(pointing, 'look', LOOK, () => {
    look(pointing);
    if (!control.live) keepHand(owner, undefined);
  });
}

/** The controls at which hands point now. */
export const controlsWithHands = () => [...hands.values()].flatMap(({ control, hand }) => (hand ? [control] : []));
