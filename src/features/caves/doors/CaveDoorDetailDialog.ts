/*
 * Shows the details of one campaign and sends what the player decides: enter, continue, end, or
 * look into a chest. The server's reply is kept in copy and opens the dialog, and the buttons read
 * copy when pressed, so they act on the latest reply. Cave.playCopy, which the list panel sets,
 * decides which buttons are visible.
 */
import { ifSure } from '../../../uikit/ifSure';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Cave } from '../scene/Cave';
import { showChests } from '../showChests';
import { CaveDoorDetailDialogScene } from './CaveDoorDetailDialog.scene';
import { CaveDoorPanel } from './CaveDoorPanel';

/** What awaits the player in a campaign, and the way in. */
export class CaveDoorDetailDialog extends BasePanel<typeof CaveDoorDetailDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveDoorDetailDialogScene;
  private copy!: ReceivedFields['GC_CAVE_COPY_DETAIL'];

  GC_CAVE_COPY_DETAIL(copy: ReceivedFields['GC_CAVE_COPY_DETAIL']) {
    this.copy = copy;
    // A reply that comes after the player has left the list is still stored, but does not open the
    // dialog.
    if (CaveDoorPanel.instance.inStage()) this.present();
  }

  /** Another campaign may have begun, or ended. */
  GC_CAVE_COPY_LIST() {
    this.refresh();
  }

  protected override onFirst() {
    // Entering and continuing send the same message. The id is read at the press, so a later reply
    // needs no new binding.
    const enter = () => Msg.CG_CAVE_COPY_ENTER(this.copy.copyId);
    this.ask('btnEnter', enter);
    this.ask('btnContinue', enter);
    this.press('btnEnd', () =>
      ifSure(['结束冒险后关卡内敌人和进度都将会重置，奖励不会重置，是否结束冒险？'], () => {
        // The dialog closes only if the message call reports success; otherwise it stays and the
        // player can try again.
        if (Msg.CG_CAVE_COPY_RESET()) this.close();
      }),
    );
    this.ask('boxReward1', () => Msg.CG_CAVE_COPY_BOX_SHOW(this.copy.copyId, 1));
    this.ask('boxReward2', () => Msg.CG_CAVE_COPY_BOX_SHOW(this.copy.copyId, 2));
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.copy;
  }

  override onShow() {
    const { ui } = this;
    const { copyId, name, bg, desc, boxes } = this.copy;
    // Compares with the campaign that is running now, so the same details show one button or two
    // depending on the last list.
    const isPlaying = Cave.playCopy === copyId;
    ui.bg.skin = `cave/cavebg_${bg}.png`;
    ui.txtName.text = name;
    ui.txtContent.text = desc;
    ui.scroll.toTop();
    ui.btnEnter.visible = !isPlaying;
    ui.btnContinue.visible = ui.btnEnd.visible = isPlaying;
    showChests(ui, boxes);
  }
}
