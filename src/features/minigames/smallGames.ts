import { Register } from '../../base/registers';
import type { SmallGame } from '../../data/SmallGame';
import type { BasePanel } from '../../uikit/BasePanel';

/** What a game's `begin.ts` exports. */
interface SmallGameCode {
  /** With all that has to be there before it is seen in its `res`. */
  firstPage(): BasePanel;
}
type Bring = () => Promise<SmallGameCode>;

const games = new Register<Bring>('the small game');

/** Puts a game under its id, from the game's own `early.ts`: `smallGame({ [SmallGame.BEAR_GAME]: () => import('./begin') })` */
export const smallGame = (entries: Readonly<Partial<Record<SmallGame, Bring>>>) =>
  games.add(entries as Record<string, Bring>);

/** Those that can be offered before the login. */
export const smallGames: Pick<Register<Bring>, 'names' | 'get'> = games;
