/*
 * Lets the player pick one of three kinds of cheer and sends it for the player whose `uuid` came
 * in through `show`. The costs and bonuses come from the server first, and `onShow` draws from
 * that answer together with the current choice.
 */
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';
import { itemPicture } from '../../../../uikit/pictures';
import { KWDFZhuweiDialogScene } from './KWDFZhuweiDialog.scene';

/**
 * Must lie outside the card indexes, since 0 is a real choice.
 */
const NONE = -1;

/** How loud the player cheers for somebody. */
export class KWDFZhuweiDialog extends BasePanel<typeof KWDFZhuweiDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFZhuweiDialogScene;
  private uuid = '';
  private told!: ReceivedFields['GC_KINGWAR_ZHUWEI_DO_QUERY'];
  /** From 0 on. */
  private preSelet = NONE;

  show(uuid: string) {
    this.uuid = uuid;
    this.present();
  }

  protected override query() {
    return Msg.CG_KINGWAR_ZHUWEI_DO_QUERY();
  }

  GC_KINGWAR_ZHUWEI_DO_QUERY(told: ReceivedFields['GC_KINGWAR_ZHUWEI_DO_QUERY']) {
    this.told = told;
    this.answered();
  }

  protected override onFirst() {
    this.ui.kinds.forEach((kind, i) => {
      this.press(kind, () => {
        // A tap on the chosen card takes the choice back.
        this.preSelet = this.preSelet === i ? NONE : i;
        this.refresh();
      });
    });
    this.ask('btnDFEnter', () => {
      if (this.preSelet === NONE) Toast.show('您还未选择助威类型');
      else {
        // Cards count from 0 but the message counts from 1, so the middle card is sent as 2.
        Msg.CG_KINGWAR_ZHUWEI_DO(this.uuid, this.preSelet + 1);
        this.close();
      }
    });
  }

  override onShow() {
    const { costs, bonuses } = this.told;
    this.ui.kinds.forEach((kind, i) => {
      kind.ground.skin = `common/card${i === this.preSelet ? '_on' : ''}.png`;
      const cost = costs[i];
      // The ground is painted before this, so the highlight is right even on a card without a
      // cost.
      if (!cost) return;
      kind.icon.skin = itemPicture(cost.icon);
      kind.txtCnt.rawText = numberFix(cost.cnt);
      kind.txtDes.rawText = `${Lang.getLang('增益')}+${bonuses[i]}`;
    });
  }
}
