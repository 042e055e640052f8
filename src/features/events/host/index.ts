import { eventGroups } from '../../../data/eventGroups';
import { EventGroups } from '../../../gamekit/events/EventGroups';
import { panelEvents } from '../../../uikit/BasePanel';
import { Msg, opens, Panel, PanelManager, panels, receive } from '../../../uikit/panel';
import { openGroup } from '../../../uikit/panels/openGroup';
import { EventHost } from './EventHost';
import { hostOf, knownHost, shownHosts } from './hosts';

const groups = [...eventGroups.keys()];

panels(Object.fromEntries([...groups, Panel.EVENTS_305].map((group) => [group, () => hostOf(group)])));
opens({
  ...Object.fromEntries(groups.map((group) => [group, (_: unknown, page: number) => hostOf(group).show(page)])),
  /** No page has this one. */
  [Panel.PRIVILEGES_91]: () => hostOf(Panel.PRIVILEGES).show(),
  /** The same group on the tab of its gifts. */
  [Panel.EVENTS_305]() {
    Msg.CG_ABS_ACT_QUERY(Panel.EVENTS_304);
    hostOf(Panel.EVENTS_300).show(Panel.OPENING_GIFTS);
  },
});
openGroup.fill((group, page) => hostOf(group).show(page));
// Some events count what the money tree has given.
panelEvents.on('hidden', EventHost, (one) => {
  if (one === PanelManager.getPanel(Panel.MONEY_TREE)) for (const host of shownHosts()) host.show();
});

receive({
  GC_YUNYING_GROUP_LIST: ({ panelId }) => knownHost(panelId)?.onListed(),
  GC_YUNYING_GROUP_UPDATE: ({ panelId }) => knownHost(panelId)?.showTabs(),
  /** What else it tells comes with the tabs. */
  GC_ABS_ACT_QUERY({ activities }) {
    for (const { panelID, isRed } of activities) EventGroups.setRed(panelID, isRed);
    knownHost(Panel.EVENTS_300)?.showTabs();
  },
  GC_ABS_ACT_UINON_ZHULI_BUY({ panelId, isRed }) {
    EventGroups.setRed(panelId, isRed);
    knownHost(EventGroups.groupOf(panelId) ?? 0)?.showTabs();
  },
});
