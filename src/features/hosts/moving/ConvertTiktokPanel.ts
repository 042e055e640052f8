/*
 * Shows the notice whose number the server's answer carries. The answer is stored first, then
 * answered() is called, and onShow turns the number into the skin of the picture.
 */
import { EventPage, only, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { seenIcon } from '../../../gamekit/hostIcon';
import { SLIDE } from '../../../uikit/openEffects';
import { ConvertTiktokPanelScene } from './ConvertTiktokPanel.scene';

/** The game goes on in another app. The server says which of the notices tells it. */
export class ConvertTiktokPanel extends EventPage<typeof ConvertTiktokPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ConvertTiktokPanelScene;
  private picture = 0;

  GC_METASTASIS_PF_QUERY({ picture }: ReceivedFields['GC_METASTASIS_PF_QUERY']) {
    this.picture = picture;
    this.answered();
  }

  protected override onFirst() {
    this.setDialog(true, 0.8, SLIDE);
  }

  override onShow() {
    // With picture 2 this is convertTiktok2.png, so a picture must exist for each number the
    // server may send.
    this.ui.imgNotice.skin = `platform/miniGame/convertTiktok${this.picture}.png`;
    seenIcon(Panel.MIGRATION_NOTICE);
  }
}
