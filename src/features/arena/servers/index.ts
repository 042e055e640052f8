/*
 * Connects panel numbers and server messages with the dialogs shared by the arenas across servers.
 */
import { Panel, panel, receive } from '../../../uikit/panel';
import { HeroShareTipPanel } from '../../heroes/tips/HeroShareTipPanel';
import { JJTeamFightDetailPanel } from './JJTeamFightDetailPanel';
import { JunZhuRewardPanel } from './JunZhuRewardPanel';

/**
 * Opens without naming a match, so the panel returns to the one it was last told to show.
 */
const openFights = (dialog: JJTeamFightDetailPanel) => dialog.open();
panel(JJTeamFightDetailPanel, {
  [Panel.TEAM_ARENA_FIGHTS]: openFights,
  [Panel.TEAM_ARENA_FIGHTS_199]: openFights,
});
receive(JunZhuRewardPanel);

receive({ GC_JJC_CROSS_HERO_INFO: ({ hero }) => HeroShareTipPanel.instance.show(hero) });
