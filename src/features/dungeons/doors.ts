import { type CopyDoorInfo, Lang } from '../../uikit/panel';
import { toDateTwo } from '../../uikit/times';

const OPEN = 1;
const WAITS = 2;

/** What is written above a door, by its kind. */
const signs: Readonly<Record<number, { title: string; colour: string }>> = {
  1: { title: '日常副本', colour: '#ffe7a0' },
  2: { title: '过关斩将', colour: '#ffc6a0' },
  3: { title: '修罗战场', colour: '#e3c4ff' },
  4: { title: '全民战役', colour: '#ffb7a6' },
  5: { title: '单骑破阵', colour: '#bfe0ff' },
};
export const signOf = ({ id }: CopyDoorInfo) => signs[id] ?? { title: '', colour: '#ffffff' };

/** Why the player does not come in yet, if he does not. */
export function locksOf({ lv, openDay, state }: CopyDoorInfo, own: number) {
  return {
    level: own < lv ? Lang.getLangArg('{1}级开启副本', [lv]) : '',
    day: openDay > 0 && !state ? Lang.getLangArg('开服{1}天开启副本', [openDay]) : '',
  };
}

/** How long it is open, or how long until then; nothing for whoever does not come in. */
export function clockOf({ state, lv }: CopyDoorInfo, left: number, own: number): string {
  if (own < lv || left < 0) return '';
  if (state === OPEN) return Lang.getLang('结束倒计时:  ') + toDateTwo(left);
  return state === WAITS ? Lang.getLang('开启倒计时:  ') + toDateTwo(left) : '';
}
