// Who is ahead of whom, in everything that players compare.
import { BillboardType } from '../../src/data/billboard';
import type { BillboardEntryInfo, BillboardGroupInfo } from '../../src/net/records';
import { roleAt } from '../arena/people';
import { guildOf, guildsHere, nameOf } from '../guild/guild';
import { answer, type Given, inPieces, type Player, role, switches } from '../kit';
import { neighboursOf } from '../people/neighbours';
import { rankedHere } from '../people/players';
import { type Place, type Ranking, ranked, told } from './places';

const rankings = switches('rankings', {
  crowd: { about: 'Every ranking has a thousand places', value: false },
});
const CROWD = 1000;
const SHOWN = 100;
/** So many fit on a page. */
const PAGE = 20;

interface Board {
  /** Who stands where, all of them. */
  of(player: Player): Ranking;
  /** Who belongs to a team. */
  members?(player: Player, uuid: string): readonly string[];
  /** What else there is to say of a place, and what else it counts. */
  more?(player: Player, place: Place): Given<BillboardEntryInfo>;
}
const all = new Map<number, Board>();

/** What the rankings panel shows: `boards({ [BillboardType.ROLE_FRIEND_BOSS]: { of: (player) => ranked(...) } })` */
export function boards(entries: Record<number, Board>) {
  for (const [type, board] of Object.entries(entries)) all.set(Number(type), board);
}

/** The neighbours by what each of them has really reached, and the player among them. */
export const neighboursBy = (player: Player, reached: (uuid: string, place: number) => number, own: number) =>
  ranked(
    player,
    neighboursOf(player).map(({ role: { uuid } }, i) => ({ uuid, value: reached(uuid, i) })),
    own,
  );

/** All of a server, by their power. */
export const strongest = (player: Player) =>
  ranked(
    player,
    rankedHere(player).map((uuid) => ({ uuid, value: roleAt(player, uuid).zhandouli ?? 0 })),
    role(player).zhandouli,
  );

const powerOfGuild = ({ lv, members }: { lv: number; members: readonly unknown[] }) =>
  lv * 320_000 + members.length * 41_000;

const { ROLE_ZHANLI, ROLE_UNION } = BillboardType;
boards({
  [ROLE_ZHANLI]: { of: strongest },
  [ROLE_UNION]: {
    of(player) {
      const own = guildOf(player);
      const others = guildsHere(player).filter(({ uuid }) => uuid !== own.uuid);
      return ranked(
        player,
        others.map((guild) => ({ uuid: guild.uuid, value: powerOfGuild(guild) })),
        own.uuid ? powerOfGuild(own) : 0,
      );
    },
    more(player, { uuid }) {
      const guild = uuid === player.account ? guildOf(player) : guildsHere(player).find((one) => one.uuid === uuid)!;
      // Whoever is in none has no name there.
      return {
        roleBase: guild.uuid ? { uuid: guild.uuid, name: nameOf(player, guild), head: guild.flag, lv: guild.lv } : {},
      };
    },
  },
});

/** As many as anybody could want, each of them many times. */
const crowded = <P extends Place>({ places, own }: Ranking<P>): Ranking<P> => ({
  places: Array.from({ length: CROWD }, (_, i) => ({ ...places[i % places.length], rank: i + 1 })),
  own,
});
export const listed = <P extends Place, T>(ranking: Ranking<P>, line: (place: P) => T) =>
  rankings.crowd ? told(crowded(ranking), CROWD, line) : told(ranking, SHOWN, line);

answer({
  CG_BILLBOARD_QUERY(player, type) {
    const board = all.get(type);
    if (!board) return;
    const { members = (_, uuid) => [uuid], more } = board;
    const { ranks, ownRank } = listed(
      board.of(player),
      (place): Given<BillboardGroupInfo> => ({
        group: members(player, place.uuid).map((uuid) => ({
          rank: place.rank,
          roleBase: roleAt(player, uuid),
          arg: place.value,
          ...more?.(player, place),
        })),
      }),
    );
    inPieces(
      ranks,
      (piece, _isFirst, isEnd) => player.send.GC_BILLBOARD_QUERY({ type, ranks: piece, ownRank, isEnd }),
      PAGE,
    );
  },
});
