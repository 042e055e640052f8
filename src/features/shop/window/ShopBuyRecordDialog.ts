import { Pieces } from '../../../net/Pieces';
import { inkSoft, lack } from '../../../uikit/kit/colours';
import { BR, font, fontBr } from '../../../uikit/markup';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type ShopAutoRecordInfo } from '../../../uikit/panel';
import { toDate, toTimeOfDay } from '../../../uikit/times';
import { byDay, readRecord } from './autoBuying';
import { ShopBuyRecordDialogScene } from './ShopBuyRecordDialog.scene';

const SIZE = 24;

function lineOf(record: string) {
  const { second, deed, gain } = readRecord(record);
  return (
    font(`${toTimeOfDay(second)} ${Lang.getLang(deed)} `, '', SIZE) +
    fontBr(gain.map(Lang.getLang).join(''), lack, SIZE)
  );
}

/** What was bought by itself, day by day. */
export class ShopBuyRecordDialog extends BasePanel<typeof ShopBuyRecordDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShopBuyRecordDialogScene;
  private type = 0;
  private readonly records = new Pieces<ShopAutoRecordInfo>();

  show(type: number) {
    this.type = type;
    this.present();
  }

  protected override query() {
    return Msg.CG_SHOP_AUTO_LIST_RECORD(this.type);
  }

  GC_SHOP_AUTO_LIST_RECORD({ records, isEnd, shopType }: ReceivedFields['GC_SHOP_AUTO_LIST_RECORD']) {
    if (shopType === this.type && this.records.take(records, isEnd)) this.answered();
  }

  override onShow() {
    const { txtRecords, panel, empty } = this.ui;
    const days = byDay(this.records.all);
    empty.visible = !days.length;
    txtRecords.text = days
      .map(([day, records]) => fontBr(toDate(day, '-'), inkSoft, SIZE) + records.map(lineOf).join(''))
      .join(BR);
    panel.toTop();
  }
}
