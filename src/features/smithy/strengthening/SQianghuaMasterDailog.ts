import { SoundManager } from '../../../base/SoundManager';
import { celebrate } from '../../../gamekit/growth/celebrate';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { SQianghuaMasterDailogScene } from './SQianghuaMasterDailog.scene';

type Step = ReceivedFields['GC_EQUIP_STRENGTHEN_MASTER_ACTIVE'];

/** All four places of a hero have reached a master's step. */
export class SQianghuaMasterDailog extends BasePanel<typeof SQianghuaMasterDailogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SQianghuaMasterDailogScene;
  private step!: Step;

  show(step: Step) {
    this.step = step;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
  }

  override onShow() {
    const { oldLv, newLv, oldAttrs, newAttrs } = this.step;
    SoundManager.playUISound('breakout');
    showGrowth(this.ui.growth, [
      { name: '强化大师等级：', icon: 'common/icon_exp.png', now: oldLv, next: newLv },
      ...attributeGrowth(oldAttrs, newAttrs),
    ]);
    celebrate(this.shown, this.ui, this.ui.growth);
  }
}
