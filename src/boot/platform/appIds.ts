/**
 * The publishers' builds (`GLOBAL_APPID` of `Global`). Whoever publishes one puts in the id that its store has given;
 * until then these names stand for them.
 */
export const appIds = {
  RV_APPID_VUB: 'rv.vub',
  RV_APPID_TROK: 'rv.trok',
  QE_APPID_HN: 'zu.qe.hn',
  PDM2_APP_ID: 'pardomel.2',
  PDM3_APP_ID: 'pardomel.3',
  PDM4_APP_ID: 'pardomel.4',
  PDM5_APP_ID: 'pardomel.5',
  PDMXX_APP_ID: 'pardomel.xx',
  PELV8_WXAPPID_2: 'pelv8.wx.2',
  PELV8_WXAPPID_3: 'pelv8.wx.3',
  PELV11_APPID_1: 'pelv11.1',
  DOMBI_APPID_1: 'dombi.1',
  DOMBI_APPID_2: 'dombi.2',
  DOMBI_APPID_3: 'dombi.3',
  DOMBI_WXAPPID_2: 'dombi.wx.2',
  DOMBI_MT_APPID: 'dombi.meituan',
  DOMBI_ALIPAY_APPID: 'dombi.alipay',
  MIP_APPID_1: 'mip.1',
  ZEMB: 'zemb',
  ZU_HUAWEI_APPID: 'zu.huawei',
  ZU_QUELM_APPID: 'zu.quelm',
  ZU_DURNAK_APPID: 'zu.durnak',
  ZU_BXP_APPID: 'zu.bxp',
  ZU_YH_APPID: 'zu.yh',
  ZU_DYTS_APPID: 'zu.dyts',
  FENNICK_CHECK_APPID: 'fennick.check',
  CHECK_CHAT_APPID_1: 'chat.check.1',
  CHECK_CHAT_APPID_2: 'chat.check.2',
};
