import { hangInHeroWindow } from '../../../gamekit/heroes/heroWindow';
import { recommendLineups } from '../../../gamekit/heroes/recommendLineups';
import { receive } from '../../../uikit/panel';
import { DrawcardPanel } from '../../draws/recruiting/DrawcardPanel';
import { HeroBagPanel } from '../list/HeroBagPanel';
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
