import { opens, Panel, panels, receive, receiver } from '../../uikit/panel';
import { ZhengZhanPanel } from '../campaign/page/ZhengZhanPanel';
import { RewardNoticeDetailPanel } from './RewardNoticeDetailPanel';
import { RewardNoticesPanel } from './RewardNoticesPanel';

panels({
  [Panel.BOUNTIES]: () => RewardNoticesPanel.instance,
  [Panel.BOUNTY]: () => RewardNoticeDetailPanel.instance,
});
opens({ [Panel.BOUNTIES]: () => RewardNoticesPanel.instance.show() });
receive({
  ...receiver(
    () => RewardNoticesPanel.instance,
    'GC_BARTASK_QUERY_BASE',
    'GC_BARTASK_QUERY_LIST',
    'GC_BARTASK_ADD',
    'GC_BARTASK_DEL',
    'GC_BARTASK_UPDATE',
    'GC_BARTASK_LOCK_TASK',
    'GC_BARTASK_POWER_QUERY',
  ),
  ...receiver(() => RewardNoticeDetailPanel.instance, 'GC_BARTASK_GET_QUERY'),
});
// The campaign's map has a gauge for the points.
receive({ GC_BARTASK_UPDATE: ({ nowPoints }) => ZhengZhanPanel.instance.updateXuanShang(nowPoints) });
