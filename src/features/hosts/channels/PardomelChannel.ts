/*
 * Connects the game with a publisher's services and takes money through a second mini program.
 * When the app is shown, the player's origin goes into `Global` and share materials go into
 * `state`; the advertiser's report later reads the former and the share cards read the latter.
 * Payment looks up a program that can take money, has the game's own service sign the order and
 * then hands over. With no such program the player is led to customer service, and without a
 * signature a toast says that the order failed.
 */
import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import { ChannelTests } from '../../../boot/platform/ChannelTests';
import { type HostAdapter, hooks } from '../../../boot/platform/hooks';
import { settings } from '../../../boot/platform/settings';
import { jsonOf, queryOf, serviceAt, withQuery } from '../../../boot/web';
import { http } from '../../../engine/http';
import { store } from '../../../engine/store';
import type { BuyItemInfo } from '../../../net/records';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { oneOf, pardomelTitles, plainCard } from '../cards';
import { inApp } from '../inApp';
import { factsFor } from '../sdk';
import { item, player, server } from './facts';

type Fields = ReturnType<typeof fieldsOf>;

const state = store(
  class {
    /** What its cards can show. */
    materials: readonly Fields[] = [];
  },
);

/** Asks the publisher's own services, where the build knows them. */
async function ask(path: string, query: Record<string, string | number>, post = false): Promise<unknown> {
  // A missing service and a failed reply both give undefined, so callers treat them alike as an
  // empty answer.
  const { service } = settings.pardomel;
  if (!service) return undefined;
  const address = withQuery(service + path, query);
  const reply = await (post ? http.post(address, '') : http.get(address));
  return reply.ok ? jsonOf(reply.text) : undefined;
}
/**
 * Anything but a list becomes an empty one, so the result of a failed `ask` needs no check of its
 * own.
 */
const listOf = (value: unknown) => (Array.isArray(value) ? value.map(fieldsOf) : []);

// Where players come from

/** WeChat's numbers for a game that was opened from a card in a chat. */
const FROM_CARDS = [1007, 1008, 1044, 1096];

function takeLaunch(options: unknown) {
  const { scene, query, referrerInfo } = fieldsOf(options);
  const { from, weixinadinfo, gdt_vid } = fieldsOf(query);
  const { appId } = fieldsOf(referrerInfo);
  // An explicit `from` wins over the scene, and an empty one counts as none: scene 1044 with
  // `from: ''` gives 'share', scene 1001 gives 'pdm001'.
  Global.GLOBAL_CHANNELID = String(from || (FROM_CARDS.includes(Number(scene)) ? 'share' : 'pdm001'));
  if (appId) Global.GLOBAL_PLATID = String(appId);
  // A launch without this mark leaves the advertising facts of an earlier one in place.
  if (!weixinadinfo) return;
  Global.GLOBAL_WEIXINADINFO = String(weixinadinfo);
  // Takes the part before the first dot: '17.x.y' gives '17', and so does a plain '17'.
  [Global.GLOBAL_AID] = Global.GLOBAL_WEIXINADINFO.split('.');
  Global.GLOBAL_GDT_VID = String(gdt_vid ?? '');
}

function tellAdvertiser() {
  const { GLOBAL_ACCOUNT: uid, ownerMaterialID: materialID } = Global;
  const seen = {
    ac: uid,
    aid: Global.GLOBAL_AID,
    platid: Global.GLOBAL_PLATID,
    channel: Global.GLOBAL_CHANNELID,
    gdt_vid: Global.GLOBAL_GDT_VID,
    weixinadinfo: Global.GLOBAL_WEIXINADINFO,
  };
  http.get(withQuery(serviceAt('game/ad.php'), seen));
  const { clickApp: appid } = settings.pardomel;
  if (materialID && appid) ask('/material/reportClick', { appid, materialID, uid });
}

// Payment by another mini program

/** What its builds are called where money is taken, and where their orders are signed. */
const builds = [
  [ChannelTests.isWxPdm2, 10050, 'pdmwx2'],
  [ChannelTests.isWxPdm3, 10060, 'pdmwx3'],
  [ChannelTests.isWxPdm4, 10064, 'pdmwx4'],
  [ChannelTests.isWxPdm5, 10068, 'pdmwx5'],
  [ChannelTests.isWxPdmXx, 10057, 'pdmwx'],
  [() => true, 10048, 'pdmwx'],
] as const;

const purchase = {
  amount: item.price,
  channelid: () => Global.GLOBAL_CHANNELID,
  extdata: 'payment',
  openid: player.openId,
  productid: item.id,
  productname: item.name,
  roleid: player.id,
  serverid: server.id,
};

async function payElsewhere(bought: BuyItemInfo) {
  // The first row that fits wins, and the last one fits unconditionally, so it has to stay last
  // and `find` cannot come back empty. `isWxPdm3` gives 10060 and 'pdmwx3'.
  const [, payid, folder] = builds.find(([isMeant]) => isMeant())!;
  const programs = listOf(await ask('/appPay/getAppPayInfo', { payid })).filter(({ appid, path }) => appid && path);
  if (!programs.length) {
    showTheWay(bought);
    return;
  }
  const { appid, path } = oneOf(programs);
  const order = { ...factsFor(purchase, bought), payid };
  const reply = await http.post(serviceAt(`${folder}/sign.php`), JSON.stringify(order));
  const { cporderid, sign, amount } = fieldsOf(reply.ok && jsonOf(reply.text));
  if (!cporderid || !sign) {
    Toast.show('获取订单失败');
    return;
  }
  const fail = () => hooks.openCustomerService(bought);
  const open = inApp('navigateToMiniProgram');
  // The signed answer is spread last and overrides the game's own amount: 6 in the order and 7 in
  // the answer hand over 7.
  const extraData = { ...order, cporderid, sign, amount };
  if (open) open({ appId: appid, path, extraData, envVersion: 'release', fail });
  else fail();
}

/** The customer service has a way to pay, for whoever asks. */
function showTheWay(bought: BuyItemInfo) {
  const showDialog = inApp('showModal');
  const chat = () => hooks.openCustomerService(bought);
  // Without a dialog the chat opens at once; with one it waits for the player's confirmation.
  if (!showDialog) chat();
  showDialog?.({
    title: Lang.getLang('充值教程'),
    content: Lang.getLang('即将跳转官方【会话】充值，回复“1”获取充值连接'),
    showCancel: false,
    confirmText: Lang.getLang('充值'),
    success(answer: unknown) {
      if (fieldsOf(answer).confirm) chat();
    },
  });
}

export const PardomelChannel: HostAdapter = {
  async onShow(options) {
    // Runs before the first await, so the origin is already in `Global` while the materials are
    // still being fetched.
    takeLaunch(options);
    const { data } = fieldsOf(await ask('/material/getMaterials', { appid: Global.GLOBAL_APPID }));
    const materials = Array.isArray(data) ? listOf(data[1]) : [];
    // An empty or failed answer keeps the materials of an earlier show.
    if (materials.length) state.materials = materials;
  },
  onOpenID: tellAdvertiser,
  reportLogin() {
    const { signature: sign } = settings.pardomel;
    const who = { appid: Global.GLOBAL_APPID, uid: Global.GLOBAL_ACCOUNT };
    if (sign) ask('/friend/cp_reportLogin', { ...who, sign }, true);
  },
  /** As long as the server lets the app itself take the money, it does. */
  get pay() {
    // Being a getter, it reads `BUY_CODE` whenever `pay` is looked up, not once at the start.
    return Global.BUY_CODE ? payElsewhere : undefined;
  },
  onShareAppMessage() {
    if (!state.materials.length) return plainCard(oneOf(pardomelTitles));
    const { content, cdnurl, materialID } = oneOf(state.materials);
    // Goes into the report and into the card's query alike, so both name the same material.
    const material = { materialID: String(materialID) };
    ask('/material/reportShare', { appid: Global.GLOBAL_APPID, ...material });
    return { title: content, imageUrl: cdnurl, query: `${Global.getShareQuery()}&${queryOf(material)}` };
  },
};
