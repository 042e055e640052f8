import { Combat } from '../../data/Combat';
import { store } from '../../engine/store';
import type { DataHero } from '../../gamekit/cells/GridData';
import type { CombatPosInfo } from '../../net/records';
import { Msg, type ReceivedFields } from '../../uikit/panel';
import { Question } from '../../uikit/Question';

const question = () => new Question((type: number) => Msg.CG_COMBAT_POS_QUERY('', type));

/** Who would be missed: places in the hero bag of those who fight in the campaign, and of those who defend in the arena. */
export const Fighters = store(
  class {
    teamList: readonly number[] = [];
    teamList1: readonly number[] = [];
    private readonly questions = { [Combat.CAMPAIGN]: question(), [Combat.DEFENCE]: question() };

    ask() {
      for (const [type, question] of Object.entries(this.questions)) question.ask(Number(type));
    }

    /** Line-ups are on their way. */
    get areAsked() {
      return Object.values(this.questions).some(({ open }) => open !== undefined);
    }

    /** Where this hero fights. */
    battleOf({ index }: DataHero) {
      if (this.teamList.includes(index)) return '征战';
      return this.teamList1.includes(index) ? '竞技场' : '';
    }

    GC_COMBAT_POS_QUERY({ lineup: { combatType, list } }: ReceivedFields['GC_COMBAT_POS_QUERY']) {
      const first = list[0]?.netList.map(({ bagIndex }) => bagIndex) ?? [];
      if (combatType === Combat.CAMPAIGN) this.teamList = first;
      if (combatType === Combat.DEFENCE) this.teamList1 = first;
    }

    /** A line-up that was asked for here opens nothing. */
    awaits({ combatType }: CombatPosInfo) {
      return Object.values(this.questions).some(({ open }) => open === combatType);
    }
    heard({ combatType }: CombatPosInfo) {
      for (const question of Object.values(this.questions)) if (question.open === combatType) question.answered();
    }
  },
);
