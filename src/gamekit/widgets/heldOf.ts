import { ItemConst } from '../../data/ItemConst';
import type { ItemInfo } from '../../net/records';
import { RuneBag } from '../bags/RuneBag';
import { WeaponSpiritBag } from '../bags/WeaponSpiritBag';
import { amountOf, moneyOf } from './moneySources';

/** How many of a thing the player has, in whichever bag things of its kind lie. */
export function heldOf({ id, mainType }: Pick<ItemInfo, 'id' | 'mainType'>) {
  if (mainType === ItemConst.MAINTYPE_FUWEN) return RuneBag.getDatasByID(id).length;
  if (mainType === ItemConst.MAINTYPE_QILING) return WeaponSpiritBag.list.find((spirit) => spirit.id === id)?.cnt ?? 0;
  return amountOf(moneyOf(id));
}
