/*
 * Presents two opponents, counts down and asks the server for the fight. `start` stores both sides
 * and presents the panel, `onShow` fills the strips, and `onAppear` sets off the clash and the
 * countdown. A tap and the end of the countdown both lead to `confirm`, which lets only the first
 * of them through.
 */
import { ActionName } from '../../../data/ActionName';
import { every, stop } from '../../../engine/timers';
import { clash } from '../../../gamekit/contests/clash';
import { askFight } from '../../../gamekit/fights/askFight';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BR } from '../../../uikit/markup';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, type KingBattleMatchInfo, Lang, Msg, only } from '../../../uikit/panel';
import { rankPicture } from '../rankPicture';
import { KingWarMatchPanelScene } from './KingWarMatchPanel.scene';

const SECONDS = 3;
/** Behind the heads, the player's first. */
const lights = ['toukuanghou2', 'toukuanghou1'];
const BEGIN = '点击屏幕立即开始';

/** Face to face with somebody of the same rank. In a moment they fight. */
export class KingWarMatchPanel extends BasePanel<typeof KingWarMatchPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWarMatchPanelScene;
  /**
   * The player comes first. `onShow` and `lights` go by the same order, so the three must change
   * together.
   */
  private sides: readonly KingBattleMatchInfo[] = [];
  private isConfirmed = false;

  start(own: KingBattleMatchInfo, other: KingBattleMatchInfo) {
    this.sides = [own, other];
    this.present();
  }

  /** Only with somebody to show. */
  protected override get canOpen() {
    // The count serves as yes or no: 0 keeps the panel shut.
    return this.sides.length;
  }

  protected override onFirst() {
    this.setDialog(false, 0.9);
    this.setMaskEffect(false);
    // A tap starts the fight instead of closing the panel.
    this.closeOnTap(() => this.confirm());
  }

  override onShow() {
    const { own, other } = this.ui;
    [own, other].forEach((side, i) => {
      const { roleBase, lvIcon, lvName } = this.sides[i];
      side.head.setRoleBase(roleBase);
      side.head.setLv(-1);
      // The light is shifted the opposite way for each side, -5 and 10 for the player, 5 and -10
      // for the other, just as the hero below is mirrored for the player alone.
      keepMagic(side.light, i ? 5 : -5, i ? -10 : 10, lights[i]);
      side.txtName.rawText = roleBase.name;
      side.txtLv.rawText = Lang.getLangArg('{1}级', [roleBase.lv]);
      side.rank.skin = rankPicture(lvIcon);
      side.txtRank.text = lvName;
      side.txtPower.rawText = numberFix(roleBase.zhandouli);
      side.hero.scaleX = i ? 1 : -1;
      side.hero.body = roleBase.body;
      side.hero.play(ActionName.IDLE);
    });
  }

  protected override onAppear() {
    const { own, other, vs, txtWait } = this.ui;
    // The instance is used again, and a flag left from the last time would block both tap and
    // countdown.
    this.isConfirmed = false;
    clash(this.shown, other, own, vs);
    let left = SECONDS;
    const show = () => {
      const wait = left ? BR + Lang.getLangArg('{1}秒后自动进入', [left]) : '';
      txtWait.text = Lang.getLang(BEGIN) + wait;
    };
    show();
    // The text starts with 3, and the ticks bring 2, 1 and 0. At 0 the second line is dropped, and
    // `confirm` follows in the same tick, three seconds after the start.
    every(this.shown, 'wait', 1000, () => {
      left--;
      show();
      if (!left) this.confirm();
    });
  }

  /** Once; and if no fight comes, the player is where he was. */
  private confirm() {
    if (this.isConfirmed) return;
    this.isConfirmed = true;
    // After an early tap the countdown would otherwise run on below 0, and -1 would be shown as
    // seconds again.
    stop(this.shown, 'wait');
    const refused = () => this.close();
    // A refusal can come at once, as a false result, or later through `refused`. Both close the
    // panel.
    if (!askFight(() => Msg.CG_KINGBATTLE_MATCH_OK(), { refused })) refused();
  }

  protected override onHide() {
    // What only covers it leaves them for when it comes back.
    if (!this.isOpened) this.sides = [];
  }
}
