/*
 * Shows the king of the bandits and starts fights against him. Opening asks the server for him;
 * the answer is kept together with the moment his time ends, and onShow draws from these two.
 * Fights and sweeps go through the helpers shared with FiefEnemyPanel, and friends are called in
 * by way of FiefHelpPanel.
 */
import { Combat } from '../../../data/Combat';
import { lifeOf } from '../../../gamekit/heroes/life';
import { showBoss } from '../../../gamekit/heroes/showBoss';
import { Money } from '../../../gamekit/widgets/moneySources';
import { showDrops } from '../../../gamekit/widgets/showDrops';
import { momentIn } from '../../../uikit/countdown';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { FiefBossPanelScene } from './FiefBossPanel.scene';
import { FiefHelpPanel } from './FiefHelpPanel';
import { fight, sweep } from './raids';
import { showRefresh } from './showRefresh';

/** He is asked for as the first kind, and answers as the fourth. */
const ASKED = 1;
export const KING = 4;
const ONLY = '1';

/** The king of the bandits. It takes several fights to bring him down, and friends can help. */
export class FiefBossPanel extends BasePanel<typeof FiefBossPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefBossPanelScene;
  private king!: ReceivedFields['GC_GARDEN_COPY_INFO'];
  private end = 0;

  protected override query() {
    return Msg.CG_GARDEN_COPY_INFO(ASKED, 0);
  }
  GC_GARDEN_COPY_INFO(king: ReceivedFields['GC_GARDEN_COPY_INFO']) {
    // The answers for FiefEnemyPanel come under the same message name, and must not replace the
    // king.
    if (king.kind !== KING) return;
    this.king = king;
    // Kept as a moment, the time left does not start anew when the panel is drawn again without a
    // new answer.
    this.end = momentIn(king.leftTime);
    this.answered();
  }

  protected override onFirst() {
    this.ui.orders.setType(Money.ZILUOLAN);
    this.press('btnFight', () => fight(this, Combat.FIEF_BOSS, ONLY));
    this.press('btnSweep', () => sweep(this, Combat.FIEF_BOSS, ONLY));
    this.press('btnHelp', () => FiefHelpPanel.instance.open());
  }

  override onShow() {
    const { ui } = this;
    const { heros, rewards, probableRewards, leftHelpCnt, maxHelpCnt, loseCnt } = this.king;
    const isBeaten = lifeOf(heros) <= 0;
    if (heros.length) showBoss(ui.boss, heros);
    // Comes after showBoss, so that a beaten king reads 0% whether or not there were heroes to
    // draw.
    if (isBeaten) ui.boss.txtLife.rawText = '0%';
    ui.btnFight.disabled = ui.btnSweep.disabled = isBeaten;
    // With no help left the button is closed, even while he lives and the player can still fight
    // him.
    ui.btnHelp.disabled = isBeaten || !leftHelpCnt;
    ui.btnHelp.label = Lang.getLangArg('挑战好友（{1}/{2}）', [leftHelpCnt, maxHelpCnt]);
    ui.txtDefeats.text = Lang.getLangArg('今日击败次数：{1}/2', [loseCnt]);
    showDrops(ui.rewards, rewards, probableRewards);
    showRefresh(this.shown, ui.txtRefresh, this.end);
  }
}
