import { store } from '../../engine/store';
import { Pieces } from '../../net/Pieces';
import type { BillboardGroupInfo } from '../../net/records';

/**
 * The ranking boards by their type, as the server last told them. Each comes page by page; panels wait for the last one:
 * `GC_BILLBOARD_QUERY({ type, isEnd }) { if (type === this.type && isEnd) this.answered(); }`
 */
export const BillboardData = store(
  class {
    private readonly boards = new Map<number, Pieces<BillboardGroupInfo>>();

    /** A place is held by one, or by the members of a team. */
    getBillboardDataByType(type: number): readonly BillboardGroupInfo[] {
      return this.boards.get(type)?.all ?? [];
    }

    GC_BILLBOARD_QUERY(type: number, ranks: readonly BillboardGroupInfo[], isEnd: number) {
      const board = this.boards.get(type) ?? new Pieces<BillboardGroupInfo>();
      this.boards.set(type, board);
      // A place that nobody holds is none.
      board.take(
        ranks.filter(({ group }) => group.length),
        isEnd,
      );
    }
  },
);
