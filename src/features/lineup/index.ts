import { Panel, panels, receive } from '../../uikit/panel';
import { LineupPanel } from './LineupPanel';

panels({ [Panel.LINEUP]: () => LineupPanel.instance });

receive({
  GC_COMBAT_POS_QUERY: ({ lineup }) => LineupPanel.instance.GC_COMBAT_POS_QUERY(lineup),
  GC_COMBAT_POS_DEFEND_QUERY: ({ lineups }) => LineupPanel.instance.GC_COMBAT_POS_TARGET_QUERY(lineups),
});
