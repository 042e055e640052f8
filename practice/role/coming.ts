import type { LevelUpInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';

/** What opens next: its level, its picture, its name, and what there is to do. */
const features: readonly (readonly [lv: number, picture: number, name: string, about: string])[] = [
  [10, 2, '竞技场', '与各路主公一较高下，名次越高，赏赐越丰厚。'],
  [15, 4, '通天塔', '层层守将，步步惊心。爬得越高，宝物越多。'],
  [16, 6, '公会', '结交盟友，共建公会，一同讨伐强敌。'],
  [18, 8, '封地', '建起作坊，日夜都有产出。'],
  [20, 9, '副本', '每日都有新的挑战，专产武将所需的材料。'],
  [40, 7, '登台拜将', '登坛祭天，让名将从异界归来。'],
];

/** What a player of this level has to look forward to. */
export function comingAt(lv: number): Given<LevelUpInfo> {
  const next = features.find(([noticeLv]) => noticeLv > lv);
  if (!next) return {};
  const [noticeLv, dialog, dialogName, content] = next;
  return { noticeLv, dialog, dialogName, content };
}
