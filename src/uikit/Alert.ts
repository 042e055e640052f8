import { only } from '../engine/only';
import type { Wording } from '../engine/text/written';
import { AlertScene } from './Alert.scene';
import { BasePanel } from './BasePanel';
import { Consent } from './Consent';

/** CANCEL or CONFIRM, and whether the player wants to be asked again during this login. */
type Answered = (answer: 0 | 1, ticked: boolean) => void;

/** Asks the player before something happens. Closing the question is no answer. */
export class Alert extends BasePanel<typeof AlertScene> {
  static readonly CANCEL = 0;
  static readonly CONFIRM = 1;
  /** One button or two. */
  static readonly ONE = 1;
  static readonly TWO = 2;

  static get instance() {
    return only(this);
  }
  readonly scene = AlertScene;

  private content = '';
  private callback?: Answered;
  private consent!: Consent;
  private type: number = Alert.TWO;
  private check = false;
  private txtDesc = '';
  private cancelText = '';
  private confirmText = '';
  private linkBack?: (link: string) => void;

  /** Takes the place of a question that is still open. `check` adds a box to tick. */
  static show(
    content: Wording,
    callback?: Answered,
    type: number = Alert.TWO,
    check = false,
    txtDesc = '本次登录不再提示',
    cancelText = '',
    confirmText = '',
  ) {
    const alert = Alert.instance;
    alert.content = content;
    alert.callback = callback;
    alert.consent = new Consent();
    alert.type = type;
    alert.check = check;
    alert.txtDesc = txtDesc;
    alert.cancelText = cancelText;
    alert.confirmText = confirmText;
    alert.present();
    alert.setTop();
  }

  /** Hears of links in the question, in later ones too, until somebody else does. */
  static setLinkClick(run: (link: string) => void) {
    Alert.instance.linkBack = run;
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.content;
  }

  protected override onFirst() {
    const { txtContent, btnLogin, labLogin } = this.ui;
    this.press('btnConfirmOne', () => this.answer(Alert.CONFIRM));
    this.press('btnConfirm', () => this.answer(Alert.CONFIRM));
    this.press('btnCancel', () => this.answer(Alert.CANCEL));
    this.press(labLogin, () => {
      btnLogin.selected = !btnLogin.selected;
    });
    txtContent.on('link', this, (link) => this.linkBack?.(link));
  }

  override onShow() {
    const { txtContent, btnConfirmOne, boxTwo, btnCancel, btnConfirm, btnLogin, labLogin } = this.ui;
    txtContent.text = this.content;
    btnCancel.label = this.cancelText || '取消';
    btnConfirm.label = btnConfirmOne.label = this.confirmText || '确认';
    btnConfirmOne.visible = this.type === Alert.ONE;
    boxTwo.visible = !btnConfirmOne.visible;
    btnLogin.visible = labLogin.visible = this.check;
    btnLogin.selected = false;
    labLogin.text = this.txtDesc;
  }

  private answer(answer: 0 | 1) {
    const { callback, consent } = this;
    this.close();
    consent.act(() => callback?.(answer, this.ui.btnLogin.selected));
  }
}
