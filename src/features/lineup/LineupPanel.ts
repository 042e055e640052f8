import { ResLoader } from '../../base/ResLoader';
import { LoadingScreen } from '../../boot/LoadingScreen';
import { GridPreset } from '../../data/GridPreset';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import type { CombatPosDefendInfo, CombatPosInfo } from '../../net/records';
import { LoadingOverlay } from '../../uikit/LoadingOverlay';
import { numberFix } from '../../uikit/numbers';
import { BasePanel, EventBus, Global, Msg, only, Toast } from '../../uikit/panel';
import { awaitServer, unlockOf } from '../../uikit/waiting';
import { heroFiles } from '../battle/files';
import { Formation } from './Formation';
import { kindOf } from './fights';
import { LineupPanelScene } from './LineupPanel.scene';
import {
  emptyTeam,
  getBagIdx,
  getHelpIdx,
  isEmpty,
  isNamesake,
  isSame,
  moved,
  placed,
  powerOf,
  storedTeam,
  strongest,
  type Team,
} from './teams';

const SHORT_FROM = 1_000_000;
const OPENS = 1;
const HINT = '拖动已上阵的武将可随意调整位置';

const bodyOf = (id: number | string) => (Number(id) === 0 ? undefined : String(id));

/**
 * Before every fight: the player chooses who fights, sees against whom, and begins.
 *
 *     LineupPanel.instance.show(Combat.ILLUSION_TOWER, String(level));
 *
 * The text goes to the server, which knows by it what is to be fought.
 */
export class LineupPanel extends BasePanel<typeof LineupPanelScene> {
  static get instance() {
    return only(LineupPanel);
  }
  readonly scene = LineupPanelScene;

  /** One of `Combat`. */
  curCombatType = 0;
  curCombatPara = '';
  private combatPosData?: CombatPosInfo;
  private targetInfo: readonly CombatPosDefendInfo[] = [];
  private heroes: readonly DataHero[] = [];
  private team: Team = emptyTeam;
  private mine!: Formation;
  private theirs!: Formation;
  /** Until the line-up stands on the stage, nothing else is opened. */
  private isOpening = false;
  /** What was fought last. */
  private fought = { type: 0, para: '' };

  show(combatType: number, para = '') {
    if (this.isOpening || !Msg.CG_COMBAT_POS_QUERY(para, combatType)) return;
    this.curCombatType = combatType;
    this.curCombatPara = para;
    this.targetInfo = [];
    this.isOpening = true;
    LoadingOverlay.instance.open();
    awaitServer(this, this, (isAnswered) => {
      this.isOpening = isAnswered;
      LoadingOverlay.instance.close();
    });
  }

  GC_COMBAT_POS_QUERY(lineup: CombatPosInfo) {
    if (lineup.combatType !== this.curCombatType) return;
    this.combatPosData = lineup;
    unlockOf(this);
    if (this.inStage()) this.refresh();
    else if (lineup.op === OPENS) this.prepare(lineup);
  }

  GC_COMBAT_POS_TARGET_QUERY(lineups: readonly CombatPosDefendInfo[]) {
    this.targetInfo = lineups;
    if (this.inStage()) this.showTargetInfo();
  }

  /** The panel comes with everybody who stands there. */
  private prepare({ list, moshouBody }: CombatPosInfo) {
    this.heroes = kindOf(this.curCombatType).heroes?.([]) ?? HeroBag.getTeamHeros();
    const bodies = list.slice(0, 1).flatMap((team) => storedTeam(team, this.heroes).map((hero) => hero?.body ?? ''));
    const screen = LoadingScreen.instance;
    this.isOpening = true;
    ResLoader.load(heroFiles([...bodies, moshouBody || '']), {
      priority: 0,
      progress: (share) => {
        if (share < 1 && !screen.inStage()) screen.open();
        screen.progValue = share;
      },
      done: () => {
        screen.close();
        if (this.isOpening) this.open();
        this.isOpening = false;
      },
    });
  }

  /** Tells the server who fights, and with `begin` that they do. */
  onStartBattle(begin = false) {
    const { curCombatType: type, curCombatPara: para, team } = this;
    if (isEmpty(team)) {
      Toast.show('每个队伍至少需要1个武将');
      return;
    }
    Msg.CG_COMBAT_POS_UPDATE(type, getBagIdx(team), this.IsQuickBattle, getHelpIdx(team));
    if (begin) {
      this.fought = { type, para };
      this.fightAgain();
    }
    this.close();
  }

  /** The fight that the player has seen last, in the line-up that the server has. False when nothing was asked for. */
  fightAgain() {
    return Msg.CG_COMBAT_BEGIN(this.fought.para, this.fought.type);
  }

  /** 1 when fights are skipped. */
  get IsQuickBattle() {
    return Number(Global.IsQuickBattle);
  }
  set IsQuickBattle(value) {
    Global.IsQuickBattle = value === 1;
    if (this.inStage()) this.ui.btnQuick.selected = value === 1;
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    this.mine = ui.field.add(new Formation(1));
    this.theirs = ui.field.add(new Formation(-1));
    this.mine.tapped = (place) => this.takeOff(place);
    this.mine.swapped = (from, to) => {
      this.team = moved(this.team, from, to);
    };
    this.press('btnFight', () => {
      this.onStartBattle(true);
      EventBus.event('nextStep');
    });
    this.press('btnSave', () => this.onStartBattle());
    this.press('btnOneKey', () => this.yiJianShangZhen());
    this.press('btnQuick', () => {
      this.IsQuickBattle = Number(ui.btnQuick.selected);
    });
    this.press('btnAll', () => {
      ui.camps.selected = -1;
      this.showHeroes('top');
    });
    this.press('camps', () => this.showHeroes('top'));
  }

  override onShow() {
    const { combatPosData: lineup, ui } = this;
    if (!lineup) return;
    const { isAttack, isQuick, combatName, combatDesc, moshouBody } = lineup;
    const [first] = lineup.list;
    this.team = first ? storedTeam(first, this.heroes) : emptyTeam;
    ui.btnFight.visible = isAttack !== 0;
    ui.btnSave.visible = isAttack === 0;
    ui.boxQuick.visible = isQuick >= 0;
    this.IsQuickBattle = Math.max(isQuick, 0);
    ui.txtName.visible = !!combatName;
    ui.txtName.label = combatName;
    ui.txtHint.text = combatDesc || HINT;
    const wait = this.showTeam();
    this.mine.showPet(bodyOf(moshouBody), wait);
    this.showTargetInfo();
  }

  protected override onHide(fromClose: boolean) {
    this.mine.clear();
    this.theirs.clear();
    if (fromClose) this.targetInfo = [];
  }

  private showTeam() {
    const wait = this.mine.show(this.team.map((hero) => hero?.body));
    this.onTeamChanged();
    return wait;
  }

  private onTeamChanged() {
    this.ui.numZDL.text = numberFix(powerOf(this.team), SHORT_FROM);
    this.showHeroes();
  }

  private showTargetInfo() {
    const [target] = this.targetInfo;
    this.ui.numZDLTarget.text = numberFix(target?.zhandouli ?? 0, SHORT_FROM);
    const wait = this.theirs.show(
      emptyTeam.map((_, i) => bodyOf(target?.heros.find(({ pos }) => pos === i + 1)?.body ?? 0)),
    );
    this.theirs.showPet(bodyOf(target?.moshouBody ?? 0), wait);
  }

  private showHeroes(from?: 'top') {
    const { scroll, camps, btnAll } = this.ui;
    const camp = camps.selected + 1;
    btnAll.selected = !camp;
    scroll.show(
      this.heroes.filter((hero) => !camp || hero.camp === camp),
      ({ grid }, hero) => {
        const isChosen = this.team.some((other) => isSame(hero, other));
        grid.setType(GridPreset.HERO2);
        grid.setData(hero);
        grid.setChoose(isChosen);
        grid.setLock(!isChosen && this.team.some((other) => isNamesake(hero, other)));
        grid.setClick(() => this.heroClick(hero));
      },
      from,
    );
  }

  private heroClick(hero: DataHero) {
    const place = this.team.findIndex((other) => isSame(hero, other));
    const free = this.team.indexOf(undefined);
    if (place >= 0) this.takeOff(place);
    else if (this.team.some((other) => isNamesake(hero, other))) Toast.show('该武将或同名武将已上阵');
    else if (free < 0) Toast.show('上阵数量已满');
    else {
      this.team = placed(this.team, free, hero);
      this.mine.put(free, hero.body);
      this.onTeamChanged();
      EventBus.event('nextStep');
    }
  }

  private takeOff(place: number) {
    this.team = placed(this.team, place, undefined);
    this.mine.put(place, undefined);
    this.onTeamChanged();
  }

  /** The strongest of all. */
  private yiJianShangZhen() {
    this.team = strongest(this.heroes, []);
    this.showTeam();
  }
}
