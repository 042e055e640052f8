/*
 * Asks for the days of the tournament and lists them with date, time and description, marking the
 * current one.
 */
import { ink, lack } from '../../../uikit/kit/colours';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { toMonthAndDay, toTimeOfDay } from '../../../uikit/times';
import { KWDFSaichengDialogScene } from './KWDFSaichengDialog.scene';

/** What happens when in the tournament. */
export class KWDFSaichengDialog extends BasePanel<typeof KWDFSaichengDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFSaichengDialogScene;
  /**
   * Nothing but the reply sets this, and onShow() takes it apart without a check, so drawing has
   * to wait for the first reply.
   */
  private told!: ReceivedFields['GC_KINGWAR_SAICHENG_QUERY'];

  protected override query() {
    return Msg.CG_KINGWAR_SAICHENG_QUERY();
  }

  GC_KINGWAR_SAICHENG_QUERY(told: ReceivedFields['GC_KINGWAR_SAICHENG_QUERY']) {
    this.told = told;
    this.answered();
  }

  override onShow() {
    const { days, nowDay } = this.told;
    this.ui.listMingRank.show(days, (row, { day, startTS, desc }) => {
      const isNow = day === nowDay;
      row.arrow.visible = isNow;
      row.txtTip.rawText = toMonthAndDay(startTS);
      row.txtTime.rawText = toTimeOfDay(startTS);
      row.txtDes.text = desc;
      // A colour is set in both cases, so a row that is drawn again for another day does not keep
      // the mark.
      for (const label of [row.txtTip, row.txtTime, row.txtDes]) label.color = isNow ? lack : ink;
    });
  }
}
