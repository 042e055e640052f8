import { seasonText } from '../../../gamekit/contests/seasonText';
import { numberFix } from '../../../uikit/numbers';
import { type JingJiDoorInfo, Lang, Panel } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';

/** A contest as the server tells of it: where it leads, whether it runs, and how the player stands there. */
export type Door = JingJiDoorInfo;

const SEASON = 2;
const RUNNING = 1;

/** The first two are told by their places, whatever panel they name. */
const first: readonly number[] = [Panel.LEAGUE, Panel.THRONES];
const others: readonly number[] = [
  Panel.TEAM_ARENA,
  Panel.KING_WAR,
  Panel.GRAIN_TRANSPORT,
  Panel.LORD_TRIAL,
  Panel.DRAGON_LAIR,
  Panel.FISHING,
];
/** The panel under which the hall knows the contest at a place of the server's list; nothing for what it has no gate for. */
export const gateOf = ({ panelID }: Door, place: number): number | undefined =>
  first[place] ?? others.find((id) => id === panelID);

/** Its season ends, or begins. */
export const hasCountdown = ({ actType, state }: Door) => actType === SEASON && state > 0;

/** "赛季结束倒计时：3天2时", or nothing when it is over. */
export function countdownText({ panelID, state }: Door, left: number): string {
  if (left <= 0) return '';
  const isRunning = state === RUNNING;
  if (panelID !== Panel.GRAIN_TRANSPORT) return seasonText(left, isRunning);
  return Lang.getLang(isRunning ? '排行重置倒计时：' : '开始倒计时：') + toDateTwo(left);
}

const NONE = '——';
const DEFENCE = 1;
export const rankText = ({ rank }: Door) => Lang.getLang('我的排名：') + (rank || NONE);
export const powerText = ({ zlType, zhandouli }: Door) =>
  Lang.getLang(zlType === DEFENCE ? '防守战力：' : '队伍战力：') + (zhandouli ? numberFix(zhandouli) : NONE);
