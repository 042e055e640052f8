import { PanelId, panels, receive } from '../../uikit/panel';
import { RewardSuccessPanel } from './RewardSuccessPanel';

panels({ [PanelId.PANEL_ID_111]: () => RewardSuccessPanel.instance });

receive({
  GC_ITEM_GET_LIST_NICE: ({ results }) => RewardSuccessPanel.instance.show(PanelId.PANEL_ID_123, results, 0, 0),
});
