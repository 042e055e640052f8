import type { Held } from '../../engine/scene';
import { roleName } from '../../uikit/names';
import { type ItemInfo, Lang, type RoleBaseInfo, RoleData } from '../../uikit/panel';
import { showPlace } from '../../uikit/rewards';
import { showFace, showPodium, showRanks } from '../widgets/showRanking';
import { tierOf } from '../widgets/showTiers';
import { type Places, splitServer } from './places';
import type { raceBoard } from './raceBoard';
import { GAINS } from './sizes';

type Board = Held<[ReturnType<typeof raceBoard<'race'>>]>['race'];

/** Somebody's place in a race, or a free one. */
export interface Racer {
  /** 0 for those who have none. */
  rank: number;
  role?: RoleBaseInfo;
  /** Where the role's own is not what is to be read. */
  name?: string;
  value?: string | number;
  /** Below the value. */
  about?: string;
  /** Below the name, in contests across servers. */
  server?: string;
  /** What it takes to stand there. Others read it as long as the place is free. */
  need?: string;
}

export interface Prize extends Places {
  items: readonly ItemInfo[];
  need?: string;
  /** The way to what helps. */
  go?: () => void;
}

const NOBODY = '虚位以待';

const nameOf = ({ role, name }: Racer) => (role ? (name ?? roleName(role)) : Lang.getLang(NOBODY));

/** Somebody as boards of all servers tell of him, or nobody. */
export function acrossServers(role: RoleBaseInfo | undefined): Pick<Racer, 'role' | 'name' | 'server'> {
  if (!role) return {};
  const { name, server } = splitServer(roleName(role));
  return { role, name, server: server || (role.svrIndex > 0 ? `S${role.svrIndex}` : '') };
}

/** The player himself, whatever the server has told of him. */
export const ownRacer = (rank: number, value: string | number = ''): Racer => ({
  rank,
  role: RoleData.roleBase,
  value,
});

const fill = ({ ranks }: Board, racers: { length: number; at(i: number): Racer | undefined }, own?: Racer) =>
  showRanks(ranks, racers, own, {
    name: nameOf,
    note: ({ role, server = '', need = '' }) => (role ? server : need),
    value: ({ role, value = '' }) => (role ? value : ''),
    extra: ({ role, about = '' }) => (role ? Lang.getLang(about) : ''),
    face({ head, txtName, txtNote, txtValue }, { role }) {
      showFace(head, role);
      txtName.width = txtValue.x - txtName.x - 8;
      // What a free place wants takes the room of a value.
      txtNote.width = txtName.width + (role ? 0 : txtValue.width);
    },
  });

/** Who stands where: a list, or places that are found by their index. Below them stands the player. */
export function showRacers(board: Board, racers: Parameters<typeof fill>[1], own?: Racer) {
  fill(board, racers, own);
  board.ranks.list.visible = true;
  board.prizes.visible = false;
  board.empty.visible = !racers.length;
  board.gains.setDatas();
}

/** What the places bring. Whoever has earned something sees it at his own place, unless a value stands there. */
export function showPrizes(board: Board, prizes: readonly Prize[], own: Racer) {
  const { value } = own;
  const gains = value === undefined || value === '' ? tierOf(prizes, own.rank) : undefined;
  fill(board, [], own);
  board.ranks.list.visible = board.empty.visible = false;
  board.prizes.visible = true;
  board.gains.setDatas(gains?.items);
  const { width, txtName } = board.ranks.own;
  if (gains) txtName.width = width - txtName.x - GAINS - 24;
  board.prizes.show(
    prizes,
    (row, { minRank, maxRank, items, need = '', go }) => {
      showPlace(row.place, minRank, maxRank < 0 ? minRank : maxRank);
      // It is for those without a place.
      if (minRank <= 0) row.place.number.rawText = '';
      row.txtNeed.text = need;
      row.rewards.y = need ? 48 : 30;
      row.rewards.room = row.width - 132 - (go ? 150 : 0);
      row.rewards.setDatas(items);
      row.btnGo.visible = !!go;
      row.btnGo.on('tap', row, () => go?.());
    },
    'top',
  );
}

/** The first three on their steps, wherever a free place lies between them. */
export const showFirst = (steps: Parameters<typeof showPodium>[0], racers: readonly Racer[]) =>
  showPodium(
    steps,
    [1, 2, 3].map((rank) => racers.findLast((one) => one.rank === rank && one.role)),
    {
      role: ({ role }) => role!,
      name: nameOf,
      value: ({ server, value = '' }) => server || value,
    },
  );
