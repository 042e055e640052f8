import { Combat } from '../../data/Combat';
import { store } from '../../engine/store';
import type { DataHero } from '../../gamekit/cells/GridData';
import { LineupQuestions } from '../../gamekit/fights/LineupQuestions';
import type { ReceivedFields } from '../../uikit/panel';

const battles = [Combat.CAMPAIGN, Combat.DEFENCE];

/** Who would be missed: places in the hero bag of those who fight in the campaign, and of those who defend in the arena. */
export const Fighters = store(
  class {
    teamList: readonly number[] = [];
    teamList1: readonly number[] = [];

    ask() {
      for (const type of battles) LineupQuestions.ask(type);
    }

    /** Line-ups are on their way. */
    get areAsked() {
      return battles.some((type) => LineupQuestions.isAsked(type));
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
  },
);
