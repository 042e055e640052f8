// A general standing still, for pictures; the skeletons use the same parts.
import { drawHead, drawHeadFromBehind, type Mood } from './heads';
import { type Look, lookOf } from './looks';
import { bodyParts } from './skeletons/body';
import { shadow as shadowBelow } from './skeletons/hero';
import { drawWeapon } from './skeletons/weapons';
import { at, turn } from './svg';

export interface Pose {
  mood?: Mood;
  /** Degrees of the arm with the weapon, and of the weapon in the hand. */
  arm?: number;
  weapon?: number;
  other?: number;
  /** Degrees by which each leg is ahead or behind, in the middle of a step. */
  stride?: number;
  shadow?: boolean;
  /** A bow, too, is in the hand that is nearer to whoever looks. */
  near?: boolean;
  /** He looks away, and shows his back. */
  away?: boolean;
}

/** Feet at 0,0; some 250 high without hat and weapon. */
export function drawFigure(who: Look | number | string, pose: Pose = {}): string {
  const look = typeof who === 'object' ? who : lookOf(who);
  const { back, leg, arm, torso } = bodyParts(look);
  // The weapon stands beside the face.
  const { mood = 'calm', arm: near = 52, weapon = -56, other = -20, stride = 0, shadow = true, away = false } = pose;
  const held = at(0, 55, turn(weapon, drawWeapon(look)));
  if (away)
    return [
      shadow ? shadowBelow : '',
      at(-34, -117, turn(near, held + arm)),
      at(33, -117, turn(other, arm)),
      at(17, -53, leg),
      at(-16, -53, leg),
      at(0, -55, torso),
      at(-4, -121, back),
      at(2, -129, drawHeadFromBehind(look)),
    ].join('');
  const bow = look.weapon === 'bow' && !pose.near;
  return [
    shadow ? shadowBelow : '',
    at(-4, -121, back),
    at(33, -117, turn(other, (bow ? held : '') + arm)),
    at(17, -53, stride ? turn(stride, leg) : leg),
    at(-16, -53, stride ? turn(-stride, leg) : leg),
    at(0, -55, torso),
    at(2, -129, drawHead(look, mood)),
    at(-34, -117, turn(near, (bow ? '' : held) + arm)),
  ].join('');
}

/** Head and shoulders, the neck at 0,0; as high as `drawHead` tells. */
export function drawBust(who: Look | number | string, mood: Mood = 'calm', hat: 'tall' | 'low' = 'tall'): string {
  const look = typeof who === 'object' ? who : lookOf(who);
  const { back, arm, torso } = bodyParts(look);
  return [
    at(-6, 8, back),
    at(31, 12, turn(-16, arm)),
    at(-2, 74, torso),
    drawHead(look, mood, hat),
    at(-36, 12, turn(16, arm)),
  ].join('');
}
