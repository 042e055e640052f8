/**
 * Who may log players in by a link: the page's own server, and those that the build names, as in
 * `VITE_HOSTS=https://play.example,https://www.play.example npm run build`.
 */
const known = (own: string) => [own, ...(import.meta.env.VITE_HOSTS ?? '').split(',')];

/**
 * Where to ask a host that a link names, if he is welcome: this address, and not the link's own words, which may lead elsewhere
 * as soon as something stands behind them. Of strangers the player is asked. Nothing but a server can be a host.
 */
export function welcomed(host: string): string | undefined {
  const { location: page, confirm } = globalThis;
  // Without a page nobody has followed a link.
  if (!page) return host;
  const url = URL.canParse(host, page.href) && new URL(host, page.href);
  if (!url || !/^https?:$/.test(url.protocol)) return undefined;
  const isWelcome =
    known(page.origin).includes(url.origin) ||
    confirm(`这个链接要在 ${url.host} 登录，它不属于本游戏。继续吗？

This link logs you in at ${url.host}, which is not a part of this game. Go on?`);
  return isWelcome ? url.origin + url.pathname : undefined;
}
