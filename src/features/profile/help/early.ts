import { LookType, returnTo } from '../../../gamekit/fights/SceneSwitcher';
import { receive } from '../../../uikit/panel';
import { RoleInfoPanel } from '../RoleInfoPanel';
import { GameHelpPanel } from './GameHelpPanel';

receive(GameHelpPanel);
returnTo.fill({
  [LookType.RECORDS]() {
    RoleInfoPanel.instance.open();
    GameHelpPanel.instance.showVideoRecord();
  },
});
