import { PlatformManager } from '../../boot/PlatformManager';
import { tween } from '../../engine/tweens';
import { canPay } from '../../gamekit/widgets/MoneyView';
import { Money } from '../../gamekit/widgets/moneySources';
import { PageBar } from '../../uikit/PageBar';
import { Global, Lang, only, Panel, PanelManager, RoleData } from '../../uikit/panel';
import { HeroHeadPanelScene } from './HeroHeadPanel.scene';

const SLIDE = 150;
/** In the newer hall the city and the campaign reach up behind the bar. */
const openAbove = [Panel.MAIN_SCREEN, Panel.CAMPAIGN];

/** The bar along the top of the city and of other screens: they ask for it with "open_head" whenever they appear. */
export class HeroHeadPanel extends PageBar<typeof HeroHeadPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroHeadPanelScene;
  private bShowBg = true;

  /** For the panel that asks. */
  onOpenHead(panel: object) {
    this.bShowBg = Global.HALL_STYLE !== 1 || !openAbove.some((id) => PanelManager.getPanel(id) === panel);
    this.showOn(panel);
  }

  protected override onFirst() {
    const { box } = this.ui;
    this.press('btnVip', () => PanelManager.open(Panel.VIP));
    box.top = -box.height;
    tween(this, box, { top: 0 }, SLIDE);
  }

  override onShow() {
    const { bar, btnVip, txtVipLv } = this.ui;
    // Small games need room for a button of their host.
    const shift = PlatformManager.checkMinGamePlatform() ? 34 : 0;
    btnVip.visible = canPay();
    btnVip.x = 268 - shift;
    bar.moneyX = 360 - shift;
    bar.setNameWidth(156 - shift);
    bar.setMoneyTypes([Money.JINBI, Money.ZUANSHI]);
    bar.ui.ground.visible = this.bShowBg;
    txtVipLv.rawText = Lang.getLangArg('贵族{1}', [RoleData.vipLv]);
  }
}
