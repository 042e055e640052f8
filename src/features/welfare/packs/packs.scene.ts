import { at, eventPacks, mark, middle, piece, scene } from '../../../gamekit/kit';

const packs = (name: string) =>
  eventPacks(
    { ground: `res/image/com/center/${name}.jpg`, title: `res/image/cn/center/${name}.png` },
    piece('common/toast.png', at(-20, 246, 560, 44)),
    mark({ text: '每档可获得对应的VIP经验', ...at(30, 250, 460, 36), ...middle, color: '#ffef91' }),
  );

export const LimitDayPanelScene = scene('yuying/limitGift/LimitDayPanel', packs('packs_day'));
export const LimitWeekPanelScene = scene('yuying/limitGift/LimitWeekPanel', packs('packs_week'));
export const LimitMonthPanelScene = scene('yuying/limitGift/LimitMonthPanel', packs('packs_month'));
