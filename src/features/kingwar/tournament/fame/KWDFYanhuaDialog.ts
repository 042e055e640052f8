/*
 * Opens on the server's answer about the fireworks instead of a call from the hall, and closes
 * when the server reports that they were lit.
 */
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { KWDFMingrenDialog } from './KWDFMingrenDialog';
import { KWDFYanhuaDialogScene } from './KWDFYanhuaDialog.scene';

/** What fireworks bring, to the whole server and to whoever lights them. */
export class KWDFYanhuaDialog extends BasePanel<typeof KWDFYanhuaDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFYanhuaDialogScene;
  private told!: ReceivedFields['GC_KINGWAR_MINGREN_LIHUA_QUERY'];

  GC_KINGWAR_MINGREN_LIHUA_QUERY(told: ReceivedFields['GC_KINGWAR_MINGREN_LIHUA_QUERY']) {
    this.told = told;
    // The answer may come after the player has left the hall; then it is kept but nothing opens.
    if (KWDFMingrenDialog.instance.inStage()) this.present();
  }

  /** They are in the sky. */
  GC_KINGWAR_MINGREN_LIHUA_DO() {
    this.close();
  }

  protected override onFirst() {
    const { rewards1, rewards2, btnDFEnter } = this.ui;
    for (const row of [rewards1, rewards2]) row.setCenterX(this.ui.box.width / 2);
    this.closeOnTap();
    // The dialog stays open after this until the reply closes it.
    this.ask(btnDFEnter, () => Msg.CG_KINGWAR_MINGREN_LIHUA_DO());
  }

  override onShow() {
    const { items, items2, leftCnt } = this.told;
    const { rewards1, rewards2, btnDFEnter } = this.ui;
    rewards1.setDatas(items);
    rewards2.setDatas(items2);
    // With none left the button disappears, but the rewards can still be read.
    btnDFEnter.visible = leftCnt > 0;
    btnDFEnter.label = Lang.fill('燃放（{1}）', [leftCnt]);
  }
}
