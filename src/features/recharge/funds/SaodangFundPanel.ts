import { Lang, only, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { FundPage, vipExpText } from './FundPage';
import { SaodangFundPanelScene } from './funds.scene';

const groundOf = (bg: number) => `superfund/bg${bg}.jpg`;

/** Pays for sweeps, of whatever the server counts. */
export class SaodangFundPanel extends FundPage {
  static get instance() {
    return only(this);
  }
  readonly scene = SaodangFundPanelScene;
  override res = [1, 2].map(groundOf);
  private ground = '';

  GC_SAODANG_FUND_QUERY({ fund }: ReceivedFields['GC_SAODANG_FUND_QUERY']) {
    const { buyItem: product, isBuy, list, desc, vipExp, goPanelID, bg } = fund;
    this.ground = groundOf(bg);
    this.tellFund(
      { product, isBought: !!isBuy, worth: '', extra: vipExpText(vipExp) },
      list.map(({ id, nowValue: done, maxValue: of, state, items: rewards }) => ({
        id,
        // What it takes tells one row from the next.
        task: Lang.getLangArg(desc, [done, of]),
        rewards,
        state,
        done,
        of,
        go: goPanelID ? () => PanelManager.open(goPanelID) : undefined,
      })),
    );
  }

  GC_SAODANG_FUND_GET({ taskId }: ReceivedFields['GC_SAODANG_FUND_GET']) {
    this.markTaken(taskId);
  }

  override onShow() {
    this.ui.ground.skin = this.ground;
    super.onShow();
  }
}
