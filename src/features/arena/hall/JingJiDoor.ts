import { PlatformManager } from '../../../boot/PlatformManager';
import { AttrId } from '../../../data/attributes';
import { Combat } from '../../../data/Combat';
import type { Label } from '../../../engine/text/Label';
import { every } from '../../../engine/timers';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { momentIn } from '../../../uikit/countdown';
import {
  BasePanel,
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
import { showBoard } from '../../../uikit/panels/rankings';
import { stack } from '../../../uikit/places';
import { LineupPanel } from '../../lineup/LineupPanel';
import { countdownText, type Door, gateOf, hasCountdown, powerText, rankText } from './doors';
import { JingJiDoorScene } from './JingJiDoor.scene';
import { GATE } from './sizes';

const RUNNING = 1;
/** The contest has a line of its own to tell, not the hall's. */
const TOLD = 1;
const SELLS = 1;

/** Where all contests between players begin. */
export class JingJiDoor extends BasePanel<typeof JingJiDoorScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = JingJiDoorScene;
  private readonly doors = new Map<number, Door>();
  /** When their countdowns end, by their ids. */
  private readonly ends = new Map<number, number>();

  protected override query() {
    return Msg.CG_JJC_ACT_LIST();
  }

  GC_JJC_ACT_LIST({ doors }: ReceivedFields['GC_JJC_ACT_LIST']) {
    this.ends.clear();
    for (const [place, door] of doors.entries()) {
      const gate = gateOf(door, place);
      if (gate) this.doors.set(gate, door);
      if (hasCountdown(door)) this.ends.set(door.id, momentIn(door.leftTime));
    }
    this.answered();
  }

  protected override onFirst() {
    this.setFull();
    this.press('btnBack', () => this.close());
    this.press('btnQy', () => this.enter(Panel.LEAGUE));
    this.press('btnWz', () => this.enter(Panel.THRONES));
    this.press('btnJz', () => this.enter(Panel.LORD_TRIAL));
    this.press('btnZd', () => this.enter(Panel.TEAM_ARENA));
    this.press('btnDfzz', () => this.enter(Panel.KING_WAR));
    this.press('btnCy', () => this.enter(Panel.GRAIN_TRANSPORT));
    this.press('btnLm', () => this.enter(Panel.DRAGON_LAIR));
    this.press('btnFish', () => this.enter(Panel.FISHING));
    this.press('btnShop', () => PanelManager.open(Panel.ARENA_SHOP));
    for (const [button, gate] of boards) this.press(button, () => showBoard(this.boardOf(gate)));
    this.press('btnLmReward', () => this.showRewards(Panel.DRAGON_LAIR));
    this.press('btnFishReward', () => this.showRewards(Panel.FISHING));
  }

  override onShow() {
    this.arrange();
    this.showStandings();
    this.showCountdowns();
    every(this.shown, 'countdowns', 1000, () => this.showCountdowns());
  }

  protected override onHide() {
    this.ends.clear();
  }

  /** Contests that are closed for the channel leave no gap. */
  private arrange() {
    const { boxQy, boxWz, boxJzsl, boxZd, boxDfzz, boxCy, boxLm, boxFish, listPanel } = this.ui;
    boxCy.visible = !PlatformManager.isInCloseList(Panel.GRAIN_TRANSPORT);
    boxLm.visible = !PlatformManager.isInCloseList(Panel.DRAGON_LAIR);
    boxFish.visible = !PlatformManager.isInCloseList(Panel.FISHING);
    listPanel.content.height =
      stack([boxQy, boxWz, boxJzsl, boxZd, boxDfzz, boxCy, boxLm, boxFish], GATE.gap, GATE.gap) + GATE.gap;
  }

  private showStandings() {
    const { ui, doors } = this;
    const league = doors.get(Panel.LEAGUE);
    const teams = doors.get(Panel.TEAM_ARENA);
    ui.btnShop.visible = league?.titleID === SELLS;
    if (league) this.showStanding(league, ui.txtQyRank, ui.txtQyZdl);
    if (teams) this.showStanding(teams, ui.txtZdRank, ui.txtZdZdL);
    if (league?.actType === TOLD) ui.txtQyDesc.text = league.desc;
    const thrones = doors.get(Panel.THRONES);
    if (thrones?.actType === TOLD) ui.txtWzDesc.text = thrones.desc;
    ui.txtLmDesc.text = doors.get(Panel.DRAGON_LAIR)?.desc ?? '';
    ui.txtFishDesc.text = doors.get(Panel.FISHING)?.desc ?? '';
    for (const [button, gate] of boards) ui[button].visible = showBoard.has(this.boardOf(gate));
  }

  private showStanding(door: Door, rank: Label, power: Label) {
    rank.rawText = rankText(door);
    power.rawText = powerText(door);
  }

  private showCountdowns() {
    const { txtZdDesc, txtDfzzDesc, txtJzDesc, txtCyDesc } = this.ui;
    const lines = [
      [Panel.TEAM_ARENA, txtZdDesc],
      [Panel.KING_WAR, txtDfzzDesc],
      [Panel.LORD_TRIAL, txtJzDesc],
      [Panel.GRAIN_TRANSPORT, txtCyDesc],
    ] as const;
    const isOver = lines.map(([panel, label]) => this.showCountdown(this.doors.get(panel), label));
    if (isOver.includes(true)) this.query();
  }

  /** Says whether it has just run out, and something else holds by now. */
  private showCountdown(door: Door | undefined, label: Label) {
    const end = door && this.ends.get(door.id);
    const left = end ? Math.floor((end - Global.now) / 1000) : 0;
    label.rawText = door ? countdownText(door, left) : '';
    return !!end && left <= 0 && door.leftTime > 0;
  }

  private enter(gate: number) {
    const door = this.doors.get(gate);
    if (!door) return;
    const { panelID, lv, state, args, actType } = door;
    if (RoleData.getAttr(AttrId.LEVEL) < lv) {
      Toast.show(Lang.getLangArg('{1}级开启', [lv]));
      return;
    }
    const lineup = lineups[panelID];
    if (lineup && state !== RUNNING) Toast.show('活动未开始');
    // Who has not said who fights is asked that first, and comes to the contest when it is known.
    else if (lineup && args[0] === 0) LineupPanel.instance.show(lineup);
    else PanelManager.open(panelID, [actType]);
  }

  private boardOf(gate: number) {
    return this.doors.get(gate)?.boardType ?? 0;
  }

  private showRewards(gate: number) {
    const door = this.doors.get(gate);
    if (door) RewardPanel.instance.show(door.reward);
    else Toast.show('暂无奖励');
  }
}

/** What shows the board of which contest. */
const boards = [
  ['btnJzslRank', Panel.LORD_TRIAL],
  ['btnZdRank', Panel.TEAM_ARENA],
  ['btnDfzzRank', Panel.KING_WAR],
  ['btnCyRank', Panel.GRAIN_TRANSPORT],
] as const;

/** Contests that run for a season, and the line-ups that they want. */
const lineups: Readonly<Record<number, number>> = {
  [Panel.LORD_TRIAL]: Combat.LORD_TRIAL_LINEUP,
  [Panel.TEAM_ARENA]: Combat.TEAM_ARENA_LINEUP,
};
