import { ItemConst } from '../../../data/ItemConst';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { Money } from '../../../gamekit/widgets/moneySources';
import { ifSure } from '../../../uikit/ifSure';
import { BasePanel, type ItemInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { isBeingPolished, polish } from './polish';
import { ShuiJingFinal } from './ShuiJingFinal';
import { ShuiJingSuccess } from './ShuiJingSuccess';
import { ShuiJingUpPanelScene } from './ShuiJingUpPanel.scene';
import { isAtTop, roomLeft, showCrystal } from './showCrystal';
import { UP_HEIGHT } from './sizes';

/** From this rarity on the player is asked first. */
const PRECIOUS = 5;
const Mode = { ANY_KINDS: 1, KEEPS_KINDS: 2 } as const;

/** A crystal becomes a better one, with attributes of the same kinds or of others. */
export class ShuiJingUpPanel extends BasePanel<typeof ShuiJingUpPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShuiJingUpPanelScene;
  protected override readonly showsAtOnce = true;
  private oldData!: ItemInfo;
  private next?: ReceivedFields['GC_SHUIJING_UPLV_QUERY'];
  private hero!: DataHero;
  /** What the crystal is by now. The player sees it when the light has gone. */
  private risen?: ItemInfo;

  show(crystal: ItemInfo, hero: DataHero) {
    this.hero = hero;
    this.begin(crystal);
  }

  private begin(crystal: ItemInfo) {
    this.take(crystal);
    this.present();
  }
  private take(crystal: ItemInfo) {
    this.oldData = crystal;
    this.next = this.risen = undefined;
  }

  protected override query() {
    return Msg.CG_SHUIJING_UPLV_QUERY(Mode.KEEPS_KINDS, this.hero.id, this.hero.index);
  }
  GC_SHUIJING_UPLV_QUERY(next: ReceivedFields['GC_SHUIJING_UPLV_QUERY']) {
    if (next.heroIndex !== this.hero?.index) return;
    this.next = next;
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    ui.money1.setType(Money.JINBI);
    ui.money2.setType(Money.ZUANSHI);
    ui.money3.setType(Money.SHUIJING);
    // The money tree stands below dialogs.
    this.press(ui.money1, () => this.close());
    this.press('btnBest', () => ShuiJingFinal.instance.show(this.hero));
    ui.btnSelect.selected = true;
    ui.btnSelect.on('change', this, () => this.refresh());
    this.press('txtSelect', () => {
      ui.btnSelect.selected = !ui.btnSelect.selected;
    });
    this.press('btnUp', () => this.rise());
  }
  protected override onLeft() {
    this.ui.btnSelect.selected = true;
  }
  protected override onHide() {
    if (this.risen) this.take(this.risen);
  }

  override onShow() {
    const { ui, oldData, next } = this;
    const [preview] = next?.nextItems ?? [];
    const keeps = ui.btnSelect.selected;
    showCrystal(ui.now, oldData);
    ui.next.visible = !!preview;
    if (preview) showCrystal(ui.next, preview, !keeps);
    ui.box.height = UP_HEIGHT - roomLeft(oldData, preview);
    ui.gold.visible = ui.stone.visible = !!next;
    ui.gold.setCost(ItemConst.ITEM_GOLD, next?.needJinbi ?? 0);
    ui.stone.setCost(ItemConst.ITEM_SHUIJING_UPLEVEL_ID, next?.needItemCnt ?? 0);
    ui.diamonds.visible = keeps && !!preview && next!.needZuanshi > 0;
    ui.diamonds.setCost(ItemConst.ITEM_ZUANSHI, next?.needZuanshi ?? 0);
    centerRow([ui.gold, ui.stone, ui.diamonds], ui.box.width, 40);
  }

  private rise() {
    const { hero, ui, next } = this;
    // Nothing is bought whose price can't be seen.
    if (!next) this.askForRest();
    if (!next || isBeingPolished(this.shown)) return;
    const mode = ui.btnSelect.selected ? Mode.KEEPS_KINDS : Mode.ANY_KINDS;
    ifSure(this.oldData.rare < PRECIOUS ? [] : ['确定要升饰品吗？'], () => {
      if (next === this.next && this.inStage()) Msg.CG_SHUIJING_UPLV_DO(mode, hero.id, hero.index);
    });
  }

  GC_SHUIJING_UPLV_DO({ heroIndex, item }: ReceivedFields['GC_SHUIJING_UPLV_DO']) {
    if (!this.isOpened || heroIndex !== this.hero.index) return;
    this.risen = item;
    if (this.inStage()) polish(this.shown, this.ui, () => this.showRisen(item));
    else if (isAtTop(item)) this.close();
    else this.take(item);
  }

  private showRisen(item: ItemInfo) {
    if (isAtTop(item)) {
      this.close();
      return;
    }
    ShuiJingSuccess.instance.show(this.oldData, item);
    this.begin(item);
  }
}
