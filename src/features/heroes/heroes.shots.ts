import { HeroBag } from '../../gamekit/bags/HeroBag';
import { opened, shots } from '../../uikit/shots';
import { HeroMainPanel } from './window/HeroMainPanel';
import { HeroTab } from './window/heroWindow';

const all = () => HeroBag.getActiveHerosInHeroBag();

const showHero =
  (n: number, tab: number = HeroTab.TRAIN) =>
  () =>
    opened(HeroMainPanel.instance, (one) => one.show(all()[n], all(), tab), 1200);

shots({
  hero: showHero(0),
  heroYoung: showHero(20),
});
