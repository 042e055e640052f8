import { ReceiveOrder } from '../../net/receive';
import { Panel, panel, receive } from '../../uikit/panel';
import { HappyFishGrabDialog } from './grab/HappyFishGrabDialog';
import { HappyFishData } from './HappyFishData';
import { HappyFishPanel } from './lake/HappyFishPanel';
import { HappyFishCloseDialog } from './news/HappyFishCloseDialog';
import { HappyFishLoginTipPanel } from './news/HappyFishLoginTipPanel';
import { HappyFishRankDialog } from './news/HappyFishRankDialog';
import { HappyFishRecordDialog } from './news/HappyFishRecordDialog';

receive(HappyFishData, ReceiveOrder.STORES);
panel(HappyFishPanel, { [Panel.FISHING]: (lake) => lake.open() });
receive(HappyFishGrabDialog);
receive(HappyFishRankDialog);
receive(HappyFishRecordDialog);
receive(HappyFishLoginTipPanel);
receive(HappyFishCloseDialog);
