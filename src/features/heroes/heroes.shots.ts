import { ItemConst } from '../../data/ItemConst';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroWatch } from '../../gamekit/bags/HeroWatch';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { HeroTab } from '../../gamekit/heroes/heroWindow';
import { Msg, RoleData } from '../../uikit/panel';
import { opened, passed, shots } from '../../uikit/shots';
import { HeroBookPanel } from './book/HeroBookPanel';
import { BaoWuChoosePanel } from './equip/BaoWuChoosePanel';
import { BaoWuPanel } from './equip/BaoWuPanel';
import { EquipSelectPanel } from './equip/EquipSelectPanel';
import { HeroBagPanel } from './list/HeroBagPanel';
import { HeroStarSuccessDialog } from './star/HeroStarSuccessDialog';
import { HeroAttrInfoDialog } from './tips/HeroAttrInfoDialog';
import { HeroInfoSimple } from './tips/HeroInfoSimple';
import { HeroShareTipPanel } from './tips/HeroShareTipPanel';
import { HeroUpgradePanel } from './train/HeroUpgradePanel';
import { HeroUpgradeSuccess } from './train/HeroUpgradeSuccess';
import { HeroMainPanel } from './window/HeroMainPanel';

const all = () => HeroBag.getActiveHerosInHeroBag();
/** Who has reached the highest level of his grade. */
const grown = () => all().find(({ quality, star, lv }) => !quality && star <= 5 && lv === 30)!;
const withStars = (star: number) => all().find((hero) => hero.star === star)!;

const showHero =
  (hero: () => DataHero, tab: number = HeroTab.TRAIN) =>
  () =>
    opened(HeroMainPanel.instance, (one) => one.show(hero(), all(), tab), 1200);

shots({
  heroes: () => opened(HeroBagPanel.instance, (one) => one.show(), 1000),
  heroBook: () => opened(HeroBagPanel.instance, (one) => one.show(HeroBagPanel.BOOK), 1500),
  hero: showHero(() => all()[0]),
  heroYoung: showHero(() => all()[20]),
  heroStars5: showHero(() => all().find(({ star, up }) => star === 5 && up)!, HeroTab.STAR),
  heroStars8: showHero(() => withStars(8), HeroTab.STAR),
  heroStars12: showHero(() => withStars(12), HeroTab.STAR),
  async heroBookPage() {
    Msg.CG_HERO_BOOK_QUERY(2);
    await passed(300);
    const heroes = HeroBag.getBooKHerosByCamp(2);
    await opened(HeroBookPanel.instance, (one) => one.show(heroes[2], heroes, true), 1500);
  },
  async heroGrade() {
    const hero = grown();
    await showHero(() => hero)();
    await opened(HeroUpgradePanel.instance, (one) => one.show(hero));
  },
  async heroRisen() {
    const hero = grown();
    await showHero(() => hero)();
    await opened(HeroUpgradePanel.instance, (one) => one.show(hero));
    await opened(HeroUpgradeSuccess.instance, () => Msg.CG_HERO_UPGRADE_DO(hero.id, hero.index), 1800);
  },
  async heroStarred() {
    const hero = all().find(({ star, up }) => star === 5 && up)!;
    await showHero(() => hero, HeroTab.STAR)();
    const others = all().filter((one) => one.star === 5 && one.camp === hero.camp && !one.isLock && one !== hero);
    const copy = others.find(({ id }) => id === hero.id)!;
    const given = [copy, others.find((one) => one !== copy)!];
    const send = () =>
      Msg.CG_HERO_JUEXING_DO(
        hero.id,
        hero.index,
        given.map(({ id }) => id),
        given.map(({ index }) => index),
      );
    await opened(HeroStarSuccessDialog.instance, send, 1800);
  },
  heroEquip: () => opened(EquipSelectPanel.instance, (one) => one.show(all()[0], ItemConst.EQUIP_SUBTYPE_WEAPON)),
  async heroTreasure() {
    const [treasure] = ItemBag.getEquipsByPos(ItemConst.EQUIP_SUBTYPE_SHENQI);
    const [{ id, index }] = all();
    Msg.CG_HERO_EQUIP_PUTON(id, index, treasure.id);
    await opened(BaoWuPanel.instance, (one) => one.show(treasure, id, index), 500);
  },
  async heroFood() {
    const [, food] = ItemBag.getEquipsByPos(ItemConst.EQUIP_SUBTYPE_SHENQI);
    await opened(BaoWuChoosePanel.instance, (one) => one.show(food, 0, () => {}));
  },
  async heroAttributes() {
    await showHero(() => all()[0])();
    await opened(HeroAttrInfoDialog.instance, (one) => one.show(HeroWatch.now!));
  },
  heroTip: () => opened(HeroInfoSimple.instance, (one) => one.show(all()[3].source), 500),
  heroShared: () =>
    opened(HeroShareTipPanel.instance, () => Msg.CG_HERO_SHARE_DATA(0, RoleData.uuid, all()[0].index), 500),
});
