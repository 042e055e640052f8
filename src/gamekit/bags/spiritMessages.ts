import { ReceiveOrder } from '../../net/receive';
import { receive } from '../../uikit/panel';
import { WeaponSpiritBag } from './WeaponSpiritBag';

receive(WeaponSpiritBag, ReceiveOrder.STORES);
