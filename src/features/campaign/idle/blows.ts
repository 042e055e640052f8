import type { SkeletonEvent } from '../../../engine/Skeleton';
import type { HangFightUnitInfo } from '../../../net/records';

/** Of each side. */
export const SIDE = 3;

/** Where they stand; the player's own side comes first. */
export const places = [
  [257, -9],
  [54, 18],
  [140, -71],
  [547, -71],
  [456, -9],
  [630, 18],
] as const;

export const isOwn = (slot: number) => slot < SIDE;

/** Who can be struck from a slot. There are as many on each side as the server has sent, up to three. */
export const opponentsOf = (slot: number, attackers: number, monsters: number) =>
  isOwn(slot) ? { from: SIDE, count: Math.min(monsters, SIDE) } : { from: 0, count: Math.min(attackers, SIDE) };

const isHit = ({ name }: SkeletonEvent) => name.includes('Hit');

/** When the hits of a blow land, after the first one. Every blow lands, whatever its animation says. */
export function hitTimes(events: readonly SkeletonEvent[]): readonly number[] {
  const times = events.filter(isHit).map(({ time }) => time);
  return times.length ? times.map((time) => time - times[0]) : [0];
}

/** The first effect of a text such as "slash_fire,2". */
export const effectIn = (text: string) => text.split(',')[0];

/** Hits stand between ";", each with its place behind a ",". An empty one looks like the one before. */
export function hitLook({ hitEffect, readyEffect }: Pick<HangFightUnitInfo, 'hitEffect' | 'readyEffect'>, hit: number) {
  const looks = (hitEffect || readyEffect).split(';').slice(0, hit + 1);
  const [effect, place = ''] = (looks.findLast(Boolean) ?? '').split(',');
  return { effect, isLow: place.startsWith('bottom') };
}

/** All that can be seen of somebody's blows. */
export const effectsOf = ({ attackEffect, flyEffect, hitEffect, readyEffect }: HangFightUnitInfo) =>
  [attackEffect, flyEffect, ...(hitEffect || readyEffect).split(';')].map(effectIn);
