import { Lang } from '../../../uikit/panel';

interface MatchResult {
  isWon: boolean;
  /** What stands below the player, and below the other one. */
  own: string;
  other: string;
}

const written = (points: string, change: string) => Lang.fill('积分{1}（{2}）', [points, change]);
/** What was gained has a sign; nothing has none. */
const gained = (change: string) => (change === '0' ? change : `+${change}`);

/** What a fight says of its match: "1|340|310|25|-25", with one more part after a fight for promotion. */
export function matchResult(param: string): MatchResult {
  const [won = '', own = '0', other = '0', ownChange = '0', otherChange = '0'] = param.split('|');
  const isWon = won === '1';
  return {
    isWon,
    own: written(own, isWon ? gained(ownChange) : ownChange),
    other: written(other, isWon ? otherChange : gained(otherChange)),
  };
}
