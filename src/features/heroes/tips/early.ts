import { explains } from '../../../gamekit/tips/TipRouter';
import { HeroBriefInfo, receive } from '../../../uikit/panel';
import { HeroInfoSimple } from './HeroInfoSimple';
import { HeroShareTipPanel } from './HeroShareTipPanel';

explains(HeroBriefInfo, (hero) => {
  HeroInfoSimple.instance.show(hero);
  return undefined;
});

receive(HeroInfoSimple);
receive({
  GC_HERO_SHARE_DATA: ({ hero }) => HeroShareTipPanel.instance.show(hero),
});
