import { ItemConst } from '../../data/ItemConst';
import { System } from '../../data/System';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { Money } from '../../gamekit/widgets/moneySources';
import { NOT_OPEN_YET } from '../../uikit/entry';
import { fitTabs } from '../../uikit/fitTabs';
import type { HostedPages } from '../../uikit/HostedPages';
import { BasePanel, EventBus, Msg, only, Panel, type ReceivedFields, Toast } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { PENDANT_STARS } from './pendants/pendants';
import { REFINING_STARS } from './refining';
import { SmithyPanelScene } from './SmithyPanel.scene';
import { SmithyTab, smithyPage } from './smithyTabs';

const TABS = Object.values(SmithyTab);

/** Where equipment is made and improved. Its tabs show panels of their own. */
export class SmithyPanel extends BasePanel<typeof SmithyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SmithyPanelScene;
  private curType: SmithyTab = SmithyTab.EQUIP;
  /** Where the player goes back to if the server says no. */
  private preType: SmithyTab = SmithyTab.EQUIP;
  private pages!: HostedPages;
  /** The server has said that equipment can be strengthened. */
  private isQianghuaOpen = false;
  /** It comes with what can be made of weapons. */
  private isSpecialShow = false;

  show(tab: SmithyTab) {
    this.curType = tab;
    this.isSpecialShow = false;
    this.present();
  }

  /** For whoever has lost a fight: where equipment is strengthened, as soon as the server has told what can be made. */
  specialShow() {
    this.curType = SmithyTab.QIANGHUA;
    this.isSpecialShow = true;
    this.present();
  }
  protected override query() {
    return this.isSpecialShow ? Msg.CG_EQUIP_HECHENG_QUERY(ItemConst.EQUIP_SUBTYPE_WEAPON) : undefined;
  }
  GC_EQUIP_HECHENG_QUERY() {
    if (!this.isSpecialShow) return;
    this.isSpecialShow = false;
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ui.moneyBar.setMoneyTypes([Money.JINBI, Money.ZUANSHI]);
    ui.btnTab.on('change', this, () => this.onTab());
    this.pages = this.hostPages(
      ui.boxPanel,
      ui.btnTab,
      TABS.map((tab) => () => this.pageAt(tab)),
    );
    this.press('btnReturn', () => this.close());
  }

  override onShow() {
    const { btnTab } = this.ui;
    fitTabs(btnTab, (tab) => this.isShown(tab as SmithyTab));
    const wanted = this.isShown(this.curType) ? this.curType : SmithyTab.EQUIP;
    if (btnTab.selected !== wanted) btnTab.selected = wanted;
    else this.askWhetherOpen();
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

  private pageAt(tab: SmithyTab) {
    return tab === SmithyTab.QIANGHUA && !this.isQianghuaOpen ? undefined : smithyPage(tab);
  }

  private onTab() {
    const { btnTab } = this.ui;
    const tab = btnTab.selected as SmithyTab;
    const refusal = this.refusalOf(tab);
    if (refusal) {
      Toast.show(refusal);
      btnTab.selected = tab === this.curType ? SmithyTab.EQUIP : this.curType;
      return;
    }
    if (tab !== this.curType) this.preType = this.curType;
    this.curType = tab;
    this.ui.imgBg.skin = `res/image/com/smithy/${tab === SmithyTab.PEISHI ? 'tjp_ps_bg' : 'image_bg'}.jpg`;
    this.askWhetherOpen();
  }

  private refusalOf(tab: SmithyTab) {
    const heroes = HeroBag.getActiveHeros();
    if (tab === SmithyTab.QIANGHUA && !heroes.length) return '还没有武将，无法强化';
    const hasStars = (stars: number) => heroes.some(({ star }) => star >= stars);
    if (tab === SmithyTab.LIANBAO && !hasStars(REFINING_STARS)) return '缺少8星以上的武将';
    if (tab === SmithyTab.PEISHI && !hasStars(PENDANT_STARS)) return '缺少10星以上的武将';
    return smithyPage(tab) ? '' : NOT_OPEN_YET;
  }

  private askWhetherOpen() {
    if (this.curType === SmithyTab.QIANGHUA && !this.isQianghuaOpen) Msg.CG_ROLESYSTEM_IS_OPEN(System.STRENGTHENING);
  }

  GC_ROLESYSTEM_IS_OPEN({ systemId, isOpen }: ReceivedFields['GC_ROLESYSTEM_IS_OPEN']) {
    if (systemId !== System.STRENGTHENING) return;
    this.isQianghuaOpen = isOpen === 1;
    if (!this.inStage() || this.curType !== SmithyTab.QIANGHUA) return;
    if (this.isQianghuaOpen) this.pages.follow();
    else if (smithyPage(this.preType)) this.ui.btnTab.selected = this.preType;
  }
}
