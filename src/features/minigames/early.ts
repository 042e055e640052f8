/*
 * Gives startSmallGame the launcher's stand-alone games, and calls openPataGame one second after
 * the first entry into the city, not after later ones.
 */
import { cityEntered } from '../../boot/cityEntry';
import { startSmallGame } from '../../boot/loginRoads';
import { after } from '../../engine/timers';
import { SmallGameLauncher } from './SmallGameLauncher';
import './WayOut';

startSmallGame.fill(() => SmallGameLauncher.getStandAloneGames());
cityEntered.add((isFirst) => {
  if (isFirst) after(SmallGameLauncher, 'board', 1000, () => SmallGameLauncher.openPataGame());
});
