import type { DataHero } from '../../../gamekit/cells/GridData';
import { showRewards } from '../../../gamekit/dialogs/reward';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LianbaoResetPanelScene } from './LianbaoResetPanel.scene';

const MOST_ROWS = 2;

/** Takes a hero's refining back to the start, with all that was spent on it. */
export class LianbaoResetPanel extends BasePanel<typeof LianbaoResetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LianbaoResetPanelScene;
  private hero!: DataHero;
  private offer!: ReceivedFields['GC_LIANBAO_REMAKE_QUERY'];

  show(hero: DataHero) {
    this.hero = hero;
    this.present();
  }

  protected override query() {
    return Msg.CG_LIANBAO_REMAKE_QUERY(this.hero.index, this.hero.id);
  }
  GC_LIANBAO_REMAKE_QUERY(offer: ReceivedFields['GC_LIANBAO_REMAKE_QUERY']) {
    if (offer.heroIndex !== this.hero?.index || offer.heroId !== this.hero.id) return;
    this.offer = offer;
    this.answered();
  }

  protected override onFirst() {
    this.ask('btnReset', () => {
      Msg.CG_LIANBAO_REMAKE_DO(this.hero.index, this.hero.id);
      this.close();
    });
  }

  override onShow() {
    const { box, items, txtPirice } = this.ui;
    const { cost, returned } = this.offer;
    showRewards(box, items, returned, MOST_ROWS);
    txtPirice.setIcon(cost.icon);
    txtPirice.setCount(cost.id, cost.cnt);
  }
}
