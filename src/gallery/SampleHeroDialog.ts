import { Attr } from '../data/Attr';
import { ItemConst } from '../data/ItemConst';
import { HeroBag } from '../gamekit/bags/HeroBag';
import type { DataHero } from '../gamekit/cells/GridData';
import { showOnCard } from '../gamekit/cells/showOnCard';
import { attributeGrowth, showGrowth } from '../gamekit/growth/showGrowth';
import type { HeroDynamicInfo, HeroUpgradeInfo } from '../net/records';
import { BasePanel, Msg, only, type ReceivedFields, receive } from '../uikit/panel';
import { centerRow } from '../uikit/places';
import { SampleHeroDialogScene } from './SampleHeroDialog.scene';

/** Improves one hero among many, and none while the next one is on the way. */
export class SampleHeroDialog extends BasePanel<typeof SampleHeroDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleHeroDialogScene;
  private readonly hero = this.subject<DataHero | undefined>(undefined);
  private now!: HeroDynamicInfo;
  /** The one who is shown, now and one grade further. */
  private seen!: { now: HeroDynamicInfo; next: HeroUpgradeInfo };

  show(hero: DataHero) {
    this.hero.wanted = hero;
    this.present();
  }

  /** Answers come in the order of their questions: the dialog opens with the last one. */
  protected override query() {
    const { wanted } = this.hero;
    if (!wanted) return false;
    const { id, index } = wanted;
    return Msg.CG_HERO_BAG_DYNAMIC(id, index) && Msg.CG_HERO_UPGRADE_QUERY(id, index);
  }

  GC_HERO_BAG_DYNAMIC({ heroIndex, dynamic }: ReceivedFields['GC_HERO_BAG_DYNAMIC']) {
    if (heroIndex === this.hero.wanted?.index) this.now = dynamic;
  }
  GC_HERO_UPGRADE_QUERY({ heroIndex, preview }: ReceivedFields['GC_HERO_UPGRADE_QUERY']) {
    if (heroIndex !== this.hero.wanted?.index) return;
    this.seen = { now: this.now, next: preview };
    this.answered();
  }
  GC_HERO_UPGRADE_DO() {
    this.renew();
  }

  protected override onFirst() {
    this.press('btnLeft', () => this.turn(-1));
    this.press('btnRight', () => this.turn(1));
    this.ask('btnUp', () => {
      const { shown } = this.hero;
      return !!shown && Msg.CG_HERO_UPGRADE_DO(shown.id, shown.index);
    });
  }

  override onShow() {
    const { shown } = this.hero;
    if (!shown) return;
    const { now, next } = this.seen;
    const { growth, gold, fruit } = this.ui;
    showOnCard(this.ui, shown);
    showGrowth(growth, [
      { name: '等级上限', now: now.maxLv, next: next.maxLv },
      // Only what changes, and armour once: there is no room for all.
      ...attributeGrowth(
        now.attrs,
        next.attr.filter(({ key }) => key !== Attr.DEF),
      ).filter((line) => line.next !== line.now),
    ]);
    gold.setCost(ItemConst.ITEM_GOLD, next.needJinbi);
    fruit.setCost(ItemConst.ITEM_JINJIEGUO, next.needItemCnt);
    centerRow([gold, fruit], 600, 40);
  }

  private turn(by: number) {
    const heroes = HeroBag.getActiveHeros();
    this.show(heroes.at((heroes.indexOf(this.hero.wanted!) + by) % heroes.length)!);
  }
}

receive(SampleHeroDialog);
