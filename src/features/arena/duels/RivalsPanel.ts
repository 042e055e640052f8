import type { Wording } from '../../../engine/text/written';
import { hasTickets } from '../../../gamekit/contests/hasTickets';
import { Money } from '../../../gamekit/widgets/moneySources';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import type { Ranked } from './DuelsPanel';
import type { rivalsScene } from './rivalsScene';

/** The players whom a contest offers as opponents. */
export abstract class RivalsPanel<R extends Ranked> extends BasePanel<ReturnType<typeof rivalsScene>> {
  /** Fights that cost nothing. */
  protected leftFreeCnt = 0;
  /** What any other costs, and what a player reads who does not have that. */
  protected abstract readonly price: number;
  protected abstract readonly refusal: Wording;
  protected abstract readonly combatType: number;

  /** Those who can be chosen now. */
  protected abstract get shownList(): readonly R[];
  /** Somebody else shall come. */
  protected abstract refreshList(): void;
  /** Of the heroes that would fight. */
  protected abstract get power(): number;
  protected chosen?(one: R): void;
  protected headTapped?(one: R): void;

  protected override onFirst() {
    this.ui.daoju.setType(Money.TICKETS);
    this.press('btnRefresh', () => this.refreshList());
  }

  override onShow() {
    const { ui, leftFreeCnt } = this;
    ui.txtZdl.rawText = numberFix(this.power);
    ui.txtFree.rawText =
      leftFreeCnt > 0 ? Lang.fill('剩余免费次数：{1}', [leftFreeCnt]) : Lang.fill('每次消耗挑战书：{1}', [this.price]);
    ui.scroll.show(
      this.shownList,
      (row, one) => {
        const { roleBase, jifen } = one;
        row.head.setRole(roleBase);
        if (this.headTapped) this.press(row.head, () => this.headTapped?.(one));
        row.txtName.rawText = roleBase.name;
        row.txtZDL.rawText = numberFix(roleBase.zhandouli);
        row.txtJiFen.rawText = Lang.fill('积分：{1}', [jifen]);
        this.press(row.btnFight, () => this.fight(one));
      },
      'top',
    );
  }

  private fight(one: R) {
    if (!hasTickets(this.price, this.leftFreeCnt, this.refusal)) return;
    this.close();
    LineupPanel.instance.show(this.combatType, one.roleBase.uuid);
    this.chosen?.(one);
  }
}
