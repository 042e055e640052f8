import { Panel, panels } from '../../../uikit/panel';
import { battleEnd } from '../../bag/itemEntries';
import { showResult } from '../../battle/battleEnd';
import { BattleEndCrossPanel } from './BattleEndCrossPanel';
import { BattleEndCrossTeamPanel } from './BattleEndCrossTeamPanel';
import { BattleEndPanel } from './BattleEndPanel';

panels({
  [Panel.BATTLE_END]: () => BattleEndPanel.instance,
  [Panel.LORD_TRIAL_END]: () => BattleEndCrossPanel.instance,
  [Panel.TEAM_ARENA_END]: () => BattleEndCrossTeamPanel.instance,
});
showResult.fill((result) => BattleEndPanel.instance.show(result));
battleEnd.fill(() => (BattleEndPanel.instance.inStage() ? BattleEndPanel.instance : undefined));
