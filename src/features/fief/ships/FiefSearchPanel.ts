/*
 * Lists lords whose war ships can be challenged and lets the player search for others. Lords and
 * waiting time come together in one answer, and onShow() draws both; a press on a row leads to the
 * lord's details or to FiefChallengePanel.
 */
import { HeroInfoDialog } from '../../../gamekit/dialogs/HeroInfoDialog';
import { countdown, momentIn } from '../../../uikit/countdown';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { toClockHMS } from '../../../uikit/times';
import { showLord } from '../showLord';
import { FiefChallengePanel } from './FiefChallengePanel';
import { FiefSearchPanelScene } from './FiefSearchPanel.scene';

/** Lords who own war ships, and who may lose them. */
export class FiefSearchPanel extends BasePanel<typeof FiefSearchPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefSearchPanelScene;
  private roles: ReceivedFields['GC_GARDEN_TREASURE_TARGET_QUERY']['roles'] = [];
  /** When the player may search again. */
  private end = 0;

  protected override query() {
    return Msg.CG_GARDEN_TREASURE_TARGET_QUERY();
  }
  GC_GARDEN_TREASURE_TARGET_QUERY({ roles, leftTime }: ReceivedFields['GC_GARDEN_TREASURE_TARGET_QUERY']) {
    this.roles = roles;
    this.end = momentIn(leftTime);
    this.answered();
  }

  protected override onFirst() {
    // Sends a message of its own, different from the one in query(). The list changes only when
    // GC_GARDEN_TREASURE_TARGET_QUERY arrives.
    this.ask('btnSearch', () => Msg.CG_GARDEN_TREASURE_TARGET_FIND());
  }

  override onShow() {
    const { list, empty, txtTime, btnSearch } = this.ui;
    empty.visible = !this.roles.length;
    list.show(this.roles, (row, role) => {
      showLord(row, role);
      row.txtPower.rawText = role.zhandouli;
      // Head and name both open the details, bound to the lord whom the row shows now.
      for (const part of [row.head, row.txtName]) this.press(part, () => HeroInfoDialog.instance.show(role));
      this.press(row.btnFight, () => FiefChallengePanel.instance.show(role));
    });
    countdown(this.shown, 'search', this.end, (left) => {
      // The button is locked for exactly as long as the waiting time is visible, since both hang
      // on the same `left`.
      btnSearch.disabled = left > 0;
      txtTime.visible = left > 0;
      txtTime.text = Lang.getLangArg('下次搜寻时间：{1}', [toClockHMS(left)]);
    });
  }
}
