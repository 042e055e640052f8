import { ActionName } from '../../data/ActionName';
import type { SkeletonEvent } from '../../engine/Skeleton';
import type { CombatSkillActionInfo, CombatSkillConfigInfo } from '../../net/records';
import { Look } from './firing';

/** The bits of a hit's `flag`. */
export const HitFlag = { CRITICAL: 2, BLOCKED: 4, FIFTH: 16, PEERLESS: 32 } as const;

/** No blow takes longer. */
const LONGEST_BLOW = 5000;

/** What is no number counts as 0: a table with a typing error holds up no battle. */
export const numbersIn = (text: string) =>
  text ? text.split(/[,，]/).map((part) => Math.min(Number(part) || 0, LONGEST_BLOW)) : [];

/** An action counts as critical when one of its hits is. */
export const checkAttackBJ = ({ hitList }: CombatSkillActionInfo) =>
  hitList.some(({ flag }) => (flag & HitFlag.CRITICAL) !== 0);

type Varied = 'attackAction' | 'attackEffect' | 'flyEffect' | 'hitEffect' | 'readyEffect';

/** A critical blow has looks of its own where the skill names them. */
export const getBJEffect = (skill: CombatSkillConfigInfo, look: Varied, isCritical: boolean) =>
  (isCritical && skill[`${look}BJ`]) || skill[look];

/** Great skills show whoever casts them, unless they say otherwise. */
export const hasCloseUp = ({ nameAcg }: CombatSkillConfigInfo, action: string) =>
  action === ActionName.SKILL1 && nameAcg !== 1;

/** When the blow leaves the attacker, after its action has begun. */
export const fireTimeOf = (
  { attackPart }: CombatSkillConfigInfo,
  events: readonly SkeletonEvent[],
  usual: number = Look.FIRE_TIME,
) => numbersIn(attackPart)[0] ?? events[0]?.time ?? usual;

export interface Piece {
  /** After the first one. */
  after: number;
  effect: string;
  animation: string;
}

/** What a blow makes its target do. */
export const hitActions: readonly string[] = [ActionName.HIT, ActionName.HIT2, ActionName.HIT3];

const hitAnimation = (event: string) => {
  const name = event.slice(event.indexOf('Hit')).replace('H', 'h');
  return hitActions.includes(name) ? name : ActionName.HIT;
};

/** Into how many blows a hit falls, by the skill or by the marks in the attacker's animation. */
export function hitPieces(
  { attackPart }: CombatSkillConfigInfo,
  events: readonly SkeletonEvent[],
  effects: string,
  isOneHit = false,
): Piece[] {
  const times = attackPart
    ? numbersIn(attackPart).map((time) => ({ time, animation: ActionName.HIT as string }))
    : events
        .filter(({ name }) => name.includes('Hit'))
        .map(({ name, time }) => ({ time, animation: hitAnimation(name) }));
  const names = effects.split(';');
  if (isOneHit || times.length < 2) return [{ after: 0, effect: names[0], animation: ActionName.HIT }];
  let count = 0;
  let last = '';
  return times.map(({ time, animation }) => {
    // A hit at the very start belongs to the action's own effect.
    if (time !== 0) last = names[count++] || last;
    return { after: Math.abs(time - times[0].time), effect: time === 0 ? '' : last, animation };
  });
}

/** How long after firing the attacker turns home. */
export function endDelayOf(
  skill: CombatSkillConfigInfo,
  events: readonly SkeletonEvent[],
  duration: number,
  fireTime: number,
) {
  const parts = numbersIn(skill.attackPart);
  if (skill.attackTime) return Math.min(Math.max(0, skill.attackTime - fireTime), LONGEST_BLOW);
  return parts.length > 1 ? parts[parts.length - 1] : Math.max(0, duration - (events[0]?.time ?? 0));
}

/**
 * How much of a value one of its pieces shows: about equal parts, together exactly the whole. `shown` is what the
 * earlier pieces have shown, `chance` lies between 0 and 1.
 */
export function pieceOf(value: number, pieces: number, index: number, shown: number, chance: number) {
  const part = Math.floor((value / pieces) * (0.85 + chance * 0.3));
  return index === pieces - 1 || shown + part > value ? value - shown : part;
}
