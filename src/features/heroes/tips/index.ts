import { explains } from '../../../gamekit/tips/TipRouter';
import { HeroBriefInfo } from '../../../net/records';
import { receive, receiver } from '../../../uikit/panel';
import { HeroInfoSimple } from './HeroInfoSimple';
import { HeroShareTipPanel } from './HeroShareTipPanel';

explains(HeroBriefInfo, (hero) => {
  HeroInfoSimple.instance.show(hero);
  return undefined;
});

receive({
  ...receiver(
    () => HeroInfoSimple.instance,
    'GC_HERO_BAG_STATIC',
    'GC_HERO_BAG_DYNAMIC',
    'GC_HEROWAR_HEROS_DYNAMIC_QUERY',
  ),
  GC_HERO_SHARE_DATA: ({ hero }) => HeroShareTipPanel.instance.show(hero),
});
