/** A place where a walker turns round, and the way to it. */
export interface Waypoint {
  x: number;
  y: number;
  idle: string;
  walk: string;
  /** -1 looks to the other side. */
  facing: 1 | -1;
  /** How long the way to this place takes, in milliseconds. */
  walkTime: number;
  /** The pause before leaving for this place: exactly the first time, or anything up to the second. */
  pause: readonly [shortest: number, longest?: number];
}

export const pauseBefore = ({ pause: [shortest, longest = shortest] }: Waypoint, chance: number) =>
  Math.floor(shortest + chance * (longest - shortest));
