import { Attr } from '../../../data/Attr';
import { ItemConst } from '../../../data/ItemConst';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { type Growth, growthOf, showGrowth } from '../../../gamekit/growth/showGrowth';
import type { HeroDynamicInfo, HeroUpgradeInfo } from '../../../net/records';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { HeroUpgradePanelScene } from './HeroUpgradePanel.scene';
import { HeroUpgradeSuccess } from './HeroUpgradeSuccess';

type Grown = Pick<HeroDynamicInfo, 'maxLv' | 'zhandouli' | 'attrs'>;

const power = 'common/icon_power.png';

/** What a grade brings. */
export const gradeGrowth = (now: Grown, next: Grown): Growth[] => [
  { name: '等级上限：', now: now.maxLv, next: next.maxLv, icon: 'common/icon_exp.png' },
  { name: '战斗力：', now: now.zhandouli, next: next.zhandouli, icon: power },
  growthOf('血量：', Attr.HP, now.attrs, next.attrs),
  growthOf('攻击力：', Attr.ATK, now.attrs, next.attrs),
  growthOf('速度：', Attr.SPEED, now.attrs, next.attrs),
];

/** What the next grade of a hero brings, and what it costs. */
export class HeroUpgradePanel extends BasePanel<typeof HeroUpgradePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroUpgradePanelScene;
  private hero!: DataHero;
  private preview?: HeroUpgradeInfo;
  private oldData?: HeroDynamicInfo;

  /** It opens with the server's answer. */
  show(hero: DataHero) {
    this.hero = hero;
    this.present();
  }

  protected override query() {
    return Msg.CG_HERO_UPGRADE_QUERY(this.hero.id, this.hero.index);
  }

  GC_HERO_UPGRADE_QUERY({ heroIndex, preview }: ReceivedFields['GC_HERO_UPGRADE_QUERY']) {
    if (heroIndex !== this.hero?.index) return;
    this.preview = preview;
    this.oldData = HeroBag.getDynamicData(this.hero);
    this.answered();
  }

  GC_HERO_UPGRADE_DO({ heroIndex }: ReceivedFields['GC_HERO_UPGRADE_DO']) {
    const { hero, oldData, newSkill } = this;
    const now = hero && HeroBag.getDynamicData(hero);
    if (heroIndex !== hero?.index || !oldData || !now) return;
    this.close();
    HeroUpgradeSuccess.instance.show(oldData, now, newSkill);
  }

  protected override onFirst() {
    this.closeOnTap();
    this.ask('btnUp', () => Msg.CG_HERO_UPGRADE_DO(this.hero.id, this.hero.index));
  }

  /** That the next grade unlocks. */
  private get newSkill() {
    const { beSkill = [], quality = 0 } = this.oldData ?? {};
    return beSkill.find(({ need }) => need - quality === 1);
  }

  override onShow() {
    const { preview, oldData, newSkill } = this;
    const { box, growth, boxSkill, skill, boxBottom, gold, fruit } = this.ui;
    if (!preview || !oldData) return;
    const { maxLv, zhandouli, attr: attrs, needJinbi, needItemCnt } = preview;
    showGrowth(growth, gradeGrowth(oldData, { maxLv, zhandouli, attrs }));
    boxSkill.visible = !!newSkill;
    if (newSkill) {
      skill.setSource(newSkill);
      skill.setName(newSkill.name, '#4a2f22');
    }
    boxBottom.y = newSkill ? 456 : 334;
    box.height = boxBottom.y + boxBottom.height + 24;
    gold.setCost(ItemConst.ITEM_GOLD, needJinbi);
    fruit.setCost(ItemConst.ITEM_JINJIEGUO, needItemCnt);
    centerRow([gold, fruit], 600, 40);
  }
}
