import { cityFiles } from '../../../boot/fileLists';
import { hostTold } from '../../../boot/platform/hostTold';
import { onReset } from '../../../engine/store';
import { hostIcon, seenIcon } from '../../../gamekit/hostIcon';
import { panelEvents } from '../../../uikit/BasePanel';
import { EventBus, Global, Panel, PanelManager, panel } from '../../../uikit/panel';
import { resourceOf } from '../../../uikit/panelFiles';
import { refused } from '../../../uikit/waiting';
import { ActivityIcons } from './ActivityIcons';
import { MainScreen } from './MainScreen';
import { MenuPanel, NEWER_GROUND } from './MenuPanel';

panel(MainScreen, { [Panel.MAIN_SCREEN]: (main) => main.open() });
panel(MenuPanel, { [Panel.MENU]: (menu) => menu.open() });

// The player arrives in a city that has all of its frame.
const scenes = ['main/MainPanel', 'main/MenuPanel', 'main/HeroHeadPanel', 'commonpanel/MoneyBarPanel'];
cityFiles.add(() => [...scenes, 'component/MoneyItem', 'grid/Head'].map((path) => resourceOf(`${path}.scene`)));
cityFiles.add(() => [
  resourceOf('menu'),
  resourceOf('yunying/main'),
  ...(Global.HALL_STYLE === 1 ? [NEWER_GROUND] : []),
]);

EventBus.on('open_menu', MenuPanel, (page, tab) => MenuPanel.instance.onOpenMenu(page, tab));
EventBus.on('close_menu', MenuPanel, () => MenuPanel.instance.close());
EventBus.on('refresh_red', MenuPanel, () => {
  MenuPanel.instance.refresh();
  MainScreen.instance.refresh();
});
EventBus.on('yunying_data_change', MainScreen, () => {
  MenuPanel.instance.refresh();
  MainScreen.instance.refresh();
});

refused.add(() => MenuPanel.instance.onRefused());
panelEvents.on('shown', MenuPanel, (shown) => MenuPanel.instance.onPanelShown(shown));
// What is new is read as soon as the chat is open, and what comes until it closes.
for (const event of ['shown', 'hidden'] as const) {
  panelEvents.on(event, MainScreen, (one) => {
    if (one === PanelManager.getPanel(Panel.CHAT)) MainScreen.instance.onChatRead();
  });
}
/** Who has lost his line is offered the same again. */
const seenIcons = new Set<number>();
onReset(() => seenIcons.clear());
hostIcon.fill((id, icon) => {
  if (!icon) {
    ActivityIcons.delSpecialData(id);
    return;
  }
  ActivityIcons.addSpecialData(id, icon.picture, icon.name);
  ActivityIcons.updateRed(id, Number(!!icon.isRed && !seenIcons.has(id)));
});
seenIcon.fill((id) => {
  seenIcons.add(id);
  ActivityIcons.updateRed(id, 0);
});
hostTold.hasClient.add((state) => MainScreen.instance.showH5Download(state));
panelEvents.on('shown', ActivityIcons, (shown) => {
  if (shown === PanelManager.getPanel(Panel.KING_WAR)) ActivityIcons.seeKingWar();
});
