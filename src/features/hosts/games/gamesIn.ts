import { jsonOf } from '../../../boot/web';
import { fieldsOf } from '../answers';

export interface Game {
  appId: string;
  path: string;
  picture: string;
}

/** Those that can be shown and played: with a picture, and the mini program that it stands for. */
export function gamesIn(reply: string): readonly Game[] {
  const { adexpList } = fieldsOf(jsonOf(reply));
  if (!Array.isArray(adexpList)) return [];
  return adexpList
    .map(fieldsOf)
    .filter(({ appid, cdnurl }) => appid && cdnurl)
    .map(({ appid, path, cdnurl }) => ({ appId: String(appid), path: String(path ?? ''), picture: String(cdnurl) }));
}
