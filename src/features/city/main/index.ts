import { cityFiles } from '../../../boot/fileLists';
import { Channel } from '../../../data/Channel';
import { clock } from '../../../engine/clock';
import { panelEvents } from '../../../uikit/BasePanel';
import { EventBus, Global, Panel, PanelManager, panels, receive, receiver } from '../../../uikit/panel';
import { resourceOf } from '../../../uikit/panelFiles';
import { ActivityIcons } from './ActivityIcons';
import { MainScreen } from './MainScreen';
import { MenuPanel, NEWER_GROUND } from './MenuPanel';

panels({
  [Panel.MAIN_SCREEN]: () => MainScreen.instance,
  [Panel.MENU]: () => MenuPanel.instance,
});

// The player arrives in a city that has all of its frame.
const scenes = ['main/MainPanel', 'main/MenuPanel', 'main/HeroHeadPanel', 'commonpanel/MoneyBarPanel'];
cityFiles.add(() => [...scenes, 'component/MoneyItem', 'grid/Head'].map((path) => resourceOf(`${path}.scene`)));
cityFiles.add(() => [
  resourceOf('menu'),
  resourceOf('yunying/main'),
  ...(Global.HALL_STYLE === 1 ? [NEWER_GROUND] : []),
]);

EventBus.on('open_menu', MenuPanel, (_panel, tab) => MenuPanel.instance.onOpenMenu(tab));
EventBus.on('close_menu', MenuPanel, () => {
  if (MenuPanel.instance.inStage()) MenuPanel.instance.close();
});
EventBus.on('refresh_red', MenuPanel, () => {
  MenuPanel.instance.refresh();
  MainScreen.instance.refresh();
});
EventBus.on('yunying_data_change', MainScreen, () => {
  MenuPanel.instance.refresh();
  MainScreen.instance.refresh();
});

panelEvents.on('shown', MenuPanel, (panel) => MenuPanel.instance.onPanelShown(panel));
// What is new is read as soon as the chat is open, and what comes until it closes.
for (const event of ['shown', 'hidden'] as const) {
  panelEvents.on(event, MainScreen, (panel) => {
    if (panel === PanelManager.getPanel(Panel.CHAT)) MainScreen.instance.onChatRead();
  });
}
panelEvents.on('shown', ActivityIcons, (panel) => {
  if (panel === PanelManager.getPanel(Panel.KING_WAR)) ActivityIcons.seeKingWar();
});

const CLAIMABLE = 1;
/** After the stores that these read. */
receive({
  ...receiver(
    () => MainScreen.instance,
    'GC_MAINTASK_ICON',
    'GC_WEIDUAN_DOWNLOAD_REWARD_LOGIN',
    'GC_KINGWAR_LIHUA_GIFT_STATE',
  ),
  GC_CHAT({ message }) {
    if (message.msg_type !== Channel.MARQUEE) MainScreen.instance.GC_CHAT(message);
  },
  GC_ONLINE_REWARD_DATA({ item, rewards, leftTime, isAllGet }) {
    const isReady = rewards.some(({ status }) => status === CLAIMABLE);
    MainScreen.instance.setOnlineData(item, isReady ? 0 : clock.now + leftTime * 1000, isAllGet);
  },
});
