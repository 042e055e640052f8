import { Global } from '../base/Global';

const LOST = '网络出现问题，请稍后重试';
const REPAIRS = '系统维护中,请稍后重试';

/** Why the server has ended the connection, by its code. */
const texts: Record<number, string> = {
  1: LOST,
  2: REPAIRS,
  3: REPAIRS,
  4: '账号在别处登录',
  5: '登录认证失败',
  6: '服务器人数已满,请稍后重试',
  7: LOST,
  8: '您已被系统封号,可联系GM解决',
  10: '您的账号已到达每日游戏时间上限，未实名认证或未成年每日游戏时间为1.5小时(节假日3小时)',
  11: '由于您的账号未实名认证或未成年，22点以后不能登录，请明日8点以后再次登录',
};

export const DisconnectTips = { getTip: () => texts[Global.disconnectCode] ?? LOST };
