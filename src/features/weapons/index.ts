import { openWeapons } from '../../gamekit/heroes/carriedWeapon';
import { Panel, panel, receive } from '../../uikit/panel';
import { ShenbingBagDialog } from './ShenbingBagDialog';
import { ShenbingPanel } from './ShenbingPanel';
import { ShenbingSoulDialog } from './ShenbingSoulDialog';
import { ShenbingStarPanel } from './ShenbingStarPanel';

panel(ShenbingPanel, { [Panel.DIVINE_WEAPONS]: (weapons) => weapons.open() });
receive(ShenbingStarPanel);
receive(ShenbingSoulDialog);
receive(ShenbingBagDialog);

openWeapons.fill((hero, weapon) => {
  if (weapon) ShenbingPanel.instance.show(weapon.shenBingID, hero);
  else ShenbingBagDialog.instance.open();
});
