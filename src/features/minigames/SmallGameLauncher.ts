import { SoundManager } from '../../base/SoundManager';
import { loadWords } from '../../base/words';
import { GameWorld } from '../../boot/GameWorld';
import { LoadingScreen } from '../../boot/LoadingScreen';
import { PlatformManager } from '../../boot/PlatformManager';
import { SmallGame } from '../../data/SmallGame';
import { reportFailure } from '../../engine/errors';
import { end, type Owner } from '../../engine/owner';
import { storage } from '../../engine/storage';
import { store } from '../../engine/store';
import { every } from '../../engine/timers';
import { LoadingOverlay } from '../../uikit/LoadingOverlay';
import { PanelStack } from '../../uikit/PanelStack';
import { type BasePanel, Global, Msg, RoleData, Toast } from '../../uikit/panel';
import { smallGames } from './smallGames';

const PLAYED = '1';
/** Whoever is so far meets the board game. */
const BOARD_LEVEL = 8;
/** Between two looks at whether anything of the game is left. */
const LOOK = 100;

const state = store(
  class {
    /** A small game is being played, or on its way, and nobody is connected. */
    isPlaying = false;
  },
);

/** A game counts once for each server. */
const mark = () => `${Global.SMALL_GAME_ID}_${Global.GLOBAL_SERVER_ID}`;

/**
 * Shows the page's small game before the connection, if it has one, and leads on into the city: when the player wants to go,
 * and also when something is missing or nothing of the game is left.
 */
export class SmallGameLauncher {
  /** Owner of what goes on beyond the pages of a game. It ends when the player goes into the city. */
  static readonly game: Owner = state;

  static get isPlaying() {
    return state.isPlaying;
  }

  /** True when a game comes. Otherwise the caller connects. */
  static getStandAloneGames(): boolean {
    const id = Global.SMALL_GAME_ID;
    if (id === -1 || storage.get(mark()) === PLAYED || !smallGames.get(id)) return false;
    state.isPlaying = true;
    const screen = LoadingScreen.instance;
    if (!screen.inStage()) screen.open();
    screen.tip = '资源加载中...';
    bringSmallGame(id as SmallGame, (page) => {
      if (page) SmallGameLauncher.begin(page);
      else SmallGameLauncher.enterFromXYX(true);
    });
    return true;
  }

  /** The player has had enough, or with `isImmediate` false has only finished something. True when that leads into the city. */
  static enterFromXYX(isImmediate = false): boolean {
    const { XYX_STARTTIME, XYX_DELAYTIME, now } = Global;
    if (!state.isPlaying || (!isImmediate && now <= XYX_STARTTIME + XYX_DELAYTIME * 1000)) return false;
    state.isPlaying = false;
    end(state);
    // None of them may come back over the city.
    for (const page of [...PanelStack.panels]) page.withdraw();
    SoundManager.playLoginMusic();
    GameWorld.instance.connect();
    return true;
  }

  /** On this channel a game is offered only once. */
  static recordEnterGame() {
    if (PlatformManager.isNK() && Global.isTest !== 1) storage.set(mark(), PLAYED);
  }

  /** Shows the board game to those who have not met it on this server. The city has been there for a second. */
  static openPataGame() {
    const { SMALL_GAME_ID: id, isTest } = Global;
    const hasBoard = id === SmallGame.PATA_GAME_1 || id === SmallGame.PATA_GAME_2;
    if (!hasBoard || !PlatformManager.isNK() || isTest === 1) return;
    if (RoleData.roleBase.lv < BOARD_LEVEL || storage.get(mark()) === PLAYED) return;
    Msg.CG_SHENMOHUANJING_MAIN();
  }

  private static begin(page: BasePanel) {
    SoundManager.stopSound(false);
    page.open();
    let isSeen = false;
    every(state, 'pages', LOOK, () => {
      const isThere = PanelStack.panels.some((one) => one.inStage());
      if (isThere && !isSeen) {
        isSeen = true;
        SmallGameLauncher.recordEnterGame();
        LoadingScreen.instance.reveal();
      } else if (!isThere && !LoadingOverlay.instance.parent) SmallGameLauncher.enterFromXYX(true);
    });
  }
}

/** Brings a game's code, words and first page with all of its files; no page when any of that can't be had. */
async function bringSmallGame(id: SmallGame, done: (page?: BasePanel) => void) {
  try {
    const { firstPage } = await smallGames.get(id)!();
    const page = firstPage();
    loadWords(['games'], { done: () => page.fetch(() => done(page.isWhole ? page : undefined)) });
  } catch (error) {
    reportFailure(error);
    done();
  }
}

/** In the city, where it is only one more panel. */
export function openSmallGame(id: SmallGame) {
  LoadingOverlay.instance.open();
  bringSmallGame(id, (page) => {
    LoadingOverlay.instance.close();
    if (page) page.open();
    else Toast.show('加载失败，请重试');
  });
}
