import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { clock } from '../../../engine/clock';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { showReward } from '../../../gamekit/dialogs/reward';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { countdown, momentIn } from '../../../uikit/countdown';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, Panel, type ReceivedFields, set, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { toDateTwo } from '../../../uikit/times';
import { isWaiting } from '../../../uikit/waiting';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { CXSweepCntDailog } from '../../lineup/sweep/CXSweepCntDailog';
import { CopyXiuluoPanelScene } from './CopyXiuluoPanel.scene';
import { CXiuluoDiffPanel } from './CXiuluoDiffPanel';
import { CXiuluoRewardPanel } from './CXiuluoRewardPanel';
import { difficulties } from './difficulties';
import { NAME_Y, stars, ways } from './starChart';

const { ITEM_SHIKONGCHIP: TICKET } = ItemConst;
const SHOW_WAYS = 1;

const EMBERS = 10496;
const HERE = 10495;
const ONWARD = 10522;
const ABOVE_STAR = 20;
const RAISED = 15;

/** Seven stages that are fought within a week, on the difficulty that the player has chosen for it. */
export class CopyXiuluoPanel extends BasePanel<typeof CopyXiuluoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CopyXiuluoPanelScene;
  private dungeon!: ReceivedFields['GC_WEEKACT_POSUI_QUERY'];
  private end = 0;

  protected override query() {
    return Msg.CG_WEEKACT_POSUI_QUERY(0);
  }

  // Messages

  GC_WEEKACT_POSUI_QUERY(dungeon: ReceivedFields['GC_WEEKACT_POSUI_QUERY']) {
    this.dungeon = dungeon;
    this.end = momentIn(dungeon.leftTime);
    this.answered();
  }

  /** It wants to know a difficulty first. */
  GC_WEEKACT_POSUI_DIFF_CHOOSE({ difficulties }: ReceivedFields['GC_WEEKACT_POSUI_DIFF_CHOOSE']) {
    // The player may have gone elsewhere by now.
    if (this.inStage()) this.stay();
    else if (isWaiting(this)) this.close();
    else return;
    CXiuluoDiffPanel.instance.show(difficulties, (difficulty) => {
      if (Msg.CG_WEEKACT_POSUI_DIFF_CHOOSE(difficulty)) this.present();
    });
  }

  GC_WEEKACT_POSUISWEEP({ items }: ReceivedFields['GC_WEEKACT_POSUISWEEP']) {
    RewardSuccessPanel.instance.show(Panel.WEEKLY_DUNGEON, items, 0, 0, '');
  }

  updateNeedNum() {
    this.ui.tickets.updateMoney(this.ticketCount);
  }

  // The panel

  private get ticketCount() {
    return ItemBag.getCountByID(TICKET);
  }

  protected override onFirst() {
    const { tickets, stars } = this.ui;
    this.setFull();
    followBag(this);
    stars.forEach((star, i) => {
      this.press(star, () => this.look(i + 1));
    });
    tickets.init(
      () => ItemConst.CG_ITEM_PATH(TICKET, SHOW_WAYS),
      () => this.dungeon.costItem.id && Msg.CG_ITEM_COMMON_BUY_QUERY(this.dungeon.costItem.id),
      itemPicture(TICKET),
    );
    this.press('btnFight', () => LineupPanel.instance.show(Combat.XIULUO_DUNGEON));
    this.press('btnSweep', () => this.sweep());
    this.press('btnReward', () => CXiuluoRewardPanel.instance.show(0));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.WEEKLY_DUNGEON));
    this.press('btnBack', () => this.close());
  }

  override onShow() {
    this.showChart();
    this.showStage();
    this.updateNeedNum();
    const { txtTime } = this.ui;
    txtTime.text = '';
    // A time that is over already is not asked for again.
    if (this.end <= clock.now) return;
    countdown(this.shown, 'end', this.end, (left) => {
      txtTime.text = Lang.getLangArg('下个难度刷新：{1}', [toDateTwo(left)]);
    });
  }

  protected override onAppear() {
    keepMagic(this.ui.boxEff, 0, 0, EMBERS);
  }

  private showChart() {
    const { ui } = this;
    const { lv, nowLv } = this.dungeon;
    ui.stars.forEach(({ light, dark, chosen, txtName }, i) => {
      const isReached = i < nowLv;
      light.visible = isReached;
      dark.visible = !isReached;
      chosen.visible = i + 1 === lv && lv <= nowLv;
      set(txtName, { color: isReached ? '#fff38b' : '#ffffff', y: isReached ? NAME_Y : NAME_Y - RAISED });
      if (i) ui.ways[i - 1].grey = !isReached;
    });
    const here = stars[nowLv - 1];
    const way = ways[nowLv - 1];
    if (here) set(ui.spNow, { x: here.x, y: here.y - ABOVE_STAR });
    if (way) set(ui.spNext, { x: way.x, y: way.y, rotation: way.rotation });
    keepMagic(ui.spNow, 0, 0, here ? HERE : 0);
    keepMagic(ui.spNext, 0, 0, way ? ONWARD : 0);
  }

  private showStage() {
    const { ui } = this;
    const { difficulty, lv, nowLv, freeCnt, hp, hpMax, monsters, rewards } = this.dungeon;
    const share = hpMax > 0 ? hp / hpMax : 0;
    ui.txtDiff.text = difficulties[difficulty - 1]?.title ?? '';
    ui.txtHp.rawText = `${Math.floor(share * 100)}%`;
    ui.hpBar.value = share;
    ui.monsters.setCenterX(360);
    ui.monsters.setDatas(monsters);
    ui.monsters.setGray(lv < nowLv);
    ui.rewards.show(rewards, ({ cell }, item) => showReward(cell, item));
    ui.txtFree.text = freeCnt > 0 ? Lang.getLangArg('(剩余免费挑战次数：{1} )', [freeCnt]) : '';
    ui.btnSweep.disabled = ui.btnFight.disabled = lv !== nowLv;
  }

  private look(stage: number) {
    if (stage > this.dungeon.nowLv) Toast.show('需要通关前一据点');
    else Msg.CG_WEEKACT_POSUI_QUERY(stage);
  }

  private sweep() {
    const { freeCnt } = this.dungeon;
    const most = this.ticketCount + freeCnt;
    if (most > 0) CXSweepCntDailog.instance.show(TICKET, most, Combat.XIULUO_DUNGEON, '', freeCnt);
    else Toast.show('道具不足，无法使用');
  }
}
