import { ItemConst } from '../../../data/ItemConst';
import { getJobStr } from '../../../uikit/names';
import { BasePanel, Lang, Msg, only } from '../../../uikit/panel';
import { TecRestTipScene } from './TecRestTip.scene';

/** Asks before all technologies of a job are forgotten. */
export class TecRestTip extends BasePanel<typeof TecRestTipScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TecRestTipScene;
  private job = 1;
  private price = 0;
  private done?: () => void;

  show(job: number, price: number, done: () => void) {
    this.job = job;
    this.price = price;
    this.done = done;
    this.present();
  }

  protected override onFirst() {
    this.ask('btnReset', () => {
      if (Msg.CG_UNION_TECHNOLOGY_RESET(this.job)) this.done?.();
      this.close();
    });
  }

  override onShow() {
    this.ui.price.setCost(ItemConst.ITEM_ZUANSHI, this.price);
    this.ui.txtDesc.text = Lang.fill('是否确认重置{1}公会技能\n（重置后100%返还升级消耗）', [getJobStr(this.job)]);
  }
}
