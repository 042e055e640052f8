// Who is ahead of whom.
import { answer, inPieces, type Player } from '../kit';
import { neighboursOf } from '../people/neighbours';
import { baseOf } from '../role';

/** So many fit on a page. */
const PAGE = 10;

/** Everybody, the strongest first. */
const boardOf = (player: Player) =>
  [baseOf(player), ...neighboursOf(player).map(({ role }) => role)]
    .sort((a, b) => (b.zhandouli ?? 0) - (a.zhandouli ?? 0))
    .map((roleBase, i) => ({ rank: i + 1, roleBase, arg: roleBase.zhandouli }));

answer({
  CG_BILLBOARD_QUERY(player, type) {
    const board = boardOf(player);
    const own = board.filter(({ roleBase }) => roleBase.uuid === player.account);
    inPieces(
      board.map((one) => ({ group: [one] })),
      (ranks, _isFirst, isEnd) => player.send.GC_BILLBOARD_QUERY({ type, ranks, ownRank: { group: own }, isEnd }),
      PAGE,
    );
  },
});
