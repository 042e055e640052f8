import { reportFailure } from '../engine/errors';
import type { Surroundings } from '../engine/surroundings';

/** The player may be busy with what the script asks him: then he does not see these words, which lie below. */
const PATIENCE = 20_000;

type Say = Surroundings['say'];
type Words = Parameters<Say>[0];
const SLOW: Words = ['登录还没有完成，请稍候', 'The login is taking its time'];
const FAILED: Words = ['登录失败，请检查网络后重试', 'The login has failed'];

/**
 * The publisher's own script has the last word before the game starts, and may first have to ask who plays. Its
 * `beforeGame()` finds `Global` and `PlatformManager` by their names. If it fails there is no game.
 */
export async function prepareByHost(say: Say): Promise<void> {
  const { beforeGame } = globalThis as { beforeGame?: () => unknown };
  const timer = setTimeout(say, PATIENCE, SLOW);
  const fail = (error: unknown) => {
    reportFailure(error);
    clearTimeout(timer);
    say(FAILED);
    return new Promise(() => {});
  };
  await Promise.resolve().then(beforeGame).catch(fail);
  clearTimeout(timer);
}
