import { clock } from '../engine/clock';
import { device } from '../engine/device';
import { Node } from '../engine/Node';
import { type ScaleMode, stage } from '../engine/stage';
import { store } from '../engine/store';
import { Input } from '../engine/text/Input';
import { textDefaults } from '../engine/textDefaults';

/** A game server as the server lists describe it. */
export interface ServerEntry {
  /** Its place in the list. */
  id: number;
  /** The server's own number, part of the account that logs in. */
  sid: number;
  serverName: string;
  serverIP: string;
  /** 1 new, 2 busy, 3 closed for repairs, 0 it does not say. */
  status: number;
  isNewAccount: number;
  /** New players may begin here. */
  isCreaterRole: boolean;
  privatePolicy: number;
  directEnter: number;
  cadpa: number;
  /** The notices open by themselves. */
  showNotice: boolean;
  channel: string;
  gdt_vid: string;
  weixinadinfo: string;
}

/** What a channel's SDK wants to be told. */
interface SdkConf {
  gid?: string;
  sub_gid?: string;
  game_key?: string;
  mgcIds?: string;
  accessToken?: string;
}

/** What the base knows of a panel. */
interface OpenedPanel {
  inStage(): boolean;
  onResize(): void;
  clearTex(): void;
}

/** Longer login fields would not leave enough of the message to the others. */
const LONGEST_PF_JSON = 400;

/** Settings and state that everything reads. Whoever writes last wins: page, host, server list, player. */
export const Global = store(
  class {
    // Stage
    STAGE_WIGTH = 720;
    STAGE_HEIGHT = 1280;
    STAGE_MAX_WIGTH = 720;
    STAGE_MAX_HEIGHT = 1575;
    /** How much of the stage's height can be seen; follows the screen. */
    SIGHT_HEIGHT = 1280;
    wordFont = 'SOURCEHANSANSCN-HEAVY';
    wordFont2 = 'fzy4jw';

    // Login, server and connection
    /** Socket address of the game server. */
    GLOBAL_IP = '';
    GLOBAL_ACCOUNT = '';
    GLOBAL_SERVER_ID = 0;
    GLOBAL_SERVER_INDEX = 0;
    GLOBAL_SERVER_NAME = '';
    /** The server that was chosen last. */
    serverData?: ServerEntry;
    /** The default server: the one played last. */
    last0?: ServerEntry;
    isTest = 0;
    GLOBAL_TIMESTAMP: number | string = 0;
    GLOBAL_AUTHKEY = '';
    GLOBAL_USER_IP = '127.0.0.1';
    /** The host has logged the player in: server lists instead of the debug login. */
    GLOBAL_PLATEFORM = false;
    SHOW_DEBUG_LOGIN = true;
    GLOBAL_SHOW_IP = true;
    DEFAULT_LOGIN_IP = '127.0.0.1';
    DEFAULT_LOGIN_PORT = 8192;
    disconnectCode = 1;
    /** The city has been entered since the last connection. */
    isFirst = false;
    /** Whether the player's real name is known: 0 no, -1 not told. */
    fcmState = -1;
    MIDDLE_LOGIN_PARAM = 0;
    /** 1 hides every way to pay. */
    noCharge?: number;

    // Host, channel and application
    GLOBAL_PF = '';
    GAME_PLATFORM = 'tornveil';
    CHANNEL_ID = 0;
    GLOBAL_APPID = 'local';
    GLOBAL_OPENID = '';
    GLOBAL_SESSION_KEY = '';
    GLOBAL_PFKEY = '';
    GLOBAL_ZONEID = 0;
    GLOBAL_CHANNELID = '';
    GLOBAL_GDT_VID = '';
    GLOBAL_WEIXINADINFO = '';
    GLOBAL_PLATID = '';
    GLOBAL_AID = '';
    /** Who invited the player, where, and with which picture. */
    ownerOpenID?: string;
    ownerShareSid?: string;
    ownerMaterialID?: string;
    SDK_CONF: SdkConf = {};
    /** Under which the dombi family knows the build. */
    PF_CHANNELID: number | string = '';
    KP_UID: number | string = 0;
    GLOBAL_MI_OFFER_ID: number | string = 0;
    BUY_CODE = 0;
    CREATE_ROLE_BY_PLATFORM = 0;
    GLOBAL_MINI_GAME_VERSION = 1;
    /** The small game that is offered before the login; -1 is none. */
    SMALL_GAME_ID = -1;
    /** In seconds. */
    XYX_DELAYTIME = 5 * 60;
    /** In milliseconds. */
    XYX_STARTTIME = 0;
    EDITION = 1;
    HALL_STYLE = 0;
    GORV = 0;

    // Service addresses. Those without a host are served by whoever serves the page.
    GLOBAL_RESOURCE_HOST = '';
    GLOBAL_ENTRY_DOMAIN = '';
    GLOBAL_LOG_LOGIN = '';
    GLOBAL_ALL_SERVER_LIST = '';
    GLOBAL_LAST_SERVER_LIST = '';
    GLOBAL_NOTICE_QUERY = '/api/get_notice.php';
    GLOBAL_AGE_QUERY = '/api/cadpa.php';
    GLOBAL_USRE_AGGREMENT = '/api/user_agreement.php';
    GLOBAL_REPORT_CHAT = '';
    GLOBAL_HERO_COMMENT = '/api/';
    /** The number of the customer service, where a channel wants it named. */
    GLOBAL_SERVICE_QQ = '';
    GLOBAL_PRIVATE_POLICY = 0;
    GLOBAL_AGE_NOTICE = 1;
    GLOBAL_DIRECT_ENTER = 0;
    GLOBAL_VERSION = '';
    MY_VERSION = 'cc2';

    // Language
    GLOBAL_LANG = 'cn';
    GLOBAL_REGION = 'CN';

    // Play
    playSpeed = 1;
    IsQuickBattle = false;
    /** Pictures that were loaded singly, by path. */
    resource = new Set<string>();
    ui2panel = new Map<Node, OpenedPanel>();
    /** When a view's panel was last opened. */
    ui2time = new Map<Node, number>();
    readonly num2pf = ['android', 'ios', 'windows', 'mac'] as const;

    /** By rarity. */
    readonly color = ['#ededed', '#ededed', '#42b272', '#6383d8', '#9463c2', '#ff9915', '#eb6453', '#eb6453'];
    /** By rarity, on dark ground. */
    readonly color2 = ['#ffffff', '#ffffff', '#63eb9d', '#73baf6', '#ca82fc', '#ffbb5a', '#f96161', '#f96161'];
    /** By skill level. */
    readonly skillColor = ['#6b6767', '#1ebe09', '#af3eff', '#eb8603', '#d45647'];

    private readonly layers = new Map<string, Node>();

    /** World: moves as a whole when the screen shakes. */
    get shakeLayer() {
      return this.layer('shakeLayer');
    }
    get mapLayer() {
      return this.layer('mapLayer');
    }
    get unitLayer() {
      return this.layer('unitLayer');
    }
    get unitMiddleLayer() {
      return this.layer('unitMiddleLayer');
    }
    get unitTopLayer() {
      return this.layer('unitTopLayer');
    }
    get uiBottomLayer() {
      return this.layer('uiBottomLayer');
    }
    /** Panels. */
    get uiLayer() {
      return this.layer('uiLayer');
    }
    get topuiLayer() {
      return this.layer('topuiLayer');
    }
    get dialogLayer() {
      return this.layer('dialogLayer');
    }
    /** Toasts and whatever else lies over all panels. */
    get broadcastLayer() {
      return this.layer('broadcastLayer');
    }
    get maskLayer() {
      return this.layer('maskLayer');
    }

    /** Wall clock of this frame, in milliseconds. */
    get now() {
      return clock.now;
    }

    /** A text input has the keyboard. */
    get inputing() {
      return Input.isWriting;
    }

    get font() {
      return textDefaults.font;
    }
    setDefaultFont(font: string) {
      textDefaults.font = font;
    }

    /** Screens that are high enough for the whole stage are filled in their width; on others it has room beside it. */
    getScaleMode(): ScaleMode {
      const { screenWidth, freeHeight } = stage;
      return freeHeight * this.STAGE_WIGTH < screenWidth * this.STAGE_HEIGHT ? 'showall' : 'fixedwidth';
    }

    getStageOffHeight() {
      return (this.SIGHT_HEIGHT - this.STAGE_HEIGHT) / 2;
    }

    getPlatform() {
      return this.num2pf.indexOf(device.system);
    }

    getPfString() {
      return device.system;
    }

    getAccount() {
      return this.GLOBAL_SERVER_ID ? `${this.GLOBAL_SERVER_ID}-${this.GLOBAL_ACCOUNT}` : this.GLOBAL_ACCOUNT;
    }

    getShareQuery() {
      return `openid=${this.GLOBAL_ACCOUNT}&sid=${this.GLOBAL_SERVER_ID}`;
    }

    /** Makes a server the current one. The default server decides on consent and notices for all of them. */
    setServerData(server: ServerEntry) {
      this.serverData = server;
      this.GLOBAL_IP = server.serverIP;
      this.GLOBAL_SERVER_ID = server.sid;
      this.GLOBAL_SERVER_INDEX = server.id;
      this.GLOBAL_SERVER_NAME = server.serverName;
      this.isTest = server.sid % 10000 === 9999 ? 1 : 0;
      const first = this.last0;
      if (!first) return;
      this.GLOBAL_PRIVATE_POLICY = first.privatePolicy;
      this.GLOBAL_DIRECT_ENTER = first.directEnter;
      this.GLOBAL_AGE_NOTICE = first.cadpa;
      if (!first.channel) return;
      this.GLOBAL_CHANNELID = first.channel;
      this.GLOBAL_GDT_VID = first.gdt_vid;
      this.GLOBAL_WEIXINADINFO = first.weixinadinfo;
    }

    /** What the host told about the player, for the login. Advertising ids are the first to go when it gets too long. */
    getPfJson(withAds = true): string {
      const text = JSON.stringify({
        appid: this.GLOBAL_APPID,
        pf: this.GLOBAL_PF,
        pfkey: this.GLOBAL_PFKEY,
        zoneid: this.GLOBAL_ZONEID,
        serverid: this.GLOBAL_SERVER_ID,
        openid: this.GLOBAL_OPENID,
        openkey: this.GLOBAL_SESSION_KEY,
        phpChanelID: this.GLOBAL_CHANNELID,
        platform: this.getPlatform(),
        fromOpenID: this.ownerOpenID,
        gdt_vid: withAds ? this.GLOBAL_GDT_VID : '-1',
        weixinadinfo: withAds ? this.GLOBAL_WEIXINADINFO : '-1',
      });
      return withAds && text.length > LONGEST_PF_JSON ? this.getPfJson(false) : text;
    }

    isHalvo() {
      return this.EDITION === 1;
    }
    isTamrik() {
      return this.EDITION === 2;
    }
    isFlindor() {
      return this.EDITION === 3;
    }
    isOrsenne() {
      return this.EDITION === 4;
    }

    private layer(name: string) {
      let layer = this.layers.get(name);
      if (!layer) {
        layer = new Node();
        layer.name = name;
        layer.through = true;
        this.layers.set(name, layer);
      }
      return layer;
    }
  },
);
