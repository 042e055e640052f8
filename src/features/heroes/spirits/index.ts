import { WeaponSpiritBag } from '../../../gamekit/bags/WeaponSpiritBag';
import { DataEquip } from '../../../gamekit/cells/GridData';
import { receive, receiver } from '../../../uikit/panel';
import { findSpirits, openSpirits, spiritLevel } from '../../bag/itemEntries';
import { QiLingBagPanel } from './QiLingBagPanel';
import { QiLingPanel } from './QiLingPanel';
import { QiLingSelectPanel } from './QiLingSelectPanel';
import { ZhuLingPanel } from './ZhuLingPanel';

openSpirits.fill((item, { index }) => {
  if (item instanceof DataEquip) QiLingPanel.instance.show(index, item.pos);
});
// Dialogs count places from 0.
spiritLevel.fill((place) => WeaponSpiritBag.levelOf(place + 1));
findSpirits.fill((ids, found) => WeaponSpiritBag.queryData(ids, found));

receive(
  receiver(
    () => QiLingPanel.instance,
    'GC_HERO_EQUIP_QUERY',
    'GC_HERO_EQUIP_PUTON',
    'GC_HERO_EQUIP_PUTOFF',
    'GC_QILING_BAG_CHANGE',
    'GC_QILING_PUT',
    'GC_QILING_UP_DO',
  ),
);
receive(receiver(() => QiLingSelectPanel.instance, 'GC_QILING_PUT', 'GC_QILING_BAG_CHANGE'));
receive(receiver(() => ZhuLingPanel.instance, 'GC_QILING_UP_QUERY', 'GC_QILING_UP_DO'));
receive(receiver(() => QiLingBagPanel.instance, 'GC_QILING_BOOK'));
