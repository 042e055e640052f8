import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { ShilianInfoPanel } from './ShilianInfoPanel';
import { ShilianSelectStarPanelScene } from './ShilianSelectStarPanel.scene';

const ONE = 0;

/** Floors that were won with one star or with two: there is something left to earn. */
export class ShilianSelectStarPanel extends BasePanel<typeof ShilianSelectStarPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShilianSelectStarPanelScene;
  private readonly tab = this.subject(ONE);
  private floors: readonly number[] = [];
  /** The answer does not say how many stars it is about. */
  private readonly question = new Question((tab: number) => Msg.CG_SHILIAN_STAR_SELECT(tab + 1));

  protected override query() {
    return this.question.ask(this.tab.wanted);
  }

  GC_SHILIAN_STAR_SELECT({ floors }: ReceivedFields['GC_SHILIAN_STAR_SELECT']) {
    if (this.question.answered() !== this.tab.wanted) return;
    this.floors = floors;
    this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.askByTab(tabs, this.tab);
  }

  override onShow() {
    const { ui } = this;
    ui.tabs.selected = this.tab.shown;
    ui.empty.visible = !this.floors.length;
    ui.list.about = this.tab.shown;
    ui.list.show(this.floors, (row, lv) => {
      row.btnFloor.label = Lang.getLangArg('第{1}层', [lv]);
      this.press(row.btnFloor, () => ShilianInfoPanel.instance.show(lv, true));
    });
  }
}
