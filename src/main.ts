import './engine/controls';
import './uikit/scripts';
import { Global } from './base/Global';
import { lateCode } from './base/lateCode';
import { enterGame, exitGame, first, vivoinit } from './boot/entry';
import './boot/feedback';
import { GameWorld } from './boot/GameWorld';
import { loadGame, loadHost } from './boot/loginRoads';
import { shellConfig } from './boot/nativeShell';
import { PlatformManager } from './boot/PlatformManager';
import { HostKind } from './boot/platform/codes';
import { publish } from './boot/publish';
import './boot/SessionHandler';
import { StageManager } from './boot/StageManager';
import { openStage, runStage } from './engine/drawing';
import { reportFailure } from './engine/errors';
import { onCodeWanted } from './engine/loader';
import { surroundings } from './engine/surroundings';
import { adapters } from './features/hosts/adapters';

// The screens of the login register themselves.
import.meta.glob('./boot/*/index.ts', { eager: true });

loadHost.fill(async () => adapters[shellConfig() ? HostKind.ANDROID : Global.GLOBAL_PF]?.());
loadGame.fill(() => import('./game'));
lateCode.isAwaited = true;
onCodeWanted(() => import('./rest').then(() => lateCode.hasCome()));

StageManager.openPage = (options) => {
  openStage(options)
    .then(runStage)
    .catch((error) => {
      reportFailure(error);
      surroundings.say?.([
        '这里无法显示游戏：需要WebGL，请更新后重试',
        'The game needs WebGL, which is missing here. An update may help',
      ]);
    });
};

let started: Promise<void> | undefined;

publish({
  first: () => {
    started = first();
  },
  // The shell may know the player before its adapter is there.
  enterGame: async (login: string) => {
    await started;
    enterGame(login);
  },
  exitGame,
  vivoinit,
  engineInit: vivoinit,
  Global,
  PlatformManager,
  'GameWorld.instance.load': (entry?: number) => GameWorld.instance.load(entry),
});
