import { Lang } from '../../uikit/panel';
import { toDateTwo } from '../../uikit/times';

/** "赛季结束倒计时：3天2时", or how long it is until the next one begins. */
export const seasonText = (left: number, isRunning = true): string =>
  Lang.getLang(isRunning ? '赛季结束倒计时：' : '新赛季开始倒计时：') + toDateTwo(left);
