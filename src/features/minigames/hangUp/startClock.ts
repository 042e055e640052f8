import { every, isRunning } from '../../../engine/timers';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { HangUpNotice } from './HangUpNotice';

/** Raises a notice every second, on whatever page the player is, until he leaves the game. */
export function startClock(notice: 'G_SECOND' | 'M_SECOND') {
  const { game } = SmallGameLauncher;
  if (!isRunning(game, notice)) every(game, notice, 1000, () => HangUpNotice.Emit(notice, []));
}
