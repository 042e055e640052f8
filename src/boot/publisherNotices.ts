import { Global } from '../base/Global';
import { jsonOf } from './web';

export interface Notice {
  title: string;
  content: string;
}

/** Tells `GLOBAL_NOTICE_QUERY` which channel and host the notices are for. */
export const noticeQuery = () => ({ gamePlatform: Global.GAME_PLATFORM, appType: Global.GLOBAL_PF });

/** Each text with its title, if it has one. Nothing when the reply is no list of notices. */
export function noticesIn(reply: string): readonly Notice[] | undefined {
  const entries = jsonOf(reply);
  if (!Array.isArray(entries)) return undefined;
  const textsOf = (value: unknown) => (Array.isArray(value) ? value.map(String) : []);
  return entries.flatMap((entry) => {
    const titles = textsOf(entry?.title);
    return textsOf(entry?.content).map((content, i) => ({ title: titles[i] ?? '', content }));
  });
}
