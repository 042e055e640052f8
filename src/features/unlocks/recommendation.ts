import { Lang } from '../../base/Lang';
import { System } from '../../data/System';
import type { WanfaTuijianInfo } from '../../net/records';
import { gain } from '../../uikit/kit/colours';
import { font } from '../../uikit/markup';
import { toDateTwo } from '../../uikit/times';

const TOWER_LV = 15;

const IDLE = 1;
const SWEEP = 2;
const TOWER = 3;

export const isLocked = ({ wanFa }: WanfaTuijianInfo, lv: number) => wanFa === TOWER && lv < TOWER_LV;

/** How far the player is in a way of playing. */
export function progressOf({ wanFa, value1, value2 }: WanfaTuijianInfo): string | undefined {
  if (wanFa === IDLE) return toDateTwo(value1);
  if (wanFa === SWEEP) return Lang.getLangArg('征战扫荡{1}', [`${value1}/${value2}`]);
  if (wanFa === TOWER) return Lang.getLangArg('{1}层', [value1]);
  return undefined;
}

/** When it opens, and what to do until then. The day of the server says more than the level. */
export function advice(system: number, lv: number, openSvrDay: number): string | undefined {
  if (!openSvrDay && !lv) return undefined;
  const when = openSvrDay ? Lang.getLangArg('开服{1}天', [openSvrDay]) : Lang.getLangArg('{1}级', [lv]);
  const isBoss = !openSvrDay && system === System.CAMPAIGN;
  const pattern = isBoss ? '{1}可继续挑战，可参与以上玩法{2}和{3}' : '{1}开启，可参与以上玩法{2}和{3}';
  const marked = [when, Lang.getLang('提升等级'), Lang.getLang('战力')].map((text) => font(text, gain, 24));
  return Lang.getLangArg(pattern, marked);
}
