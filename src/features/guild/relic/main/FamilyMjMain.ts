/*
 * Runs the entrance to the relic: it asks for the state of the guild's land, shows what is open,
 * finished or still to come, and leads on to the floor, the contest, the treasure and the ranking.
 * The answers themselves are not kept here; onShow() reads Relic and Territory. Two countdowns
 * keep the clocks going and renew the panel when one runs out, which brings in the next phase.
 */
import { Help } from '../../../../data/Help';
import { ItemConst } from '../../../../data/ItemConst';
import { after } from '../../../../engine/timers';
import { CommonHelpPanel } from '../../../../gamekit/tips/CommonHelpPanel';
import { countdown } from '../../../../uikit/countdown';
import { keepMagic } from '../../../../uikit/figures/playMagic';
import { BasePanel, Msg, only, Panel, PanelManager, Toast } from '../../../../uikit/panel';
import { itemPicture } from '../../../../uikit/pictures';
import { toClockHMS } from '../../../../uikit/times';
import { Stage, Territory } from '../../territory/Territory';
import { FamilyMjTreasure } from '../floor/FamilyMjTreasure';
import { Phase, Relic } from '../Relic';
import { FamilyMjRankList } from '../ranking/FamilyMjRankList';
import { FamilyMjTreasureDialog } from '../treasure/FamilyMjTreasureDialog';
import { FamilyMjMainScene } from './FamilyMjMain.scene';

const GOLD = 10462;
/**
 * Named once because it is used twice: in res, and as the skin that onShow() sets.
 */
const CAVE = 'familyMj/Bg_gonghuimingjing.jpg';

/** The way into the relic, to the contest for its treasure, and to what the guild has of it. */
export class FamilyMjMain extends BasePanel<typeof FamilyMjMainScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjMainScene;
  override res = [CAVE];

  /**
   * The second request goes out only if the first returned something truthy, and its result is
   * what the panel gets. The panel counts as answered when GC_UNION_TERR_QUERY arrives.
   */
  protected override query() {
    // The door to the war says how far that is.
    return Msg.CG_UNION_TERR_WAR_QUERY() && Msg.CG_UNION_TERR_QUERY();
  }
  GC_UNION_TERR_QUERY() {
    this.answered();
  }

  protected override onFirst() {
    this.setFull();
    this.ui.btnSearch.spTili.imageTili.skin = itemPicture(ItemConst.ITEM_TILI);
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.RELIC));
    this.press('btnRank', () => FamilyMjRankList.instance.open());
    this.press('btnTreasureBox', () => FamilyMjTreasureDialog.instance.open());
    // The state is looked up at the tap and not when the button is wired, so a panel that has
    // stood open past the end shows the toast instead of entering.
    this.press('btnSearch', () => {
      if (Relic.isExplored) FamilyMjTreasure.instance.checkShow();
      else Toast.show('遗迹探索活动已结束！');
    });
    this.press('btnTreasureFight', () => PanelManager.open(Panel.TERRITORY_WAR));
  }

  override onShow() {
    const { ui } = this;
    const { btnSearch, btnTreasureFight: contest, txtNote } = ui;
    const { isExplored, isCleared, phase, tili, maxTili, tiliAt, phaseEnds } = Relic;
    const { stage, ends } = Territory;
    // Compares by order, so any phase numbered after SENT also counts as sent.
    const isSent = phase >= Phase.SENT;
    // The contest is marked as over only when exploring has ended too. While exploring goes on, a
    // finished contest still shows its clock.
    const isOver = !isExplored && stage === Stage.OVER;
    // The scene gives this image no skin, so it is set again at each showing.
    ui.imgBg.skin = CAVE;
    btnSearch.imgPassYet.visible = isCleared;
    btnSearch.activeOver1.visible = !isExplored;
    btnSearch.spTili.visible = isExplored;
    btnSearch.spTili.txtSearchProg.rawText = `${tili}/${maxTili}`;
    // A tiliAt of 0 means there is no time to wait for: the clock is hidden here and its countdown
    // is not started below.
    btnSearch.txtSearchTime.visible = isExplored && tiliAt > 0;
    contest.activeOver2.visible = isOver;
    for (const line of [contest.timeGround, contest.txtTreasureFightTime, contest.txtEndOrBegin])
      line.visible = !isOver;
    // Follows the clock, so together they read as the time until the fight ends while it is on,
    // and otherwise as the time until it begins.
    contest.txtEndOrBegin.text = stage === Stage.FIGHTING ? '后结束' : '后开始';
    txtNote.text = isSent ? '宝藏已发送' : '每天22点邮件发送奖励';
    // Both may end at the same moment.
    const ask = () => after(this.shown, 'next', 1, () => this.renew());
    const showLeft = (left: number) => {
      contest.txtTreasureFightTime.rawText = toClockHMS(left);
    };
    // When the contest is over its clock is hidden, yet a countdown still runs, now to the end of
    // the phase, because its end is what calls ask and renews the panel.
    countdown(this.shown, 'phase', isOver ? phaseEnds : ends, showLeft, ask);
    if (tiliAt)
      countdown(this.shown, 'tili', tiliAt, (left) => (btnSearch.txtSearchTime.rawText = toClockHMS(left)), ask);
  }

  protected override onAppear() {
    keepMagic(this.ui.speff, 0, 0, GOLD);
  }
}
