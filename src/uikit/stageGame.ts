import type { Node } from '../engine/Node';
import type { Point } from '../engine/Place';
import { entry } from './panel';

/** The game of stages that a host has chosen, where the guide leads through it. */
export interface StageGame {
  /** A fight has just ended. */
  endFight: boolean;
  /** Where the player stands, and where he is to go, on the stage. */
  getRoleXY(): Point;
  getGuideXY(side: number, grid: number): Point;
  /** Hears that the player has gone where he was shown. */
  teach(done: () => void): void;
  /** The sign of a map. */
  sign(map: number): Node | undefined;
}
const none = (): StageGame | undefined => undefined;
export const stageGame = entry(none);
