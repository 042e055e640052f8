import { startSmallGame } from '../../boot/loginRoads';
import { SmallGameLauncher } from './SmallGameLauncher';
import './WayOut';

startSmallGame.fill(() => SmallGameLauncher.getStandAloneGames());
