/*
 * Runs the campaign page. GC_BATTLE_QUERY stores the campaign and the moment it came; once the
 * picture of the place has loaded, onShow fills the page and onAppear adds lights and the fight.
 * Between messages guajiTime counts on from that moment, and the clock, the bar, the dot, the
 * chest and the claim all go by it. Messages may come while the page is away, so handlers that
 * touch its parts check inStage first. A tap on the chest goes to ZzHangPanel, which calls back
 * openChest and onIncomeTaken.
 */
import { ResLoader } from '../../../base/ResLoader';
import { Combat } from '../../../data/Combat';
import { System } from '../../../data/System';
import { clock } from '../../../engine/clock';
import type { Node } from '../../../engine/Node';
import { after, every } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { Gains } from '../../../gamekit/dialogs/Gains';
import { openChest } from '../../../gamekit/widgets/showChest';
import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import {
  BasePanel,
  EventBus,
  Global,
  Lang,
  Msg,
  only,
  Panel,
  PanelManager,
  type ReceivedFields,
  RoleData,
  Toast,
} from '../../../uikit/panel';
import { MenuTab } from '../../../uikit/panels/menuTabs';
import { openClassics } from '../../../uikit/panels/openClassics';
import { showStageRanking } from '../../../uikit/panels/rankings';
import { isPanelClosed } from '../../../uikit/panels/registry';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { battlePicture } from '../../../uikit/pictures';
import { Claim } from '../../../uikit/rewards';
import { toClockHMS } from '../../../uikit/times';
import { LineupPanel } from '../../lineup/LineupPanel';
import { IdleFight } from '../idle/IdleFight';
import { Spoils } from '../idle/Spoils';
import { ZzHangPanel } from '../income/ZzHangPanel';
import { fullnessOf, LONGEST, SHORTEST, shareOf, WORTH_SHOWING, WORTH_TAKING } from './idleTime';
import { explainPromise, showPromise } from './promises';
import { ZhengZhanPanelScene } from './ZhengZhanPanel.scene';
import { ZzDropPanel } from './ZzDropPanel';

type Campaign = ReceivedFields['GC_BATTLE_QUERY'];

/** Until the page itself is complete. */
const FIGURES_COME = 1500;
/** Of the chest. */
const OPEN = 1;
const HALO = 'guajibaoxiang';
const WIND = 'wind_leaves';
const FLAME = 10459;
const NEW_CHAPTER = 20000;
/** The first hero who is promised comes when the fight has begun. */
const HERO_COMES = 3000;
const HERO_SIZE = 0.27;

/**
 * The campaign: the player's heroes fight on by themselves and fill a chest, while the boss of the stage waits. It is what
 * players see most.
 */
export class ZhengZhanPanel extends BasePanel<typeof ZhengZhanPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ZhengZhanPanelScene;
  /** As the server has told it last. */
  campaign!: Campaign;
  /** When the server has told of it. */
  private toldAt = 0;
  /**
   * Made in onFirst from boxes of the scene, like the spoils; beginFight needs it and therefore
   * runs only when the page is in stage.
   */
  private fight!: IdleFight;
  private spoils!: Spoils;
  /** May come before the panel is there. */
  private newFight?: ReceivedFields['GC_BATTLE_HANG_FIGHT'];
  /**
   * Stays set when the page is left, so the hero keeps the player waiting only once.
   */
  private hasShownHero = false;
  /**
   * While it is set, showIncome shows the open chest whatever the time says.
   */
  private opensChest = false;

  get curBattleID() {
    // The campaign is undefined until the first answer, in spite of its type; 0 stands for that.
    return this.campaign?.battleId ?? 0;
  }

  /** In seconds. It runs on while the player looks at something else. */
  get guajiTime() {
    const since = Math.floor((clock.now - this.toldAt) / 1000);
    // With a hangTime of 100 and 2500 ms since the message this gives 100 + 1 + 2 = 103. It stops
    // at LONGEST.
    return Math.min(LONGEST, this.campaign.hangTime + 1 + since);
  }

  protected override query() {
    return Msg.CG_BATTLE_QUERY();
  }

  /** Before the player sees what was in it. */
  openChest() {
    if (!this.inStage()) return;
    // Set before showIncome, which would otherwise draw the chest by its time and leave it closed.
    this.opensChest = true;
    this.showIncome();
    openChest(this.ui.baoxiangTx);
    Gains.show(this, [], () => {
      this.opensChest = false;
      // The player may have left before this is called, and then there is no page to draw on.
      if (this.inStage()) this.showIncome();
    });
  }

  /** Income was taken, in one way or another. */
  onIncomeTaken() {
    this.renew();
  }

  // Messages

  GC_BATTLE_QUERY(campaign: Campaign) {
    this.campaign = campaign;
    // Taken now and not when the picture is there, or the time spent loading would be missing from
    // guajiTime.
    this.toldAt = clock.now;
    // The page comes with the place where the player is.
    ResLoader.load(battlePicture(campaign.mapId), { priority: 0, done: () => this.answered() });
  }

  GC_BATTLE_EXTRA_REWARD({ rewards }: ReceivedFields['GC_BATTLE_EXTRA_REWARD']) {
    if (!this.campaign) return;
    this.campaign.extraRewards = rewards;
    this.refresh();
  }

  GC_BATTLE_HANG_FIGHT(fight: ReceivedFields['GC_BATTLE_HANG_FIGHT']) {
    // Kept even when the page is away; onAppear begins it then.
    this.newFight = fight;
    if (this.inStage()) this.beginFight();
  }

  /** The player has come into another chapter. */
  GC_BATTLE_NODE_SET() {
    if (this.inStage()) playMagicOnce(this.ui, Global.STAGE_WIGTH / 2, Global.SIGHT_HEIGHT / 2, NEW_CHAPTER);
  }

  /** Bounties have brought points, or cost some. */
  GC_BARTASK_UPDATE({ nowPoints }: ReceivedFields['GC_BARTASK_UPDATE']) {
    if (!this.inStage()) return;
    this.campaign.xushang = nowPoints;
    this.showBounty();
  }

  /** There may be something new to do for bounties. */
  updateXushangRed() {
    if (this.inStage()) this.ui.imgXuanshangRed.visible = SystemOpen.isRed(System.BOUNTIES);
  }

  /** There may be rewards to take for cleared stages. */
  GC_BATTLE_TONGGUAN_REWARD_QUERY({ rewards }: ReceivedFields['GC_BATTLE_TONGGUAN_REWARD_QUERY']) {
    const isReady = rewards.some(({ status }) => status === Claim.READY);
    // The field keeps the state for the next onShow, which compares it with 1, hence the number.
    // The line below changes a page already in sight.
    if (this.campaign) this.campaign.passRewardRed = Number(isReady);
    if (this.inStage()) this.ui.btnReward.dot.visible = isReady;
  }

  /** The boss may be in reach now. */
  GC_LEVEL_UP() {
    if (!this.inStage()) return;
    this.showBoss();
  }

  // The panel

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    this.spoils = new Spoils(ui.boxRweard, ui.baoxiangTx, () => this.shakeChest());
    // The fight tells where something falls, the spoils take it from there and shake the chest
    // through shakeChest.
    this.fight = new IdleFight(ui.boxRole, ui.boxRweard, (place) => this.spoils.drop(place));
    this.press('btnFightBoss', () => this.fightBoss());
    // `ask` is used for the presses that send a request, and `press` for those that only open or
    // explain something.
    this.ask('btnNextChapter', () => Msg.CG_BATTLE_NODE_SET(this.campaign.maxBattleId));
    this.ask('baoxiangTx', () => this.takeIncome());
    this.ask('btnGet', () => Msg.CG_BATTLE_EXTRA_REWARD());
    this.press('boxBar', () => explainPromise(this.campaign.extraRewards[0]));
    this.press('btnMap', () => ZzDropPanel.instance.show(ZzDropPanel.DROP));
    this.press('btnSD', () => PanelManager.open(Panel.SWEEP));
    this.press('btnReward', () => PanelManager.open(Panel.STAGE_REWARDS));
    this.press('btnRank', () => showStageRanking());
    this.press('btnChat', () => PanelManager.open(Panel.CHAT));
    this.press('img_xuanshang', () => PanelManager.open(Panel.BOUNTIES));
    this.press('btnCave', () => {
      const { classicLockText } = this.campaign;
      if (classicLockText) Toast.show(classicLockText);
      else openClassics();
    });
  }

  override onShow() {
    this.showStage();
    this.showBounty();
    this.showPromised();
    every(this.shown, 'idle', 1000, () => this.showIncome());
    // Fills in the figures at once instead of leaving them to the first tick.
    this.showIncome();
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    EventBus.event('open_menu', this, MenuTab.ZZ);
    const { spGJ, wind, fire1, fire2 } = this.ui;
    keepMagic(spGJ, 0, 0, HALO);
    // The box is 720 wide, so 360 is its middle.
    keepMagic(wind, 360, 0, WIND);
    for (const torch of [fire1, fire2]) keepMagic(torch, 0, 0, FLAME, { scale: 0.6 });
    this.beginFight();
    after(this.shown, 'lineup', FIGURES_COME, () => LineupPanel.instance.expect());
  }

  protected override onHide() {
    // Left set, it could show an open chest on the next visit.
    this.opensChest = false;
    this.fight.end();
    this.spoils.clear();
  }

  private beginFight() {
    const { newFight } = this;
    // Each fight is begun once: a return to the page without a new message begins none.
    this.newFight = undefined;
    if (newFight) this.fight.begin(newFight.attackers, newFight.monsters);
  }

  private showStage() {
    const { ui } = this;
    const { battleId, maxBattleId, chapter, mapId, sweepCnt, sweepMaxCnt, sweepRedCnt } = this.campaign;
    ui.imgFar.skin = battlePicture(mapId);
    ui.txtStage.text = Lang.getLangArg('第{1}章', [chapter]);
    ui.txtMapName.text = Lang.getLangArg('第{1}关', [battleId]);
    // Equal ids mean that the boss of this stage is still to be beaten. When they differ, the
    // other button takes its place and sends maxBattleId.
    ui.btnFightBoss.visible = battleId === maxBattleId;
    ui.btnNextChapter.visible = battleId !== maxBattleId;
    ui.txtSDnum.rawText = `${sweepCnt}/${sweepMaxCnt}`;
    // With a sweepRedCnt of 1 the dot shows until the first sweep is made.
    ui.btnSD.dot.visible = sweepRedCnt > sweepCnt;
    ui.btnReward.dot.visible = this.campaign.passRewardRed === 1;
    this.showBoss();
    this.showClassics();
  }

  private showBoss() {
    const { btnFightBoss } = this.ui;
    btnFightBoss.label = this.isStrongEnough ? '挑战BOSS' : Lang.getLangArg('{1}级可挑战', [this.campaign.needLv]);
    // fightBoss checks the level again and tells the player what is missing.
    btnFightBoss.grey = !this.isStrongEnough;
  }

  private showClassics() {
    const { btnCave, txtCave } = this.ui;
    const { classicLockText, classicIsNew, classicRed } = this.campaign;
    btnCave.visible = txtCave.visible = !isPanelClosed(Panel.CAVE);
    btnCave.dot.visible = classicRed !== 0;
    // The reason for a lock goes before the news of a new battle; with neither the line is empty.
    txtCave.text = classicLockText || (classicIsNew === 1 ? '新战役解锁' : '');
    txtCave.color = classicLockText ? '#fffeab' : '#45ef6a';
  }

  private showBounty() {
    const { barBox, txtLeftNum } = this.ui;
    const { xushang, xushangMax } = this.campaign;
    // A share of a quarter gives 90 degrees. At 0 the pie is hidden altogether.
    barBox.angle = 360 * shareOf(xushang, xushangMax);
    barBox.visible = barBox.angle > 0;
    txtLeftNum.rawText = `${xushang}/${xushangMax}`;
    this.updateXushangRed();
  }

  private showPromised() {
    const { ui, campaign } = this;
    const [promise] = campaign.extraRewards;
    showPromise(ui, promise, campaign.battleId - 1);
    const hero = promise?.extraHero[0];
    // A figure comes only for a promise of a hero without items. With no promise at all, hero is
    // undefined and the return comes before promise is read.
    if (!hero || promise.extraItem.length) return;
    ui.hero.visible = this.hasShownHero;
    // The first time the hero waits three seconds, later he comes without delay.
    after(this.shown, 'hero', this.hasShownHero ? 0 : HERO_COMES, () => {
      this.hasShownHero = ui.hero.visible = true;
      ui.hero.setScale(HERO_SIZE);
      ui.hero.body = hero.body;
    });
  }

  private showIncome() {
    const { ui, guajiTime: time, campaign } = this;
    ui.txtTime.rawText = toClockHMS(time);
    // Full is the time told plus what was left then. With 3000 told and 1000 left, a time of 3600
    // fills 0.9 of the bar. A negative rest counts as 0.
    ui.imgProgBar.value = shareOf(time, campaign.hangTime + Math.max(0, campaign.hangLeftTime));
    ui.boxRedPoint.visible = time > WORTH_TAKING;
    const fullness = this.opensChest ? OPEN : fullnessOf(time);
    // The place in this array is the fullness, so OPEN, which is 1, must stay the middle one.
    [ui.chestClosed, ui.chestOpen, ui.chestFull].forEach((chest, i) => {
      chest.visible = i === fullness;
    });
  }

  /** What beginners are shown here. */
  get nextForBeginners(): Node | undefined {
    const { baoxiangTx, btnFightBoss, btnNextChapter } = this.ui;
    // The order matters: a chest worth showing goes before any way on, and the boss is named only
    // when the player's level is high enough.
    if (this.guajiTime >= WORTH_SHOWING) return baoxiangTx;
    if (btnNextChapter.visible) return btnNextChapter;
    return this.isStrongEnough ? btnFightBoss : undefined;
  }

  /** Something has fallen in. */
  private shakeChest() {
    const { baoxiangTx } = this.ui;
    // Set to a fixed size and not added to, so that several things falling in quickly don't make
    // the chest grow.
    baoxiangTx.swell = 1.07;
    tween(this.shown, baoxiangTx, { swell: 1 }, 260, { ease: 'backOut' });
  }

  // The player's way on

  private get isStrongEnough() {
    return RoleData.roleBase.lv >= this.campaign.needLv;
  }

  private fightBoss() {
    if (!this.isStrongEnough) {
      Toast.show(Lang.getLangArg('需要玩家等级{1}级', [this.campaign.needLv]));
      EventBus.event('system_locked', System.CAMPAIGN);
      return;
    }
    LineupPanel.instance.show(Combat.CAMPAIGN);
  }

  private takeIncome() {
    // At SHORTEST or below no request is sent, and false tells the caller so.
    if (this.guajiTime <= SHORTEST) {
      Toast.show('没有可领取的收益');
      return false;
    }
    // Hands on the clock as it reads at the tap, so the dialog names that time although the count
    // runs on until the answer comes.
    return ZzHangPanel.instance.show(this.ui.txtTime.text);
  }
}
