/*
 * Lists the spirits that fit one place and sends the chosen one as a message. The list is built
 * anew from the gear and the bag at each drawing, with the spirit already inside, if there is one,
 * in front. An answer about the same place closes the panel.
 */
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { WeaponSpiritBag } from '../../../gamekit/bags/WeaponSpiritBag';
import { DataQiling } from '../../../gamekit/cells/GridData';
import { rarityInk } from '../../../uikit/kit/colours';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { QiLingSelectPanelScene } from './QiLingSelectPanel.scene';
import { isSamePlace, type SpiritPlace } from './SpiritPlace';
import { describe, fitting } from './spirits';

/** Puts a weapon spirit into its place, or takes out the one that is there. */
export class QiLingSelectPanel extends BasePanel<typeof QiLingSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QiLingSelectPanelScene;
  /**
   * Set by show(), which has to be the way in: onShow reads it unchecked.
   */
  private place!: SpiritPlace;

  show(place: SpiritPlace) {
    this.place = place;
    this.present();
  }

  GC_QILING_PUT(done: ReceivedFields['GC_QILING_PUT']) {
    if (!this.isOpened || !isSamePlace(this.place, done)) return;
    this.close();
    Toast.show('操作成功');
  }
  GC_QILING_BAG_CHANGE() {
    this.refreshSoon();
  }

  override onShow() {
    const { list, empty } = this.ui;
    const { heroId, heroIndex, subType, slot } = this.place;
    const gear = HeroGear.of(HeroBag.getGridDataByIndex(heroIndex));
    const [inside] = gear?.spirits.get(subType)?.find(({ pos }) => pos === slot)?.qiling ?? [];
    const choice = [...(inside ? [new DataQiling(inside)] : []), ...fitting(WeaponSpiritBag.list, subType)];
    empty.visible = !choice.length;
    list.show(choice, (row, spirit, i) => {
      // Row 0 is the fitted spirit only if there is one, and its button sends id 0 to empty the
      // place. With one inside and two in the bag the buttons read 卸下, 替换, 替换; with none inside,
      // both read 镶嵌.
      const isInside = !!inside && !i;
      row.cell.setData(spirit);
      row.cell.setTopText(spirit.lv ? `+${spirit.lv}` : '');
      row.txtName.text = spirit.name;
      row.txtName.color = rarityInk[spirit.rare];
      row.txtFirst.rawText = describe(spirit.attrs[0]);
      row.txtSecond.rawText = describe(spirit.attrs[1]);
      row.btnPut.label = isInside ? '卸下' : inside ? '替换' : '镶嵌';
      this.ask(row.btnPut, () => Msg.CG_QILING_PUT(heroId, heroIndex, subType, slot, isInside ? 0 : spirit.id));
    });
  }
}
