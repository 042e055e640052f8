import { Panel, panels, receive } from '../../uikit/panel';
import { RewardSuccessPanel } from './RewardSuccessPanel';

panels({ [Panel.DRAW_RESULTS]: () => RewardSuccessPanel.instance });

receive({
  GC_ITEM_GET_LIST_NICE: ({ results }) => RewardSuccessPanel.instance.show(Panel.REWARDS, results, 0, 0),
});
