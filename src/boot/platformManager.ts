import { device } from '../engine/device';
import { Global } from './base/global';

/** What the adapter of a host kind may offer. */
export interface HostAdapter {
  init?(): void;
  afterEngineInit?(): void;
  onConnect?(): void;
  onLoginError?(): void;
  fcm?(): void;
  enterCity?(): void;
  sendShare2Php?(): void;
  reportCreate?(): void;
  reportEnterCreate?(): void;
  reportLogin?(): void;
  reportLevelUp?(): void;
}

/** Knows the host and the channel that the client runs in. */
export class PlatformManager {
  /** Adapters by host kind; they put themselves here. */
  static readonly logics: Record<string, HostAdapter | undefined> = {};

  /** Asks the host's adapter for a service, if it has it. */
  static call(hook: keyof HostAdapter) {
    PlatformManager.logics[Global.GLOBAL_PF]?.[hook]?.();
  }

  static isIosTest = () => device.system === 'ios' && Global.isTest === 1;

  static isPELV12 = () => Global.GAME_PLATFORM === 'pelv12';

  static isFennickReport = () => false;
  static isShowChargeAdd = () => false;
  static checkMinGamePlatform = () => false;

  static exitMiniProgram() {
    globalThis.location?.reload();
  }
}
