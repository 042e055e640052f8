import { HeroOrder, heroChanged } from '../../../gamekit/bags/heroMessages';
import { HeroResetPanel } from '../../../gamekit/growth/reset/HeroResetPanel';
import { HeroTab, hangInHeroWindow } from '../../../gamekit/heroes/heroWindow';
import { EventBus, Panel, panel, receive } from '../../../uikit/panel';
import { showBest } from '../list/showBest';
import { HeroMainPanel } from './HeroMainPanel';

panel(HeroMainPanel, { [Panel.HERO]: () => showBest(HeroTab.TRAIN, true) });

/** With more of them nobody begins anew. */
const MOST_STARS = 13;
hangInHeroWindow({
  btnReset: {
    press: (hero) => HeroResetPanel.instance.show(hero),
    isShown: ({ star }, tab) => star <= MOST_STARS && tab !== HeroTab.FUWEN,
  },
});

heroChanged.add((dynamic, index) => HeroMainPanel.instance.showLvUpEffect(index, dynamic), HeroOrder.COMPARISON);

const showAgain = () => HeroMainPanel.instance.refreshSoon();
heroChanged.add(showAgain);
EventBus.on('refresh_red', HeroMainPanel, showAgain);
receive({
  GC_HERO_BAG_STATIC: showAgain,
  GC_HERO_BAG_ADD: showAgain,
  GC_HERO_BAG_DELETE: showAgain,
  GC_HERO_BAG_LOCK: showAgain,
  GC_HERO_EQUIP_QUERY: showAgain,
});
