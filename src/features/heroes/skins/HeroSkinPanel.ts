import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { bonusesOf, showBonuses } from '../../../gamekit/growth/showBonuses';
import { BasePanel, Msg, only, type ReceivedFields, type SkinBagInfo } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { HeroSkinPanelScene } from './HeroSkinPanel.scene';
import { SkinPanel } from './SkinPanel';

/** The costume of the hero in the hero window. */
export class HeroSkinPanel extends BasePanel<typeof HeroSkinPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroSkinPanelScene;
  private told?: { hero: DataHero; skin: SkinBagInfo | undefined };
  /** The answer does not say whose costumes they are. */
  private readonly question = new Question((hero: DataHero) => Msg.CG_SKIN_HERO(hero.id));

  protected override query() {
    const { hero, fixed } = HeroWatch;
    return hero && fixed?.skin ? this.question.ask(hero) : undefined;
  }
  GC_SKIN_HERO({ skins: [skin] }: ReceivedFields['GC_SKIN_HERO']) {
    const hero = this.question.answered();
    if (!hero || hero !== HeroWatch.hero) return;
    this.told = { hero, skin };
    this.answered();
  }
  /** A costume was put on or taken off. */
  GC_HERO_BAG_STATIC() {
    this.renew();
  }

  private get skin() {
    return this.told?.hero === HeroWatch.hero ? this.told?.skin : undefined;
  }

  protected override onFirst() {
    this.press('btnSkin', () => SkinPanel.instance.open());
    this.ask('btnPut', () => this.wear(this.skin?.ind));
    this.ask('btnOff', () => this.wear(this.skin && 0));
  }
  private wear(skin: number | undefined) {
    const { hero } = HeroWatch;
    return !!hero && skin !== undefined && Msg.CG_SKIN_ON(skin, hero.index);
  }

  override onShow() {
    const { ui, skin } = this;
    const { hero } = HeroWatch;
    ui.boxSkin.visible = !!skin;
    ui.txtNoSkin.visible = !skin;
    ui.btnPut.visible = !!skin && !skin.isOn;
    ui.btnOff.visible = !!skin?.isOn;
    centerRow([ui.btnSkin, ...[ui.btnPut, ui.btnOff].filter(({ visible }) => visible)], 640, 32);
    if (!hero) return;
    const { camp, star, body, id } = hero;
    ui.stand.show({ body: skin?.data.body || body || id, camp, star });
    ui.txtName.text = skin?.data.name ?? hero.name;
    if (!skin) return;
    ui.txtDesc.text = skin.data.desc;
    showBonuses(ui.attrs, bonusesOf(skin.data.attrs, []));
  }
}
