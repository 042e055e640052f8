import { Attr } from '../../../data/Attr';
import { mianyiList } from '../../../data/attributes';
import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { DataEquip } from '../../../gamekit/cells/GridData';
import { EventPage, Lang, only } from '../../../gamekit/events/page';
import { rarityInk } from '../../../uikit/kit/colours';
import { getJobStr } from '../../../uikit/names';
import { LongYuSelectPanelScene } from './dragonJade.scene';

type Attribute = DataEquip['jobAttr'][number];
/** Whoever can't be harmed by something needs no number for that. */
const gainOf = (one?: Attribute) =>
  one ? `${Attr.getKeyName(one.key)}${mianyiList.has(one.key) ? '' : ` +${Attr.getListValue(one)}`}` : '';

/** The player's gear for a job, of which one piece is put in. */
export class LongYuSelectPanel extends EventPage<typeof LongYuSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LongYuSelectPanelScene;
  private current?: DataEquip;
  private choose: (piece?: DataEquip) => void = () => {};

  showFor(page: EventPage, current: DataEquip | undefined, choose: (piece?: DataEquip) => void) {
    Object.assign(this, { current, choose });
    this.showOver(page);
  }

  /** The bag has all that it shows. */
  protected override query() {
    return undefined;
  }

  override onShow() {
    const { list, empty } = this.ui;
    const pieces = ItemBag.getDatasByType(ItemConst.MAINTYPE_EQUIP).filter(
      (one): one is DataEquip => one instanceof DataEquip && one.job > 0,
    );
    empty.visible = !pieces.length;
    list.show(pieces, (row, piece) => {
      const isIn = piece.id === this.current?.id;
      row.cell.setData(piece);
      row.txtName.text = piece.name;
      row.txtName.color = rarityInk[piece.getColor()] ?? rarityInk[0];
      row.txtJob.rawText = Lang.getLangArg('属性限定：{1}', [getJobStr(piece.job)]);
      row.gains.forEach((line, i) => {
        line.rawText = gainOf(piece.jobAttr[i]);
      });
      row.btnChoose.label = isIn ? '卸下' : '选择';
      row.btnChoose.on('tap', row, () => {
        this.close();
        this.choose(isIn ? undefined : piece);
      });
    });
  }
}
