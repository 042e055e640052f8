import { Lang } from '../../boot/base/lang';
import { PanelId } from '../../data/panelId';
import { RoleData } from '../../data/roleData';
import { only } from '../../engine/only';
import { tween } from '../../engine/tweens';
import { BasePanel } from '../../uikit/basePanel';
import { PanelManager } from '../../uikit/panels/panelManager';
import { canPay } from '../component/MoneyView';
import { Money } from '../component/moneySources';
import { HeroHeadScene } from './HeroHeadPanel.scene';

const SLIDE = 150;

/** The bar along the top of the city and of other screens: they ask for it with "open_head" whenever they show. */
export class HeroHeadPanel extends BasePanel<typeof HeroHeadScene> {
  static get instance() {
    return only(HeroHeadPanel);
  }
  readonly scene = HeroHeadScene;
  override showLoading = false;

  onOpenHead() {
    if (this.inStage()) this.setTop();
    else this.open();
  }

  protected override onFirst() {
    const { box } = this.ui;
    this.press('btnVip', () => PanelManager.open(PanelId.PANEL_ID_155));
    box.top = -box.height;
    tween(this, box, { top: 0 }, SLIDE);
  }

  override onShow() {
    this.ui.btnVip.visible = canPay();
    this.ui.bar.setMoneyTypes([Money.JINBI, Money.ZUANSHI]);
    this.updateVipLv();
  }

  updateVipLv() {
    if (this.inStage()) this.ui.txtVipLv.rawText = Lang.getLangArg('贵族{1}', [RoleData.vipLv]);
  }
}
