import { groupsOf } from '../../data/eventGroups';
import type { Panel } from '../../data/Panel';
import { only } from '../../engine/only';
import type { Received, ReceivedFields } from '../../net/generated/received';
import { type Hand, type Heard, messagesOf, receive } from '../../net/receive';
import { openGroup } from '../../uikit/panels/openGroup';
import { panel } from '../../uikit/panels/registry';
import { EventGroups } from './EventGroups';
import type { EventPage } from './EventPage';
import type { Named } from './EventTopic';

type Messages<P> = keyof P & keyof Received;

interface Hearing<P> {
  /** Which event a message means, where it does not say so by its own `panelId` or `activityId`. */
  about?: { [K in Messages<P>]?: (message: ReceivedFields[K]) => Named };
  /** What was paid for, and what comes unasked: the page takes it wherever the player is, and whatever he sees. */
  results?: readonly Messages<P>[];
  /** It also takes answers about panel ids that no other page has. */
  takesOthers?: boolean;
}
interface Place<P> extends Hearing<P> {
  /** The panel ids under which the server lists it. */
  ids: readonly Panel[];
}
interface PageOfGroup<P> extends Place<P> {
  /** As long as no group has listed it, it is one of its own. */
  standsAlone?: boolean;
}

/** Which pages hear a message, by its name and their panel ids. */
const named = new Map<string, Set<number>>();

/** A page hears what it has methods for, as long as it is about its event. */
function handTo<P extends EventPage>(
  type: new () => P,
  ids: readonly Panel[],
  { about = {}, results = [], takesOthers }: Hearing<P>,
): Hand<P> {
  for (const name of messagesOf(type.prototype)) named.set(name, new Set([...(named.get(name) ?? []), ...ids]));
  return (page, { name, fields }, take) => {
    const nameEvent = about[name as Messages<P>] as ((message: object) => Named) | undefined;
    const event: Named = nameEvent ? nameEvent(fields) : fields;
    const { panelId } = event;
    if (results.some((one) => one === name)) {
      if (panelId === undefined || ids.some((id) => id === panelId)) take();
    } else {
      const isNobodys = panelId !== undefined && !named.get(name)?.has(panelId);
      page.hear(takesOthers && isNobodys ? {} : event, take);
    }
  };
}

/**
 * A page that groups of events show under a tab: `eventPage(EggPage, { ids: [Panel.HAPPY_EGG] })`
 *
 * Its panel ids lead to the group that has listed it last, on its tab; before that to the one where it is at home.
 */
export function eventPage<P extends EventPage & Heard<P>>(
  type: new () => P,
  { ids, standsAlone, ...hearing }: PageOfGroup<P>,
) {
  const home = (id: Panel) => (standsAlone ? id : groupsOf(id)[0]);
  const open = (id: Panel) => () => openGroup(EventGroups.groupOf(id) ?? home(id), id);
  panel(type, Object.fromEntries(ids.map((id) => [id, open(id)])), handTo(type, ids, hearing));
}

/** An event with a panel of its own, without tabs around it: `eventPanel(OwnShopPanel, { ids: [Panel.OWN_SHOP] })` */
export function eventPanel<P extends EventPage & Heard<P>>(type: new () => P, { ids, ...hearing }: Place<P>) {
  const open = (id: Panel) => (page: P) => page.showGroup(groupsOf(id)[0], id);
  panel(type, Object.fromEntries(ids.map((id) => [id, open(id)])), handTo(type, ids, hearing));
  receive({
    GC_YUNYING_GROUP_LIST({ panelId }) {
      if (ids.some((id) => groupsOf(id)[0] === panelId)) only(type).onListed(panelId);
    },
  });
}

/** A dialog of an event, which its page opens: `EggBoxes.instance.showOver(this)` */
export const eventDialog = <P extends EventPage & Heard<P>>(type: new () => P, hearing: Hearing<P> = {}) =>
  panel(type, {}, handTo(type, [], hearing));
