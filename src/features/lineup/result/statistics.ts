import type { CombatFinishInfo, CombatStatInfo, RoleBaseInfo } from '../../../net/records';

const PET = 13;
/** The player's units stand on 1 to 6, the beast on 13; all others belong to the opponent. */
export const isOwn = ({ pos }: { pos: number }) => pos < 7 || pos === PET;

export const measures = ['hurt', 'hp', 'beHurt'] as const;
type Measure = (typeof measures)[number];
export type Totals = Readonly<Record<Measure, number>>;

/** A side begins with its player, whose units follow. */
export type Row =
  { kind: 'side'; role: RoleBaseInfo; isWon: boolean } | { kind: 'unit'; unit: CombatStatInfo; totals: Totals };

export const rowHeights = { side: 158, unit: 100 } as const;

const sum = (units: readonly CombatStatInfo[], measure: Measure) =>
  units.reduce((total, unit) => total + unit[measure], 0);

/** Everything that a fight's statistics show, from the top down. */
export function statisticsOf({ ret, self, target, result }: CombatFinishInfo): Row[] {
  const side = (role: RoleBaseInfo, isWon: boolean, units: readonly CombatStatInfo[]): Row[] => {
    const totals = { hurt: sum(units, 'hurt'), hp: sum(units, 'hp'), beHurt: sum(units, 'beHurt') };
    return [{ kind: 'side', role, isWon }, ...units.map((unit): Row => ({ kind: 'unit', unit, totals }))];
  };
  const isWon = ret === 1;
  return [
    ...side(self, isWon, result.filter(isOwn)),
    ...side(
      target,
      !isWon,
      result.filter((unit) => !isOwn(unit)),
    ),
  ];
}

/** "12.50%"; of nothing it is "0%". */
export const percentOf = (value: number, total: number) => (total ? `${((value / total) * 100).toFixed(2)}%` : '0%');
