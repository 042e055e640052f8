/*
 * Registers both holiday pages for their events, and the dialog of chances as a receiver.
 */
import { eventPage, Panel, type ReceivedFields, receive } from '../../../gamekit/events/page';
import { ChristmasNewPanel } from './ChristmasNewPanel';
import { ChristmasNewRewardPanel } from './ChristmasNewRewardPanel';
import { HappyNewYearPanel } from './HappyNewYearPanel';

const about = {
  GC_HOLIDAY_QUERY: ({ panelId, theme: ad }: ReceivedFields['GC_HOLIDAY_QUERY']) => ({ panelId, ad }),
};

eventPage(HappyNewYearPanel, { ids: [Panel.NEW_YEAR], about });
// `takesOthers` is what sets this page apart: holidays without their own page land here.
eventPage(ChristmasNewPanel, { ids: [Panel.CHRISTMAS], about, takesOthers: true });
receive(ChristmasNewRewardPanel);
