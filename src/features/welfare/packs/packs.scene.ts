/*
 * Makes three scenes from one layout; only the pictures differ.
 */
import { eventPacks, scene } from '../../../gamekit/kit';

/**
 * From 'packs_day' come center/packs_day.jpg as the ground and cn/center/packs_day.png as the
 * title.
 */
const packs = (name: string) =>
  eventPacks({
    ground: `center/${name}.jpg`,
    title: `cn/center/${name}.png`,
    about: '每档可获得对应的VIP经验',
  });

export const LimitDayPanelScene = scene('yuying/limitGift/LimitDayPanel', packs('packs_day'));
export const LimitWeekPanelScene = scene('yuying/limitGift/LimitWeekPanel', packs('packs_week'));
export const LimitMonthPanelScene = scene('yuying/limitGift/LimitMonthPanel', packs('packs_month'));
