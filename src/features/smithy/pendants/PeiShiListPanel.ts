import { Attr } from '../../../data/Attr';
import { type DataHero, DataYuPei } from '../../../gamekit/cells/GridData';
import { rarityInk } from '../../../uikit/kit/colours';
import { BasePanel, type ItemInfo, Lang, Msg, only } from '../../../uikit/panel';
import { PeiShiListPanelScene } from './PeiShiListPanel.scene';
import { PendantBag } from './PendantBag';
import { kinds } from './pendants';

/** Lets the player choose the pendant for one hole of a hero's ornament. */
export class PeiShiListPanel extends BasePanel<typeof PeiShiListPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PeiShiListPanelScene;
  private hero!: DataHero;
  private holeID = 0;
  /** The one that hangs there. */
  private worn?: DataYuPei;
  private tab = 0;

  show(hero: DataHero, holeID: number, worn?: ItemInfo) {
    this.hero = hero;
    this.holeID = holeID;
    this.worn = worn && new DataYuPei(worn);
    this.tab = this.worn ? this.worn.yupeiType - 1 : 0;
    this.present();
  }

  protected override onOpened() {
    this.ui.tabs.scrollToItem(this.tab - 1);
  }

  override onShow() {
    const { ui, worn, hero, holeID } = this;
    ui.tabs.show(kinds, ({ tab }, name, i) => {
      tab.label = name;
      tab.selected = i === this.tab;
      this.press(tab, () => this.choose(i));
    });
    const shown = PendantBag.getDatasByType(this.tab + 1);
    if (worn?.yupeiType === this.tab + 1) shown.unshift(worn);
    ui.empty.visible = !shown.length;
    ui.listPanel.show(shown, (row, pendant) => {
      const isWorn = pendant === worn;
      row.item.setData(pendant);
      row.txtName.rawText = Lang.getLang(pendant.name) + (isWorn ? Lang.getLang('（已镶嵌）') : '');
      row.txtName.color = rarityInk[pendant.rare];
      row.txtAttr.rawText = pendant.attrs
        .map((attr) => `+${Attr.getAttrName(attr)}  ${Attr.getListValue(attr)}`)
        .join('\n');
      row.btnWear.visible = !isWorn;
      row.btnOff.visible = isWorn;
      this.ask(row.btnWear, () => {
        Msg.CG_PEISHI_HOLE_WEAR_DO(hero.index, hero.id, holeID, pendant.id, pendant.index);
        this.close();
      });
      this.ask(row.btnOff, () => {
        Msg.CG_PEISHI_HOLE_WEAR_OFF(hero.index, hero.id, holeID, pendant.id);
        this.close();
      });
    });
  }

  private choose(tab: number) {
    this.tab = tab;
    this.refresh();
    this.ui.listPanel.toTop();
  }
}
