import { SoundManager } from '../../../base/SoundManager';
import { burst } from '../../../gamekit/growth/celebrate';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Global, only } from '../../../uikit/panel';
import { FuWenJinglianSuccessScene } from './FuWenJinglianSuccess.scene';
import type { Refinement } from './FuwenJinglian';
import { showStages } from './showStages';

const ARRIVAL = 10210;

/** What has become of the dragon rune. */
export class FuWenJinglianSuccess extends BasePanel<typeof FuWenJinglianSuccessScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuWenJinglianSuccessScene;
  private refinement!: Refinement;

  show(refinement: Refinement) {
    this.refinement = refinement;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
  }
  protected override onAppear() {
    const { box, rays, grid2 } = this.ui;
    SoundManager.playUISound('heroUp');
    turnForever(this.shown, rays);
    playMagicOnce(box, 365, 121, ARRIVAL);
    burst(grid2, { isGolden: true });
  }

  override onShow() {
    const { grid1, grid2, txtName1, txtName2, stages } = this.ui;
    const { from, to } = this.refinement;
    const views = [
      [grid1, txtName1, from],
      [grid2, txtName2, to],
    ] as const;
    for (const [cell, label, rune] of views) {
      cell.setData(rune);
      label.text = rune.name;
      label.color = Global.color2[rune.rare];
    }
    showStages(stages, to.id);
  }
}
