import { receive } from '../../../uikit/panel';
import { DrawcardPanel } from '../../draws/recruiting/DrawcardPanel';
import { HeroBagPanel, recommendLineups } from '../list/HeroBagPanel';
import { hangInHeroWindow } from '../window/heroWindow';
import { HeroRecommendPanel } from './HeroRecommendPanel';
import { HeroSharePanel } from './HeroSharePanel';

recommendLineups.fill(() => HeroRecommendPanel.instance.open());
hangInHeroWindow({ btnShare: { press: (hero) => HeroSharePanel.instance.show(hero) } });

receive(HeroRecommendPanel);
receive({
  GC_ZHENRONGTUIJIAN_GET() {
    HeroBagPanel.instance.refresh();
    DrawcardPanel.instance.refreshRed();
  },
});
