import { entries } from '../uikit/entry';

/** What somebody of the guild needs in its relic. */
export const Support = { MONSTER: 1, HERO: 2 } as const;
export type SupportType = (typeof Support)[keyof typeof Support];

interface SupportRequest {
  uuid: string;
  gridId: number;
  /** The place that wants a hero. */
  slot: number;
}

/**
 * Helps somebody who has asked for it in the chat: `helpInRelic.fill({ [Support.MONSTER]: ({ uuid, gridId }) => ... })`
 */
export const helpInRelic = entries<SupportType, [request: SupportRequest]>();
