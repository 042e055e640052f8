import { ResLoader } from '../../base/ResLoader';
import { Help } from '../../data/Help';
import { CommonHelpPanel } from '../../gamekit/tips/CommonHelpPanel';
import { Money } from '../../gamekit/widgets/moneySources';
import { fitTabs } from '../../uikit/fitTabs';
import { BasePanel, EventBus, only, Panel, type ReceivedFields, Subject } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';
import { setDot } from '../../uikit/rewards';
import { type CurioKind, ValhallaQWZ } from './curios/ValhallaQWZ';
import { ValhallaLingwenPanel } from './patterns/ValhallaLingwenPanel';
import { ValhallaGongmingPanel } from './resonance/ValhallaGongmingPanel';
import { ValhallaShengxiangPanel } from './statue/ValhallaShengxiangPanel';
import { ValhallaMainPanelScene } from './ValhallaMainPanel.scene';

/** The tabs, from the left. */
export const HallTab = { SHENGXIANG: 0, GONGMING: 1, LINGWEN: 2, ZHENQIGE: 3 } as const;
export type HallTab = (typeof HallTab)[keyof typeof HallTab];

/** By tabs, like the next ones. */
const PAGES: readonly (() => BasePanel)[] = [
  () => ValhallaShengxiangPanel.instance,
  () => ValhallaGongmingPanel.instance,
  () => ValhallaLingwenPanel.instance,
  () => ValhallaQWZ.instance,
];
const TITLES = ['英杰殿', '共鸣', '灵纹', '奇珍阁'];
const RULES = [Help.HALL_OF_HEROES, Help.HALL_STATUE, Help.HALL_RESONANCE, Help.CURIOS];
/** Which bits of the red dots are theirs. */
const NEWS = [1, 2, 3, 9];

const HALL = 'valhalla/img_shenxiang.jpg';
const TREASURY = 'valhalla/img_zqg.jpg';

/** Where all heroes of the player grow together: a statue, shared levels, patterns and curios. */
export class ValhallaMainPanel extends BasePanel<typeof ValhallaMainPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaMainPanelScene;
  /** It opens on the tab that was used last. */
  private readonly tab = new Subject<HallTab>(HallTab.SHENGXIANG, true);
  private redFlag = 0;

  /** Without a tab, as the player has left it. */
  show(tab: HallTab = this.tab.wanted, curios?: CurioKind) {
    this.tab.wanted = tab;
    // Its files come together with those of the hall.
    PAGES[tab]().fetch();
    if (curios) ValhallaQWZ.instance.turnTo(curios);
    this.present();
  }

  GC_VALHALLA_RED_FLAG({ dots }: ReceivedFields['GC_VALHALLA_RED_FLAG']) {
    this.redFlag = dots;
    if (this.inStage()) this.showNews();
  }

  /** Something could be done under a tab. */
  hasNews(tab: HallTab) {
    return (this.redFlag & (1 << NEWS[tab])) !== 0;
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ResLoader.preLoad([TREASURY]);
    ui.moneyBar.setMoneyTypes([Money.JINBI, Money.ZUANSHI]);
    this.hostPages(ui.boxPanel, ui.btnTab, this.tab, PAGES, { turned: () => this.furnish() });
    this.press('btnRule', () => CommonHelpPanel.instance.show(RULES[this.tab.shown]));
    this.press('btnReturn', () => this.close());
  }

  override onShow() {
    const hasCurios = !isPanelClosed(Panel.CURIOS);
    fitTabs(this.ui.btnTab, (tab) => tab !== HallTab.ZHENQIGE || hasCurios);
    if (!hasCurios && this.tab.wanted === HallTab.ZHENQIGE) this.tab.wanted = HallTab.SHENGXIANG;
    this.furnish();
    this.showNews();
  }

  protected override onAppear() {
    EventBus.event('open_menu', this);
  }

  private furnish() {
    const { imgBg, txtTitle } = this.ui;
    imgBg.skin = this.tab.shown === HallTab.ZHENQIGE ? TREASURY : HALL;
    txtTitle.text = TITLES[this.tab.shown];
  }

  private showNews() {
    for (const tab of Object.values(HallTab)) setDot(this.ui.btnTab.item(tab), this.hasNews(tab));
  }
}
