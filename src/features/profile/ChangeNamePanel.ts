import { checkWritten, dropWritten } from '../../boot/checkWritten';
import { ItemConst } from '../../data/ItemConst';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { lock } from '../../uikit/waiting';
import { ChangeNamePanelScene } from './ChangeNamePanel.scene';
import { faultOf } from './names';
import { changeName } from './roleMessages';

/** Another name for the player, who may write one or take what the server thinks of. */
export class ChangeNamePanel extends BasePanel<typeof ChangeNamePanelScene> {
  static get instance() {
    return only(ChangeNamePanel);
  }
  readonly scene = ChangeNamePanelScene;
  private changeCost = 0;
  /** What stands there until the server has thought of a name. */
  private replaced = '';

  /** It opens with the price. */
  protected override query() {
    return Msg.CG_ROLE_CHANGE_NAME_QUERY();
  }

  protected override onFirst() {
    this.press('btnRadom', () => this.askForName());
    this.press('btnConfirm', () => this.confirm());
  }

  override onShow() {
    const { price } = this.ui;
    price.visible = this.changeCost > 0;
    price.setCost(ItemConst.ITEM_ZUANSHI, this.changeCost);
    price.x = (this.ui.box.width - price.width) / 2;
  }

  protected override onAppear() {
    this.ui.txtInput.text = '';
    this.askForName();
  }

  protected override onHide() {
    dropWritten(this);
  }

  GC_ROLE_CHANGE_NAME_QUERY({ price }: ReceivedFields['GC_ROLE_CHANGE_NAME_QUERY']) {
    this.changeCost = price;
    this.answered();
  }

  GC_ROLE_RANDOM_NAME({ firstPart, secondPart }: ReceivedFields['GC_ROLE_RANDOM_NAME']) {
    // By now the player may have written a name.
    if (!this.inStage() || this.ui.txtInput.text !== this.replaced) return;
    this.ui.txtInput.text = this.replaced = Lang.getLang(firstPart) + Lang.getLang(secondPart);
  }

  GC_ROLE_CHANGE_NAME({ result }: ReceivedFields['GC_ROLE_CHANGE_NAME']) {
    if (result) this.close();
    else this.refresh();
  }

  private askForName() {
    this.replaced = this.ui.txtInput.text;
    Msg.CG_ROLE_RANDOM_NAME();
  }

  private confirm() {
    const { text } = this.ui.txtInput;
    const fault = faultOf(text);
    if (fault) Toast.show(fault);
    else if (ItemBag.getCountByID(ItemConst.ITEM_ZUANSHI) < this.changeCost) Toast.show('元宝不足');
    else {
      checkWritten(this, 'name', text, (checked) => {
        if (changeName(checked)) lock(this.ui.btnConfirm, this);
      });
    }
  }
}
