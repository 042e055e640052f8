import { receive, receiver } from '../../../uikit/panel';
import { DrawcardPanel } from '../../draws/recruiting/DrawcardPanel';
import { HeroBagPanel, recommendLineups } from '../list/HeroBagPanel';
import { hangInHeroWindow } from '../window/heroWindow';
import { HeroRecommendPanel } from './HeroRecommendPanel';
import { HeroSharePanel } from './HeroSharePanel';

recommendLineups.fill(() => HeroRecommendPanel.instance.open());
hangInHeroWindow({ btnShare: { press: (hero) => HeroSharePanel.instance.show(hero) } });

receive(receiver(() => HeroRecommendPanel.instance, 'GC_ZHENRONGTUIJIAN_QUERY', 'GC_ZHENRONGTUIJIAN_GET'));
receive({
  GC_ZHENRONGTUIJIAN_GET() {
    HeroBagPanel.instance.refresh();
    DrawcardPanel.instance.refreshRed();
  },
});
