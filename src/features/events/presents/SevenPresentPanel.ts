import { only, type ReceivedFields } from '../../../uikit/panel';
import { PresentsPanel } from './PresentsPanel';
import { takenOn } from './presentDays';
import { SevenPresentPanelScene } from './presents.scene';

/** A present for each of the first seven days on which the player comes. */
export class SevenPresentPanel extends PresentsPanel<typeof SevenPresentPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SevenPresentPanelScene;
  protected readonly body = '405010';

  GC_PRESENT_SEVENDAY_LOGIN_QUERY({ days }: ReceivedFields['GC_PRESENT_SEVENDAY_LOGIN_QUERY']) {
    this.tell(0, days);
  }
  GC_PRESENT_SEVENDAY_LOGIN_GIFT({ day }: ReceivedFields['GC_PRESENT_SEVENDAY_LOGIN_GIFT']) {
    this.change(takenOn(day));
  }
}
