import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { opened, shots } from '../../../uikit/shots';
import { HerocommentPanel } from './HerocommentPanel';

shots({ heroComments: () => opened(HerocommentPanel.instance, (one) => one.show(HeroBag.getActiveHeros()[0]), 800) });
