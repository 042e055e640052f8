import { eachPlace } from '../../../gamekit/races/places';
import { ownRacer, type Racer, showRacers } from '../../../gamekit/races/showRace';
import { type AbsRankInfo, type AbsRankRewardInfo, RoleData } from '../../../uikit/panel';

interface Race {
  ranks: readonly AbsRankInfo[];
  rewards: readonly AbsRankRewardInfo[];
  /** What the player has. */
  point: number;
}
interface Words {
  value(points: number): string;
  /** What a place wants at least. */
  need(points: number): string;
}

export const prizeOf = ({ rank1: minRank, rank2: maxRank, reward: items }: AbsRankRewardInfo) => ({
  minRank,
  maxRank,
  items,
});

export const ownRank = (ranks: readonly AbsRankInfo[]) =>
  ranks.find(({ roleBase }) => roleBase.uuid === RoleData.roleBase.uuid)?.rank ?? 0;

/** Every place that brings something, also those that are free. */
export function showPlaces(
  board: Parameters<typeof showRacers>[0],
  { ranks, rewards, point }: Race,
  { value, need }: Words,
) {
  const racers = new Map(ranks.map((one) => [one.rank, one]));
  const prizes = eachPlace(rewards.map((tier) => ({ ...prizeOf(tier), needPoint: tier.needPoint })));
  showRacers(
    board,
    {
      length: prizes.length,
      at(i): Racer {
        const racer = racers.get(i + 1);
        const about = need(prizes.at(i)?.needPoint ?? 0);
        if (!racer) return { rank: i + 1, need: about };
        const { roleBase: role, svrName: server, point } = racer;
        return { rank: i + 1, role, server, value: value(point), about };
      },
    },
    ownRacer(ownRank(ranks), value(point)),
  );
}
