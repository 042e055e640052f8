// What players see of the floor on which they stand.
import { RelicCell } from '../../src/data/RelicCell';
import type { UnionRelicInfo } from '../../src/net/records';
import { type Given, itemInfo, type Player } from '../kit';
import type { Cell } from './floors';
import { heroesIn, MOST, rest, run, untilNext } from './run';

const Kind = { WHOLE: 0, CELLS: 1, HEROES: 2 } as const;

const seen = ({ id, status, isFar, goods, team }: Cell): Given<UnionRelicInfo> => ({
  id,
  status,
  isLock: Number(isFar ?? false),
  icon: status === RelicCell.ITEM ? itemInfo(Number(Object.keys(goods ?? {})[0]), 1).icon : 0,
  showBody: status === RelicCell.MONSTER ? String(team?.[0]?.id ?? '') : '',
});

function tell(player: Player, kind: number, cells: readonly Cell[]) {
  const { floor, stamina } = rest(player);
  player.send.GC_UNION_TERR_RELIC_QUERY({
    kind,
    layer: floor,
    tili: stamina,
    maxTili: MOST,
    leftTime: untilNext(player),
    heros: kind === Kind.CELLS ? [] : heroesIn(player),
    grids: cells.map(seen),
  });
}

/** Whoever has not said yet who goes in has no floor. */
export const sendFloor = (player: Player) => tell(player, Kind.WHOLE, run(player).cells);
/** What is not the same any more: cells, and perhaps the heroes. */
export const sendChanges = (player: Player, cells: readonly Cell[] = [], haveHeroesChanged = false) =>
  tell(player, haveHeroesChanged ? Kind.HEROES : Kind.CELLS, cells);
