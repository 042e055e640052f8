import { ItemConst } from '../../../data/ItemConst';
import { EventGroups } from '../../../gamekit/events/EventGroups';
import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import type { TopupInfo } from '../../../net/records';
import { isTAMRIK } from '../../../uikit/edition';
import {
  BasePanel,
  EventBus,
  Global,
  Lang,
  Msg,
  only,
  Panel,
  PanelManager,
  type ReceivedFields,
  RoleData,
  Toast,
} from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { centerRow } from '../../../uikit/places';
import { showPrice } from '../../../uikit/rewards';
import { extraOf, isUnderReview, offersToShow } from './offers';
import { VipPanelScene } from './VipPanel.scene';

/** The activity that sells ingots, as long as the server names no other. */
const TOP_UP = 3;
const BOUGHT = 2;
const SLIDE = 200;
/** What stands on the bar when there is no further level. */
const FULL = '1000000';

/** What the levels of VIPs give, and where ingots are bought: `VipPanel.instance.show(VipPanel.PAY)` */
export class VipPanel extends BasePanel<typeof VipPanelScene> {
  static readonly VIP = 0;
  static readonly PAY = 1;

  static get instance() {
    return only(this);
  }
  readonly scene = VipPanelScene;
  /** The tab, and the level whose privileges it shows. */
  private readonly view = this.subject({ type: VipPanel.VIP as number, level: 1 });
  private info: ReceivedFields['GC_VIP_INFO'] = { lv: 0, maxLv: 0, exp: 0, nextExp: 0 };
  private power?: ReceivedFields['GC_VIP_POWER_QUERY'];
  private offers: readonly TopupInfo[] = [];
  private activity = TOP_UP;

  /** Without a level it is the player's own. */
  show(type: number, level = -1) {
    const own = (level < 0 ? RoleData.vipLv : level) || 1;
    this.view.wanted = { type, level: type === VipPanel.VIP ? own : this.view.shown.level };
    this.present();
  }

  protected override query() {
    const { type, level } = this.view.wanted;
    if (type === VipPanel.VIP) return Msg.CG_VIP_POWER_QUERY(level);
    Msg.CG_YUNYING_GROUP_LIST(Panel.RECHARGE);
    return Msg.CG_ABS_ACT_DETAIL_QUERY(this.activity);
  }

  /** The ingots may have moved to another activity. */
  onListed() {
    const activity = EventGroups.tabsOf(Panel.RECHARGE)[0]?.id ?? this.activity;
    if (activity === this.activity) return;
    this.activity = activity;
    Msg.CG_ABS_ACT_DETAIL_QUERY(activity);
  }

  GC_VIP_INFO(info: ReceivedFields['GC_VIP_INFO']) {
    this.info = info;
    if (this.inStage()) this.showHead();
  }

  GC_VIP_POWER_QUERY(power: ReceivedFields['GC_VIP_POWER_QUERY']) {
    const { type, level } = this.view.wanted;
    if (type !== VipPanel.VIP || power.lv !== level) return;
    this.power = power;
    this.answered();
  }

  GC_TOPUP_QUERY({ offers }: ReceivedFields['GC_TOPUP_QUERY']) {
    this.offers = offersToShow(offers);
    if (this.view.wanted.type === VipPanel.PAY) this.answered();
  }

  /** The player has another card: some rewards depend on it. */
  onCard() {
    if (this.view.shown.type === VipPanel.VIP) this.renew();
  }

  protected override onFirst() {
    const { tabs, levels, btnCard } = this.ui;
    this.press('tabs', () => {
      if (tabs.selected !== this.view.wanted.type) this.show(tabs.selected);
    });
    levels.on('choose', this, () => this.show(VipPanel.VIP, levels.selected + 1));
    this.ask(this.ui.buy.press, () => this.buyGift());
    this.press(btnCard, () => PanelManager.open(Panel.PRIVILEGES));
    btnCard.visible = !Global.isTest;
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    EventBus.event('open_menu', this);
  }

  override onShow() {
    const { tabs, boxVip, boxPay } = this.ui;
    const { type } = this.view.shown;
    const isVip = type === VipPanel.VIP;
    tabs.selected = type;
    tabs.item(0)!.visible = !isUnderReview();
    boxVip.visible = isVip;
    boxPay.visible = !isVip;
    this.showHead();
    if (isVip) this.setVipInfo();
    else this.showOffers();
  }

  private showHead() {
    const { need, txtLevel, txtExp, exp: bar } = this.ui;
    const { lv, maxLv, exp, nextExp } = this.info;
    const isLast = lv >= maxLv;
    txtLevel.rawText = lv;
    txtExp.rawText = isLast ? FULL : `${exp}/${nextExp}`;
    bar.value = isLast || nextExp <= 0 ? 1 : Math.min(1, exp / nextExp);
    need.visible = !isLast;
    need.txtAmount.rawText = (nextExp - exp) * (Global.GORV === 1 ? 100 : 1);
    need.txtNext.rawText = `VIP${lv + 1}`;
    centerRow([need.txtMore, need.icon, need.txtAmount, need.txtLevelUp, need.txtNext], need.width, 8);
  }

  private setVipInfo() {
    const { ui, power } = this;
    if (!power) return;
    const [gift, card] = power.powers;
    const all = Array.from({ length: this.info.maxLv }, (_, i) => i + 1);
    ui.levels.show(all, (row, lv) => {
      row.tab.label = `VIP${lv}`;
      row.tab.selected = lv === power.lv;
      row.dot.visible = false;
    });
    ui.levels.selected = power.lv - 1;
    ui.levels.scrollToItem(Math.max(0, power.lv - 3), SLIDE);
    ui.title.label = Lang.getLangArg('VIP{1}特权', [power.lv]);
    ui.txtPowers.text = power.powers.map(({ desc }) => Lang.getLang(desc)).join('<br/>');
    ui.powers.toTop();

    const isBought = gift?.state === BOUGHT;
    const hasOld = !isBought && !!gift?.fakeZuanshi;
    ui.gift.setDatas(gift?.items ?? []);
    ui.txtOld.rawText = hasOld ? gift.fakeZuanshi : '';
    ui.imgOld.visible = hasOld;
    ui.buy.visible = !!gift && !isBought;
    ui.bought.visible = isBought;
    if (gift) showPrice(ui.buy, gift.needZuanshi, itemPicture(ItemConst.ITEM_ZUANSHI));

    ui.cardGift.setDatas(card?.items ?? []);
    ui.btnCard.label = power.hasMonthCard ? '已激活' : '激活月卡';
    ui.btnCard.disabled = !!power.hasMonthCard;
  }

  private buyGift() {
    const gift = this.power?.powers[0];
    if (!gift) return false;
    if (gift.state) return Msg.CG_VIP_GIFT_BUY(gift.id);
    Toast.show(Lang.getLangArg('达到VIP{1}时可兑换', [this.view.shown.level]));
    return false;
  }

  private showOffers() {
    const { offers, txtNote } = this.ui;
    const isGenerous = isTAMRIK();
    txtNote.text = isGenerous
      ? '每个档位第一次充值获得四倍奖励，后续每个档位持续双倍奖励'
      : '完成所有双倍奖励后，双倍奖励将会重置';
    offers.show(this.offers, (row, offer) => {
      const { value, label } = extraOf(offer);
      row.icon.skin = `vip/${offer.icon}.png`;
      row.txtCnt.rawText = offer.cnt;
      row.txtValue.rawText = value;
      row.double.label = label;
      row.double.visible = !!label;
      row.base.visible = isGenerous;
      row.base.label = String(offer.cnt);
      row.txtPrice.rawText = PurchaseFlow.getPrice(offer.buyItem);
      this.press(row, () => PurchaseFlow.payItem(offer.buyItem));
    });
  }
}
