import { Msg } from '../../net/Msg';
import { opened, shots } from '../../uikit/shots';
import { State, stateOf } from './board';
import { PowerTip } from './PowerTip';
import { RewardNoticeDetailPanel } from './RewardNoticeDetailPanel';
import { RewardNoticesPanel } from './RewardNoticesPanel';

const board = () => opened(RewardNoticesPanel.instance, (panel) => panel.show());
const task = (state: number) => async () => {
  await board();
  const wanted = RewardNoticesPanel.instance.totalTask.find((one) => stateOf(one) === state)!;
  await opened(RewardNoticeDetailPanel.instance, (panel) => panel.show(wanted));
};

shots({
  bounties: board,
  async bounty() {
    await task(State.OPEN)();
    RewardNoticeDetailPanel.instance.ui.choice.btnQuick.emit('tap', {} as never);
  },
  bountyStarted: task(State.DONE),
  bountyPowers: () => opened(PowerTip.instance, () => Msg.CG_BARTASK_POWER_QUERY()),
});
