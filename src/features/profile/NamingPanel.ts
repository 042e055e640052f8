import { checkWritten, dropWritten } from '../../boot/checkWritten';
import type { Node } from '../../engine/Node';
import type { Scene } from '../../engine/scene';
import type { Input } from '../../engine/text/Input';
import { nameIn } from '../../engine/text/written';
import { BasePanel, Lang, Msg, type ReceivedFields, Toast, type Written } from '../../uikit/panel';
import { lock } from '../../uikit/waiting';
import { faultOf } from './names';
import { changeName } from './roleMessages';

interface NamingView {
  txtInput: Input;
  btnRadom: Node;
  btnConfirm: Node;
}

/** The player writes a name, or takes what the server thinks of. */
export abstract class NamingPanel<V extends NamingView> extends BasePanel<Scene<V>> {
  /** What stands there until the server has thought of a name. */
  private replaced = '';
  private proposed = '';
  /** Why the player can't pay for another name, if there is a reason. */
  protected abstract readonly lack: string;

  protected override onFirst() {
    this.press(this.ui.btnRadom, () => this.askForName());
    this.press(this.ui.btnConfirm, () => this.confirm());
  }

  /** What the player has written is still there when he comes back from another page, or after a lost line. */
  protected override onAppear() {
    if (!this.ui.txtInput.text) this.askForName();
  }

  protected override onHide() {
    dropWritten(this);
  }

  GC_ROLE_RANDOM_NAME({ firstPart, secondPart }: ReceivedFields['GC_ROLE_RANDOM_NAME']) {
    // By now the player may have written a name.
    if (!this.inStage() || this.ui.txtInput.text !== this.replaced) return;
    this.proposed = Lang.getLang(firstPart) + Lang.getLang(secondPart);
    this.ui.txtInput.text = this.replaced = this.proposed;
  }

  GC_ROLE_CHANGE_NAME({ result }: ReceivedFields['GC_ROLE_CHANGE_NAME']) {
    // Players are named in one of two dialogs.
    if (result && this.isOpened) this.close();
    else this.refresh();
  }

  private askForName() {
    this.replaced = this.ui.txtInput.text;
    Msg.CG_ROLE_RANDOM_NAME();
  }

  private confirm() {
    const text = nameIn(this.ui.txtInput.text);
    const fault = faultOf(text) || this.lack;
    if (fault) Toast.show(fault);
    else if (text === this.proposed) {
      // The server's own names need nobody who reads them. What the player wrote before is over.
      dropWritten(this);
      this.take(text);
    } else checkWritten(this, 'name', text, (checked) => this.take(checked));
  }

  private take(name: Written) {
    if (changeName(name)) lock(this.ui.btnConfirm);
  }
}
