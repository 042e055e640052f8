import { Global } from '../base/Global';
import { Lang } from '../base/Lang';
import { lateCode } from '../base/lateCode';
import { gameLoaded } from '../base/moments';
import { offered } from '../base/offered';
import { ResLoader } from '../base/ResLoader';
import { SoundManager } from '../base/SoundManager';
import { isSpoken, loadLanguage, loadWords, wordFiles } from '../base/words';
import { reportFailure } from '../engine/errors';
import { only } from '../engine/only';
import { storage } from '../engine/storage';
import { textDefaults } from '../engine/textDefaults';
import { after, afterFrames, stop } from '../engine/timers';
import { connectionTold } from '../net/connection';
import { Heartbeat } from '../net/Heartbeat';
import { Msg } from '../net/Msg';
import { receive } from '../net/receive';
import { Alert } from '../uikit/Alert';
import { FontManager } from '../uikit/FontManager';
import { COMMON_SHEET } from '../uikit/panelFiles';
import { CityState } from './cityEntry';
import { DisconnectPanel } from './DisconnectPanel';
import { FcmPanel } from './FcmPanel';
import { cityFiles, gameFiles } from './fileLists';
import { LoadingScreen } from './LoadingScreen';
import { loginFields } from './loginFields';
import { debugLogin, hostedLogin, loadGame, startSmallGame } from './loginRoads';
import { PlatformManager } from './PlatformManager';
import { StageManager } from './StageManager';

/** The server answers a login within this time, or the connection counts as lost. */
const LOGIN_TIME = 20_000;

/** The game's code is asked for again after this time, whether the player presses the button or not. */
const GAME_PAUSE = 3000;

/** Languages with fonts of their own, for both styles. */
const fonts = new Map([
  ['tw', 'NotoSansTC-Bold'],
  ['hk', 'NotoSansTC-Bold'],
  ['vi', 'UVNVan'],
  ['kr', 'H-SiuNiu-Bold'],
]);

/** Leads from the start to the login, through two gates that wait for all that is needed, in any order. */
export class GameWorld {
  static get instance() {
    return only(this);
  }

  private isFirstShow = false;
  /** Gate one, before the player's choice: the servers are known, the first files are there. */
  private readonly loadFirstList = [0, 0];
  /** The first view is there, or the way into the game. */
  isChoosing = false;
  /** Gate two, before the login: connected, and the whole game is there. */
  private readonly loginSecondList = [0, 0];
  private isGameMissing = false;
  private gameAttempts = 0;
  /** Wants to play the small game that is still on its way. */
  private isEntering = false;
  loginAccount = '';

  engineInit() {
    StageManager.engineInit();
  }

  firstShow(noLoadingScreen = false) {
    if (!this.isFirstShow) StageManager.init();
    this.isFirstShow = true;
    if (!noLoadingScreen) LoadingScreen.instance.open('', '', false, true);
  }

  init() {
    PlatformManager.init();
    PlatformManager.afterEngineInit();
    if (!this.isFirstShow) this.firstShow(true);
    SoundManager.init();
    ResLoader.init();
    this.chooseLanguage();
    this.chooseFonts();
    LoadingScreen.instance.awaitFont();
    LoadingScreen.instance.open('', '', true, true);
    this.firstLoad();
    const hosted = Global.GLOBAL_PLATEFORM ? hostedLogin() : undefined;
    if (hosted?.prepare) hosted.prepare(() => this.load());
    else this.load();
    // The clock is right from the first frame on.
    afterFrames(this, 'started', 1, () => {
      Global.XYX_STARTTIME = Global.now;
    });
  }

  /** As far as the page knows it. An app may tell another one later. */
  chooseLanguage() {
    if (Global.SHOW_DEBUG_LOGIN) {
      Global.GLOBAL_LANG = storage.get('lang') || Global.GLOBAL_LANG;
      Global.GLOBAL_REGION = storage.get('region') || Global.GLOBAL_REGION;
    }
    // A page that names a language means it.
    Global.GLOBAL_LANG = Lang.nearest((globalThis as { GLOBAL_LANG?: string }).GLOBAL_LANG || Global.GLOBAL_LANG);
  }

  private chooseFonts() {
    textDefaults.wordLanguage = Lang.isWordLang();
    Global.wordFont = fonts.get(Global.GLOBAL_LANG) ?? Global.wordFont;
    Global.wordFont2 = fonts.get(Global.GLOBAL_LANG) ?? Global.wordFont2;
    FontManager.initLoadFunc((url, done) => {
      if (PlatformManager.loadFont(url, done)) FontManager.ownFont(url, done);
    });
    FontManager.init(FontManager.TEXT, Global.wordFont);
    FontManager.init(FontManager.TEXT1, Global.wordFont2);
  }

  /** All that the login shows, and what tells of a lost connection: then it is too late to load that. */
  private firstLoad() {
    const road = Global.GLOBAL_PLATEFORM ? hostedLogin() : debugLogin();
    const parts: ((done: () => void) => void)[] = [
      loadLanguage,
      (done) => ResLoader.load(COMMON_SHEET, { priority: 0, patience: 'network', done }),
      (done) =>
        FontManager.fetchFirst(() => {
          LoadingScreen.instance.takeFont();
          done();
        }),
      (done) => DisconnectPanel.instance.fetch(done),
      (done) => FcmPanel.instance.fetch(done),
      (done) => (road?.fetch ? road.fetch(done) : done()),
    ];
    let left = parts.length;
    for (const part of parts) {
      part(() => {
        this.progress(1 - --left / parts.length);
        if (left) return;
        this.load(1);
        // The login is drawn first, and uncovered: what comes next would hold it up.
        afterFrames(this, 'second', 5, () => this.secondLoad());
      });
    }
  }

  private progress(share: number) {
    if (isSpoken()) LoadingScreen.instance.tip = '资源加载中...';
    LoadingScreen.instance.progValue = share;
  }

  /** Something that gate one waits for is there. Hosts may call it more than once. */
  load(entry = 0) {
    if (entry === 0) PlatformManager.sendShare2Php();
    this.loadFirstList[entry] = 1;
    if (this.isChoosing || this.loadFirstList.includes(0)) return;
    this.isChoosing = true;
    this.onLoadCompleted();
  }

  private onLoadCompleted() {
    const hosted = Global.GLOBAL_PLATEFORM && hostedLogin();
    const debug = Global.SHOW_DEBUG_LOGIN && debugLogin();
    if (hosted) {
      if (Global.GLOBAL_DIRECT_ENTER) this.connect();
      else hosted.open();
    } else if (debug) {
      debug.open();
    } else {
      this.connect();
    }
    if (PlatformManager.isNumpex()) subscribe();
  }

  /** While the player looks at the login. The game's code counts as one more thing that it needs. */
  private secondLoad() {
    const sheets = [`res/image/${Lang.getAssetsLang()}/common.atlas`, 'res/image/com/grid.atlas'];
    const code = loadGame();
    // What goes wrong is said when its turn comes.
    code.catch(() => {});
    ResLoader.load([...sheets, ...wordFiles('more')], {
      patience: 'network',
      progress: (share) => this.secondProgress(share),
      done: () => this.loadGame(code),
    });
    FontManager.complete();
    // Whoever asks whether to try again can't load the question then.
    Alert.instance.fetch();
  }

  /** Seen by those who are faster than the load. */
  private secondProgress(share: number) {
    if (this.loginSecondList[0]) LoadingScreen.instance.progValue = share;
  }

  private async loadGame(code = loadGame()) {
    const attempt = ++this.gameAttempts;
    const wasMissing = this.isGameMissing;
    this.isGameMissing = false;
    stop(this, 'game');
    try {
      await code;
    } catch (error) {
      reportFailure(error);
      if (attempt !== this.gameAttempts) return;
      this.isGameMissing = true;
      if (this.isWaiting) this.sayGameMissing();
      after(this, 'game', GAME_PAUSE, () => this.loadGame());
      return;
    }
    if (attempt !== this.gameAttempts) return;
    if (wasMissing && this.isWaiting) LoadingScreen.instance.recover();
    // Nobody plays on in another language.
    loadWords(lateCode.isAwaited ? ['more'] : ['more', 'rest', 'games'], {
      patience: 'always',
      done: () => ResLoader.load(gameFiles().flat(), { patience: 'network', done: () => this.onGame() }),
    });
  }

  private onGame() {
    gameLoaded.come();
    this.askLogin(1);
    // The city is next, whenever the player wants to see it, and then what all battles show.
    ResLoader.load(cityFiles().flat(), { priority: 2 });
    const battle = ['com/battle/firstBattle', 'com/buff', `${Lang.getAssetsLang()}/battle`];
    ResLoader.load(
      battle.map((name) => `res/image/${name}.atlas`),
      { priority: 3 },
    );
    if (this.isEntering) this.enter();
  }

  /** The player has done all there is to do before the login. */
  private get isWaiting() {
    return this.isEntering || this.loginSecondList[0] === 1;
  }

  private sayGameMissing() {
    LoadingScreen.instance.fail('游戏加载失败，请检查网络后重试', () => this.loadGame());
  }

  /** The player has chosen. A small game may come first, as soon as it is there; it connects when it is over. */
  enter() {
    this.isEntering = Global.SMALL_GAME_ID >= 0 && !this.loginSecondList[1];
    if (!this.isEntering) {
      if (!startSmallGame()) this.connect();
      return;
    }
    LoadingScreen.instance.open('资源加载中...');
    if (this.isGameMissing) this.sayGameMissing();
  }

  connect() {
    const screen = LoadingScreen.instance;
    if (!screen.inStage()) screen.open('', '', !PlatformManager.isIosTest(), true);
    screen.tip = '正在连接服务器';
    Msg.connect(Global.GLOBAL_IP, Global.getAccount());
  }

  onConnect(account: string) {
    if (!CityState.isLoaded) LoadingScreen.instance.open('', '', true, true);
    LoadingScreen.instance.tip = '正在登录服务器';
    this.loginAccount = account;
    if (this.isGameMissing) this.sayGameMissing();
    this.askLogin();
  }

  private askLogin(entry = 0) {
    this.loginSecondList[entry] = 1;
    if (this.loginSecondList.includes(0) || !Msg.isConnect) return;
    const fields = loginFields(this.loginAccount);
    if (!fields) {
      LoadingScreen.instance.fail('登录信息过长，请联系客服', () => PlatformManager.exitMiniProgram());
      return;
    }
    Msg.CG_ASK_LOGIN(...fields);
    this.awaitServer();
    DisconnectPanel.instance.awaitLogin();
    PlatformManager.onConnect();
  }

  /** A server that says nothing is as good as gone. */
  private awaitServer() {
    after(this, 'login', LOGIN_TIME, () => Msg.onClose());
  }

  /** The login was accepted. The way into the city may take as long again. */
  onLogin() {
    // The server may not have answered whom it did not know yet.
    Heartbeat.forget();
    if (CityState.isLoaded) this.onAnswer();
    else this.awaitServer();
  }

  onAnswer() {
    stop(this, 'login');
  }
}

/** Lets the host send the game's messages to the player. */
function subscribe() {
  const result = (word: string) => () => console.log(`----subscribeAppMsg----${word}`);
  offered('qq.subscribeAppMsg')?.({
    subscribe: true,
    success: result('success'),
    fail: result('fail'),
  });
}

connectionTold.on('status', GameWorld, (text, readyState) => {
  LoadingScreen.instance.tip = Lang.getLang(text) + (readyState === undefined ? '' : ` (${readyState})`);
});
connectionTold.on('connect', GameWorld, (account) => GameWorld.instance.onConnect(account));
connectionTold.on('close', GameWorld, () => GameWorld.instance.onAnswer());
receive({
  GC_ZZ_HUMAN_INFO: () => GameWorld.instance.onLogin(),
  GC_ENTER_CITY: () => GameWorld.instance.onAnswer(),
  GC_DISCONNECT: () => GameWorld.instance.onAnswer(),
});
