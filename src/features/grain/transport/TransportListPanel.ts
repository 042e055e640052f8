/*
 * Asks the server for the state of the trips, lists the configured ships and sends the one the
 * player picks. The reply is stored before the panel is told that it is answered, because onShow
 * and the count read it. Ordinary ships go out after a confirmation, while the dragon ship first
 * asks whether a friend should help, and may hand over to TransportSupportPanel. The server's
 * answer to a sent ship closes the panel.
 */
import { HOUR } from '../../../base/durations';
import { Money } from '../../../gamekit/widgets/moneySources';
import { countdown, momentIn } from '../../../uikit/countdown';
import { ifSure } from '../../../uikit/ifSure';
import { font } from '../../../uikit/markup';
import { Alert, BasePanel, type CaoyunShipConfInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';
import { colors, DRAGON, outlines, shipName } from '../kinds';
import { ShipData } from '../ShipData';
import { shipPicture } from '../shipPicture';
import { ShipLuckyPanel } from './ShipLuckyPanel';
import { TransportListPanelScene } from './TransportListPanel.scene';
import { TransportSupportPanel } from './TransportSupportPanel';

/**
 * Goes where TransportSupportPanel passes the uuid of the chosen friend.
 */
const ALONE = '';

/** The five kinds of ships, each of which can be sent down the river. */
export class TransportListPanel extends BasePanel<typeof TransportListPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TransportListPanelScene;
  private told!: ReceivedFields['GC_CAOYUN_YUNSHU_QUERY'];
  /** When a trip comes back. */
  private yunshuCD = 0;

  protected override query() {
    return Msg.CG_CAOYUN_YUNSHU_QUERY();
  }
  GC_CAOYUN_YUNSHU_QUERY(told: ReceivedFields['GC_CAOYUN_YUNSHU_QUERY']) {
    this.told = told;
    this.yunshuCD = momentIn(told.leftTime);
    this.answered();
  }
  /** A ship has set out. */
  GC_CAOYUN_YUNSHU_DO() {
    this.close();
  }

  protected override onFirst() {
    this.ui.money.setType(Money.ZUANSHI);
  }

  override onShow() {
    const { ui, told } = this;
    // The spread makes a new array, so sorting leaves the shared configuration in its order.
    const types = [...ShipData.shipConf.values()].sort((a, b) => a.quality - b.quality);
    ui.list.show(types, (row, type) => {
      const { quality, sailTime, yunshuItems, yunshuCost } = type;
      const [cost] = yunshuCost;
      row.ship.skin = shipPicture(quality);
      row.txtName.text = shipName[quality];
      row.txtName.strokeColor = outlines[quality];
      // Only whole hours are told: a trip of an hour and a half reads as 1.
      row.txtTime.text = Lang.getLangArg('{1}小时', [Math.floor(sailTime / HOUR)]);
      row.rewards.setDatas(yunshuItems);
      // An empty cost list leaves cost undefined. Visibility is set either way, so a row that is
      // filled again can't keep the old state.
      row.cost.visible = !!cost;
      if (cost) row.cost.setCost(cost.id, cost.cnt);
      this.ask(row.btnSend, () => this.send(type));
    });
    countdown(this.shown, 'trips', this.yunshuCD, (left) => this.showCount(left));
    if (told.isLucky) ShipLuckyPanel.instance.show(told.luck);
    // The mark is cleared in the stored reply, so showing the panel again with the same reply
    // doesn't announce the luck twice.
    told.isLucky = 0;
  }

  private showCount(left: number) {
    const { leftCnt, maxCnt } = this.told;
    const wait = left ? `  ${Lang.getLangArg('次数恢复：{1}', [toDateTwo(left)])}` : '';
    this.ui.txtCount.rawText = `${Lang.getLang('今日可运输：')}${leftCnt}/${maxCnt}${wait}`;
  }

  private send({ quality, name }: CaoyunShipConfInfo) {
    if (quality === DRAGON) this.sendDragon();
    else {
      const ship = font(Lang.getLang(name), colors[quality], 24);
      ifSure([Lang.fill('已选择{1}，是否扬帆启航？', [ship])], () => Msg.CG_CAOYUN_YUNSHU_DO(ALONE, quality));
    }
  }

  private sendDragon() {
    Alert.show(
      '暂未选择好友助阵，是否亲自护卫？',
      (answer) => {
        // Any answer but CONFIRM leads to the choice of a friend, and nothing is sent until that
        // panel confirms.
        if (answer === Alert.CONFIRM) Msg.CG_CAOYUN_YUNSHU_DO(ALONE, DRAGON);
        else TransportSupportPanel.instance.open();
      },
      Alert.TWO,
      false,
      '',
      '好友助阵',
      '亲自护送',
    );
  }
}
