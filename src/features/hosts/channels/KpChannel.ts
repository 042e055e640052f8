import type { HostAdapter } from '../../../boot/platform/hooks';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf, say } from '../answers';
import { cardsWith, idleTitles, warTitles } from '../cards';
import { ANSWER, sdk, service } from '../sdk';
import { cashier } from './cashier';
import { build, item, order, player, server } from './facts';
import { phoneBound } from './phoneBound';

const role = {
  cp_server_id: server.id,
  cp_server_name: server.name,
  role_id: player.id,
  role_name: player.name,
  level: player.level,
  vip_lv: player.vip,
  gender: 0,
};
const purchase = {
  product_id: item.id,
  product_name: item.name,
  product_desc: item.about,
  pay_money: item.price,
  cp_order_id: order.ofPlayer,
  ...role,
  gold: player.diamonds,
  coin: player.coins,
};

/** Two publishers have the same program, under names of their own. */
function program(name: string, report: string, pay: string) {
  const tell = (event: string) =>
    sdk(`${name}.${report}`, event, { ...role, part_id: player.guildPost, part_name: player.guild });
  return {
    reportLogin: tell('login'),
    reportCreate: tell('create'),
    reportLevelUp: tell('lvup'),
    pay: cashier(`${name}.${pay}`, purchase, ANSWER),
    platCustomerService: service(`${name}.openGS`, {
      cp_server_id: server.id,
      cp_server_name: server.name,
      role_id: player.uuid,
      role_name: player.name,
    }),
    platORCode: service(`${name}.getWXmpQR`, { uid: build.userId, gid: build.gid, sub_gid: build.subGid }),
  } satisfies HostAdapter;
}

export const SobrantChannel: HostAdapter = {
  ...program('rv_mini_sdk', 'reportEvent', 'genOrder'),
  onShareAppMessage: cardsWith(idleTitles),
};

const CODE_ANSWERS: Readonly<Partial<Record<number, string>>> = {
  200: '获取验证码成功',
  400: '请求手机号格式错误',
  403: '今日获取手机验证码次数已达上限',
};

export const KpChannel: HostAdapter = {
  ...program('kp_mini_sdk', 'sdkReportEvent', 'sdkGenOrder'),
  onShareAppMessage: cardsWith(warTitles),
  miniGameToH5: service('kp_mini_sdk.getMigration'),
  async getPhoneCode(phone, failed) {
    const { code } = fieldsOf(await sdk('kp_mini_sdk.getPhoneCode', { phone }, ANSWER)());
    Toast.show(CODE_ANSWERS[Number(code)] ?? '获取验证码失败');
    if (Number(code) !== 200) failed();
  },
  async bindPhoneWithYzm(phone, code) {
    const answer = fieldsOf(await sdk('kp_mini_sdk.bindPhone', { phone, code }, ANSWER)());
    if (answer.code === 200) phoneBound();
    else say(answer.code === 400 && answer.msg, '绑定手机号失败');
  },
};
