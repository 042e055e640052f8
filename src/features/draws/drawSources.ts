import { entries, entry } from '../../uikit/panel';
import type { ThousandDraws } from './thousandDraws';

/** By the panel that was drawn from. Says whether the server has been asked: until it answers, nobody draws again. */
export const drawMore = entries<number, [times: 1 | 10], boolean>();

/** How the draws of the activity stand, while it runs. */
export const thousandDraws = entry((): ThousandDraws | undefined => undefined);
