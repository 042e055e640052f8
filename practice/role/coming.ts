import { System } from '../../src/data/System';
import type { LevelUpInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';
import { levels } from '../notices/levels';

/** What opens next: its picture, its name, and what there is to do. */
const features: readonly (readonly [system: System, picture: number, name: string, about: string])[] = [
  [System.ARENA, 2, '竞技场', '与各路主公一较高下，名次越高，赏赐越丰厚。'],
  [System.TOWERS, 4, '通天塔', '层层守将，步步惊心。爬得越高，宝物越多。'],
  [System.GUILD, 6, '公会', '结交盟友，共建公会，一同讨伐强敌。'],
  [System.FIEF, 8, '封地', '建起作坊，日夜都有产出。'],
  [System.DUNGEONS, 9, '副本', '每日都有新的挑战，专产武将所需的材料。'],
  [System.ORIGIN_SUMMONS, 7, '登台拜将', '登坛祭天，让名将从异界归来。'],
];

/** What a player of this level has to look forward to. */
export function comingAt(lv: number): Given<LevelUpInfo> {
  const next = features.find(([system]) => levels[system]![0] > lv);
  if (!next) return {};
  const [system, dialog, dialogName, content] = next;
  const [noticeLv] = levels[system]!;
  return { noticeLv, dialog, dialogName, content };
}
