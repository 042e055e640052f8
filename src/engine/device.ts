export type System = 'android' | 'ios' | 'windows' | 'mac';

/** Mini-game hosts of this kind tell the system themselves; their user agent says nothing. */
interface MiniGameHost {
  getSystemInfoSync?(): { platform: string };
}

/** The machine that the game runs on. Tests set what they need. */
export const device = {
  system: findSystem(),
  /** The part of the screen that the game has, in pixels of the page. */
  width: 720,
  height: 1280,
};

function findSystem(): System {
  const host = (globalThis as { wx?: MiniGameHost }).wx;
  if (host?.getSystemInfoSync) {
    const named = host.getSystemInfoSync().platform.toLowerCase();
    return named === 'ios' || named === 'windows' || named === 'mac' ? named : 'android';
  }
  const { userAgent = '', maxTouchPoints = 0 } = globalThis.navigator ?? {};
  if (/Android/i.test(userAgent)) return 'android';
  // Tablets of the same maker call themselves desktops, but those have no touch screen.
  if (/iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)) return 'ios';
  return /Mobile/i.test(userAgent) ? 'android' : 'windows';
}

function measure() {
  device.width = window.innerWidth;
  device.height = window.innerHeight;
}

if (typeof window !== 'undefined') {
  measure();
  window.addEventListener('resize', measure);
}
