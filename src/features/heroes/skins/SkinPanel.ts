import type { SkinBagInfo } from '../../../net/records';
import { BasePanel, EventBus, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { SkinDetailDialog } from './SkinDetailDialog';
import { SkinPanelScene } from './SkinPanel.scene';
import { showSkin } from './showSkin';

const OWN = 0;
const BOOK = 2;
const ALL = -1;

/** The player's costumes, and all that there are. */
export class SkinPanel extends BasePanel<typeof SkinPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SkinPanelScene;
  protected override readonly showsAtOnce = true;
  private selectIndex = OWN;
  private itemSelIndex = ALL;
  /** Of the tab in sight, by the places in the wardrobe. They may come in several messages. */
  private readonly skins = new Map<number, SkinBagInfo>();

  protected override query() {
    if (this.selectIndex === OWN) return Msg.CG_SKIN_BAG();
    return this.selectIndex === BOOK ? Msg.CG_SKIN_BOOK() : undefined;
  }
  GC_SKIN_BAG({ skins }: ReceivedFields['GC_SKIN_BAG']) {
    this.hear(OWN, skins);
  }
  GC_SKIN_BOOK({ skins }: ReceivedFields['GC_SKIN_BOOK']) {
    this.hear(BOOK, skins);
  }
  private hear(tab: number, skins: readonly SkinBagInfo[]) {
    if (tab !== this.selectIndex) return;
    for (const skin of skins) this.skins.set(skin.ind, skin);
    this.answered();
  }

  protected override onFirst() {
    const { tab, camps } = this.ui;
    this.setFull();
    this.press(tab, () => this.onTab(tab.selected));
    this.press(camps, () => this.onItemTab(camps.selected));
  }

  protected override onAppear() {
    EventBus.event('open_menu', this);
  }
  protected override onHide(fromClose: boolean) {
    if (!fromClose) return;
    this.selectIndex = OWN;
    this.itemSelIndex = ALL;
    this.skins.clear();
  }

  onTab(index: number) {
    this.selectIndex = index;
    this.skins.clear();
    this.present();
    this.ui.skinList.toTop();
  }

  /** The same camp again takes the filter off. */
  onItemTab(camp: number) {
    this.itemSelIndex = camp === this.itemSelIndex ? ALL : camp;
    this.refresh();
    this.ui.skinList.toTop();
  }

  override onShow() {
    const { tab, camps, skinList, empty } = this.ui;
    tab.selected = this.selectIndex;
    camps.selected = this.itemSelIndex;
    const wanted = [...this.skins.values()].filter(
      ({ data }) => this.itemSelIndex === ALL || data.camp === this.itemSelIndex + 1,
    );
    empty.visible = !wanted.length;
    skinList.show(wanted, ({ item }, skin) => {
      showSkin(item, skin);
      this.press(item, () => SkinDetailDialog.instance.show(skin));
    });
  }
}
