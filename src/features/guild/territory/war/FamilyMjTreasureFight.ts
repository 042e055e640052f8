/*
 * Shows the war of two guilds on three roads and keeps it up to date. onShow draws the stage, the
 * teams, the results and the clock from Territory. From the fighting stage on, a second message
 * tells who fights at the moment, and its answer goes to one RoadFight for each road. Two timers
 * drive this: phase counts down and asks anew at the end of a stage, live asks for the next fights
 * once they are due. Results come in both ways and end in showResults.
 */
import { Combat } from '../../../../data/Combat';
import { Help } from '../../../../data/Help';
import { clock } from '../../../../engine/clock';
import type { Node } from '../../../../engine/Node';
import type { ViewOf } from '../../../../engine/scene';
import { every, stop } from '../../../../engine/timers';
import { tween } from '../../../../engine/tweens';
import { showMark } from '../../../../gamekit/contests/showMark';
import { previewRewards } from '../../../../gamekit/dialogs/previewRewards';
import { CommonHelpPanel } from '../../../../gamekit/tips/CommonHelpPanel';
import type { UnionTerrWarUnionInfo } from '../../../../net/records';
import { countdown } from '../../../../uikit/countdown';
import { keepMagic } from '../../../../uikit/figures/playMagic';
import { ifSure } from '../../../../uikit/ifSure';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, set, Toast } from '../../../../uikit/panel';
import { toClockHMS } from '../../../../uikit/times';
import { LineupPanel } from '../../../lineup/LineupPanel';
import { GuildData } from '../../GuildData';
import { FamilyMjRoadChosesDialog } from '../roads/FamilyMjRoadChosesDialog';
import { FamilyMjRoardListDialog } from '../roads/FamilyMjRoardListDialog';
import { FamilyMjTeamPanel } from '../roads/FamilyMjTeamPanel';
import { showGuilds } from '../showGuilds';
import { FamilyMjWarSituationPanel } from '../situation/FamilyMjWarSituationPanel';
import { BALANCE } from '../sizes';
import { Stage, Territory, wayNames } from '../Territory';
import { FamilyMjTreasureFightScene } from './FamilyMjTreasureFight.scene';
import { RoadFight } from './RoadFight';

const LAND = 'familyMj/Bg_baozangzhengduo.jpg';
const SMOKE = 'yan';
const SECOND = 1000;
/** Between two looks at roads on which nobody fights at the moment. */
const PAUSE = 3000;
const OWN = 1;
const ENEMY = 2;
/**
 * A road that is still fought for has neither value, so both must be compared and one never taken
 * as the opposite of the other.
 */
const WON = 1;
const LOST = 0;

/**
 * The fighting text ends in a colon because showTime puts the time behind it.
 */
const phases = {
  [Stage.PREPARATION]: '战斗准备中',
  [Stage.MATCHING]: '战斗匹配中',
  [Stage.FIGHTING]: '战斗中:',
  [Stage.OVER]: '活动已结束',
} as const;

type Road = ViewOf<typeof FamilyMjTreasureFightScene>['roads'][number];

/** Two guilds fight for each other's treasure, on three roads. */
export class FamilyMjTreasureFight extends BasePanel<typeof FamilyMjTreasureFightScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjTreasureFightScene;
  override res = [LAND];
  /**
   * One for each road, in the order of ui.roads; empty until onFirst has built them.
   */
  private fights: readonly RoadFight[] = [];
  /** The player was called, and says first who fights for him. */
  private isCalled = false;
  /** When somebody has last asked who fights. */
  private askedAt = 0;

  show(isCalled = false) {
    // Must be read before present brings the panel onto the stage. On a closed panel the call
    // waits for onAppear; on an open one the line-up follows at once.
    this.isCalled = isCalled && !this.inStage();
    this.present();
    if (isCalled && !this.isCalled) this.chooseTeam();
  }

  protected override query() {
    GuildData.fetch();
    return Msg.CG_UNION_TERR_WAR_QUERY();
  }
  GC_UNION_TERR_WAR_QUERY() {
    this.answered();
  }

  GC_UNION_TERR_REWARD_QUERY({ items }: ReceivedFields['GC_UNION_TERR_REWARD_QUERY']) {
    // The answer may come after the panel was closed, and then no preview may open.
    if (this.inStage()) previewRewards(items);
  }

  protected override onFirst() {
    const { roads } = this.ui;
    this.setFull();
    this.fights = roads.map((road, i) => new RoadFight(road, this.shown, `road${i}`));
    roads.forEach((road, i) => {
      // Messages and dialogs count the ways from 1, ui.roads from 0.
      const showTeams = () => FamilyMjRoardListDialog.instance.show(i + 1);
      this.press(road.btnTown, showTeams);
      this.press(road.way, showTeams);
      this.ask(road.btnOurBox, () => Msg.CG_UNION_TERR_REWARD_QUERY(OWN, i + 1));
      this.ask(road.btnEnemyBox, () => Msg.CG_UNION_TERR_REWARD_QUERY(ENEMY, i + 1));
    });
    this.press('btnMyTeam', () => this.chooseTeam());
    this.press('btnUnionTeam', () => FamilyMjTeamPanel.instance.open());
    this.ask('btnClock', () => this.invite());
    this.press('btn_Imformation', () => FamilyMjWarSituationPanel.instance.show());
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.TERRITORY_WAR));
  }

  private chooseTeam() {
    const { stage } = Territory;
    if (stage === Stage.MATCHING || stage === Stage.FIGHTING) Toast.show('活动中不能设置队伍');
    else LineupPanel.instance.show(Combat.TERRITORY_WAR);
  }

  private invite() {
    if (!GuildData.isOfficer) Toast.show('对不起，你没有权限');
    else if (Territory.stage === Stage.OVER) Toast.show('活动已结束');
    else ifSure(['是否发送宝藏争夺邀请到公会频道'], () => Msg.CG_UNION_TERR_WAR_INVITE());
  }

  override onShow() {
    const { ui } = this;
    const { stage, told } = Territory;
    if (!told) return;
    // Relies on the order of Stage: fighting and over both count as met.
    const isMet = stage >= Stage.FIGHTING;
    ui.imgBg.skin = LAND;
    ui.downTimeBox.visible = stage === Stage.PREPARATION;
    ui.pipaiEnemyBox.visible = stage === Stage.MATCHING;
    ui.bothUnionDataBox.visible = isMet;
    ui.txtUnionTeamCnt.label = `${told.nowTeamCnt}/${told.maxTeamCnt}`;
    showGuilds(ui.bothUnionDataBox.guilds, [told.ourUnion, told.enemyUnion], ({ zdl }) => numberFix(zdl));
    ui.roads.forEach((road, i) => {
      showName(road, i, told.ourTeamStatus === i + 1);
      road.way.visible = Territory.isPrepared;
      road.fog.visible = !isMet;
      road.balance.visible = isMet;
      road.txtEnemies.visible = isMet;
      if (Territory.isPrepared) road.way.bobbing.play(true);
      // A count that was not sent becomes -1, on which showTeams leaves the old label.
      const count = ({ teamCnt, teamAllCnt }: UnionTerrWarUnionInfo) => [teamCnt[i] ?? -1, teamAllCnt[i] ?? 0] as const;
      this.showTeams(road, count(told.ourUnion), count(told.enemyUnion));
    });
    this.showResults(isMet ? told.ourUnion.result : undefined);
    this.showTime();
    this.follow();
  }

  /** While guilds prepare, there are only those of the own one; a count below 0 leaves the old one. */
  private showTeams(
    { txtOurs, txtEnemies, balance }: Road,
    [ours, allOurs]: readonly [number, number],
    [enemies, allEnemies]: readonly [number, number],
  ) {
    if (ours >= 0) txtOurs.label = Territory.isPrepared ? String(ours) : `${ours}/${allOurs}`;
    // Without the enemy's count there is no share to show, so the balance stays as it is too.
    if (enemies < 0) return;
    txtEnemies.label = `${enemies}/${allEnemies}`;
    // Three teams against one give 0.75 and a bar of 303 out of 404; with nobody left on either
    // side it stands in the middle instead of dividing by zero.
    const share = ours + enemies > 0 ? ours / (ours + enemies) : 0.5;
    balance.ours.visible = ours > 0;
    tween<Node>(this.shown, balance.ours, { width: Math.round(BALANCE * share) }, 500);
  }

  /** Whose town burns, and whose treasure is taken. Before the guilds meet there are no results. */
  private showResults(results?: readonly number[]) {
    const { roads, bothUnionDataBox } = this.ui;
    roads.forEach((road, i) => {
      // An undecided road counts as neither won nor lost: no smoke, no mark, and both chests
      // closed.
      const result = results?.[i] ?? -1;
      const [isWon, isLost] = [result === WON, result === LOST];
      road.btnOurBox.visible = road.btnEnemyBox.visible = !!results;
      // A chest opens when its guild has lost the road: the own one on a defeat, the enemy's on a
      // victory.
      road.btnOurBox.picture.skin = chestPicture(i + 1, isLost);
      road.btnEnemyBox.picture.skin = chestPicture(i + 1, isWon);
      keepMagic(road.btnTown.smoke, 0, 0, isLost ? SMOKE : 0);
      keepMagic(road.enemyTown.smoke, 0, 0, isWon ? SMOKE : 0);
      road.result.visible = isWon || isLost;
      if (road.result.visible) showMark(road.result, isWon);
    });
    const count = (wanted: number) => results?.filter((result) => result === wanted).length ?? 0;
    // Results of 1, 0 and -1 give 1:1; without results it is 0:0.
    bothUnionDataBox.txtRoads.rawText = `${count(WON)}:${count(LOST)}`;
  }

  /** When its time is over, it asks until the next stage is there. */
  private showTime() {
    const { downTimeBox, pipaiEnemyBox, bothUnionDataBox } = this.ui;
    const { stage, ends } = Territory;
    const phase = Lang.getLang(phases[stage]);
    downTimeBox.stateFont.rawText = phase;
    bothUnionDataBox.txttime2.rawText = phase;
    if (stage === Stage.OVER) {
      // Otherwise the countdown of the stage before could still run out and ask again.
      stop(this.shown, 'phase');
      return;
    }
    const show = (left: number) => {
      const time = toClockHMS(left);
      downTimeBox.downTime.rawText = pipaiEnemyBox.pipeiDownTime.rawText = time;
      if (stage === Stage.FIGHTING) bothUnionDataBox.txttime2.rawText = phase + time;
    };
    countdown(this.shown, 'phase', ends, show, () => this.renew());
  }

  // Those who fight

  private follow() {
    const { stage } = Territory;
    if (stage < Stage.FIGHTING) {
      for (const fight of this.fights) fight.clear();
      stop(this.shown, 'live');
      return;
    }
    // Asked once even when the war is over, to get the last counts and results; only the repeated
    // question is left out then.
    this.askWhoFights();
    if (stage === Stage.OVER) {
      stop(this.shown, 'live');
      return;
    }
    every(this.shown, 'live', SECOND, () => {
      // Looks once a second, but asks only when a fight is due, or when none has an end and 3
      // seconds have passed: asked at 10000, then again from 13000.
      const isQuiet = !this.fights.some(({ ends }) => ends);
      const isDue = this.fights.some((fight) => fight.isDue) || (isQuiet && clock.now >= this.askedAt + PAUSE);
      if (isDue) this.askWhoFights();
    });
  }

  private askWhoFights() {
    // The pause counts from the question, so a slow answer does not lead to a new question each
    // second while the roads are quiet.
    this.askedAt = clock.now;
    Msg.CG_UNION_TERR_WAR_ONLINE_MSG();
  }

  GC_UNION_TERR_WAR_ONLINE_MSG({ lives, troops, results }: ReceivedFields['GC_UNION_TERR_WAR_ONLINE_MSG']) {
    // A late answer must not bring fighters back after onHide or follow has cleared them.
    if (!this.inStage() || Territory.stage < Stage.FIGHTING) return;
    this.ui.roads.forEach((road, i) => {
      // A road without troops in the answer keeps what it showed.
      if (!troops[i]) return;
      const { ourNowCnt, ourMaxCnt, enemyNowCnt, enemyMaxCnt } = troops[i];
      this.showTeams(road, [ourNowCnt, ourMaxCnt], [enemyNowCnt, enemyMaxCnt]);
      this.fights[i].show(lives[i], troops[i]);
    });
    this.showResults(results);
  }

  protected override onAppear() {
    const { told, again, isPrepared } = Territory;
    // After a replay the situation opens again on the road it was left on, and this goes before a
    // call and before the choice of a road. It is compared with undefined because 0 is a road too.
    const way = again.takeBack();
    const { isCalled } = this;
    // Holds for one appearance only; otherwise the next plain opening would lead to the line-up
    // again.
    this.isCalled = false;
    this.ui.pipaiEnemyBox.seekImg.search.play(true);
    if (way !== undefined) FamilyMjWarSituationPanel.instance.show(way);
    else if (isCalled) this.chooseTeam();
    else if (isPrepared && !told?.ourTeamStatus) FamilyMjRoadChosesDialog.instance.open();
  }

  protected override onHide() {
    for (const fight of this.fights) fight.clear();
  }
}

/** Whoever has sent his team down a road finds it again. */
const showName = ({ txtWay }: Road, i: number, isOwn: boolean) =>
  set(txtWay, {
    skin: `common/plate${isOwn ? '_jade' : ''}.png`,
    width: isOwn ? 216 : 136,
    label: isOwn ? Lang.getLangArg('{1}：我的队伍', [wayNames[i]]) : wayNames[i],
  });

const chestPicture = (way: number, isOpen: boolean) => `familyMj/baoxiang${way}${isOpen ? '_kai' : ''}.png`;
