/*
 * Ties the spirits to the rest of the game when it is imported: it fills three hooks of the item
 * dialogs and registers the panels as receivers of messages.
 */
import { WeaponSpiritBag } from '../../../gamekit/bags/WeaponSpiritBag';
import { DataEquip } from '../../../gamekit/cells/GridData';
import { findSpirits, openSpirits, spiritLevel } from '../../../gamekit/itemInfo/itemEntries';
import { receive } from '../../../uikit/panel';
import { QiLingBagPanel } from './QiLingBagPanel';
import { QiLingPanel } from './QiLingPanel';
import { QiLingSelectPanel } from './QiLingSelectPanel';
import { ZhuLingPanel } from './ZhuLingPanel';

openSpirits.fill((item, { index }) => {
  // The place of the equipment on the hero serves as the panel's subType.
  if (item instanceof DataEquip) QiLingPanel.instance.show(index, item.pos);
});
// Dialogs count places from 0.
spiritLevel.fill((place) => WeaponSpiritBag.levelOf(place + 1));
findSpirits.fill((ids, found) => WeaponSpiritBag.queryData(ids, found));

receive(QiLingPanel);
receive(QiLingSelectPanel);
receive(ZhuLingPanel);
receive(QiLingBagPanel);
