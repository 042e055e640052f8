// The way into the game by an address that names a small one.
import { first } from '../src/boot/entry';
import { LoadingScreen } from '../src/boot/LoadingScreen';
import { LoginPanel } from '../src/boot/login/LoginPanel';
import { MainScreen } from '../src/features/city/main/MainScreen';
import { smallGames } from '../src/features/minigames/smallGames';
import type { BasePanel } from '../src/uikit/BasePanel';
import { prepareGame } from './game';
import { until } from './time';

/** Up to the press that enters the game: `const game = await enterBy('?smallGame=2')` */
export async function enterBy(url: string, prepare = () => {}) {
  // The game's clock does not wait for code.
  await smallGames.get(new URLSearchParams(url).get('smallGame') ?? '')?.();
  const game = prepareGame({ url });
  prepare();
  first();
  await until('the login', () => LoginPanel.instance.inStage() && !LoadingScreen.instance.inStage());
  await game.press('btnEnter');
  return game;
}

/** A page of the small game can be seen and touched. */
export const pageSeen = (page: BasePanel) =>
  until('the small game', () => page.inStage() && !LoadingScreen.instance.inStage());

export const cityReached = () =>
  until('the city', () => MainScreen.instance.inStage() && !LoadingScreen.instance.inStage(), 60_000);
