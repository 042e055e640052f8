/*
 * Prepares three views of the event for pictures: untouched, with two groups kept, and with the
 * choice dialog open.
 */
import { Msg, Panel, PanelManager } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { qianchoupanel } from './qianchoupanel';
import { qianchouSuccessPanel } from './qianchouSuccessPanel';

const open = () => opened(qianchoupanel.instance, () => PanelManager.open(Panel.THOUSAND_DRAWS), 300);

async function kept() {
  await open();
  const panel = qianchoupanel.instance;
  for (const group of [1, 2]) {
    // Messages go out directly, without the panel's buttons, so no card view has to be clicked
    // through.
    Msg.CG_THOUSAND_DRAWCARD_GET(panel.tab!.id, group);
    Msg.CG_THOUSAND_DRAWCARD_SELECTED(panel.tab!.id, group);
  }
  await passed(300);
  // The answers have opened the card view, which would cover the panel.
  RewardSuccessPanel.instance.withdraw();
}

shots({
  thousandDrawsBegin: open,
  async thousandDrawsKept() {
    await kept();
    await passed(2000);
  },
  async thousandDrawsChoice() {
    await kept();
    // A tap on the button opens the dialog at the first filled group.
    await opened(qianchouSuccessPanel.instance, () => qianchoupanel.instance.ui.btnGet.emit('tap', {} as never));
  },
});
