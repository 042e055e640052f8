import { Global } from '../../base/Global';
import { Channel, HostChannelId, HostKind, SELVANE_2, ZU_allPlat } from './codes';
import { settings } from './settings';

type Test = () => boolean;

const host =
  (...kinds: string[]): Test =>
  () =>
    kinds.includes(Global.GLOBAL_PF);
const code =
  (...codes: string[]): Test =>
  () =>
    codes.includes(Global.GAME_PLATFORM);
/** One of these builds, by their names in the settings. */
export const app =
  (...names: (keyof typeof settings.appIds)[]): Test =>
  () =>
    names.some((name) => Global.GLOBAL_APPID === settings.appIds[name]);
const inside =
  (channel: number): Test =>
  () =>
    Global.CHANNEL_ID === channel;
const all =
  (...tests: Test[]): Test =>
  () =>
    tests.every((holds) => holds());
const any =
  (...tests: Test[]): Test =>
  () =>
    tests.some((holds) => holds());
const not =
  (test: Test): Test =>
  () =>
    !test();
const never: Test = () => false;

/** The device number of `getPlatform`. */
const IOS = 1;
/** Hosts of these kinds put an object of their own into the page. */
const inMiniGame: Test = () => 'wx' in globalThis || 'qq' in globalThis;

const selvane = code(Channel._Selvane, SELVANE_2);

/** Where the client runs and for whom: host kind, channel and build. */
export class ChannelTests {
  // Hosts
  static isTornveil = host(HostKind.TORNVEIL);
  static isWxgame = host(HostKind.WX_MINI_GAME);
  static isQQgame = host(HostKind.QQ_MINI_GAME);
  static isMinGame = host(HostKind.MINI_GAME);
  static isDYGame = host(HostKind.DY_MINI_GAME);
  static isBiliGame = host(HostKind.BILI_MINI_GAME);
  static isKSGame = host(HostKind.KS_MINI_GAME);
  static isAlipayGame = host(HostKind.ALIPAY_GAME);
  static isTaobaoGame = host(HostKind.TAOBAO_GAME);
  static isIOS = host(HostKind.IOS);
  static isAndroid = host(HostKind.ANDROID);
  static isOppoQuickGame = host(HostKind.OPPO_QUICK_GAME);
  static isNative = any(this.isIOS, this.isAndroid);
  static checkMinGamePlatform = any(
    this.isWxgame,
    this.isQQgame,
    this.isDYGame,
    this.isMinGame,
    this.isBiliGame,
    this.isKSGame,
    this.isAlipayGame,
    this.isTaobaoGame,
    app('DOMBI_MT_APPID'),
  );

  // Publishers
  static isSelvane = all(this.isTornveil, selvane);
  static iswxSelvane = all(this.isWxgame, selvane);
  static isKP = all(this.isTornveil, code(Channel.KP));
  static isDYAPK = all(this.isTornveil, code(Channel.DY));
  static isZemb = all(this.isTornveil, app('ZEMB'));
  static isRvWx = all(this.isWxgame, code(Channel.KP));
  static isRVH5 = code(Channel.RVH5);
  static isKPH5 = code(Channel.KPH5);
  static isRv = any(this.isRvWx, this.isRVH5, this.isKPH5);
  static isRV_WXAPPID = app('RV_APPID_VUB', 'RV_APPID_TROK');
  static isRVTROK = app('RV_APPID_TROK');
  static isWxPdm = all(this.isWxgame, code(Channel.PARDOMEL));
  static isWxPdm2 = all(this.isWxPdm, app('PDM2_APP_ID'));
  static isWxPdm3 = all(this.isWxPdm, app('PDM3_APP_ID'));
  static isWxPdm4 = all(this.isWxPdm, app('PDM4_APP_ID'));
  static isWxPdm5 = all(this.isWxPdm, app('PDM5_APP_ID'));
  static isWxPdmXx = all(this.isWxPdm, app('PDMXX_APP_ID'));
  static isTegmor = all(this.isQQgame, code(Channel.TEGMOR));
  static isNumpex = code(Channel.NUMPEX);
  static isLomvish = code(Channel.LOMVISH, Channel.LOMVISH2, Channel.LOMVISH_APK);
  static isRuntel = code(Channel.GD);
  static isGorv: Test = () => Global.GORV === 1;
  static isVo = code(Channel.VO);
  static isMIP = code(Channel.MIP);
  static isMy = code(Channel.MY);
  static isULT = code(Channel.ULT);
  static isNK = code(Channel.NK);
  static isNKPF = this.isNK;
  static isTFWX = code(Channel.TFWX);

  // The dombi family
  static isDombi = code(Channel.DOMBI);
  static isDOMBI_2 = app('DOMBI_WXAPPID_2');
  static isDOMBIAlipay = app('DOMBI_ALIPAY_APPID');
  static isDOMBIMeituan = app('DOMBI_MT_APPID');
  static isDYDOMBI = all(this.isDYGame, this.isDombi);
  static isDOMBIDY = this.isDYDOMBI;
  static isPELV1 = code(Channel.PELV1);
  /** Its code has gone over to another build. */
  static isPELV2 = never;
  static isPELV2DM = code(Channel.PELV2_DM);
  static isPELV3 = code(Channel.PELV3);
  static isPELV4 = code(Channel.PELV4);
  static isPELV5 = code(Channel.PELV5);
  static isPELV6 = code(Channel.PELV6);
  static isPELV7 = code(Channel.PELV7);
  static isPELV8 = code(Channel.PELV8);
  static isPELV8_2 = app('PELV8_WXAPPID_2');
  static isPELV8_3 = app('PELV8_WXAPPID_3');
  static isPELV9 = code(Channel.PELV9);
  static isPELV10 = code(Channel.PELV10);
  static isPELV11 = code(Channel.PELV11);
  static isPELV12 = code(Channel.PELV12);
  static isPELV13 = code(Channel.PELV13);
  static isPELV14 = code(Channel.PELV14);
  static isPELV15 = code(Channel.PELV15);
  static isDYPELV8 = all(this.isDYGame, this.isPELV8);
  static isDOMBISDK = any(
    this.isDombi,
    this.isPELV2,
    this.isPELV3,
    this.isPELV4,
    this.isPELV6,
    this.isPELV7,
    this.isPELV8,
    this.isPELV10,
    this.isPELV11,
    this.isPELV13,
    this.isPELV14,
  );

  // The zu family
  static isZURB = code(Channel.RBWX);
  static isZUXYX = code(Channel.ZU_XYX);
  static isZUKSDY = this.isZUXYX;
  static isZUKS = code(Channel.ZU_KSDY);
  static isDYXYX = all(this.isZUXYX, inside(HostChannelId.zu_dy));
  static isZUYY = code(Channel.ZU_YY);
  static isZUFX = code(Channel.ZU_FX);
  static isZUSQ = code(Channel.ZU_QQ);
  static isZUQE = code(Channel.ZU_QE);
  static isZUAF = code(Channel.ZU_AF);
  static isZUXH = code(Channel.ZU_XH);
  static isZUHF = code(Channel.ZUHF);
  static isZUOB = all(this.isWxgame, code(Channel.ZU_OB));
  static isWxZUwemp = all(this.isWxgame, code(Channel.ZU_WEMP));
  static isZUH5 = all(code(Channel.ZU), not(inside(HostChannelId.zu_uc)));
  static isZUUC = all(this.isMinGame, code(Channel.ZU), inside(HostChannelId.zu_uc));
  static isZUYH = any(code(Channel.ZU_YH), app('ZU_YH_APPID'));
  static isZUHuaWei = app('ZU_HUAWEI_APPID');
  static isZUQuelm = app('ZU_QUELM_APPID');
  static isZUDurnak = app('ZU_DURNAK_APPID');
  static isZUBXP = app('ZU_BXP_APPID');
  static isZUDYTS = app('ZU_DYTS_APPID');
  static get isZuplat() {
    return ZU_allPlat.includes(Global.GAME_PLATFORM) || ChannelTests.isZUQuelm();
  }

  // What some channels want
  static isFennick = any(this.isZUHF, code(Channel.ZU_WEMP), this.isZUXH);
  static isFennickReport = any(
    this.isFennick,
    this.isZUDurnak,
    this.isZUOB,
    this.isZUSQ,
    this.isZUQE,
    this.isZUXYX,
    this.isZUUC,
    this.isZUHuaWei,
    this.isZUQuelm,
    this.isZUYY,
    this.isZUFX,
  );
  static isCheckFennickContent = any(app('FENNICK_CHECK_APPID'), this.isDOMBIAlipay);
  static isNeedCheckChat = app('CHECK_CHAT_APPID_1', 'CHECK_CHAT_APPID_2');
  static isReportLoginAfterCreate = any(this.isNKPF, this.isZURB);
  static isRandomLoading = not(any(this.isNK, this.isZUYY, this.isZUFX, all(this.isZUQE, app('QE_APPID_HN'))));
  /** Recharge is offered whatever the server says. */
  static isShowChargeAdd = (device: number) =>
    (device !== IOS && (inMiniGame() || ChannelTests.isZUYH())) || ChannelTests.isZUXYX() || ChannelTests.isZUUC();
  static isIosTest: Test = () => Global.isTest === 1 && Global.getPlatform() === IOS;
  static checkChargeIos = all(
    this.isIosTest,
    any(this.isKSGame, this.isBiliGame, this.isQQgame, this.isWxgame, this.isDYGame),
  );
  /** Whether the story before the first city is told in pictures. */
  static checkManhuaShow = never;
}
