// Strategies that help until the campaign is over.

import { personOf } from '../heroes';
import { filled } from '../items/template';
import type { Player } from '../kit';
import { partyOf } from './party';
import { adventure, type Strategy } from './progress';

/** How much they help: whoever helps fewer helps them more. */
const powers = { 3: 18, 4: 25, 5: 32, 6: 40 } as const;
type Grade = keyof typeof powers;

const EVERYBODY = 0;
const CAMP = 1;
const JOB = 2;
const ONE = 3;

const one = (bufferID: number, name: string, icon: number, color: Grade, condition = EVERYBODY, of = 0): Strategy => {
  const power = powers[color] * [0.7, 1, 1, 2][condition];
  const desc = filled('生命、攻击、护甲提高{1}%', Math.round(power));
  return { bufferID, name, icon, color, condition, buffTypeIcon: of, power, desc };
};

const known: readonly Strategy[] = [
  one(1, '同仇敌忾', 1, 3),
  one(2, '兵贵神速', 2, 4),
  one(3, '众志成城', 3, 5),
  one(4, '破釜沉舟', 4, 6),
  one(11, '江东子弟', 5, 4, CAMP, 1),
  one(12, '桃园之义', 6, 4, CAMP, 2),
  one(13, '青州精兵', 7, 4, CAMP, 3),
  one(14, '群雄并起', 8, 4, CAMP, 4),
  one(21, '铜墙铁壁', 9, 4, JOB, 1),
  one(22, '借东风', 10, 5, JOB, 2),
  one(23, '百步穿杨', 11, 4, JOB, 3),
  one(24, '夜袭', 12, 4, JOB, 4),
  one(25, '悬壶济世', 13, 5, JOB, 5),
];

/** One for each of the player's own heroes. */
const forOne = (player: Player) =>
  partyOf(player).map(({ id = 0 }): Strategy => {
    const { name } = personOf(id)!;
    return { ...one(id % 30_000, '一骑当千', 14, 5, ONE, id), argName: name };
  });

const isOfUse = (player: Player, { condition, buffTypeIcon }: Strategy) =>
  condition === EVERYBODY ||
  condition === ONE ||
  partyOf(player).some(({ camp, job }) => (condition === CAMP ? camp : job) === buffTypeIcon);

/** Three that the player does not have yet, and that help somebody. */
export function offerOf(player: Player, least: number): Strategy[] {
  const owned = adventure(player).strategies.map(({ bufferID }) => bufferID);
  const left = [...known, ...forOne(player).slice(0, 2)].filter(
    (strategy) => (strategy.color ?? 0) >= least && !owned.includes(strategy.bufferID) && isOfUse(player, strategy),
  );
  return Array.from({ length: Math.min(3, left.length) }, () =>
    left.splice(Math.floor(player.random() * left.length), 1),
  ).flat();
}
