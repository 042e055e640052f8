import { DAY, MINUTE } from '../../../base/durations';
import { numberFix } from '../../../uikit/numbers';
import { type FiefBuildAttrInfo, Lang } from '../../../uikit/panel';
import { Building } from '../kinds';

/** Hundredths, with one decimal where there is one. */
const format = (value: number) => (value % 100 ? (value / 100).toFixed(1) : String(value / 100));

/** In the largest unit of which there is a whole one. */
function inUnit(seconds: number) {
  if (seconds >= DAY) return `${Math.floor(seconds / DAY)}d`;
  return seconds >= MINUTE ? `${Math.floor(seconds / MINUTE)}m` : `${seconds}s`;
}

/** The server names what it tells of in the player's language. */
const isSpeed = (name: string) => name.toLowerCase().includes(Lang.getLang('速度').toLowerCase());

/** What an attribute of a building is worth, as players read it. */
export function attributeText(kind: number, { name, num, time }: Pick<FiefBuildAttrInfo, 'name' | 'num' | 'time'>) {
  switch (kind) {
    case Building.GARDEN_CITY:
      return String(num);
    case Building.GARDEN_GOLD_TREE:
    case Building.GARDEN_DIAMOND_CIRRUS:
    case Building.GARDEN_GLOW_VINE:
      return isSpeed(name) ? numberFix(num) + Lang.getLang('/天') : numberFix(num);
    case Building.GARDEN_ZHUFU_CRYSTAL:
    case Building.GARDEN_SWORD_TAI:
    case Building.GARDEN_XUN_YING:
      return `+${format(num)}%`;
    case Building.GARDEN_VIOLET_WELL:
      return time > 0 ? `+1/${inUnit(time)}` : String(num);
    case Building.GARDEN_FLG_TAN:
      return `+${format(num)}`;
    default:
      return '';
  }
}
