/*
 * Switches a daily gift between its ready and its taken look. An offer passes through the same
 * switch first, then shows the picture and count of its item, or neither.
 */
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import { keepMagic } from '../../uikit/figures/playMagic';
import { setShake } from '../../uikit/motion';
import { numberFix } from '../../uikit/numbers';
import { itemPicture } from '../../uikit/pictures';
import { showChest } from '../widgets/showChest';

type DailyGift = Node & { boxEff: Node; chest: Image; redBtn: Node };
type DailyOffer = { daily: DailyGift; dailyIcon: Image; dailyCount: Label };

const SHINE = 10420;

/** Ready to be taken, or taken for today. */
export function showDailyGift(gift: DailyGift, isReady: boolean) {
  // Each call sets both looks in full, so a gift can go from taken back to ready.
  gift.redBtn.visible = isReady;
  showChest(gift, gift.chest, isReady);
  gift.grey = !isReady;
  setShake(gift.chest, isReady);
  keepMagic(gift.boxEff, 0, 0, isReady ? SHINE : 0);
}

/** The same for a `dailyOffer`. */
export function showDailyOffer({ daily, dailyIcon, dailyCount }: DailyOffer, isReady: boolean, item?: ItemInfo) {
  showDailyGift(daily, isReady);
  dailyIcon.visible = dailyCount.visible = !!item;
  // Without an item the former picture and count stay set, but hidden.
  if (!item) return;
  dailyIcon.skin = itemPicture(item.icon);
  dailyCount.rawText = numberFix(item.cnt);
}
