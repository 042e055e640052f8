import { opens, Panel, panels, receive, receiver } from '../../../uikit/panel';
import { drawMore } from '../drawSources';
import { Wheel } from './wheel';
import { XuyuanGetRecordDialog } from './XuyuanGetRecordDialog';
import { XuyuanPanel } from './XuyuanPanel';

panels({ [Panel.WISHING_POOL]: () => XuyuanPanel.instance });
opens({
  [Panel.WISHING_POOL]: () => XuyuanPanel.instance.show(Wheel.ORDINARY),
  [Panel.ADVANCED_WISHING]: () => XuyuanPanel.instance.show(Wheel.ADVANCED),
});
drawMore.fill({ [Panel.WISHING_POOL]: (times) => XuyuanPanel.instance.onXuyuan(times) });

receive(
  receiver(
    () => XuyuanPanel.instance,
    'GC_ZHUANPAN_QUERY',
    'GC_ZHUANPAN_RECORD_QUERY',
    'GC_ZHUANPAN_GET_REWARD',
    'GC_BUY_ZHUANPAN_CNT',
  ),
);
receive(receiver(() => XuyuanGetRecordDialog.instance, 'GC_ZHUANPAN_RECORD_QUERY'));
