import { receive, receiver } from '../../../uikit/panel';
import { LookType, returnTo } from '../../city/SceneSwitcher';
import { RoleInfoPanel } from '../RoleInfoPanel';
import { GameHelpPanel } from './GameHelpPanel';

receive(
  receiver(
    () => GameHelpPanel.instance,
    'GC_COMBAT_VIDEO_QUERY',
    'GC_EXPLAIN_DETAIL',
    'GC_RESOURCE_QUERY',
    'GC_STRATEGY_QUERY',
  ),
);
returnTo.fill({
  [LookType.RECORDS]() {
    RoleInfoPanel.instance.open();
    GameHelpPanel.instance.showVideoRecord();
  },
});
