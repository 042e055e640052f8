/*
 * Ties the crown panels to their ids. CROWN opens the host on its first tab, and the ids of the
 * pages open the same host on theirs, so a page comes up inside it. The two dialogs are registered
 * without an id.
 */
import { Panel, panel, receive } from '../../../uikit/panel';
import { KFCrownBoardPanel, KFCrownTopupBoardPanel } from './crownBoards';
import { OpenActRankRewardKFCrownPanel, OpenActRankRewardKFCrownTopupPanel } from './crownRanks';
import { KFCrownADFightPanel } from './KFCrownADFightPanel';
import { KFCrownEnterPanel } from './KFCrownEnterPanel';

/**
 * Returns a function, so the host is fetched when the id is opened.
 */
const onItsTab = (id: number) => () => KFCrownEnterPanel.instance.show(id);

panel(KFCrownEnterPanel, { [Panel.CROWN]: (crown) => crown.show() });
panel(KFCrownADFightPanel, { [Panel.CROWN_CONTEST]: onItsTab(Panel.CROWN_CONTEST) });
panel(KFCrownBoardPanel, { [Panel.CROWN_RANKING]: onItsTab(Panel.CROWN_RANKING) });
panel(KFCrownTopupBoardPanel, { [Panel.CROWN_RECHARGE_RANKING]: onItsTab(Panel.CROWN_RECHARGE_RANKING) });
receive(OpenActRankRewardKFCrownPanel);
receive(OpenActRankRewardKFCrownTopupPanel);
