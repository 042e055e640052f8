import { ResLoader } from '../../base/ResLoader';
import { Combat } from '../../data/Combat';
import { System } from '../../data/System';
import type { Scene } from '../../engine/scene';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { LineupQuestions } from '../../gamekit/fights/LineupQuestions';
import type { MoneyItem } from '../../gamekit/widgets/MoneyItem';
import { Money } from '../../gamekit/widgets/moneySources';
import { ifSure } from '../../uikit/ifSure';
import { BasePanel, Msg, type ReceivedFields } from '../../uikit/panel';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { isWaiting } from '../../uikit/waiting';
import { LineupPanel } from '../lineup/LineupPanel';

const shown = [Money.ZUANSHI, Money.JINBI, Money.ZILUOLAN, Money.HONGNI];

/** The estate and the sea before it. Others come for what is there, so nobody gets in before somebody defends it. */
export abstract class FiefPage<S extends Scene<{ money: readonly MoneyItem[] }>> extends BasePanel<S> {
  protected override get canOpen() {
    return SystemOpen.isOpen(System.FIEF);
  }

  protected override query(): boolean {
    return (HeroBag.defendHero.length > 0 || LineupQuestions.ask(Combat.DEFENCE)) && Msg.CG_GARDEN_QUERY();
  }

  GC_COMBAT_POS_QUERY({ lineup: { combatType } }: ReceivedFields['GC_COMBAT_POS_QUERY']) {
    if (combatType !== Combat.DEFENCE || HeroBag.defendHero.length || !isWaiting(this)) return;
    this.close();
    ifSure(['未设置竞技场防守阵容，立即设置？'], () => LineupPanel.instance.show(Combat.DEFENCE));
  }

  protected override onFirst() {
    this.setFull();
    this.ui.money.forEach((one, i) => {
      one.setType(shown[i]);
    });
  }

  /** It comes with all that stands there. */
  protected answeredWith(files: Parameters<typeof ResLoader.load>[0]) {
    ResLoader.load(files, { priority: 0, done: () => this.answered() });
  }
}
