import { DataHero } from '../../../gamekit/cells/GridData';
import { receive, receiver } from '../../../uikit/panel';
import { HeroBookPanel } from './HeroBookPanel';

receive({
  ...receiver(
    () => HeroBookPanel.instance,
    'GC_HERO_BAG_STATIC',
    'GC_HERO_BOOK_DYNAMIC_QUERY',
    'GC_HERO_BOOK_GET_REWARD',
    'GC_CAVE_HELP_HERO_CHECK',
  ),
  // Whose fragments the player has.
  GC_SUIPIAN_HERO_QUERY: ({ hero }) => HeroBookPanel.instance.show(new DataHero(hero)),
});
