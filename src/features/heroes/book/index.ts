import { DataHero } from '../../../gamekit/cells/GridData';
import { receive } from '../../../uikit/panel';
import { HeroBookPanel } from './HeroBookPanel';

receive(HeroBookPanel);
receive({
  // Whose fragments the player has.
  GC_SUIPIAN_HERO_QUERY: ({ hero }) => HeroBookPanel.instance.show(new DataHero(hero)),
});
