import { HeroOrder, heroChanged } from '../../../gamekit/bags/heroMessages';
import { HeroResetPanel } from '../../../gamekit/growth/reset/HeroResetPanel';
import { receive, receiver } from '../../../uikit/panel';
import { HeroMainPanel } from './HeroMainPanel';
import { hangInHeroWindow } from './heroWindow';

hangInHeroWindow({ btnReset: { press: (hero) => HeroResetPanel.instance.show(hero) } });

heroChanged.add((dynamic, index) => HeroMainPanel.instance.showLvUpEffect(index, dynamic), HeroOrder.COMPARISON);

const showAgain = () => HeroMainPanel.instance.refreshSoon();
heroChanged.add(showAgain);
receive({
  GC_HERO_BAG_STATIC: showAgain,
  GC_HERO_BAG_ADD: showAgain,
  GC_HERO_BAG_DELETE: showAgain,
  GC_HERO_BAG_LOCK: showAgain,
  GC_HERO_EQUIP_QUERY: showAgain,
  GC_HERO_JUEXING_DO: showAgain,
});
receive(
  receiver(
    () => HeroMainPanel.instance,
    'GC_HERO_EQUIP_PUTON',
    'GC_HERO_EQUIP_PUTOFF',
    'GC_HERO_LEVEL_UP',
    'GC_HERO_RESET',
    'GC_SHENBING_HERO_QUERY',
  ),
);
