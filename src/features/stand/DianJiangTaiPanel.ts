import { Help } from '../../data/Help';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { showHeroHead } from '../../gamekit/heroes/showHero';
import { CommonHelpPanel } from '../../gamekit/tips/CommonHelpPanel';
import { Money } from '../../gamekit/widgets/moneySources';
import { MENU_ROOM } from '../../uikit/kit/room';
import { BasePanel, EventBus, type HeroBriefInfo, Msg, only, Subject } from '../../uikit/panel';
import { setDot } from '../../uikit/rewards';
import { DianJiangTaiBackPanel } from './DianJiangTaiBackPanel';
import { DianJiangTaiPanelScene } from './DianJiangTaiPanel.scene';
import { DianJiangTaiRetirePanel } from './DianJiangTaiRetirePanel';
import { DianJiangTaiUpPanel } from './DianJiangTaiUpPanel';
import { Fighters } from './fighters';
import { ABOVE, PAGE_HEIGHT } from './sizes';

/** The tabs, from the left. */
export const StandTab = { PROMOTION: 0, BACK: 1, RETIRE: 2 } as const;
export type StandTab = (typeof StandTab)[keyof typeof StandTab];

/** By tabs. */
const RULES = [Help.STAND_PROMOTION, Help.STAND_REBIRTH, Help.STAND_RETIRING];

/** Where heroes are made of others, go back to what they were, or leave for good. */
export class DianJiangTaiPanel extends BasePanel<typeof DianJiangTaiPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DianJiangTaiPanelScene;
  private readonly tab = new Subject<StandTab>(StandTab.PROMOTION);
  /** Who stands on the dais. */
  private hero?: HeroBriefInfo;

  show(tab: StandTab) {
    this.tab.wanted = tab;
    this.present();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ui.moneyBar.setMoneyTypes([Money.JINBI, Money.ZUANSHI]);
    const pages = [
      () => DianJiangTaiUpPanel.instance,
      () => DianJiangTaiBackPanel.instance,
      () => DianJiangTaiRetirePanel.instance,
    ];
    this.hostPages(ui.boxPanel, ui.tab, this.tab, pages, { makesRoom: (tab) => this.makeRoom(tab) });
    this.press('btnHelp', () => CommonHelpPanel.instance.show(RULES[this.tab.shown]));
  }

  protected override onAppear() {
    Fighters.ask();
    EventBus.event('open_menu', this);
  }

  protected override onHide() {
    this.updateStaticData();
  }

  /** Some pages need more of it. */
  private makeRoom(tab: number) {
    const { boxPanel, paper, height } = this.ui;
    const isHigh = tab === StandTab.RETIRE;
    boxPanel.height = isHigh ? height - MENU_ROOM - ABOVE : PAGE_HEIGHT;
    paper.height = boxPanel.height + 16;
  }

  /** The pages say who stands on the dais. */
  updateStaticData(hero?: HeroBriefInfo) {
    const isNew = !!hero && hero.id !== this.hero?.id;
    this.hero = hero;
    const { stand, headBox, txtTitle } = this.ui;
    headBox.visible = !!hero;
    txtTitle.visible = !hero;
    if (!hero) {
      stand.clear();
      return;
    }
    const { body, id, camp, star } = hero;
    stand.show({ body: body || id, camp, star });
    if (isNew) stand.arrive();
    if (!HeroBag.getHeroStaticDicDataById(id)) Msg.CG_HERO_BAG_STATIC(id);
    this.showHead();
  }

  celebrate() {
    this.ui.stand.celebrate();
  }

  /** What all heroes of that id share may come later. */
  GC_HERO_BAG_STATIC() {
    this.showHead();
  }
  private showHead() {
    const { hero } = this;
    if (!hero || !this.inStage()) return;
    const { headBox } = this.ui;
    const known = HeroBag.getHeroStaticDicDataById(hero.id)?.staticData;
    showHeroHead(headBox, { ...hero, weightLv: known?.weightLv ?? hero.weightLv }, hero.zhandouli);
    // It is about stars here.
    headBox.iconPower.visible = headBox.txtZdl.visible = false;
  }

  /** Somebody can be made. */
  setRedVis(isRed: boolean) {
    setDot(this.ui.tab.item(StandTab.PROMOTION)!, isRed);
  }
}
