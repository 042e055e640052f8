import { switchPage } from './page';
import { playersHere, stir } from './server';
import { serviceAt } from './services';
import { switchesIn, turn, withSwitches } from './switches';

export interface HttpRequest {
  /** Path and query. */
  url: string;
  body: string;
  /** Where this server is reached: "127.0.0.1:8192". */
  host: string;
  /** The address of the page that asks: its switches count. */
  page?: string;
}
export interface HttpReply {
  status: number;
  type: string;
  text: string;
}

/** Answers what a service of the practice server stands for; nothing for every other address. */
export async function serve({ url, body, host, page }: HttpRequest): Promise<HttpReply | undefined> {
  // Some services stand behind an address that ends with a slash, and begin with one.
  const { pathname: path, searchParams: query } = new URL(url.replace(/^\/+/, '/'), `http://${host}`);
  const pathname = path.replace(/^\/+/, '/');
  if (pathname === '/practice') return serveSwitches(new URLSearchParams(body));
  const service = serviceAt(pathname);
  if (!service) return undefined;
  const own = page ? switchesIn(new URL(page).searchParams) : undefined;
  const result = await withSwitches(own, () => service({ query, body, host }));
  // Somebody may have paid, or brought a friend.
  for (const player of playersHere()) stir(player);
  return typeof result === 'string'
    ? { status: 200, type: 'text/html; charset=utf-8', text: result }
    : { status: 200, type: 'application/json', text: JSON.stringify(result ?? null) };
}

function serveSwitches(form: URLSearchParams): HttpReply {
  const name = form.get('name');
  const known = name === null || turn(name, form.get('value') ?? '');
  return known
    ? { status: 200, type: 'text/html; charset=utf-8', text: switchPage() }
    : { status: 400, type: 'text/plain; charset=utf-8', text: `${name} can't be set to that` };
}
