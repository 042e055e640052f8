import { EventBus, receive } from '../../uikit/panel';
import { HeroHeadPanel } from './HeroHeadPanel';
import './roleMessages';
import { SystemSettings } from './SystemSettings';

receive({ GC_SETTING_SYSTEM: ({ flags }) => SystemSettings.OnSettings(flags) });
EventBus.on('open_head', HeroHeadPanel, (panel) => HeroHeadPanel.instance.onOpenHead(panel));
EventBus.on('close_head', HeroHeadPanel, () => {
  if (HeroHeadPanel.instance.inStage()) HeroHeadPanel.instance.close();
});
