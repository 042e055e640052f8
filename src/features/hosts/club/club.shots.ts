/*
 * Registers one shot of the club panel, opened by its own `open()`.
 */
import { opened, shots } from '../../../uikit/shots';
import { GameClubPanel } from './GameClubPanel';

shots({ gameClub: () => opened(GameClubPanel.instance, (panel) => panel.open(), 400) });
