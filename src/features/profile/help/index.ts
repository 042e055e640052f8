import { receive } from '../../../uikit/panel';
import { LookType, returnTo } from '../../city/SceneSwitcher';
import { RoleInfoPanel } from '../RoleInfoPanel';
import { GameHelpPanel } from './GameHelpPanel';

receive(GameHelpPanel);
returnTo.fill({
  [LookType.RECORDS]() {
    RoleInfoPanel.instance.open();
    GameHelpPanel.instance.showVideoRecord();
  },
});
