import { eventDialog, eventPage, Panel } from '../../../gamekit/events/page';
import { CaishenMainPanel } from './CaishenMainPanel';
import { CaishenRewardPanel } from './CaishenRewardPanel';
import { CaishenSelectPanel } from './CaishenSelectPanel';
import { CaishenTaskPanel } from './CaishenTaskPanel';

eventPage(CaishenMainPanel, { ids: [Panel.WEALTH_GOD] });
eventPage(CaishenTaskPanel, {
  ids: [Panel.WEALTH_GOD_TASKS],
  results: ['GC_ABS_ACT_CAISHEN_TASK_DH', 'GC_ABS_ACT_CAISHEN_TASK_UPDATE'],
});
eventDialog(CaishenSelectPanel);
eventDialog(CaishenRewardPanel);
