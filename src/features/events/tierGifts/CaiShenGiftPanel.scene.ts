import { packsTogether, scene } from '../../../gamekit/kit';

export const CaiShenGiftPanelScene = scene('caishen/CaiShenGiftPanel', packsTogether({}));
