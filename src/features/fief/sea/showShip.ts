/*
 * Shows what a war ship in a slot is doing and what a tap on it promises. Everything follows from
 * three facts: whether the slot is locked, whether the ship is the player's own, and whether its
 * state is HELD, which means captured. showShip() sets the picture and signs; showShipState()
 * touches only the text, so it can be called alone while a time runs.
 */
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { gain, lack, rarityInk } from '../../../uikit/kit/colours';
import { type FiefExpeditionSlotInfo, Lang } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';
import { opensAt } from '../opensAt';

export interface ShipView extends Node {
  hull: Node;
  picture: Image;
  sign: Node;
  icon: Image;
  glow: Node;
  lock: Node;
  txtState: Label;
  dot: Node;
}

const READY = 2001;
const HELD = 1;
const ready = rarityInk[3];

export const isLocked = ({ needLv }: FiefExpeditionSlotInfo) => needLv > 0;
/** It is the player's, and brings him something: his own ship while nobody has it, or one that he has captured. */
export const isYielding = ({ state }: FiefExpeditionSlotInfo, isOwn: boolean) => (state === HELD) !== isOwn;

/** What a ship does. While a time runs, `left` are the seconds of it. */
function stateOf(slot: FiefExpeditionSlotInfo, isOwn: boolean, left: number): readonly [text: string, color: string] {
  if (isLocked(slot)) return [opensAt(slot.needLv), lack];
  const isTaken = isOwn && slot.state === HELD;
  // Red tone for the loss of one's own ship comes first, even while a time runs; a running time or
  // a captured ship counts as gain.
  const color = isTaken ? lack : left > 0 || (!isOwn && slot.state === HELD) ? gain : ready;
  if (left > 0) return [toDateTwo(left), color];
  if (isTaken) return [`${Lang.getLang('已被俘')}...`, color];
  return [Lang.getLang(isYielding(slot, isOwn) ? '可收获' : '可出征'), color];
}

export function showShipState({ txtState }: ShipView, slot: FiefExpeditionSlotInfo, isOwn: boolean, left: number) {
  const [text, color] = stateOf(slot, isOwn, left);
  txtState.rawText = text;
  txtState.color = color;
}

export function showShip(ship: ShipView, slot: FiefExpeditionSlotInfo, isOwn: boolean) {
  const isOpen = !isLocked(slot);
  // isYielding() does not look at the lock, so a locked ship of one's own would glow without
  // isOpen.
  const yields = isOpen && isYielding(slot, isOwn);
  // Grey covers locked ships and berths for captured ships that are still free.
  ship.picture.grey = !isOpen || (!isOwn && slot.state !== HELD);
  ship.lock.visible = !isOpen;
  ship.sign.visible = isOpen;
  ship.icon.skin = `common/icon_${yields ? 'coin' : isOwn ? 'war' : 'scout'}.png`;
  keepMagic(ship.glow, 0, 0, yields ? READY : 0, { speed: 0.3 });
  // The dot marks an open berth without a captured ship, the same case that gets the scout icon.
  ship.dot.visible = isOpen && !isOwn && slot.state !== HELD;
}
