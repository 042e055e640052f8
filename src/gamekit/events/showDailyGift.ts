import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { keepMagic } from '../../uikit/figures/playMagic';
import { setShake } from '../../uikit/motion';
import { showChest } from '../widgets/showChest';

type DailyGift = Node & { boxEff: Node; chest: Image; redBtn: Node };

const SHINE = 10420;

/** Ready to be taken, or taken for today. */
export function showDailyGift(gift: DailyGift, isReady: boolean) {
  gift.redBtn.visible = isReady;
  showChest(gift, gift.chest, isReady);
  gift.grey = !isReady;
  setShake(gift.chest, isReady);
  keepMagic(gift.boxEff, 0, 0, isReady ? SHINE : 0);
}
