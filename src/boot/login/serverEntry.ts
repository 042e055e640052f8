import type { ServerEntry } from '../../base/Global';

export const STATUS0 = 0;
/** New, with room for everybody. */
export const STATUS1 = 1;
/** Busy. */
export const STATUS2 = 2;
/** Closed for repairs. */
export const STATUS3 = 3;

const number = (value: unknown, usual = 0) => (Number.isFinite(Number(value ?? Number.NaN)) ? Number(value) : usual);
const text = (value: unknown) => String(value ?? '');

/** A server as the login service describes it. */
export const make = (data: Record<string, unknown>): ServerEntry => ({
  id: data.id as number,
  sid: number(data.sid),
  serverName: text(data.name),
  status: number(data.status),
  serverIP: text(data.server),
  isNewAccount: number(data.isNewAccount),
  isCreaterRole: Boolean(data.can_create_role),
  channel: text(data.channel),
  gdt_vid: text(data.gdt_vid),
  weixinadinfo: text(data.weixinadinfo),
  privatePolicy: number(data.privatePolicy),
  directEnter: number(data.directEnter),
  cadpa: number(data.cadpa, 1),
  showNotice: Boolean(data.showNotice),
});

/** Later servers first. */
export const cmp = (a: ServerEntry, b: ServerEntry) => (a.id === b.id ? 0 : a.id < b.id ? 1 : -1);

const isTold = ({ status }: ServerEntry) => status === STATUS1 || status === STATUS2;

/** The number of the picture that shows how a server is. */
export const getIcon = (server: ServerEntry) => (isTold(server) ? server.status : STATUS3);
export const iconOf = (server: ServerEntry) => `server/icon${getIcon(server)}.png`;

/** Which word stands beside its name; 0 for none. */
export const getTitle = (server: ServerEntry) => (isTold(server) ? server.status : STATUS0);

/** Servers are shown by areas of so many. */
const PAGE_SIZE = 20;

/**
 * Areas by their number: 1 holds the end of the list, the last one its first servers. In each of them the latest server
 * comes first.
 */
export function pagesOf(servers: readonly ServerEntry[]): ReadonlyMap<number, readonly ServerEntry[]> {
  const count = Math.ceil(servers.length / PAGE_SIZE);
  return new Map(
    Array.from({ length: count }, (_, i) => [count - i, servers.slice(i * PAGE_SIZE, (i + 1) * PAGE_SIZE).sort(cmp)]),
  );
}

/** What the areas are called, by their numbers: from which server to which. The first entry stands for those played last. */
export const areasOf = (servers: number): (readonly [from: number, to: number])[] => {
  const count = Math.ceil(servers / PAGE_SIZE);
  return [
    [0, 0],
    ...Array.from({ length: count }, (_, i) => [(count - i - 1) * PAGE_SIZE + 1, (count - i) * PAGE_SIZE] as const),
  ];
};
