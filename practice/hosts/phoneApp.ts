import { Channel } from '../../src/boot/platform/codes';
import type { HostPlan } from './Host';

interface Payment {
  roleid: string;
  goods_id: number;
  subject: string;
  price: number;
}

/** The phone app around the game: one object that the native runtime makes, with methods that take texts. */
const phoneApp = (name: string, system: string): HostPlan => ({
  name,
  channels: [Channel.VO, Channel.ULT],
  open(ground) {
    const { page, server, channel, app, lang, after, openCashier } = ground;
    const logIn = () => {
      const { account: who } = ground;
      const keys = channel === Channel.ULT ? { token: who } : { gid: who, access_token: `key of ${who}` };
      const login = { channel_num: channel, version: 1, lang, region: 'CN', appid: app || 'app', ...keys };
      page.enterGame(JSON.stringify(login));
    };
    const ignore = () => {};
    return {
      methods: {
        initedGameEngine: {
          agrees() {
            after(0, logIn);
            return channel;
          },
          refuses: () => '',
        },
        pay(text: string) {
          const { roleid, goods_id, subject, price } = JSON.parse(text) as Payment;
          openCashier({ account: roleid, payid: goods_id, name: subject, money: price });
        },
        startLogin: ignore,
        logout: ignore,
        changeAccount: ignore,
        switchServer: ignore,
        deleteAccount: ignore,
        cancleAccount: ignore,
        realName: ignore,
        uploadRole: ignore,
        event: ignore,
        log: ignore,
      },
      furnish: (call) => ({
        shellConfig: { system },
        shellClasses: { create: () => ({ call }) },
      }),
      beforeGame() {
        Object.assign(page.PlatformManager.settings, {
          shellServices: { vo: server, ul: server },
          recordLookup: `${server}practice`,
        });
      },
      reports: {
        'The player logs in again': logIn,
        'Somebody else logs in': () => {
          ground.account += '2';
          logIn();
        },
        'The player leaves the game': () => page.exitGame(),
      },
    };
  },
});

export const iPhone = phoneApp('The app on an iPhone', 'iOS');
export const android = phoneApp('The app on Android', 'Android');
