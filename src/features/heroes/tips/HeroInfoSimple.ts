import { SoundManager } from '../../../base/SoundManager';
import { Attr } from '../../../data/Attr';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { showHeroAttributes, showHeroSkills } from '../../../gamekit/heroes/showHero';
import type { HeroBriefInfo, HeroDynamicInfo, HeroStaticInfo } from '../../../net/records';
import { BasePanel, Msg, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { HeroInfoSimpleScene } from './HeroInfoSimple.scene';
import { showTipHead } from './showTipHead';

const HEIGHT = { whole: 420, head: 196 };

/** Nobody has ever trained him, as far as the record tells. */
const isFresh = ({ lv, quality }: HeroBriefInfo) => lv <= 1 && !quality;

/**
 * Who a hero is, in a few lines, whoever has him. Of the player's own heroes the server tells all, of others only how everybody
 * of that name begins: whoever has grown since then is shown as his record has him, and nothing else.
 */
export class HeroInfoSimple extends BasePanel<typeof HeroInfoSimpleScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroInfoSimpleScene;
  override res = ['grid'];
  protected override readonly showsAtOnce = true;
  private heroData!: HeroBriefInfo;
  private heroStatic?: HeroStaticInfo;
  private heroDynamic?: HeroDynamicInfo;
  /** All that there is to know came with the hero. */
  private bHasData = false;

  show(hero: HeroBriefInfo) {
    this.heroData = hero;
    this.heroStatic = this.heroDynamic = undefined;
    this.bHasData = false;
    this.present();
  }

  GC_HEROWAR_HEROS_DYNAMIC_QUERY({ hero, dynamic, fixed }: ReceivedFields['GC_HEROWAR_HEROS_DYNAMIC_QUERY']) {
    if (!PanelManager.getPanel(Panel.FOG_WAR)?.inStage()) return;
    this.heroData = hero;
    this.heroStatic = fixed;
    this.heroDynamic = dynamic;
    this.bHasData = true;
    this.present();
  }

  private get isOwn() {
    const { index, uuid, id } = this.heroData;
    const own = HeroBag.getGridDataByIndex(index);
    return !!uuid && own?.uuid === uuid && own.id === id;
  }

  protected override query() {
    if (this.bHasData) return undefined;
    const { id, index } = this.heroData;
    return Msg.CG_HERO_BAG_STATIC(id) && (!this.isOwn || Msg.CG_HERO_BAG_DYNAMIC(id, index));
  }

  GC_HERO_BAG_STATIC({ fixed, dynamic }: ReceivedFields['GC_HERO_BAG_STATIC']) {
    const { heroData: hero } = this;
    if (this.bHasData || fixed.id !== hero?.id) return;
    this.heroStatic = fixed;
    if (!this.isOwn && isFresh(hero) && dynamic.zhandouli === hero.zhandouli) this.heroDynamic = dynamic;
    this.answered();
  }
  GC_HERO_BAG_DYNAMIC({ heroIndex, dynamic }: ReceivedFields['GC_HERO_BAG_DYNAMIC']) {
    if (this.bHasData || heroIndex !== this.heroData?.index || !this.isOwn) return;
    this.heroDynamic = dynamic;
    this.answered();
  }

  protected override onAppear() {
    SoundManager.playUISound('tip');
  }

  override onShow() {
    const { ui, heroData: hero, heroStatic: fixed, heroDynamic: now } = this;
    const isWhole = !!now || this.isOwn || (!fixed && isFresh(hero));
    ui.more.visible = isWhole;
    ui.box.height = isWhole ? HEIGHT.whole : HEIGHT.head;
    showTipHead(ui, { hero, fixed, now });
    showHeroAttributes(ui.attributes, now?.attrs, Attr.DEF_SHOW);
    showHeroSkills(ui.skills, now ? [now.skillID, ...now.beSkill] : [], now?.quality);
  }
}
