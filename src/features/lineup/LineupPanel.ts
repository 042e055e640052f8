import { ResLoader } from '../../base/ResLoader';
import { PopupQueue } from '../../data/PopupQueue';
import { after, stop } from '../../engine/timers';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { DataHero } from '../../gamekit/cells/GridData';
import { heroFiles } from '../../gamekit/fighters/files';
import { armyPictures } from '../../gamekit/fights/Armies';
import { askFight, Fighting, type Wish } from '../../gamekit/fights/askFight';
import { isLineupTaken, orderTeams } from '../../gamekit/fights/entries';
import { Match } from '../../gamekit/fights/Match';
import { Lineup } from '../../gamekit/lineup/Lineup';
import { fieldPicture, LineupView } from '../../gamekit/lineup/LineupView';
import type { CombatPosInfo } from '../../net/records';
import { Curtain } from '../../uikit/Curtain';
import { LoadingOverlay } from '../../uikit/LoadingOverlay';
import { Global, Msg, only, Panel, PanelManager, type ReceivedFields, Toast } from '../../uikit/panel';
import { awaitServer, unlockOf } from '../../uikit/waiting';
import { LineupPanelScene } from './LineupPanel.scene';

const OPENS = 1;
const MOST_TEAMS = 3;
/** What comes sooner needs no curtain. */
const PATIENCE = 250;
const IN_SIGHT = 15;

/** Of those who stand in the list before it is scrolled. */
const facesOf = (heroes: readonly DataHero[]) => heroes.slice(0, IN_SIGHT).map((hero) => hero.getIconUrl());

/**
 * Before every fight: the player chooses who fights, sees against whom, and begins.
 *
 *     LineupPanel.instance.show(Combat.ILLUSION_TOWER, String(level));
 *
 * The text goes to the server, which knows by it what is to be fought.
 */
export class LineupPanel extends LineupView {
  static get instance() {
    return only(this);
  }
  readonly scene = LineupPanelScene;
  /** Lent by others, for fights in which they can help. */
  private helpheros: readonly DataHero[] = [];
  /** The team to begin with, from 1 on. */
  private index = -1;
  private isOpening = false;
  /** The answer is there, but not yet everybody who stands in the line-up. */
  private isLoading = false;
  /** What was fought last. */
  private fought = { type: 0, para: '', isQuick: false };

  /** `index` is the team to begin with, from 1 on; `needCamp` the only camp that may fight. */
  show(combatType: number, para = '', index = -1, needCamp = -1) {
    if (this.isOpening || !Msg.CG_COMBAT_POS_QUERY(para, combatType)) return;
    // One that is open stays if this one does not come.
    const { curCombatType, curCombatPara, targetInfo } = this;
    const open = this.inStage() && { curCombatType, curCombatPara, needCamp: this.needCamp, targetInfo };
    this.curCombatType = combatType;
    this.curCombatPara = para;
    this.index = index;
    this.needCamp = needCamp;
    this.targetInfo = [];
    this.hold(true);
    awaitServer(this, (isAnswered) => {
      if (isAnswered) return;
      this.giveUp();
      Object.assign(this, open);
    });
  }

  // Messages

  GC_COMBAT_POS_QUERY({ lineup: data }: ReceivedFields['GC_COMBAT_POS_QUERY']) {
    const isLeaving = this.inStage() && Fighting.isOn;
    if (data.combatType !== this.curCombatType || isLeaving || isLineupTaken(data)) return;
    unlockOf(this);
    this.data = data;
    this.lineup = this.newLineup(data);
    if (this.inStage()) {
      this.hold(false);
      this.refresh();
    } else if (data.op === OPENS) this.prepare(data);
    else if (!this.isLoading) this.hold(false);
  }

  GC_COMBAT_POS_DEFEND_QUERY({ lineups }: ReceivedFields['GC_COMBAT_POS_DEFEND_QUERY']) {
    this.targetInfo = lineups;
    // They come while the player's own team does.
    const bodies = lineups.slice(0, 1).flatMap(({ heros }) => heros.map(({ body }) => body));
    ResLoader.load(heroFiles(bodies.filter(Number)));
    if (this.inStage()) this.showTargetInfo();
  }

  GC_COMBAT_POS_HELP_LIST({ heros, isFirst }: ReceivedFields['GC_COMBAT_POS_HELP_LIST']) {
    const more = heros.map((hero) => Object.assign(new DataHero(hero), { helphero: true }));
    this.helpheros = [...(isFirst ? [] : this.helpheros), ...more];
  }

  /** The server has another beast for this kind of fight. One in a costume keeps it. */
  updateFightPet(moshouBody: number) {
    if (!this.data || this.data.huanhuaID) return;
    this.data.moshouBody = moshouBody;
    if (this.inStage()) this.showPet(moshouBody);
  }

  // The way in

  /** Most of what it shows comes while the player still looks at the page that leads here. */
  expect() {
    const heroes = [...HeroBag.fightList.keys()].flatMap((index) => HeroBag.getGridDataByIndex(index)?.body ?? []);
    const files = [...heroFiles(heroes), ...facesOf(HeroBag.getTeamHeros()), fieldPicture({})];
    ResLoader.preLoad(files, { done: () => this.fetch() });
  }

  /** One opening at a time: an answer does not say against whom the line-up is meant. */
  private hold(on: boolean) {
    if (on === this.isOpening) return;
    this.isOpening = on;
    if (on) LoadingOverlay.instance.open();
    else LoadingOverlay.instance.close();
  }

  private newLineup({ list }: CombatPosInfo) {
    const { kind, index } = this;
    const count = list.length === 2 ? 2 : (kind.teams ?? Math.min(Math.max(list.length, 1), MOST_TEAMS));
    const lineup = new Lineup(list, kind.heroes?.(this.helpheros) ?? HeroBag.getTeamHeros(), count);
    if (index > 0) lineup.show(Math.min(index, count) - 1);
    return lineup;
  }

  /** The panel comes when everybody who stands there can be seen, and the field below them. */
  private prepare({ moshouBody }: CombatPosInfo) {
    const bodies = this.lineup.team.flatMap((hero) => hero?.body ?? []);
    const files = [
      ...heroFiles([...bodies, moshouBody || '']),
      ...facesOf(this.lineup.heroes),
      fieldPicture(this.kind),
    ];
    this.hold(true);
    this.isLoading = true;
    after(this, 'loading', PATIENCE, () => Curtain.instance.fall());
    let missing = 2;
    const done = () => {
      if (--missing || !this.isOpening) return;
      this.open();
      this.arrived();
      ResLoader.preLoad(armyPictures);
    };
    this.fetch(done);
    ResLoader.load(files, { priority: 0, done });
  }

  /** An answer that comes later opens nothing. */
  giveUp() {
    if (!this.isOpening) return;
    this.curCombatType = 0;
    this.arrived();
  }

  private arrived() {
    stop(this, 'loading');
    this.isLoading = false;
    this.hold(false);
    Curtain.instance.rise();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.data;
  }

  protected override onFirst() {
    super.onFirst();
    const { btnQuick } = this.ui;
    this.press('btnFight', () => this.fight());
    this.press('btnSave', () => this.onStartBattle());
    // Whoever orders the teams sees them as they stand here.
    this.press('btnChangeTeam', () => this.save() && orderTeams(this.curCombatType, this.curCombatPara));
    this.press('btnQuick', () => {
      this.IsQuickBattle = Number(btnQuick.selected);
    });
  }

  override onShow() {
    const { data, ui } = this;
    if (!data) return;
    this.fill(data);
    ui.boxQuick.visible = data.isQuick >= 0;
    this.IsQuickBattle = Math.max(data.isQuick, 0);
  }

  // The way on

  private fight() {
    // Its result is still loading.
    if (Fighting.isOn) return;
    if (!this.lineup.team.every(this.isFitting)) {
      this.refuseCamp();
      return;
    }
    this.onStartBattle(true);
  }

  private save() {
    const written = this.lineup.written();
    if (!written) Toast.show('每个队伍至少需要1个武将');
    else Msg.CG_COMBAT_POS_UPDATE(this.curCombatType, written.lineup, this.IsQuickBattle, written.helpers);
    return !!written;
  }

  /** Tells the server who fights, and with `begin` that they do. */
  onStartBattle(begin = false) {
    const { curCombatType: type, curCombatPara: para, kind } = this;
    if (!this.save()) return;
    Match.championIndex = 0;
    if (begin) {
      this.fought = { type, para, isQuick: Global.IsQuickBattle };
      const leave = () => this.leave();
      this.fightAgain({ refused: leave, orElse: leave });
    } else this.close();
    kind.sent?.();
  }

  /** The line-up stays in sight until the fight or its result covers it. */
  private leave() {
    if (this.inStage() && !this.kind.staysOpen) this.close();
  }
  GC_COMBAT_BEGIN() {
    this.leave();
  }

  /** The fight that the player has seen last, in the line-up that the server has. False when nothing was asked for. */
  fightAgain(otherwise: Omit<Wish, 'isQuick'>) {
    const { type, para, isQuick } = this.fought;
    return askFight(() => Msg.CG_COMBAT_BEGIN(para, type), { ...otherwise, isQuick });
  }

  /** 1 when fights are skipped. */
  get IsQuickBattle() {
    return Number(Global.IsQuickBattle);
  }
  set IsQuickBattle(value) {
    Global.IsQuickBattle = value === 1;
    if (this.inStage()) this.ui.btnQuick.selected = value === 1;
    // Nothing else gives the result time to load.
    if (value === 1) PanelManager.getPanel(Panel.BATTLE_END)?.fetch();
  }

  /** The player may be led to another place while the next line-up is awaited. */
  override withdraw(isForFight?: boolean) {
    const wasOpen = super.withdraw(isForFight);
    this.giveUp();
    return wasOpen;
  }

  override close() {
    const wasOpen = this.inStage();
    this.index = -1;
    if (wasOpen && !Fighting.isOn && !Fighting.isAwaited) Global.IsQuickBattle = false;
    super.close();
    if (wasOpen) this.kind.closed?.();
    this.giveUp();
    if (wasOpen) PopupQueue.goOn();
  }
}
