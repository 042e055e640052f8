import { NOT_OPEN_YET } from '../../uikit/entry';
import { entries, entry, Toast } from '../../uikit/panel';
import type { ThousandDraws } from './thousandDraws';

/** By the panel that was drawn from. Says whether the server has been asked: until it answers, nobody draws again. */
export const drawMore = entries((_panel: number, _times: 1 | 10): boolean => {
  Toast.show(NOT_OPEN_YET);
  return false;
});

/** How the draws of the activity stand, while it runs. */
export const thousandDraws = entry((): ThousandDraws | undefined => undefined);
