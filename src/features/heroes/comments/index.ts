import { hangInHeroWindow } from '../../../gamekit/heroes/heroWindow';
import { openComments } from '../book/HeroBookPanel';
import { HerocommentPanel } from './HerocommentPanel';

openComments.fill((hero) => HerocommentPanel.instance.show(hero));
hangInHeroWindow({ btnCommen: { press: (hero) => HerocommentPanel.instance.show(hero) } });
