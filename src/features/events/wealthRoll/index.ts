import { eventPage, Panel } from '../../../gamekit/events/page';
import { ChristmasZSCatPanel } from './ChristmasZSCatPanel';
import { ZSCatPanel } from './ZSCatPanel';

const results = ['GC_ABS_ACT_ZCJB_DO'] as const;

eventPage(ZSCatPanel, { ids: [Panel.WEALTH_ROLL, Panel.WEALTH_ROLL_404, Panel.WEALTH_ROLL_3091], results });
eventPage(ChristmasZSCatPanel, { ids: [Panel.CHRISTMAS_ROLL], results });
