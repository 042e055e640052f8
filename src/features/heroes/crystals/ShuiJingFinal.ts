import type { DataHero } from '../../../gamekit/cells/GridData';
import { BasePanel, type ItemInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { ShuiJingFinalScene } from './ShuiJingFinal.scene';
import { showCrystal } from './showCrystal';

/** What a crystal can become at last. Each look at it may show other attributes. */
export class ShuiJingFinal extends BasePanel<typeof ShuiJingFinalScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShuiJingFinalScene;
  private hero!: DataHero;
  private crystal!: ItemInfo;
  /** The answer does not say whose crystal it is. */
  private readonly question = new Question(({ id, index }: DataHero) => Msg.CG_SHUIJING_BEST_QUERY(id, index, 0));

  show(hero: DataHero) {
    this.hero = hero;
    this.present();
  }
  protected override query() {
    return this.question.ask(this.hero);
  }
  GC_SHUIJING_BEST_QUERY({ item }: ReceivedFields['GC_SHUIJING_BEST_QUERY']) {
    if (this.question.answered() !== this.hero) return;
    this.crystal = item;
    this.answered();
  }

  protected override onFirst() {
    this.ask('btnPreview', () => this.query());
  }
  override onShow() {
    showCrystal(this.ui.crystal, this.crystal);
  }
}
