import { eventDialog, eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { SGSelectReward } from './SGSelectReward';
import { ShenGongPanel } from './ShenGongPanel';

eventPage(ShenGongPanel, {
  ids: [Panel.DIVINE_CRAFT],
  results: ['GC_ABS_ACT_SHENGONG_FANPAI'],
  standsAlone: true,
});
eventDialog(SGSelectReward);
