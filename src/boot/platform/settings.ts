import { store } from '../../engine/store';

/**
 * What only a publisher can say. His build says it, in JSON: `VITE_SETTINGS='{"recordLookup":"https://..."}' npm run build`.
 * Or the host's own script does, before the game starts: `PlatformManager.settings.recordLookup = 'https://...'`. Links
 * never do. What is left empty is not offered to players.
 */
export const settings = store(
  class {
    /**
     * What the authorities have on record, for the login screen, where the law wants it: who owns the game and who runs it,
     * who has published it, and the numbers of approval, publication, software and site.
     */
    readonly approval = { owner: '', operator: '', publisher: '', number: '', isbn: '', software: '', site: '' };

    /** The publishers' builds (`GLOBAL_APPID` of `Global`). Until their stores have given them ids, these names stand for them. */
    readonly appIds = {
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

    /**
     * Services that read what players write, and the game's names there. Two of them want a secret, which no browser may
     * know: theirs are addresses of the publisher's own server, which adds it and hands the question on.
     */
    readonly words = {
      kp: '',
      runtel: '',
      /** Behind the publisher's server, which adds `secret` and `sig`. */
      durnak: '',
      durnakApp: '',
      /** For what players say about heroes. Behind the publisher's server, which adds `busi_sign`. */
      comments: '',
      commentsGame: '',
    };

    /** Where the phone app's channels log players in and take orders. */
    readonly shellServices = { vo: '', ul: '' };
    /** Where everybody can look up that the game is approved. */
    recordLookup = '';

    /** The build on a publisher's page whose best customers have somebody of their own to ask, and who that is. */
    vipServiceApp = '';
    vipServiceContact = '';

    /** The customer service of these publishers is an app inside the app: its id there. */
    readonly servicePrograms = { dalvern: '', kelzan: '' };
    /** The cards of one publisher show only pictures that the app knows. */
    readonly cardPictures: { address: string; id: string }[] = [];
    /** The news that players may subscribe to, by the ids of their templates. */
    readonly newsTemplates: string[] = [];
    /**
     * The publisher's own services. His reports of logins are signed with a key over a text that is the same for all players:
     * what comes of it stands here, and the key stays with him.
     */
    readonly pardomel = { service: '', clickApp: '', signature: '' };
    /** Of the cards with which players show what they have filmed on Douyin. */
    videoTemplate = '';
    /** Kuaishou shows cards that were made in its console: the id of one. */
    cardTemplate = '';
    /** What begins links into Meituan, without a slash at its end. */
    meituanLink = '';
    /** The service that knows other games of the same publisher, without a slash at its end. */
    recommendations = '';
    /** The picture on the card with which players of chat apps ask the customer service for a way to pay. */
    rechargeCard = '';

    constructor() {
      const own = JSON.parse(import.meta.env?.VITE_SETTINGS || '{}') as Record<string, unknown>;
      for (const [name, value] of Object.entries(own)) {
        const there = this[name as keyof this];
        if (typeof there === 'object') Object.assign(there as object, value);
        else Object.assign(this, { [name]: value });
      }
    }
  },
);
