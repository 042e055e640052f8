import { store } from '../../../engine/store';
import { Panel } from '../../../uikit/panel';
import { EventHost } from './EventHost';
import { PrivilegeHub } from './PrivilegeHub';

const inDialogs: readonly number[] = [Panel.PRIVILEGES, Panel.FUNDS];

const hosts = store(
  class {
    readonly all = new Map<number, EventHost>();
  },
);

/** One for each group, so that they can lie over each other. */
export function hostOf(group: number) {
  const host = hosts.all.get(group) ?? new (inDialogs.includes(group) ? PrivilegeHub : EventHost)(group);
  hosts.all.set(group, host);
  return host;
}

/** What the player looks at, or what lies below it. */
export const shownHosts = () => [...hosts.all.values()].filter((host) => host.inStage());

/** Of a group that the player has seen. */
export const knownHost = (group: number) => hosts.all.get(group);
