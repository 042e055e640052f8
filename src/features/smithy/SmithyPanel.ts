import { ItemConst } from '../../data/ItemConst';
import { System } from '../../data/System';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { SmithyTab, smithyPage } from '../../gamekit/growth/smithyTabs';
import { Money } from '../../gamekit/widgets/moneySources';
import { NOT_OPEN_YET } from '../../uikit/entry';
import { fitTabs } from '../../uikit/fitTabs';
import { BasePanel, EventBus, Msg, only, Panel, type ReceivedFields, Toast } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { PENDANT_STARS } from './pendants/pendants';
import { REFINING_STARS } from './refining';
import { SmithyPanelScene } from './SmithyPanel.scene';

const TABS = Object.values(SmithyTab);

/** Where equipment is made and improved. Its tabs show panels of their own. */
export class SmithyPanel extends BasePanel<typeof SmithyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SmithyPanelScene;
  private readonly tab = this.subject<SmithyTab>(SmithyTab.EQUIP);
  /** The server has said that equipment can be strengthened. */
  private isQianghuaOpen = false;
  /** It comes with what can be made of weapons. */
  private isSpecialShow = false;

  show(tab: SmithyTab) {
    this.isSpecialShow = false;
    this.turnTo(tab);
  }

  private turnTo(tab: SmithyTab) {
    const refusal = this.refusalOf(tab);
    if (refusal) Toast.show(refusal);
    else this.tab.wanted = tab;
    this.present();
  }

  /** For whoever has lost a fight: where equipment is strengthened, as soon as the server has told what can be made. */
  specialShow() {
    this.isSpecialShow = true;
    this.turnTo(SmithyTab.QIANGHUA);
  }

  protected override query() {
    const isAsked = this.isSpecialShow ? Msg.CG_EQUIP_HECHENG_QUERY(ItemConst.EQUIP_SUBTYPE_WEAPON) : undefined;
    return this.mayBeClosed ? Msg.CG_ROLESYSTEM_IS_OPEN(System.STRENGTHENING) : isAsked;
  }
  private get mayBeClosed() {
    return this.tab.wanted === SmithyTab.QIANGHUA && !this.isQianghuaOpen;
  }
  /** A tab that is closed leaves the player where he is. */
  GC_ROLESYSTEM_IS_OPEN({ systemId, isOpen }: ReceivedFields['GC_ROLESYSTEM_IS_OPEN']) {
    if (systemId !== System.STRENGTHENING) return;
    this.isQianghuaOpen = isOpen === 1;
    if (this.tab.wanted !== SmithyTab.QIANGHUA) return;
    if (!isOpen) this.tab.wanted = this.tab.shown === SmithyTab.QIANGHUA ? SmithyTab.EQUIP : this.tab.shown;
    if (!this.isSpecialShow) this.answered();
  }
  GC_EQUIP_HECHENG_QUERY() {
    if (!this.isSpecialShow) return;
    this.isSpecialShow = false;
    if (!this.mayBeClosed) this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ui.moneyBar.setMoneyTypes([Money.JINBI, Money.ZUANSHI]);
    ui.btnTab.on('change', this, () => this.onTab());
    this.hostPages(
      ui.boxPanel,
      ui.btnTab,
      TABS.map((tab) => () => smithyPage(tab)),
    );
    this.press('btnReturn', () => this.close());
  }

  override onShow() {
    const { btnTab, imgBg } = this.ui;
    fitTabs(btnTab, (tab) => this.isShown(tab as SmithyTab));
    if (!this.isShown(this.tab.shown)) this.tab.shown = this.tab.wanted = SmithyTab.EQUIP;
    const { shown } = this.tab;
    btnTab.selected = shown;
    imgBg.skin = `res/image/com/smithy/${shown === SmithyTab.PEISHI ? 'tjp_ps_bg' : 'image_bg'}.jpg`;
  }

  protected override onAppear() {
    EventBus.event('open_menu', this);
  }

  protected override onHide() {
    this.isSpecialShow = false;
  }

  private isShown(tab: SmithyTab) {
    if (tab === SmithyTab.PEISHI) return !isPanelClosed(Panel.PENDANTS) && SystemOpen.isOpen(System.PENDANTS, false);
    return tab !== SmithyTab.LIANBAO || !isPanelClosed(Panel.GEMS);
  }

  /** The old tab stays until the next one can be there. */
  private onTab() {
    const { btnTab } = this.ui;
    const tab = btnTab.selected as SmithyTab;
    if (tab === this.tab.shown) return;
    btnTab.selected = this.tab.shown;
    this.turnTo(tab);
  }

  private refusalOf(tab: SmithyTab) {
    const heroes = HeroBag.getActiveHeros();
    if (tab === SmithyTab.QIANGHUA && !heroes.length) return '还没有武将，无法强化';
    const hasStars = (stars: number) => heroes.some(({ star }) => star >= stars);
    if (tab === SmithyTab.LIANBAO && !hasStars(REFINING_STARS)) return '缺少8星以上的武将';
    if (tab === SmithyTab.PEISHI && !hasStars(PENDANT_STARS)) return '缺少10星以上的武将';
    return smithyPage(tab) ? '' : NOT_OPEN_YET;
  }
}
