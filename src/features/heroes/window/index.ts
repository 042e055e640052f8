import { HeroOrder, heroChanged } from '../../../gamekit/bags/heroMessages';
import { receive, receiver } from '../../../uikit/panel';
import { HeroMainPanel } from './HeroMainPanel';

heroChanged.add((dynamic, index) => HeroMainPanel.instance.showLvUpEffect(index, dynamic), HeroOrder.COMPARISON);
heroChanged.add(() => HeroMainPanel.instance.GC_HERO_BAG_DYNAMIC());

receive(
  receiver(
    () => HeroMainPanel.instance,
    'GC_HERO_BAG_STATIC',
    'GC_HERO_BAG_ADD',
    'GC_HERO_BAG_DELETE',
    'GC_HERO_BAG_LOCK',
    'GC_HERO_EQUIP_QUERY',
    'GC_HERO_EQUIP_PUTON',
    'GC_HERO_EQUIP_PUTOFF',
    'GC_HERO_LEVEL_UP',
    'GC_HERO_JUEXING_DO',
    'GC_HERO_RESET',
    'GC_SHENBING_HERO_QUERY',
  ),
);
