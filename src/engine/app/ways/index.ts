import { type App, withOwn } from '../App';
import { alipay } from './alipay';
import { quickGames } from './quickGames';

/** What some apps do in ways of their own, by the names of their objects. */
const ways: Readonly<Record<string, (own: never) => App>> = { my: alipay, qg: quickGames };

/** The app whose object has this name, as if it were like most others. */
export function appCalled(name: string): App {
  const own = (globalThis as unknown as Record<string, App>)[name];
  return withOwn(own, ways[name]?.(own as never) ?? {});
}
