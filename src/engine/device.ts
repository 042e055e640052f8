import { guard } from './errors';

export type System = 'android' | 'ios' | 'windows' | 'mac';

/** Mini-game hosts of this kind tell the system themselves; their user agent says nothing. */
interface MiniGameHost {
  getSystemInfoSync?(): { platform: string };
}

/** As apps name it. */
export const systemNamed = (name: string): System =>
  (['ios', 'windows', 'mac'] as const).find((one) => one === name.toLowerCase().replace(/^ip(hone |ad)os$/, 'ios')) ??
  'android';

/** The machine that the game runs on. Tests set what they need. */
export const device = { system: findSystem() };

function findSystem(): System {
  const { wx: host } = globalThis as { wx?: MiniGameHost };
  const named = guard(() => host?.getSystemInfoSync?.().platform);
  if (named) return systemNamed(named);
  const { userAgent = '', maxTouchPoints = 0 } = globalThis.navigator ?? {};
  if (/Android/i.test(userAgent)) return 'android';
  // Tablets of the same maker call themselves desktops, but those have no touch screen.
  if (/iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)) return 'ios';
  return /Mobile/i.test(userAgent) ? 'android' : 'windows';
}
