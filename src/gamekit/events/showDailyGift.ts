import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { keepMagic } from '../../uikit/figures/playMagic';
import { setShake } from '../../uikit/motion';

type DailyGift = Node & { boxEff: Node; chest: Image; redBtn: Node };

const SHINE = 10420;

/** Ready to be taken, or taken for today. */
export function showDailyGift(gift: DailyGift, isReady: boolean) {
  gift.redBtn.visible = isReady;
  gift.chest.skin = `common/chest${isReady ? '' : '_open'}.png`;
  gift.grey = !isReady;
  setShake(gift.chest, isReady);
  keepMagic(gift.boxEff, 0, 0, isReady ? SHINE : 0);
}
