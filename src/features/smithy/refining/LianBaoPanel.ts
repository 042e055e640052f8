import { SoundManager } from '../../../base/SoundManager';
import { Attr } from '../../../data/Attr';
import { Help } from '../../../data/Help';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { showEmptySlot, showOpenSlot } from '../../../gamekit/cells/gearSlots';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { burst } from '../../../gamekit/growth/celebrate';
import { changesOf, riseText } from '../../../gamekit/growth/gains';
import { MaterialSlots } from '../../../gamekit/growth/MaterialSlots';
import { type Condition, Materials } from '../../../gamekit/growth/materialRules';
import { bonusesOf, bonusesToCome, showBonuses } from '../../../gamekit/growth/showBonuses';
import { canAfford, showCosts } from '../../../gamekit/growth/showCosts';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import { type GemHoleInfo, type ItemInfo, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { bonusOf, shapeOf } from '../gems/gems';
import { HeroPage } from '../HeroPage';
import { BaoshiSelectPanel } from './BaoshiSelectPanel';
import { BaoshiZhiHun } from './BaoshiZhiHun';
import { LianBaoPanelScene } from './LianBaoPanel.scene';
import { LianbaoPreview } from './LianbaoPreview';
import { LianbaoResetPanel } from './LianbaoResetPanel';
import { REFINING_STARS } from './refining';
import { showSoul } from './showSoul';

/** Heroes of all camps and none. */
const MIXED = 7;
const GIVEN_STARS = 5;
/** From this level on there is something to get back. */
const RESETTABLE = 2;
const RISE = 10162;

const BONUS = 0;
const SOUL = 1;

type Refined = ReceivedFields['GC_LIANBAO_MAIN_QUERY'];
type Locked = ReceivedFields['GC_LIANBAO_OPEN_QUERY'];

/** Refines the treasures of great heroes, and sets gems around them. */
export class LianBaoPanel extends HeroPage<typeof LianBaoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LianBaoPanelScene;
  /** How the hero who is shown stands: one of the two. */
  private refined?: Refined;
  private locked?: Locked;
  /** Who has to be given up for him. */
  private needed: readonly Condition[] = [];
  private readonly given = new MaterialSlots(
    Materials.REFINING,
    () => [this.ui.spUnlock.gridUnlockCost],
    () => this.showUnlock(),
  );

  protected override heroes() {
    return HeroBag.getActiveHeros().filter(({ star, camp }) => star >= REFINING_STARS && camp !== MIXED);
  }
  protected override chosen() {
    this.ui.spRefine.btnType.selected = BONUS;
  }

  /** Without anybody to ask for there is nothing to wait for. */
  protected override query() {
    const { wanted: hero } = this.hero;
    return hero && Msg.CG_LIANBAO_MAIN_QUERY(hero.index, hero.id);
  }

  protected override onFirst() {
    followBag(this);
    const { ui } = this;
    const { btnType, btnReset } = ui.spRefine;
    ui.holes.forEach(({ cell }, i) => {
      cell.setClick(() => this.touchHole(i));
    });
    btnType.selected = BONUS;
    btnType.on('choose', this, () => this.showTab());
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.REFINED_TREASURES));
    this.press(btnReset, () => this.withShown((hero) => LianbaoResetPanel.instance.show(hero)));
    this.press(ui.spBaoshi.btnPre, () => LianbaoPreview.instance.open());
    this.press(ui.spBaoshi.btnRemake, () =>
      this.withShown((hero) => this.refined && BaoshiZhiHun.instance.show(hero, this.refined.soul)),
    );
    this.ask(ui.spLbCost.btnUpgrade, () => this.withShown(({ index, id }) => Msg.CG_LIANBAO_DO_UP(index, id)));
    this.ask(ui.spUnlock.btnUnlock, () => this.unlock());
  }

  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }
  override onShow() {
    const { ui, refined, locked } = this;
    const { shown: hero } = this.hero;
    this.showHeroes();
    ui.empty.visible = !hero;
    ui.boxEquip.visible = ui.bench.visible = !!hero;
    ui.spRefine.visible = ui.imgLianbaoLv.visible = !!refined;
    ui.spUnlock.visible = !!locked;
    if (!hero) return;
    if (refined) this.showRefined(refined);
    else if (locked) this.showLocked(locked, hero);
    this.showTab();
  }

  // Refined

  private showRefined({ lv, maxLv, items, holes, attrs, nextAttrs, soul }: Refined) {
    const { ui } = this;
    const isLimit = maxLv < lv;
    ui.imgLianbaoLv.label = Lang.getLangArg('炼宝等级{1}', [isLimit ? `${lv}/${maxLv}` : lv]);
    ui.spRefine.btnReset.visible = lv >= RESETTABLE;
    this.showTreasure(items[0], holes);
    showBonuses(this.ui.listAttr, bonusesOf(attrs, isLimit ? [] : nextAttrs), isLimit || !items.length);
    showSoul(ui.spBaoshi.soul, soul, Attr.getGain);
    this.updateNeedNum();
  }

  private showTab() {
    const { ui, refined } = this;
    const isSoul = !!refined && ui.spRefine.btnType.selected === SOUL;
    const isLast = !refined?.nextAttrs.length;
    ui.listAttr.visible = !isSoul;
    ui.spBaoshi.visible = isSoul;
    ui.spLbCost.visible = !!refined && !isSoul && !isLast;
    ui.boxFullLv.visible = !!refined && !isSoul && isLast;
  }

  /** Money or the bag has changed. */
  updateNeedNum() {
    const { spLbCost } = this.ui;
    const costs = this.refined?.costs ?? [];
    spLbCost.red.visible = canAfford(costs);
    showCosts(spLbCost.costs, costs);
  }

  // Treasure and gems

  private showTreasure(treasure: ItemInfo | undefined, holes: readonly GemHoleInfo[]) {
    const { center, txtWenHao } = this.ui;
    center.visible = !!treasure;
    txtWenHao.visible = !treasure;
    center.setItemData(treasure);
    this.ui.holes.forEach(({ cell, bonus }, i) => {
      const { state = 0, gem: [gem] = [] } = holes[i] ?? {};
      bonus.label = gem ? bonusOf(gem) : '';
      bonus.visible = !!bonus.label;
      if (gem) cell.setItemData(gem);
      else if (state) showOpenSlot(cell);
      else showEmptySlot(cell, i, true);
      cell.showRedPoint(!gem && state === 1);
    });
  }

  private touchHole(i: number) {
    const { refined, locked } = this;
    const { state, holeOpenLV, gem: [gem] = [] } = refined?.holes[i] ?? {};
    const opensAt = locked ? locked.holeOpenLvs[i] : holeOpenLV;
    this.withShown((hero) => {
      if (state) BaoshiSelectPanel.instance.show(hero, i + 1, gem && shapeOf(gem));
      else if (opensAt) Toast.show(Lang.getLangArg('炼宝{1}级开启', [opensAt]));
    });
  }

  // Locked

  private showLocked({ attrs }: Locked, hero: DataHero) {
    this.showTreasure(undefined, []);
    showBonuses(this.ui.listAttr, bonusesToCome(attrs), true);
    this.given.show(this.needed, hero);
    this.showUnlock();
  }

  private showUnlock() {
    const { btnUnlock, gridUnlockCost } = this.ui.spUnlock;
    const { isComplete } = this.given;
    btnUnlock.disabled = !isComplete;
    gridUnlockCost.cell.showRedPoint(this.locked?.isRed === 1 && !isComplete);
  }

  private unlock() {
    const { given } = this;
    return this.withShown(
      ({ index, id }) =>
        given.isComplete && Msg.CG_LIANBAO_OPEN_DO(index, id, given.indexes.join('|'), given.ids.join('|')),
    );
  }

  // What the server tells

  GC_LIANBAO_OPEN_QUERY(locked: Locked) {
    if (!this.tellsOfWanted(locked)) return;
    this.locked = locked;
    this.refined = undefined;
    const { camp } = this.hero.wanted!;
    this.needed = [{ id: 0, icon: 0, name: '同系五星', camp, star: GIVEN_STARS, cnt: locked.needHeros }];
    this.answered();
  }

  GC_LIANBAO_MAIN_QUERY(refined: Refined) {
    const { refined: before, locked } = this;
    if (!this.tellsOfWanted(refined)) return;
    this.refined = refined;
    this.locked = undefined;
    const isSeen = this.inStage();
    this.answered();
    if (!isSeen) return;
    if (before?.heroIndex === refined.heroIndex) this.celebrate(before, refined);
    else if (locked?.heroIndex === refined.heroIndex) this.celebrateRise();
  }

  private celebrate(before: Refined, now: Refined) {
    if (now.lv > before.lv) {
      this.celebrateRise();
      riseText(this.ui.gains, changesOf(before.attrs, now.attrs));
    }
    this.ui.holes.forEach(({ cell }, i) => {
      const gem = now.holes[i]?.gem[0];
      if (gem && gem.id !== before.holes[i]?.gem[0]?.id) burst(cell);
    });
  }
  private celebrateRise() {
    SoundManager.playUISound('heroUp');
    playMagicOnce(this.ui.boxEffectNode, 0, 0, RISE, { action: 'animation_huang', scale: 0.7 });
  }

  /** What was kept is the present soul at once. */
  GC_LIANBAO_SOUL_SAVE({ heroId, heroIndex, soul }: ReceivedFields['GC_LIANBAO_SOUL_SAVE']) {
    const { refined } = this;
    if (refined?.heroIndex !== heroIndex || refined.heroId !== heroId) return;
    refined.soul = soul;
    this.withShown(() => this.refresh());
  }
}
