import { store } from '../../engine/store';
import { ReceiveOrder } from '../../net/receive';
import { Msg, receive } from '../../uikit/panel';
import { Question } from '../../uikit/Question';
import { isLineupTaken } from './entries';

/** Who stands in a line-up, for those who only want to know: its answer opens nothing. `HeroBag` knows the defence from then on. */
export const LineupQuestions = store(
  class {
    private readonly all = new Map<number, Question<number>>();

    ask(type: number) {
      const question = this.all.get(type) ?? new Question((kind: number) => Msg.CG_COMBAT_POS_QUERY('', kind));
      this.all.set(type, question);
      return question.ask(type);
    }

    /** Its answer is on its way. */
    isAsked(type: number) {
      return this.all.get(type)?.open !== undefined;
    }

    heard(type: number) {
      if (this.isAsked(type)) this.all.get(type)!.answered();
    }
  },
);

isLineupTaken.when(({ combatType }) => LineupQuestions.isAsked(combatType));
receive({ GC_COMBAT_POS_QUERY: ({ lineup }) => LineupQuestions.heard(lineup.combatType) }, ReceiveOrder.LAST);
