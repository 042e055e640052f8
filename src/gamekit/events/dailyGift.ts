import { box, image } from '../../engine/parts';
import { group } from '../../engine/scene';
import { press } from '../../uikit/kit/buttons';
import { redDot } from '../../uikit/kit/lines';
import { plate } from '../../uikit/kit/plates';
import { at } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';

/** Something that an event gives away each day, 110 by 120: `showDailyGift(ui.btnDailyGift, isReady)`. */
export const dailyGift = <const N extends string>(
  name: N,
  { label = '每日礼', ...place }: { x?: number; y?: number; label?: string },
) =>
  group(
    name,
    { width: 110, height: 120, ...place },
    press(),
    box({ name: 'boxEff', x: 55, y: 50 }),
    image({ skin: 'common/chest.png', name: 'chest', x: 10, y: 4, width: 90, height: 83 }),
    plate({ label, tone: 'red', x: -2, y: 82, width: 114, height: 36, labelSize: 20 }),
    redDot({ name: 'redBtn', x: 84, y: -4 }),
  );

/** At the head of an event's page, together with what is in it: `showDailyOffer(ui, isReady, item)`. */
export const dailyOffer = () =>
  box(
    { name: 'dailyOffer', x: 428, y: 126, through: true },
    dailyGift('daily', {}),
    image({ name: 'dailyIcon', ...at(4, 2, 40, 40) }),
    mark({ name: 'dailyCount', ...at(40, 4, 70, 36), valign: 'middle' }),
  );
