import { BasePanel, EventBus, Msg, only, type ReceivedFields, type SkinBagInfo } from '../../../uikit/panel';
import { SkinDetailDialog } from './SkinDetailDialog';
import { SkinPanelScene } from './SkinPanel.scene';
import { showSkin } from './showSkin';

const [OWN, FRAGMENTS, BOOK] = [0, 1, 2];
const ALL = -1;

/** The player's costumes, and all that there are. */
export class SkinPanel extends BasePanel<typeof SkinPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SkinPanelScene;
  private readonly tab = this.subject(OWN);
  private itemSelIndex = ALL;
  /** Of each tab. They may come in several messages. */
  private readonly skins = [OWN, FRAGMENTS, BOOK].map(() => new Map<number, SkinBagInfo>());

  protected override query() {
    const { wanted } = this.tab;
    if (wanted === FRAGMENTS) return undefined;
    return wanted === BOOK ? Msg.CG_SKIN_BOOK() : Msg.CG_SKIN_BAG();
  }
  GC_SKIN_BAG({ skins }: ReceivedFields['GC_SKIN_BAG']) {
    this.hear(OWN, skins);
  }
  GC_SKIN_BOOK({ skins }: ReceivedFields['GC_SKIN_BOOK']) {
    this.hear(BOOK, skins);
  }
  private hear(tab: number, skins: readonly SkinBagInfo[]) {
    // Only what the player has stands in a place of its own.
    for (const skin of skins) this.skins[tab].set(tab === BOOK ? skin.data.id : skin.ind, skin);
    if (tab === this.tab.wanted) this.answered();
  }

  protected override onFirst() {
    const { tab, camps } = this.ui;
    this.setFull();
    this.press(tab, () => {
      this.tab.wanted = tab.selected;
      this.present();
    });
    this.press(camps, () => this.onItemTab(camps.selected));
  }

  protected override onAppear() {
    EventBus.event('open_menu', this);
  }
  protected override onLeft() {
    this.itemSelIndex = ALL;
    for (const skins of this.skins) skins.clear();
  }

  /** The same camp again takes the filter off. */
  onItemTab(camp: number) {
    this.itemSelIndex = camp === this.itemSelIndex ? ALL : camp;
    this.refresh();
  }

  override onShow() {
    const { tab, camps, skinList, empty } = this.ui;
    const { shown } = this.tab;
    tab.selected = shown;
    camps.selected = this.itemSelIndex;
    const wanted = [...this.skins[shown].values()].filter(
      ({ data }) => this.itemSelIndex === ALL || data.camp === this.itemSelIndex + 1,
    );
    empty.visible = !wanted.length;
    const fill = ({ item }: (typeof skinList.rows)[number], skin: SkinBagInfo) => {
      showSkin(item, skin);
      this.press(item, () => SkinDetailDialog.instance.show(skin));
    };
    skinList.about = `${shown} ${this.itemSelIndex}`;
    skinList.show(wanted, fill);
  }
}
