import { showDailyGift } from '../../../gamekit/events/showDailyGift';
import { font } from '../../../uikit/markup';
import { Alert, Lang, only, Panel, PanelManager, type ReceivedFields, type SuperFundInfo } from '../../../uikit/panel';
import { FundPage, vipExpText } from './FundPage';
import { Superfund1PanelScene, Superfund2PanelScene } from './funds.scene';
import { SuperfundRewardPanel } from './SuperfundRewardPanel';

const OFFERED = 1;
const BOUGHT = 2;

/** For those who hold the supreme card: it pays for the days on which they come. */
abstract class SuperFund extends FundPage {
  private info!: SuperFundInfo;

  GC_SUPER_FUND_QUERY({ fund }: ReceivedFields['GC_SUPER_FUND_QUERY']) {
    const { canBuy, list, vipexp, zuanshi, buyItem: product, worth } = fund;
    const marked = [Lang.getLang('至尊终身卡'), zuanshi].map((word) => font(word, '#ffb59a', 20));
    this.info = fund;
    this.tellFund(
      {
        product,
        isBought: canBuy === BOUGHT,
        worth: worth > 0 ? Lang.fill('总价值{1}', [worth]) : '',
        extra: vipExpText(vipexp),
        desc: Lang.getLangArg(
          '{1}的用户可以在此界面激活基金，激活后立即获得{2}元宝，连续累计登录天数可领取豪华奖励。',
          marked,
        ),
      },
      list.map(({ day, reward, isGet: state }) => ({
        id: day,
        task: Lang.getLangArg('累计{1}天', [day]),
        rewards: [reward],
        state,
      })),
    );
  }

  /** One less waits there. */
  GC_SUPER_FUND_FULI_GET() {
    this.renew();
  }

  protected override buy() {
    if (this.info.canBuy === OFFERED) super.buy();
    else {
      Alert.show('须先激活至尊终身卡才能激活至尊基金，是否前往激活？', (answer) => {
        if (answer === Alert.CONFIRM) PanelManager.open(Panel.PRIVILEGES);
      });
    }
  }

  protected override onFirst() {
    super.onFirst();
    this.press('btnReward', () => SuperfundRewardPanel.instance.showOver(this));
  }

  override onShow() {
    const { btnReward } = this.ui;
    super.onShow();
    btnReward.visible = true;
    showDailyGift(btnReward, this.info.fuliRed === 1);
    btnReward.grey = false;
  }
}

export class Superfund1Panel extends SuperFund {
  static get instance() {
    return only(this);
  }
  readonly scene = Superfund1PanelScene;
}
export class Superfund2Panel extends SuperFund {
  static get instance() {
    return only(this);
  }
  readonly scene = Superfund2PanelScene;
}
