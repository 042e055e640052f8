import { Panel, panels, receive, receiver } from '../../../uikit/panel';
import { battleEnd } from '../../bag/itemEntries';
import { showResult } from '../../battle/battleEnd';
import { BattleEndPanel } from './BattleEndPanel';

panels({ [Panel.BATTLE_END]: () => BattleEndPanel.instance });
showResult.fill((result) => BattleEndPanel.instance.show(result));
battleEnd.fill(() => (BattleEndPanel.instance.inStage() ? BattleEndPanel.instance : undefined));

receive(receiver(() => BattleEndPanel.instance, 'GC_COMBAT_BEGIN'));
