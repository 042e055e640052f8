import type { DataHero } from '../../../gamekit/cells/GridData';
import type { ItemInfo } from '../../../net/records';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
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

  show(hero: DataHero) {
    this.hero = hero;
    this.present();
  }
  protected override query() {
    return Msg.CG_SHUIJING_BEST_QUERY(this.hero.id, this.hero.index, 0);
  }
  GC_SHUIJING_BEST_QUERY({ item }: ReceivedFields['GC_SHUIJING_BEST_QUERY']) {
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
