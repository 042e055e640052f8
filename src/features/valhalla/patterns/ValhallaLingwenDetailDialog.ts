/*
 * Shows the pattern of one camp and raises it, either by paying costs or, when a breakthrough is
 * due, by giving heroes. The server's detail answer sets both the texts and the conditions, and
 * whether there are conditions decides which of the two ways is shown and sent. A button press
 * goes through raise to the question, and the server's success comes back to celebrate.
 */
import { SoundManager } from '../../../base/SoundManager';
import { owns } from '../../../gamekit/bags/owns';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { changesOf, riseText } from '../../../gamekit/growth/gains';
import { MaterialSlots } from '../../../gamekit/growth/MaterialSlots';
import { type Condition, Materials } from '../../../gamekit/growth/materialRules';
import { showCosts } from '../../../gamekit/growth/showCosts';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { patternOf } from './patterns';
import { ValhallaLingwenDetailDialogScene } from './ValhallaLingwenDetailDialog.scene';

const BREAKTHROUGH = 10160;

/** The pattern of one camp: what it gives, and what the next level takes. */
export class ValhallaLingwenDetailDialog extends BasePanel<typeof ValhallaLingwenDetailDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaLingwenDetailDialogScene;
  private camp = 0;
  private detail!: ReceivedFields['GC_VALHALLA_LINGWEN_DETAIL_QUERY'];
  /** The levels behind it are not those of before. */
  private isRaised = false;
  /** Who is asked for; nobody as long as no breakthrough is due. */
  private conditions: readonly Condition[] = [];
  private readonly heroes = new MaterialSlots(Materials.HALL, () => [this.ui.heroes]);
  /** By the camp whose pattern shall grow. */
  private readonly growing = new Question((camp: number) =>
    this.conditions.length
      ? Msg.CG_VALHALLA_LINGWEN_TUPO(camp, this.heroes.ids, this.heroes.indexes)
      : Msg.CG_VALHALLA_LINGWEN_UP(camp),
  );

  /**
   * The camp is set before presenting, since the query and the check of the answer both read it.
   */
  show(camp: number) {
    this.camp = camp;
    this.present();
  }

  protected override query() {
    return Msg.CG_VALHALLA_LINGWEN_DETAIL_QUERY(this.camp);
  }

  GC_VALHALLA_LINGWEN_DETAIL_QUERY(detail: ReceivedFields['GC_VALHALLA_LINGWEN_DETAIL_QUERY']) {
    const { lingwen, needStar, needCnt, isMax } = detail;
    // An answer about a camp that was shown earlier must not replace the present one.
    if (lingwen.campID !== this.camp) return;
    // Taken before the detail is replaced. While the dialog is open, the old and new attributes
    // give the rise to show; otherwise both sides are the same.
    const before = this.inStage() ? this.detail.attrs : detail.attrs;
    this.detail = detail;
    // One condition at most: with needCnt 2 and needStar 5 it asks for two heroes of the pattern's
    // own camp with 5 stars. At the highest level, or with a count of 0, the list is empty and the
    // costs count instead.
    this.conditions =
      needCnt && !isMax ? [{ id: 0, name: '', icon: 0, camp: lingwen.campID, star: needStar, cnt: needCnt }] : [];
    this.answered();
    if (this.inStage()) riseText(this.ui.gains, changesOf(before, detail.attrs));
  }

  protected override onFirst() {
    followBag(this);
    this.ask('btnUp', () => this.raise());
  }
  updateNeedNum() {
    showCosts(this.ui.costs, this.detail.costs);
    // Costs and heroes are never shown together.
    this.ui.costs.visible = !this.conditions.length && this.detail.costs.length > 0;
  }

  protected override onHide() {
    // The levels of the camps are asked for again only after a raise, the master on every hiding.
    if (this.isRaised) Msg.CG_VALHALLA_LINGWEN_BASE_QUERY();
    this.isRaised = false;
    Msg.CG_VALHALLA_LINGWEN_MASTER_QUERY();
  }
  /**
   * The copy has the same conditions but is a new array, so it is not a line without effect.
   */
  protected override onLeft() {
    // Nobody is chosen when it opens next.
    this.conditions = [...this.conditions];
  }

  override onShow() {
    const { ui, conditions } = this;
    const { lingwen, attrs, nextAttrs, isMax } = this.detail;
    const { title, camp, skin } = patternOf(lingwen.campID);
    ui.seal.skin = skin;
    ui.txtName.text = title;
    ui.txtLv.text = Lang.getLangArg('{1}级', [lingwen.lv]);
    ui.txtAbout.label = Lang.getLangArg('{1}阵营武将加成', [camp]);
    showGrowth(ui.growth, attributeGrowth(attrs, isMax ? [] : nextAttrs).slice(0, 4));
    // The growth list is filled before this, since its height counts here. If it ends at 200, both
    // boxes start at 212, and a boxUp of 150 makes the whole box 212 + 150 + 34 = 396 high.
    ui.boxUp.y = ui.txtMax.y = ui.growth.y + ui.growth.height + 12;
    ui.box.height = ui.boxUp.y + (isMax ? ui.txtMax : ui.boxUp).height + 34;
    ui.boxUp.visible = !isMax;
    ui.txtMax.visible = !!isMax;
    ui.btnUp.label = conditions.length ? '突破' : '强化';
    ui.heroes.visible = conditions.length > 0;
    if (conditions.length) this.heroes.show(conditions);
    this.updateNeedNum();
  }

  private raise() {
    // As long as the last question is open, another press sends nothing.
    if (this.growing.open) return false;
    const { costs, lingwen } = this.detail;
    // Costs are checked only for a plain level, and the first one that is short is named in the
    // toast.
    const missing = this.conditions.length ? undefined : costs.find(({ id, cnt }) => !owns(id, cnt));
    if (!missing) return this.growing.ask(lingwen.campID);
    Toast.show(Lang.getLangArg('{1}不足', [missing.name]));
    return false;
  }

  GC_VALHALLA_LINGWEN_UP() {
    this.celebrate('升级成功');
  }
  GC_VALHALLA_LINGWEN_TUPO() {
    this.celebrate('突破成功');
  }
  /** Another pattern may be shown by now. */
  private celebrate(words: string) {
    // The question is closed before the check below, and the raise is remembered too, so both
    // happen even when the dialog is hidden or shows another camp.
    const camp = this.growing.answered();
    this.isRaised = true;
    if (!this.inStage() || camp !== this.camp) return;
    SoundManager.playUISound('heroUp');
    Toast.show(words);
    playMagicOnce(this.ui.light, 0, 0, BREAKTHROUGH, { scale: 0.5 });
  }
}
