import { opens, Panel, receive, receiver } from '../../uikit/panel';
import { openWeapons } from '../heroes/window/carriedWeapon';
import { ShenbingBagDialog } from './ShenbingBagDialog';
import { ShenbingPanel } from './ShenbingPanel';
import { ShenbingSoulDialog } from './ShenbingSoulDialog';
import { ShenbingStarPanel } from './ShenbingStarPanel';

opens({ [Panel.DIVINE_WEAPONS]: () => ShenbingPanel.instance.open() });
openWeapons.fill((hero, weapon) => {
  if (weapon) ShenbingPanel.instance.show(weapon.shenBingID, hero);
  else ShenbingBagDialog.instance.open();
});

receive(
  receiver(
    () => ShenbingPanel.instance,
    'GC_SHENBING_QUERY',
    'GC_SHENBING_LV_UP_QUERY',
    'GC_SHENBING_ACTIVE',
    'GC_SHENBING_HERO_PUTOFF',
  ),
);
receive(receiver(() => ShenbingStarPanel.instance, 'GC_SHENBING_STAR_UP_QUERY'));
receive(receiver(() => ShenbingSoulDialog.instance, 'GC_SHENBING_SOUL_QUERY', 'GC_SHENBING_SOUL_USE'));
receive(receiver(() => ShenbingBagDialog.instance, 'GC_SHENBING_HERO_SELECT_QUERY'));
