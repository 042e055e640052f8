import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { HeroTab } from '../../../gamekit/heroes/heroWindow';
import { Lang, Toast } from '../../../uikit/panel';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { HeroBagPanel } from './HeroBagPanel';

/** The best hero in the hero window, with the list below. `finger` points at the place for his crystal. */
export function showBest(tab: HeroTab, finger = false) {
  const heroes = HeroBag.getActiveHerosInHeroBag();
  const show = () => HeroMainPanel.instance.show(heroes[0], heroes, tab, 0, finger);
  if (heroes.length) HeroBagPanel.instance.show(HeroBagPanel.HERO, show);
  else Toast.show(Lang.getLangArg('{1}背包没有{2}，去{3}看看吧~', ['武将', '武将', '招将']));
}
