import { disconnected } from '../../../base/moments';
import { arePopupsHeld } from '../../../data/PopupQueue';
import { bringBoxes, tellResult } from '../../../gamekit/fights/entries';
import { showResult } from '../../../gamekit/fights/results';
import { battleEnd } from '../../../gamekit/itemInfo/itemEntries';
import { Panel, panel } from '../../../uikit/panel';
import { BattleEndCrossPanel } from './BattleEndCrossPanel';
import { BattleEndCrossTeamPanel } from './BattleEndCrossTeamPanel';
import { BattleEndPanel } from './BattleEndPanel';

panel(BattleEndPanel, { [Panel.BATTLE_END]: (end) => end.open() });
panel(BattleEndCrossPanel, { [Panel.LORD_TRIAL_END]: (end) => end.open() });
panel(BattleEndCrossTeamPanel, { [Panel.TEAM_ARENA_END]: (end) => end.open() });
// Whoever has watched a match has yet to read what it has come to.
arePopupsHeld.when(() => BattleEndCrossPanel.instance.isOpened || BattleEndCrossTeamPanel.instance.isOpened);

tellResult.fill((type, told) => BattleEndPanel.instance.tell(type, told));
disconnected.add(() => BattleEndPanel.instance.forget());
bringBoxes.fill((items) => BattleEndPanel.instance.setBoxDatas(items));
showResult.fill((result) => BattleEndPanel.instance.show(result));
battleEnd.fill(() => (BattleEndPanel.instance.inStage() ? BattleEndPanel.instance : undefined));
