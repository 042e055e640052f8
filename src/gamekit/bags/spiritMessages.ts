import { ReceiveOrder } from '../../net/receive';
import { receive, receiver } from '../../uikit/panel';
import { WeaponSpiritBag } from './WeaponSpiritBag';

receive(
  receiver(() => WeaponSpiritBag, 'GC_QILING_LOGIN', 'GC_QILING_BAG_LIST', 'GC_QILING_BAG_CHANGE', 'GC_QILING_INFO'),
  ReceiveOrder.STORES,
);
