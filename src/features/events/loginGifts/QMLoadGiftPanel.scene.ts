import { eventTasks, scene } from '../../../gamekit/kit';

export const QMLoadGiftPanelScene = scene('quanmin/QMLoadGiftPanel', eventTasks({ about: '' }));
