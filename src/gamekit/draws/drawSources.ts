import { entries, entry } from '../../uikit/panel';

/** Where heroes are drawn from. */
export const Pool = {
  /** Paid with the points that other draws have brought. */
  POINTS: 0,
  ORDINARY: 1,
  ADVANCED: 2,
  FRIENDSHIP: 3,
  /** Drawn in an event of its own. */
  LIMITED: 4,
} as const;

/** By the panel that was drawn from. Says whether the server has been asked: until it answers, nobody draws again. */
export const drawMore = entries<number, [times: 1 | 10], boolean>();

/** How far the player has come with the thousand draws: three groups can be put aside, and one of them is taken. */
export interface ThousandDraws {
  leftCnt: number;
  /** How many groups were put aside. */
  saved: number;
  /** The group that was taken in the end; 0 before that. */
  status: number;
  /** Ten others for the same group. Says whether the server has been asked. */
  draw(): boolean;
  /** Puts aside those who were drawn last. */
  keep(): void;
  /** Nobody of them is good enough. */
  drop(): void;
}

/** How the draws of the activity stand, while it runs. */
export const thousandDraws = entry((): ThousandDraws | undefined => undefined);
