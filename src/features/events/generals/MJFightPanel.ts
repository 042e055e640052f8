/*
 * Shows the next general to fight and lets the player challenge him. The server's list is kept and
 * each drawing picks the stage from it through nextStage. The result of a fight comes in
 * separately and only sets or clears the rest after a defeat; stages change when the server tells
 * them anew.
 */
import { Combat } from '../../../data/Combat';
import { EventPage, Lang, only, type ReceivedFields, Toast } from '../../../gamekit/events/page';
import type { MingJiangFightInfo } from '../../../net/records';
import { countdown, momentIn, secondsTo } from '../../../uikit/countdown';
import { centerRow } from '../../../uikit/places';
import { LineupPanel } from '../../lineup/LineupPanel';
import { MJFightPanelScene } from './MJFightPanel.scene';
import { nextStage, Stage } from './stages';

/** Seconds after a defeat. */
const REST = 10;

/** One famous general after another, each stronger than the last. */
export class MJFightPanel extends EventPage<typeof MJFightPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MJFightPanelScene;
  private stages: readonly MingJiangFightInfo[] = [];
  /** After a defeat the player waits until then. */
  private restEnd = 0;

  GC_ABS_ACT_MING_JIANG_FIGHT_QUERY({ fights, leftTime }: ReceivedFields['GC_ABS_ACT_MING_JIANG_FIGHT_QUERY']) {
    this.stages = fights;
    this.answered(leftTime);
  }

  getFightResult(isWon: boolean) {
    this.restEnd = isWon ? 0 : momentIn(REST);
    this.refresh();
  }

  protected override onFirst() {
    // Stage and rest are read at the press, so the handler set up once never acts on old data.
    this.press('btnFight', () => {
      const { stage } = nextStage(this.stages);
      const left = secondsTo(this.restEnd);
      if (left) Toast.show(Lang.getLangArg('{1}s后可挑战', [left]));
      else if (stage?.state === Stage.OPEN) LineupPanel.instance.show(Combat.FAMOUS_GENERALS, String(stage.id));
    });
  }

  override onShow() {
    const { ui } = this;
    const { stage, number, of } = nextStage(this.stages);
    this.showEnd(ui.txtEnd);
    ui.txtStage.visible = ui.btnFight.visible = ui.cleared.visible = !!stage;
    // An empty list gives no stage: label, button and stamp are hidden and the rest stays
    // untouched.
    if (!stage) return;
    ui.txtStage.label = Lang.getLangArg('第 {1} 关', [`${number}/${of}`]);
    ui.txtPower.rawText = stage.zhandouli;
    // Must follow the new number, whose width decides where the row begins.
    centerRow([ui.iconPower, ui.txtPower], ui.txtPower.parent!.width, 8);
    ui.rewards.setCenterX(ui.txtPower.parent!.width / 2);
    ui.rewards.setDatas(stage.reward);
    ui.cleared.visible = stage.state === Stage.CLEARED;
    ui.btnFight.visible = stage.state !== Stage.CLEARED;
    // Grey only for a stage that is not open yet. During a rest the button stays alive, so that a
    // press can tell the seconds left.
    ui.btnFight.disabled = stage.state !== Stage.OPEN;
    countdown(this.shown, 'rest', this.restEnd, (left) => {
      ui.btnFight.label = left ? `${left}s` : '挑战';
    });
  }
}
