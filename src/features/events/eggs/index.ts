/*
 * Registers the egg page and its box dialog with the event frame. Both learn their activity id
 * from the same egg answer.
 */
import { eventDialog, eventPage, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { QMHappyEggBoxDialog } from './QMHappyEggBoxDialog';
import { QMHappyEggPanel } from './QMHappyEggPanel';

const about = {
  GC_ABS_ACT_EGG_QUERY: ({ info }: ReceivedFields['GC_ABS_ACT_EGG_QUERY']) => ({ activityId: info.id }),
};
eventPage(QMHappyEggPanel, { ids: [Panel.HAPPY_EGG], about });
eventDialog(QMHappyEggBoxDialog, { about });
