import { ItemConst } from '../../../data/ItemConst';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { HeroResetPanel } from '../../../gamekit/growth/reset/HeroResetPanel';
import { BasePanel, Msg, only, type ReceivedFields, type TianfuInfo } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { HeroTalentActive } from './HeroTalentActive';
import { HeroTalentPanelScene } from './HeroTalentPanel.scene';
import { HeroTalentPreview } from './HeroTalentPreview';
import { HeroTalentUp } from './HeroTalentUp';
import { HerotalentUnlock } from './HerotalentUnlock';
import { showTalentSlot } from './showTalentSlot';
import { Slot } from './talents';

/** The talents of a hero: in each slot one of three, which then grows. */
export class HeroTalentPanel extends BasePanel<typeof HeroTalentPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroTalentPanelScene;
  private readonly hero = this.subject<DataHero>();
  private told!: ReceivedFields['GC_TIANFU_QUERY'];
  /** By slots: the talent that the player looks at before one is active. */
  private readonly pointed = new Map<number, number>();

  show(hero: DataHero) {
    this.hero.wanted = hero;
    this.present();
  }
  protected override query() {
    return Msg.CG_TIANFU_QUERY(this.hero.wanted.index);
  }
  GC_TIANFU_QUERY(told: ReceivedFields['GC_TIANFU_QUERY']) {
    const { wanted, shown } = this.hero;
    if (told.heroIndex !== wanted?.index) return;
    if (shown !== wanted) this.pointed.clear();
    this.told = told;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnReset', () => HeroResetPanel.instance.showTalents(this.hero.shown));
  }

  override onShow() {
    const { material, slots } = this.ui;
    const { item, tianfus } = this.told;
    const ways = () => ItemConst.CG_ITEM_PATH(item.id);
    material.init(ways, ways, itemPicture(item.icon));
    material.showHeld(item.id);
    slots.about = this.hero.shown;
    slots.show(tianfus, (row, slot) => {
      showTalentSlot(row, slot, this.pointed.get(slot.id) ?? 1);
      this.press(row.cover, () => this.touch(slot, 0));
      row.talents.forEach(({ frame, btnDo }, i) => {
        this.press(frame, () => this.touch(slot, i + 1));
        this.press(btnDo, () => this.raise(slot, i + 1));
      });
    });
  }

  private touch(slot: TianfuInfo, sub: number) {
    const { heroIndex } = this.told;
    if (slot.status !== Slot.UNLOCKED) HerotalentUnlock.instance.show(heroIndex, slot.id);
    else if (!slot.choose) {
      this.pointed.set(slot.id, sub);
      this.refresh();
    } else if (slot.choose === sub) HeroTalentPreview.instance.show(heroIndex, slot.id, sub);
    else HeroTalentActive.instance.show(heroIndex, slot.id, sub);
  }

  private raise(slot: TianfuInfo, sub: number) {
    const dialog = slot.choose === sub ? HeroTalentUp.instance : HeroTalentActive.instance;
    dialog.show(this.told.heroIndex, slot.id, sub);
  }
}
