import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { opened, shots } from '../../../uikit/shots';
import { HeroRecommendPanel } from './HeroRecommendPanel';
import { HeroSharePanel } from './HeroSharePanel';

shots({
  recommended: () => opened(HeroRecommendPanel.instance, (one) => one.open(), 500),
  shareHero: () => opened(HeroSharePanel.instance, (one) => one.show(HeroBag.getActiveHeros()[0])),
});
