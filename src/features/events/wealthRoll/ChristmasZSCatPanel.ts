import { Lang, only, type ReceivedFields } from '../../../uikit/panel';
import { RollPage } from './RollPage';
import { ChristmasZSCatPanelScene } from './roll.scene';

/** The same cat in the snow takes its time. */
export class ChristmasZSCatPanel extends RollPage {
  static get instance() {
    return only(this);
  }
  readonly scene = ChristmasZSCatPanelScene;
  protected readonly pace = { next: 500, rolls: 5000 };

  protected showWords({ leftCnt, needCharge }: ReceivedFields['GC_ABS_ACT_ZCJB_QUERY']) {
    const { txtCnt, htmlGet, txtMax, txtNeed } = this.ui;
    txtCnt.label = Lang.fill('剩余次数：{1}', [leftCnt]);
    htmlGet.text = '本次最高可获得';
    txtMax.text = '招财次数已达上限';
    txtNeed.rawText = Lang.getLangArg('再充值{1}元获得招财次数~', [needCharge]);
  }
}
