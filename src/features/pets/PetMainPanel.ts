/*
 * Shows the beasts that the server lists and keeps what it tells of the chosen one. GC_PET_QUERY
 * fills `list`; choosing sets `petID`, and `learn` drops the old answers, asks three questions and
 * redraws. Answers pass through `hear`, which takes them while the panel is on stage and they
 * concern `petID`, merges them into `told` and calls `showAll`. Levels and stars rise by the state
 * in `told` and send nothing without it. What depends on the bag is drawn by `updateNeedNum`, the
 * last step of `showAll`. A waking beast counts as asleep until `awoken` has run.
 */
import { ResLoader } from '../../base/ResLoader';
import { skeletonFiles } from '../../base/SkeletonResource';
import { SoundManager } from '../../base/SoundManager';
import type { Attribute } from '../../data/Attr';
import { Help } from '../../data/Help';
import { after } from '../../engine/timers';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { followBag } from '../../gamekit/cells/heldCounts';
import { changesOf, riseText } from '../../gamekit/growth/gains';
import { canAfford, showCosts } from '../../gamekit/growth/showCosts';
import { attributeGrowth, showGrowth } from '../../gamekit/growth/showGrowth';
import { CommonHelpPanel } from '../../gamekit/tips/CommonHelpPanel';
import { Money } from '../../gamekit/widgets/moneySources';
import type { PetInfo } from '../../net/records';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { timeline } from '../../uikit/motion';
import { numberFix } from '../../uikit/numbers';
import { BasePanel, EventBus, Lang, Msg, only, Panel, type ReceivedFields, Toast } from '../../uikit/panel';
import { MenuTab } from '../../uikit/panels/menuTabs';
import { isPanelClosed } from '../../uikit/panels/registry';
import { centerRow } from '../../uikit/places';
import { Question } from '../../uikit/Question';
import { type Meal, NOTHING, sizeOf, written } from './devouring/mealChoice';
import { PetCailiaoChoose } from './devouring/PetCailiaoChoose';
import { showMeals } from './devouring/showMeals';
import { PetMaxDailog } from './fullGrown/PetMaxDailog';
import { PetAttrInfoDialog } from './PetAttrInfoDialog';
import { PetMainPanelScene } from './PetMainPanel.scene';
import { Growth, isLastLevel, PetTab } from './petTabs';
import { canWake, firstChosen, isAwake, sorted } from './roster';
import { showAttributes } from './showAttributes';
import { showParts } from './showParts';
import { showPassives, showSkill } from './showPet';
import { showStarStep } from './showStars';
import { PetSkinPanel } from './skins/PetSkinPanel';
import { PetSoulPanel } from './skins/PetSoulPanel';

const WAKING = 'jihuolingshou';
/** Until the light of the waking is at its brightest. */
const WAKES_AFTER = 650;
/** In `redPointFlag`. */
const IS_HUNGRY = 16;
/** Beasts to the left of the chosen one. */
const BEFORE = 3;
/** Levels stand at the right. */
const DOT_X = -92;
/** Of what the stars give: beside the price of the next one, or alone. */
const LINES = { beside: 32, alone: 200 };
/**
 * The pages come in from 180 to the left, run 50 past their place and settle at 0.
 */
const SLIDE = { from: -180, beyond: 50, ms: 110 };

/** What the server has told of the beast that is chosen. */
interface Told {
  /**
   * A field that is missing has not been answered yet: `askForMissing` asks for it again, and its
   * page keeps what it showed.
   */
  level?: ReceivedFields['GC_PET_LV_UP_QUERY'];
  stars?: ReceivedFields['GC_PET_STAR_UP_QUERY'];
  meal?: ReceivedFields['GC_PET_SWALLOW_QUERY'];
}

/**
 * The immortal beasts: one of them stands large on its island, and below it is what makes it grow. Buttons act on what the
 * server has told of that one; until it has, there is nothing to press.
 */
export class PetMainPanel extends BasePanel<typeof PetMainPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PetMainPanelScene;
  /** Who is shown. */
  petID = 0;
  /** What all beasts together give to the team. */
  totalAttrs: readonly Attribute[] = [];
  private list: readonly PetInfo[] = [];
  private curType: PetTab = PetTab.INFO;
  private huanhuaID = 0;
  private news = { skins: false, crystals: false };
  private told: Told = {};
  /** What it shall devour. */
  private meal: Meal = NOTHING;
  /** Its light is still rising: it looks asleep, whatever the server says. */
  private waking = 0;
  /**
   * Remembers for whom the meal was asked, as the answer carries no number.
   */
  private readonly mealQuestion = new Question((pet: number) => Msg.CG_PET_SWALLOW_QUERY(pet));

  show(tab: PetTab = PetTab.INFO) {
    this.curType = tab;
    this.present();
  }

  protected override query() {
    return Msg.CG_PET_QUERY();
  }

  /**
   * Handlers under `ask` hand back the result of sending, or false when nothing was sent; those
   * under `press` open something or change the view.
   */
  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    followBag(this);
    ui.barItem.setMoneyTypes([Money.JINBI, Money.ZUANSHI, Money.SHOULINGDAN]);
    this.press('tab', () => this.onTab());
    this.press('btnLeft', () => this.step(-1));
    this.press('btnRight', () => this.step(1));
    this.press('btnSkin', () => PetSkinPanel.instance.open());
    this.press('btnSoul', () => PetSoulPanel.instance.open());
    this.press('btnFull', () => PetMaxDailog.instance.show(this.petID));
    this.press('btnAll', () => PetAttrInfoDialog.instance.show(this.totalAttrs));
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.PETS));
    this.press(ui.boxTunshi.spTunshi.boxNeedNode.material, () => this.openCailiao());
    this.ask('btnActive', () => this.wake());
    this.ask(ui.lv.upLv.btnUpLv, () => this.levelUp());
    this.ask(ui.star.upStar.btnUpStar, () => this.starUp());
    this.ask(ui.boxTunshi.spTunshi.btnTunshi, () => this.devour());
  }

  /**
   * Whoever was chosen stays so while the list still has him; else `firstChosen` decides, and 0
   * stands for nobody. This comes before `showAll`, which finds the beast by `petID`.
   */
  override onShow() {
    this.petID = this.pet?.petID ?? firstChosen(this.list)?.petID ?? 0;
    this.ui.tab.selected = this.curType;
    this.showAll();
  }

  protected override onAppear() {
    EventBus.event('open_menu', this, MenuTab.PET);
    this.learn();
    // The light of a waking can't be late.
    ResLoader.preLoad(skeletonFiles(`res/spine/${WAKING}`));
    const { pages } = this.ui;
    pages.x = SLIDE.from;
    timeline(pages, [{ x: SLIDE.beyond }, { x: 0 }], SLIDE.ms);
  }
  /**
   * Leaves room for three others on the left: place 5 scrolls to 2, while place 1, or -1 for
   * nobody, scrolls to 0.
   */
  protected override onOpened() {
    this.ui.list.scrollToItem(Math.max(0, this.place - BEFORE));
  }

  /**
   * Choice and tab are kept until `onLeft`. A waking number left behind would show that beast
   * asleep and make `wake` refuse the others too.
   */
  protected override onHide() {
    this.waking = 0;
    this.forget();
  }
  protected override onLeft() {
    this.petID = 0;
    this.curType = PetTab.INFO;
  }

  private get pet() {
    return this.list.find(({ petID }) => petID === this.petID);
  }
  private get place() {
    return this.list.findIndex(({ petID }) => petID === this.petID);
  }
  /**
   * Inside, the name means the imported function, which looks at the beast alone; this one adds
   * the light that is still rising.
   */
  private isAwake(pet: PetInfo) {
    return isAwake(pet) && pet.petID !== this.waking;
  }

  // Who is shown

  private choose({ petID }: PetInfo) {
    // Learning anew would throw away the answers and the chosen meal, so a second tap on the same
    // one does nothing.
    if (petID === this.petID) return;
    SoundManager.playUISound('page');
    this.petID = petID;
    this.learn();
  }

  private step(by: number) {
    // Beyond either end the list gives undefined and the step is dropped.
    const pet = this.list[this.place + by];
    if (!pet) return;
    this.choose(pet);
    this.ui.list.scrollToItem(Math.max(0, this.place - BEFORE), 200);
  }

  /** Nobody waits any more for what there was to know and to do. */
  private forget() {
    this.told = {};
    this.forgetMeal();
  }

  /** Asks for all that there is to know of the one who is chosen. */
  private learn() {
    // First the old answers go, or `askForMissing` would take them for known and ask nothing about
    // the new one.
    this.forget();
    this.askForMissing();
    this.showAll();
  }
  private askForMissing() {
    const { petID, told } = this;
    if (!petID) return;
    if (!told.level) Msg.CG_PET_LV_UP_QUERY(petID);
    if (!told.stars) Msg.CG_PET_STAR_UP_QUERY(petID);
    if (!told.meal) this.mealQuestion.ask(petID);
  }

  private onTab() {
    this.curType = this.ui.tab.selected as PetTab;
    this.askForMissing();
    this.showAll();
  }

  // Display

  private showAll() {
    const { ui, pet } = this;
    ui.redSkin.visible = this.news.skins;
    ui.redSoul.visible = this.news.crystals;
    this.showList();
    if (!pet) return;
    this.showHead(pet);
    this.showTabs(pet);
    showSkill(ui.bottomDesc, pet.skill);
    showPassives(ui.passives.places, pet, pet.star);
    this.showGifts(pet);
    this.showLevel();
    this.showStars(pet);
    this.updateNeedNum();
  }

  private showList() {
    this.ui.list.show(this.list, ({ bg, icon, info, label, anim }, pet) => {
      const awake = this.isAwake(pet);
      icon.setGray(!awake);
      label.setTopText(awake ? pet.lv : '');
      // The dot also calls for a sleeping one that could be woken now, even with no flag set.
      info.showRedPoint(pet.redPointFlag !== 0 || (!awake && canWake(pet)), DOT_X);
      anim.setSelect(pet.petID === this.petID);
      bg.setClickCallFun(() => this.choose(pet));
    });
  }

  private showHead(pet: PetInfo) {
    const { ui } = this;
    const { txtName, txtLv, starBox } = ui;
    const awake = this.isAwake(pet);
    ui.imgTai.show({ body: pet.body, camp: 0, star: pet.star, isAsleep: !awake });
    txtName.text = pet.name;
    txtLv.rawText = awake ? `Lv.${pet.lv}` : '';
    // Asleep, the level is empty and its gap of 10 goes with it, so the name alone is centred.
    centerRow([txtName, txtLv], ui.boxName.width, awake ? 10 : 0);
    starBox.setCount(pet.star, true);
    ui.txtHuanhuaImg.visible = awake && this.huanhuaID !== 0;
  }

  private showTabs(pet: PetInfo) {
    const { tab, redTabTunshi } = this.ui;
    const meals = tab.item(PetTab.TUNSHI)!;
    // Until the server has told, the tab stays as it was.
    if (this.told.meal) meals.visible = this.told.meal.canSwallow !== 0;
    if (isPanelClosed(Panel.PET_DEVOURING)) meals.visible = false;
    // Has to come before `showParts`, which would otherwise be given the tab that has just
    // vanished.
    if (this.curType === PetTab.TUNSHI && !meals.visible) tab.selected = this.curType = PetTab.INFO;
    // Flags are bits: 18 has the 16 in it and lights the dot, 3 does not.
    redTabTunshi.visible = meals.visible && this.isAwake(pet) && (pet.redPointFlag & IS_HUNGRY) !== 0;
    showParts(this.ui, this.curType, this.isAwake(pet), this.told);
  }

  private showGifts({ attrs }: PetInfo) {
    showAttributes(this.ui.attr.gifts, attrs);
  }

  private showLevel() {
    const { level } = this.told;
    const { gains, btnUpLv, boxSkill1 } = this.ui.lv.upLv;
    if (!level) return;
    showAttributes(gains, changesOf(level.attrs, level.nextAttrs), '+');
    if (level.state) btnUpLv.label = level.state === Growth.BREAKS ? '突破' : '升级';
    const [skill, next] = level.skills;
    boxSkill1.visible = !!skill;
    if (skill) boxSkill1.skill1.setSource(skill);
    if (next) boxSkill1.skill2.setSource(next);
  }

  private showStars({ star }: PetInfo) {
    const { stars } = this.told;
    const { starAttr, upStar, boxStarMax } = this.ui.star;
    if (!stars) return;
    const { attrs, nextAttrs } = stars;
    const lines = attributeGrowth(attrs, nextAttrs);
    // With no next attributes the lines stand alone, at 200 rather than 32.
    starAttr.x = nextAttrs.length ? LINES.beside : LINES.alone;
    showGrowth(
      starAttr,
      lines.map((line) => ({ ...line, name: Lang.getLangArg('全队{1}：', [line.name as string]) })),
    );
    showStarStep([upStar.boxUpStar.oldStar, upStar.boxUpStar.newStar], star);
    boxStarMax.maxStar.setCount(star, true);
  }

  /** The bag has changed, or money. */
  updateNeedNum() {
    const { ui, pet } = this;
    if (!pet) return;
    const { level, stars, meal } = this.told;
    const awake = this.isAwake(pet);
    // Money comes first.
    showCosts(ui.lv.upLv.costs, level?.costs.toReversed() ?? []);
    // `toReversed` makes a copy, so the costs in `told` keep their order for the next drawing.
    showCosts(ui.star.upStar.starCosts, stars?.costs.toReversed() ?? []);
    const canRise = awake && canAfford(level?.costs ?? []);
    const canStar = awake && stars?.state === Growth.RISES && canAfford(stars.costs);
    ui.lv.upLv.redBtnUpLv.visible = ui.redTabUpLv.visible = canRise;
    ui.star.upStar.redBtnUpStar.visible = ui.redTabUpStar.visible = canStar;
    if (meal) showMeals(ui.boxTunshi, meal, sizeOf(this.meal), isLastLevel(level));
    if (awake) return;
    const { cost, txtHasCnt, canActive } = ui.petNoActive;
    const { activeItem } = pet;
    cost.setItemData(activeItem);
    // Set to 0 after the item, since held and needed are written together below, such as 12/30.
    cost.setCount(0);
    txtHasCnt.rawText = `${numberFix(ItemBag.getCountByID(activeItem.id))}/${activeItem.cnt}`;
    canActive.visible = canWake(pet);
  }

  // Deeds

  private wake() {
    const { pet } = this;
    // While one light is rising nobody else can be woken: `waking` has room for one number.
    if (!pet || isAwake(pet) || this.waking) return false;
    if (!canWake(pet)) {
      Toast.show(Lang.getLangArg('{1}不足', [pet.activeItem.name]));
      return false;
    }
    return Msg.CG_PET_ACTIVE(pet.petID);
  }

  /**
   * A level that breaks through has a message of its own. With any other state, or before the
   * answer, nothing is sent and false comes back.
   */
  private levelUp() {
    const { state } = this.told.level ?? {};
    if (state === Growth.RISES) return Msg.CG_PET_LV_UP(this.petID);
    return state === Growth.BREAKS && Msg.CG_PET_JUEXING_UP(this.petID);
  }
  private starUp() {
    return this.told.stars?.state === Growth.RISES && Msg.CG_PET_STAR_UP(this.petID);
  }

  private openCailiao() {
    const { meal } = this.told;
    // The dialog needs `materialCnt` from the answer, so it stays closed until then; the choice
    // comes back through the callback.
    if (meal) PetCailiaoChoose.instance.show(meal.materialCnt, this.petID, (chosen) => this.chooseMeal(chosen));
  }
  private chooseMeal(meal: Meal) {
    this.meal = meal;
    this.updateNeedNum();
  }
  private forgetMeal() {
    this.meal = NOTHING;
    // The dialog keeps a selection of its own, which has to go together with the one here.
    PetCailiaoChoose.instance.cleanSelect();
  }
  private devour() {
    const { meal, petID } = this;
    if (!meal.size) {
      Toast.show('请先选择吞噬材料');
      return false;
    }
    // Ids and counts are written out before the choice is forgotten. Forgetting before sending
    // means that a second press finds an empty meal and ends at the toast above.
    const { ids, counts } = written(meal);
    this.forgetMeal();
    this.updateNeedNum();
    return Msg.CG_PET_SWALLOW_DO(petID, ids, counts);
  }

  // What the server tells

  GC_PET_QUERY({ pets, totalAttrs, huanhuaId, huanhuaRed, soulRed }: ReceivedFields['GC_PET_QUERY']) {
    // `pet` looks into `list`, so the old record must be taken before the list is replaced.
    const before = this.pet;
    this.list = sorted(pets);
    this.totalAttrs = totalAttrs;
    this.huanhuaID = huanhuaId;
    this.news = { skins: huanhuaRed === 1, crystals: soulRed === 1 };
    const now = this.pet;
    this.answered();
    if (before && now && isAwake(before) && this.inStage()) this.celebrate(before, now);
  }

  /** Once for each level and each star that it has gained. */
  private celebrate(before: PetInfo, now: PetInfo) {
    if (now.lv <= before.lv && now.star <= before.star) return;
    this.rejoice(changesOf(before.attrs, now.attrs));
    if (now.star > before.star) this.ui.imgTai.triumph();
  }
  private rejoice(gains: readonly Attribute[]) {
    SoundManager.playUISound('heroUp');
    riseText(this.ui.updataBox, gains);
    this.ui.imgTai.celebrate();
  }

  GC_PET_LV_UP_QUERY(level: ReceivedFields['GC_PET_LV_UP_QUERY']) {
    this.hear(level.petId, { level });
  }
  GC_PET_STAR_UP_QUERY(stars: ReceivedFields['GC_PET_STAR_UP_QUERY']) {
    this.hear(stars.petId, { stars });
  }
  /** It does not say whom it is about. */
  GC_PET_SWALLOW_QUERY(meal: ReceivedFields['GC_PET_SWALLOW_QUERY']) {
    const about = this.mealQuestion.answered();
    if (about !== this.petID) return;
    // Taken before `hear` overwrites it. After `learn` there is none, so the first answer is no
    // cause for joy; later a higher `maxLv` is, and the gains are those between the former
    // answer's `attrs` and `nextAttrs`.
    const before = this.told.meal;
    // What was chosen may not be there any more.
    this.forgetMeal();
    this.hear(about, { meal });
    if (before && meal.maxLv > before.maxLv) this.rejoice(changesOf(before.attrs, before.nextAttrs));
  }

  private hear(about: number, news: Told) {
    // After quick steps through the list, answers for those passed by still arrive and are dropped
    // here.
    if (!this.inStage() || about !== this.petID) return;
    this.told = { ...this.told, ...news };
    this.showAll();
  }

  /** A beast opens its eyes. */
  GC_PET_ACTIVE({ petId }: ReceivedFields['GC_PET_ACTIVE']) {
    if (!this.inStage()) return;
    // A new list may arrive during the 650 ms and call the beast awake; `waking` keeps it asleep
    // on screen until `awoken`.
    this.waking = petId;
    playMagicOnce(this.ui.imgEffect, 0, 0, WAKING);
    after(this.shown, 'waking', WAKES_AFTER, () => this.awoken(petId));
  }
  private awoken(petId: number) {
    // Cleared before `learn` draws, or the beast would still look asleep.
    this.waking = 0;
    // Looked up again, because the list may have been replaced since.
    const pet = this.list.find(({ petID }) => petID === petId);
    if (!pet) return;
    Toast.show('激活成功');
    SoundManager.playUISound('breakout');
    // The record itself is changed, so that it counts as awake without waiting for a new list, and
    // the order is made anew.
    this.list = sorted(this.list.map((one) => (one === pet ? Object.assign(one, { status: 1 }) : one)));
    // The choice goes to the one who woke, even if the player has moved on.
    this.petID = petId;
    this.learn();
    this.ui.imgTai.triumph();
  }

  GC_PET_HUANHUA_SET({ huanhuaId }: ReceivedFields['GC_PET_HUANHUA_SET']) {
    this.huanhuaID = huanhuaId;
    if (this.inStage()) this.showAll();
  }
}
