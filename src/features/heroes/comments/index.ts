import { openComments } from '../book/HeroBookPanel';
import { hangInHeroWindow } from '../window/heroWindow';
import { HerocommentPanel } from './HerocommentPanel';

openComments.fill((hero) => HerocommentPanel.instance.show(hero));
hangInHeroWindow({ btnCommen: { press: (hero) => HerocommentPanel.instance.show(hero) } });
