import { eventTasks, scene } from '../../../gamekit/kit';

export const QMFuLiScene = scene('kaifu/QMFuLi', eventTasks({ about: '活动期间，达标任务即可获得奖励' }));
export const KFArriveGiftPanelScene = scene(
  'kaifu/KFArriveGiftPanel',
  eventTasks({ about: '请您及时领取达标奖励，以免过期！' }),
);
