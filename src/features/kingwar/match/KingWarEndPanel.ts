/*
 * Shows how a match of the ladder went and leads back to the ladder. `show` takes what it needs
 * from `Match` before ending it, and opens the panel only if there are fights. `onShow` fills the
 * rows and fits the board to them, `onAppear` plays the sound and the word and lets a tap close
 * the panel after a pause. `onHide` clears up, and opens the ladder only when the panel was really
 * closed.
 */
import { SoundManager } from '../../../base/SoundManager';
import { ActionName } from '../../../data/ActionName';
import type { ViewOf } from '../../../engine/scene';
import { after } from '../../../engine/timers';
import { showMark } from '../../../gamekit/contests/showMark';
import { Match } from '../../../gamekit/fights/Match';
import type { CombatFinishInfo, RoleBaseInfo } from '../../../net/records';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playMagic } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { gain, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, only, Panel, PanelManager } from '../../../uikit/panel';
import { JJTeamFightDetailPanel } from '../../arena/servers/JJTeamFightDetailPanel';
import { KingWarEndPanelScene } from './KingWarEndPanel.scene';
import { matchResult } from './result';
import { END } from './sizes';

/** Whoever has just left the fight may still be tapping. */
const UNHEARD = 2000;
const SINGLE = 1;

/** What a match of the ladder has come to, fight by fight. From here the player is back on the ladder. */
export class KingWarEndPanel extends BasePanel<typeof KingWarEndPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWarEndPanelScene;
  override showLoading = false;
  /**
   * Filled by `show` before opening and emptied on closing. `onShow` and `onAppear` read the first
   * fight unchecked, so the panel must not open without one.
   */
  private fights: readonly CombatFinishInfo[] = [];
  private videoUuid = '';
  private word?: MagicEffect;

  /** The match that has just ended. */
  show() {
    // `championIndex` serves as a count: 2 keeps fights 0 and 1. List and `videoUuid` are read
    // before `Match.end()`, after which they can't be relied on.
    this.fights = Match.COMBAT_FINISH_DATA.slice(0, Match.championIndex);
    this.videoUuid = Match.videoUuid;
    Match.end();
    if (this.fights.length) this.open();
    else PanelManager.open(Panel.KING_WAR);
  }

  protected override onFirst() {
    this.setDialog(false, 0);
    this.setMaskEffect(false);
    this.press(this.ui.board.points.btnRecord, () => JJTeamFightDetailPanel.instance.show1(this.videoUuid, SINGLE));
  }

  override onShow() {
    const { board, column, txtClose } = this.ui;
    const [first] = this.fights;
    // The first fight's `param` speaks for the whole match: "1|340|310|25|-25" is a victory with
    // 340 points, written with +25, against 310 with -25.
    const { isWon, own, other } = matchResult(first.param);
    board.fights.forEach((row, i) => {
      const fight = this.fights[i];
      row.visible = !!fight;
      // There are always three rows; those without a fight are hidden and left unfilled.
      if (!fight) return;
      showMark(row.result, fight.ret === 1);
      // Name, head and level come from the first fight for all rows; only the strength is that of
      // the row's own fight. Any `ret` but 1 counts as lost, so one side of each row is grey.
      showSide(row.own, first.self, fight.self.zhandouli, fight.ret === 1);
      showSide(row.other, first.target, fight.target.zhandouli, fight.ret !== 1);
    });
    board.points.txtOwn.rawText = own;
    board.points.txtOther.rawText = other;
    board.points.txtOwn.color = isWon ? gain : lack;
    board.points.txtOther.color = isWon ? lack : gain;
    // Each step builds on the one before. With two fights the points go to 26 + 244 = 270, the
    // board is 366 high, the closing line stands at 300 + 366 + 16 = 682 and the column ends at
    // 722. The column is centred, so its height must be right for the whole to stand in the
    // middle.
    board.points.y = END.top + this.fights.length * END.row;
    board.height = board.paper.height = board.points.y + END.foot;
    txtClose.y = board.y + board.height + 16;
    column.height = txtClose.y + txtClose.height;
  }

  protected override onAppear() {
    const { boxWord, txtClose } = this.ui;
    const { isWon } = matchResult(this.fights[0].param);
    SoundManager.playUISound(isWon ? 'victory' : 'fail');
    const word = playMagic(boxWord, 360, 200, isWon ? 'Win' : 'Lose', {
      type: SkeletonSprite.TYPE_LANG,
      action: ActionName.ENTER,
      autoDispose: false,
    });
    // After the entrance the word goes over to its idle action; it stays until `onHide` disposes
    // of it, since `autoDispose` is off.
    word.onEnd = () => word.play(ActionName.IDLE);
    this.word = word;
    txtClose.visible = false;
    // The tap is listened for only now, and the line that invites it appears at the same moment.
    after(this.shown, 'heard', UNHEARD, () => {
      txtClose.visible = true;
      this.closeOnTap();
    });
  }

  protected override onHide(fromClose: boolean) {
    this.word?.dispose();
    // The same instance is shown again and `onAppear` adds its listener each time. One left over
    // would hear taps during the next pause.
    this.ui.off('tap', this);
    // When the panel is only covered, say by the fight's details, the fights are kept for its
    // return.
    if (!fromClose) return;
    this.fights = [];
    PanelManager.open(Panel.KING_WAR);
  }
}

type Side = ViewOf<typeof KingWarEndPanelScene>['board']['fights'][number]['own'];

function showSide(side: Side, { head, headFrame, name, lv }: RoleBaseInfo, power: number, isWinner: boolean) {
  side.head.setHead(head);
  side.head.setHeadBg(headFrame);
  // The level is written in `txtLv`, so the head is given -1 instead.
  side.head.setLv(-1);
  side.txtName.rawText = name;
  side.txtLv.rawText = Lang.getLangArg('{1}级', [lv]);
  side.txtPower.rawText = Lang.fill('战力 {1}', [numberFix(power)]);
  side.grey = !isWinner;
}
