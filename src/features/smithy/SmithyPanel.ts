import { ResLoader } from '../../base/ResLoader';
import { ItemConst } from '../../data/ItemConst';
import { System } from '../../data/System';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { SmithyTab, smithyPage } from '../../gamekit/growth/smithyTabs';
import { Money } from '../../gamekit/widgets/moneySources';
import { NOT_OPEN_YET } from '../../uikit/entry';
import { fitTabs } from '../../uikit/fitTabs';
import { BasePanel, EventBus, Msg, only, Panel, type ReceivedFields, Subject, Toast } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { PENDANT_STARS } from './pendants/pendants';
import { REFINING_STARS } from './refining/refining';
import { SmithyPanelScene } from './SmithyPanel.scene';

const TABS = Object.values(SmithyTab);
const HALL = 'smithy/image_bg.jpg';
const SPRING = 'smithy/tjp_ps_bg.jpg';

/** Where equipment is made and improved. Its tabs show panels of their own. */
export class SmithyPanel extends BasePanel<typeof SmithyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SmithyPanelScene;
  private readonly tab = new Subject<SmithyTab>(SmithyTab.EQUIP);
  /** The player wants to strengthen equipment, and waits to hear whether he can. */
  private readonly atGate = this.subject(false);
  /** The server has said that equipment can be strengthened. */
  private isQianghuaOpen = false;
  /** It comes with what can be made of weapons. */
  private isSpecialShow = false;

  show(tab: SmithyTab) {
    this.isSpecialShow = false;
    this.turnTo(tab);
  }

  private turnTo(tab: SmithyTab) {
    if (this.allows(tab)) this.tab.wanted = tab;
    this.present();
  }

  private allows(tab: SmithyTab) {
    const refusal = this.refusalOf(tab);
    if (refusal) Toast.show(refusal);
    this.atGate.wanted = !refusal && tab === SmithyTab.QIANGHUA && !this.isQianghuaOpen;
    return !refusal && !this.atGate.wanted;
  }

  /** For whoever has lost a fight: where equipment is strengthened, as soon as the server has told what can be made. */
  specialShow() {
    this.isSpecialShow = true;
    this.turnTo(SmithyTab.QIANGHUA);
  }

  protected override query() {
    const isAsked = this.isSpecialShow ? Msg.CG_EQUIP_HECHENG_QUERY(ItemConst.EQUIP_SUBTYPE_WEAPON) : undefined;
    return this.atGate.wanted ? Msg.CG_ROLESYSTEM_IS_OPEN(System.STRENGTHENING) : isAsked;
  }
  /** A tab that is closed leaves the player where he is. */
  GC_ROLESYSTEM_IS_OPEN({ systemId, isOpen }: ReceivedFields['GC_ROLESYSTEM_IS_OPEN']) {
    if (systemId !== System.STRENGTHENING) return;
    this.isQianghuaOpen = isOpen === 1;
    if (!this.atGate.wanted) return;
    this.atGate.wanted = false;
    if (isOpen) this.tab.wanted = SmithyTab.QIANGHUA;
    if (!this.isSpecialShow) this.answered();
  }
  GC_EQUIP_HECHENG_QUERY() {
    if (!this.isSpecialShow) return;
    this.isSpecialShow = false;
    if (!this.atGate.wanted) this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ui.moneyBar.setMoneyTypes([Money.JINBI, Money.ZUANSHI]);
    const pages = TABS.map((tab) => () => smithyPage(tab));
    this.hostPages(ui.boxPanel, ui.btnTab, this.tab, pages, {
      allows: (tab) => this.allowsTap(tab as SmithyTab),
      turns: (tab) => tab === SmithyTab.PEISHI && ResLoader.preLoad([SPRING]),
      turned: () => this.furnish(),
    });
    this.press('btnReturn', () => this.close());
  }

  override onShow() {
    fitTabs(this.ui.btnTab, (tab) => this.isShown(tab as SmithyTab));
    if (!this.isShown(this.tab.wanted)) this.tab.wanted = SmithyTab.EQUIP;
    this.furnish();
  }
  private furnish() {
    this.ui.imgBg.skin = this.tab.shown === SmithyTab.PEISHI ? SPRING : HALL;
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

  /** The old tab stays until the server has said that the next one is open. */
  private allowsTap(tab: SmithyTab) {
    const isAllowed = this.allows(tab);
    if (this.atGate.wanted) this.present();
    return isAllowed;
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
