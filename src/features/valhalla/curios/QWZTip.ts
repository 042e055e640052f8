import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { QWZTipScene } from './QWZTip.scene';
import { showCurio } from './showCurio';
import { showCurioBonuses } from './showCurioBonuses';

interface About {
  id: number;
  /** With all of its stars, or with the first. */
  isMax: boolean;
}

/** A curio that the player may not have: what it gives at first, and what in the end. */
export class QWZTip extends BasePanel<typeof QWZTipScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QWZTipScene;
  private readonly about = this.subject<About>();
  private detail!: ReceivedFields['GC_VALHALLA_QIWU_MAXSTAR_QUERY']['detail'];
  /** Its answer does not say which stars it is about. */
  private readonly asked = new Question(({ id, isMax }: About) =>
    Msg.CG_VALHALLA_QIWU_MAXSTAR_QUERY(id, Number(isMax)),
  );

  show(id: number, isMax = false) {
    this.about.wanted = { id, isMax };
    this.present();
  }

  protected override query() {
    return this.asked.ask(this.about.wanted);
  }

  GC_VALHALLA_QIWU_MAXSTAR_QUERY({ detail }: ReceivedFields['GC_VALHALLA_QIWU_MAXSTAR_QUERY']) {
    const about = this.asked.answered();
    if (!about || about !== this.about.wanted || detail.qiwuSimple.id !== about.id) return;
    this.detail = detail;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnMax', () => this.show(this.about.shown.id, true));
    this.press('btnFirst', () => this.show(this.about.shown.id));
  }

  override onShow() {
    const { ui, detail } = this;
    const { isMax } = this.about.shown;
    const [hero] = detail.qiwuSimple.forHero;
    showCurio(ui.curio, detail.qiwuSimple, { isWhole: true });
    showCurioBonuses(ui.bonuses, detail);
    ui.btnMax.y = ui.btnFirst.y = ui.bonuses.y + ui.bonuses.height + 16;
    ui.box.height = ui.btnMax.y + ui.btnMax.height + 38;
    ui.owner.visible = !!hero;
    if (hero) {
      ui.owner.hero.setItemData(detail.nowHero[0] ?? hero);
      ui.owner.txtOwner.text = Lang.getLangArg('{1}专属', [hero.name]);
    }
    ui.btnMax.visible = !isMax;
    ui.btnFirst.visible = isMax;
  }
}
