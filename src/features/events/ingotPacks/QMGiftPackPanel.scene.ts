import { eventPacks, scene } from '../../../gamekit/kit';

export const QMGiftPackPanelScene = scene('quanmin/QMGiftPackPanel', eventPacks({}));
