import { PopupQueue } from '../../data/PopupQueue';
import { Panel, panel, receive } from '../../uikit/panel';
import { RewardSuccessPanel } from './RewardSuccessPanel';

panel(RewardSuccessPanel, { [Panel.DRAW_RESULTS]: (cards) => cards.open() });
receive({
  GC_ITEM_GET_LIST_NICE({ results }) {
    const cards = RewardSuccessPanel.instance;
    PopupQueue.push(cards, PopupQueue.GAIN, () => cards.show(Panel.REWARDS, results, 0, 0));
  },
});
