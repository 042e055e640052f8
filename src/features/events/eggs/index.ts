import { eventDialog, eventPage } from '../../../gamekit/events/eventPages';
import type { ReceivedFields } from '../../../uikit/panel';
import { Panel } from '../../../uikit/panel';
import { QMHappyEggBoxDialog } from './QMHappyEggBoxDialog';
import { QMHappyEggPanel } from './QMHappyEggPanel';

const about = {
  GC_ABS_ACT_EGG_QUERY: ({ info }: ReceivedFields['GC_ABS_ACT_EGG_QUERY']) => ({ activityId: info.id }),
};
eventPage(QMHappyEggPanel, { ids: [Panel.HAPPY_EGG], about });
eventDialog(QMHappyEggBoxDialog, { about });
