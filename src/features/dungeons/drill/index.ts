import { Combat } from '../../../data/Combat';
import { bringBoxes } from '../../../gamekit/fights/entries';
import { fights } from '../../../gamekit/fights/fights';
import { ReceiveOrder } from '../../../net/receive';
import { Panel, panel, receive } from '../../../uikit/panel';
import { DrillData } from './DrillData';
import { GgLifePanel } from './GgLifePanel';
import { GgRewardPanel } from './GgRewardPanel';
import { GgWishPanel } from './GgWishPanel';
import { GuanqiaInfoPanel } from './GuanqiaInfoPanel';
import { GuoguanPanel } from './GuoguanPanel';

// Panels read there what has changed.
receive(DrillData, ReceiveOrder.STORES);
panel(GuoguanPanel, { [Panel.DRILL]: (map) => map.open() });
receive(GuanqiaInfoPanel);
receive(GgLifePanel);
receive(GgWishPanel);
receive(GgRewardPanel);
receive({ GC_DRILL_ITEM_BOX: ({ items }) => bringBoxes(items) });

fights({ [Combat.DRILL]: { showsLife: 'bar', heroes: () => DrillData.getFightHeros() } });
