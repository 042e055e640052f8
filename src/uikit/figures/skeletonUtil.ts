import { MISSING_MS, type SkeletonEvent } from '../../engine/Skeleton';
import type { SkeletonSprite } from './SkeletonSprite';

const NO_EVENTS: readonly SkeletonEvent[] = [];

const animationOf = (sprite: SkeletonSprite | undefined, action: string) =>
  sprite?.skeleton?.template.animation(action);

/** What happens inside an animation, and when. Nothing while the body is not built. */
export const getSkeEvents = (sprite: SkeletonSprite | undefined, action: string) =>
  animationOf(sprite, action)?.events ?? NO_EVENTS;

/** Whether an animation has any events. */
export const hasSkeletonAni = (sprite: SkeletonSprite | undefined, action: string) =>
  getSkeEvents(sprite, action).length > 0;

/** In milliseconds. Whoever waits for an animation that does not exist goes on soon. */
export const getSkeAniDuration = (sprite: SkeletonSprite | undefined, action: string) =>
  animationOf(sprite, action)?.duration ?? MISSING_MS;

export const getSkeletonEventTime = (
  sprite: SkeletonSprite | undefined,
  action: string,
  eventName: string,
  fallback = 0,
) => getSkeEvents(sprite, action).find(({ name }) => name === eventName)?.time ?? fallback;
