import { condition } from '../../../base/registers';
import { store } from '../../../engine/store';
import { ReceiveOrder } from '../../../net/receive';
import { endIn, momentIn } from '../../../uikit/countdown';
import { type HeroBriefInfo, Msg, receive, type UnionRelicInfo } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { mergeCells } from './floor/cells';

export const Phase = { EXPLORATION: 1, CONTEST: 2, SENT: 3 } as const;

/** Changes of a floor, or all of it. */
const WHOLE = 0;
/** The heroes are as they were. */
const CELLS = 1;

/** The player stands on a floor: what belongs there can open. */
export const isOnFloor = condition();

/** The relic as the server has last told it, whatever page has asked. */
export const Relic = store(
  class {
    /** One of `Phase`; 0 before anything is known. */
    phase = 0;
    /** On the game's clock. */
    phaseEnds = 0;
    isCleared = false;
    tili = 0;
    maxTili = 0;
    /** When there is one more; 0 for none on its way. */
    tiliAt = 0;

    layer = 0;
    heros: readonly HeroBriefInfo[] = [];
    /** By their places; where none is known, there is nothing. */
    cells: readonly (UnionRelicInfo | undefined)[] = [];
    /** Ids of those that the last answer has changed; none when it was about the whole floor. */
    changed: ReadonlySet<number> = new Set();

    /**
     * What the player has touched. Monsters, statues and rewards come without saying whose they are: until the server has
     * answered, nothing else can be touched.
     */
    readonly turned = new Question(({ id }: UnionRelicInfo) => Msg.CG_UNION_TERR_RELIC_TURN(id));

    get isExplored() {
      return this.phase === Phase.EXPLORATION;
    }
  },
);

receive(
  {
    GC_UNION_TERR_QUERY({ tili, maxTili, leftTime, isCleared, phase, phaseTime }) {
      Object.assign(Relic, { phase, tili, maxTili, tiliAt: endIn(leftTime), phaseEnds: momentIn(phaseTime) });
      Relic.isCleared = isCleared === 1;
    },
    GC_UNION_TERR_RELIC_QUERY({ kind, layer, tili, maxTili, leftTime, heros, grids }) {
      Object.assign(Relic, { layer, tili, maxTili, tiliAt: endIn(leftTime) });
      if (kind !== CELLS && (kind === WHOLE || heros.length)) Relic.heros = heros;
      Relic.cells = mergeCells(kind === WHOLE ? [] : Relic.cells, grids);
      Relic.changed = new Set(kind === WHOLE ? [] : grids.map(({ id }) => id));
    },
  },
  ReceiveOrder.STORES,
);
