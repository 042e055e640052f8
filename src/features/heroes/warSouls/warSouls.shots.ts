import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroTab } from '../../../gamekit/heroes/heroWindow';
import { Msg } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { skillOf } from './showStarLines';
import { WuHunJinJieSuccess } from './WuHunJinJieSuccess';
import { WuHunLvUpPanel } from './WuHunLvUpPanel';
import { WuHunTip } from './WuHunTip';
import { WarSouls } from './warSouls';

const withStars = (star: number) => HeroBag.getActiveHeros().find((hero) => hero.star === star)!;

/** Somebody with a soul that is awake. */
async function awake(star = 12) {
  const hero = withStars(star);
  Msg.CG_WUHUN_UNLOCK(hero.index);
  Msg.CG_WUHUN_JUEXING_UP(hero.index, 1, [], []);
  await opened(HeroMainPanel.instance, (one) => one.show(hero, [], HeroTab.TRAIN), 800);
  HeroMainPanel.instance.ui.tab.choose(HeroTab.WUHUN);
  await passed(600);
  return hero;
}

shots({
  heroWarSoul: () => awake(),
  heroWarSoulOther: () => awake(10),
  async heroWarSoulAsleep() {
    await opened(HeroMainPanel.instance, (one) => one.show(withStars(9)), 800);
    HeroMainPanel.instance.ui.tab.choose(HeroTab.WUHUN);
    await passed(600);
  },
  async warSoulRefine() {
    const hero = await awake();
    await opened(WuHunLvUpPanel.instance, (one) => one.show(hero), 500);
  },
  async warSoulStar() {
    const soul = WarSouls.of(await awake())!;
    await opened(WuHunTip.instance, (one) => one.show(soul, soul.stars[4]), 500);
  },
  async warSoulFull() {
    const soul = WarSouls.of(await awake())!;
    await opened(WuHunJinJieSuccess.instance, (one) => one.show(skillOf(soul.stars[0])!), 1500);
  },
});
