import { openProfile } from '../../gamekit/dialogs/profile';
import { EventBus, Panel, panel, receive } from '../../uikit/panel';
import { ChangeName1st } from './ChangeName1st';
import { ChangeNamePanel } from './ChangeNamePanel';
import { HeroHeadPanel } from './HeroHeadPanel';
import { RoleInfoPanel } from './RoleInfoPanel';
import './roleMessages';

openProfile.fill(() => RoleInfoPanel.instance.open());
panel(ChangeNamePanel, { [Panel.RENAMING]: (naming) => naming.open() });
panel(ChangeName1st, {
  [Panel.NAMING]: (naming, [isByGuide]) => (isByGuide ? naming.showByGuide() : naming.open()),
});
receive(RoleInfoPanel);

EventBus.on('open_head', HeroHeadPanel, (opener) => HeroHeadPanel.instance.onOpenHead(opener));
EventBus.on('close_head', HeroHeadPanel, () => HeroHeadPanel.instance.close());
