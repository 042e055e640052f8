import { EventPage, Lang, Msg, only } from '../../../gamekit/events/page';
import { font } from '../../../uikit/markup';
import { CDKeyPanelScene } from './CDKeyPanel.scene';

const EMPTY = 26;
const TYPED = 28;

/** Codes that bring a gift: the server says what becomes of them, and writes. */
export class CDKeyPanel extends EventPage<typeof CDKeyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CDKeyPanelScene;

  /** The server has nothing to tell of it. */
  protected override query() {
    return undefined;
  }

  protected override onFirst() {
    const { txtDesc, inputCDKey } = this.ui;
    const marked = ['兑换码', '奖励'].map((word) => font(Lang.getLang(word), '#ffa093', 36));
    txtDesc.text = Lang.getLangArg('输入{1}可兑换{2}', marked);
    inputCDKey.on('change', this, () => {
      inputCDKey.fontSize = inputCDKey.text ? TYPED : EMPTY;
    });
    this.ask('btnSend', () => Msg.CG_CDK(inputCDKey.text));
  }

  GC_CDK() {
    this.refresh();
  }

  protected override onAppear() {
    const { inputCDKey } = this.ui;
    inputCDKey.text = '';
    inputCDKey.fontSize = EMPTY;
  }
}
