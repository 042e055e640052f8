import { entry } from '../../uikit/panel';

// What the best of the ladder fight for. The tournament fills these.

/** Who has won the tournaments before. */
export const showFamous = entry();
/** What its places bring. */
export const showPrizes = entry();
/** What happens on which day. */
export const showSchedule = entry();
