import { opened, shots } from '../../uikit/shots';
import { ChangeNamePanel } from './ChangeNamePanel';
import { GameSetPanel } from './GameSetPanel';
import { RoleInfoPanel } from './RoleInfoPanel';

const ANSWER = 500;

shots({
  profile: () => opened(RoleInfoPanel.instance, (panel) => panel.open(), ANSWER),
  settings: () => GameSetPanel.instance.open(),
  renaming: () => opened(ChangeNamePanel.instance, (panel) => panel.open(), ANSWER),
});
