import { Lang } from '../../uikit/panel';

/** On small signs. The blank tells it from the same words where there is more room. */
export const opensAt = (level: number) => Lang.getLangArg('{1}级解锁 ', [level]).trim();
