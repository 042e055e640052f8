import { Global } from '../../../base/Global';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { settings } from '../../../boot/platform/settings';
import { SENSITIVE, wordChecks } from '../../../boot/platform/wordChecks';
import { serviceAt, withQuery } from '../../../boot/web';
import { http } from '../../../engine/http';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { cardsWith, warTitles } from '../cards';
import { sdk, service } from '../sdk';
import { wordCheck, written } from '../words';
import { cashier } from './cashier';
import { item, nowText, order, player, server } from './facts';
import { phoneBound } from './phoneBound';

const tell = (action: string) =>
  sdk('mini_sdk.submitRoleInfo', {
    action,
    server_id: server.id,
    server_name: server.name,
    role_id: player.id,
    role_name: player.name,
    role_level: player.level,
    role_createtime: player.begun,
    role_leveltime: nowText,
    role_gender: '无',
    role_vip: player.vip,
    role_balance: 0,
    role_fightvalue: player.powerText,
    role_profession: '无',
    role_partyname: player.guild,
    role_oldname: '',
  });
const enterGame = tell('enterGame');
const isShowPay = sdk('mini_sdk.isShowPay', { role_level: player.level });

/** The publisher dombi, and the builds of pelv that have the same program. */
export const DombiChannel = {
  reportLogin() {
    enterGame();
    isShowPay();
  },
  reportCreate: tell('roleCreate'),
  reportLevelUp: tell('roleLevelUp'),
  reportChangeName: tell('changeName'),
  pay: cashier('mini_sdk.pay', {
    role_id: player.id,
    role_name: player.name,
    role_level: player.level,
    server_id: server.id,
    server_name: server.name,
    amt: item.price,
    goods_name: item.name,
    game_order_no: order.ofPlayer,
    game_ext: item.id,
  }),
  onShareAppMessage: cardsWith(warTitles),
  platCustomerService: service('mini_sdk.gotoService', { title: '', path: '', img: '' }),

  /** The publisher keeps what players say, where its own start script has told who it is. */
  dombiChatContent(content) {
    const { PF_CHANNELID: gid } = Global;
    if (!gid) return;
    const said = {
      server_id: Global.GLOBAL_SERVER_ID,
      gid,
      server_name: Global.GLOBAL_SERVER_NAME,
      content,
      role_id: Global.getAccount(),
      role_name: player.name(),
      os: Global.getPlatform(),
    };
    http.get(withQuery(serviceAt('dombi/chatLog.php'), said));
  },
} satisfies HostAdapter;

wordChecks.dombi = wordCheck(
  ['mini_sdk.checkContent', { content: written.text, scene: written.scene }],
  ({ data, msg }, text) => {
    const { pass } = fieldsOf(data);
    return pass === true ? { text } : pass === false ? String(msg || SENSITIVE) : undefined;
  },
);

/** One build binds phones, with an object that its program hands out. */
const phones = async () => fieldsOf(await exportFn()) as Partial<Record<string, (...given: unknown[]) => void>>;
const exportFn = sdk('mini_sdk.exportFn');

export const dombiPhones = {
  async getPhoneCode(phone, failed) {
    const program = await phones();
    if (program.getVerifyCode) program.getVerifyCode(phone, () => {});
    else {
      Toast.show('获取验证码失败');
      failed();
    }
  },
  async bindPhoneWithYzm(phone, code) {
    const program = await phones();
    const take = (answer: unknown) => {
      if (fieldsOf(answer).state === true) phoneBound();
      else Toast.show('绑定手机号失败');
    };
    if (program.bindPhone) program.bindPhone(phone, code, take);
    else take(undefined);
  },
  async isBindPhone(done) {
    (await phones()).isBindPhone?.((isBound: unknown) => done(isBound === true));
  },
  /** Lets the app send the game's news to the player. */
  requestSubscribeMessage: sdk('mini_sdk.newsSubscription', () => settings.newsTemplates),
} satisfies HostAdapter;
