/*
 * Ties the club panel to its id, `Panel.GAME_CLUB`.
 */
import { Panel, panel } from '../../../uikit/panel';
import { GameClubPanel } from './GameClubPanel';

panel(GameClubPanel, { [Panel.GAME_CLUB]: (club) => club.open() });
