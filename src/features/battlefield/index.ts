/*
 * Ties the battlefield to the rest of the game, and does so just by being imported. It registers
 * the panels, says how the fights against its enemies are set up, and closes the main panel at the
 * first entry into the city.
 */
import { CityOrder, cityEntered } from '../../boot/cityEntry';
import { Combat } from '../../data/Combat';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { fights } from '../../gamekit/fights/fights';
import { Panel, panel, receive } from '../../uikit/panel';
import { BattlefieldHelpPanel } from './assists/BattlefieldHelpPanel';
import { BattlefieldMainPanel } from './map/BattlefieldMainPanel';
import { BattleFieldRankPanel } from './rewards/BattleFieldRankPanel';
import { BattlefieldLogPanel } from './rewards/BattlefieldLogPanel';
import { BattlefieldRewardPanel } from './rewards/BattlefieldRewardPanel';
import { BattlefieldMonsterPanel } from './sweeps/BattlefieldMonsterPanel';
import { BattlefieldQuickBattlePanel } from './sweeps/BattlefieldQuickBattlePanel';

// Only the main panel is bound to a Panel id here; the others are registered with receive() alone.
panel(BattlefieldMainPanel, { [Panel.BATTLEFIELD]: (field) => field.open() });
receive(BattlefieldMonsterPanel);
receive(BattlefieldQuickBattlePanel);
receive(BattlefieldHelpPanel);
receive(BattlefieldRewardPanel);
receive(BattleFieldRankPanel);
receive(BattlefieldLogPanel);

fights({
  [Combat.BATTLEFIELD_MONSTER]: {
    // Hired heroes stand before the player's own in the choice for the line-up.
    heroes: (helpers) => [...helpers, ...HeroBag.getActiveHeros()],
    staysOpen: true,
  },
});

// After the next login it may be another player's map.
cityEntered.add((isFirst) => isFirst && BattlefieldMainPanel.instance.close(), CityOrder.CITY);
