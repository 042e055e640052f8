import { BasePanel, type DilaoHeroInfo, only } from '../../../uikit/panel';
import { DilaoMonsterPrePanelScene } from './DilaoMonsterPrePanel.scene';

/** Who stands in the way now, and what is left of them. */
export class DilaoMonsterPrePanel extends BasePanel<typeof DilaoMonsterPrePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DilaoMonsterPrePanelScene;
  private monsters: readonly DilaoHeroInfo[] = [];

  show(monsters: readonly DilaoHeroInfo[]) {
    this.monsters = monsters;
    this.present();
  }

  protected override onFirst() {
    this.ui.monsters.setCenterX(300);
    this.ui.monsters.setBottomName(true);
  }

  override onShow() {
    this.ui.monsters.setDatas(this.monsters.map(({ heroSimple }) => heroSimple));
  }
}
