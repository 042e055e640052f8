import { jsonOf } from '../../../boot/web';
import { fieldsOf } from '../answers';

export interface Game {
  appId: string;
  path: string;
  picture: string;
}

/** Those that can be shown and played: with a picture from the web, and the mini program that it stands for. */
export function gamesIn(reply: string): readonly Game[] {
  const { adexpList } = fieldsOf(jsonOf(reply));
  if (!Array.isArray(adexpList)) return [];
  return adexpList.map(fieldsOf).flatMap(({ appid, path, cdnurl }) => {
    const isWhole = typeof appid === 'string' && appid && typeof cdnurl === 'string' && /^https?:\/\//.test(cdnurl);
    return isWhole ? { appId: appid, path: String(path ?? ''), picture: cdnurl } : [];
  });
}
