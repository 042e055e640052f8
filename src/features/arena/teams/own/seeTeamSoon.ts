import { after } from '../../../../engine/timers';
import { MyTeam } from '../MyTeam';
import { JJMyTeamPanel } from './JJMyTeamPanel';

const SOON = 200;

/** The player has said yes to a team: he sees it, unless it is so late that he does something else by then. */
export const seeTeamSoon = () =>
  after(MyTeam, 'soon', SOON, () => {
    if (MyTeam.isThere) JJMyTeamPanel.instance.open();
  });
