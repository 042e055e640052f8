import { Global } from '../base/Global';
import { BODY_LIMIT } from '../net/sending';
import { textSize } from '../net/texts';

type LoginFields = [
  account: string,
  timestamp: string,
  authKey: string,
  language: string,
  region: string,
  userIp: string,
  platformJson: string,
];

/** The texts of the login share one message. Advertising ids are the first to go; nothing when it is too long even so. */
export function loginFields(account: string): LoginFields | undefined {
  const { GLOBAL_TIMESTAMP, GLOBAL_AUTHKEY, GLOBAL_LANG, GLOBAL_REGION, GLOBAL_USER_IP } = Global;
  for (const withAds of [true, false]) {
    const fields: LoginFields = [
      account,
      String(GLOBAL_TIMESTAMP),
      GLOBAL_AUTHKEY,
      GLOBAL_LANG,
      GLOBAL_REGION,
      GLOBAL_USER_IP,
      Global.getPfJson(withAds),
    ];
    if (textSize(...fields) <= BODY_LIMIT) return fields;
  }
  return undefined;
}
