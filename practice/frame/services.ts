/** What the game asks over HTTP besides its resources: server lists, notices, checks of words. */
export interface Request {
  query: URLSearchParams;
  body: string;
  /** Address of this server as the player's page sees it, without a scheme: "127.0.0.1:8192". */
  host: string;
}
/** Text as it stands, anything else as JSON. */
export type Service = (request: Request) => unknown;

const all = new Map<string, Service>();

/** `services({ '/api/get_notice.php': ({ query }) => [...] })` */
export function services(entries: Record<string, Service>) {
  for (const [path, service] of Object.entries(entries)) all.set(path, service);
}

export const serviceAt = (path: string) => all.get(path);
