import { openProfile } from '../../gamekit/dialogs/profile';
import { EventBus, opens, Panel, panels, receive, receiver } from '../../uikit/panel';
import { ChangeName1st } from './ChangeName1st';
import { ChangeNamePanel } from './ChangeNamePanel';
import { HeroHeadPanel } from './HeroHeadPanel';
import { RoleInfoPanel } from './RoleInfoPanel';
import './roleMessages';
import { SystemSettings } from '../../data/SystemSettings';

openProfile.fill(() => RoleInfoPanel.instance.open());
panels({
  [Panel.RENAMING]: () => ChangeNamePanel.instance,
  [Panel.NAMING]: () => ChangeName1st.instance,
});
opens({
  [Panel.NAMING]: ([isByGuide]) => (isByGuide ? ChangeName1st.instance.showByGuide() : ChangeName1st.instance.open()),
});
receive(RoleInfoPanel);
receive({
  GC_SETTING_SYSTEM: ({ flags }) => SystemSettings.OnSettings(flags),
  ...receiver(
    () => (ChangeName1st.instance.inStage() ? ChangeName1st.instance : ChangeNamePanel.instance),
    'GC_ROLE_CHANGE_NAME',
    'GC_ROLE_CHANGE_NAME_QUERY',
    'GC_ROLE_RANDOM_NAME',
  ),
});
EventBus.on('open_head', HeroHeadPanel, (panel) => HeroHeadPanel.instance.onOpenHead(panel));
EventBus.on('close_head', HeroHeadPanel, () => {
  if (HeroHeadPanel.instance.inStage()) HeroHeadPanel.instance.close();
});
