import { disconnected } from '../../base/moments';
import { Panel, panels, receive, receiver } from '../../uikit/panel';
import { LineupPanel } from './LineupPanel';

panels({ [Panel.LINEUP]: () => LineupPanel.instance });
disconnected.add(() => LineupPanel.instance.giveUp());

receive({
  GC_COMBAT_POS_QUERY: ({ lineup }) => LineupPanel.instance.GC_COMBAT_POS_QUERY(lineup),
  GC_COMBAT_POS_DEFEND_QUERY: ({ lineups }) => LineupPanel.instance.GC_COMBAT_POS_TARGET_QUERY(lineups),
  ...receiver(() => LineupPanel.instance, 'GC_COMBAT_POS_HELP_LIST', 'GC_COMBAT_BEGIN'),
});
