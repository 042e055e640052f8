import { FormationBonus, type Side } from '../../../gamekit/fights/FormationBonus';
import { LoadingOverlay } from '../../../uikit/LoadingOverlay';
import { Msg, receive } from '../../../uikit/panel';
import { awaitServer, unlockOf } from '../../../uikit/waiting';
import { ZhenFaPanel } from './ZhenFaPanel';
import { ZhenFaSevenPanel } from './ZhenFaSevenPanel';

const dialog = () => (FormationBonus.chaosAttr.length ? ZhenFaSevenPanel.instance : ZhenFaPanel.instance);
const question = {};

/** What the camps of a side are good for. The server's tables say which dialog has room for it. */
export function openFormation(side: Side) {
  FormationBonus.type = side;
  if (FormationBonus.basicsAttr) dialog().present();
  else if (Msg.CG_COMBAT_POS_ATTR_QUERY()) {
    LoadingOverlay.instance.open();
    awaitServer(question, (isAnswered) => {
      LoadingOverlay.instance.close();
      if (isAnswered) dialog().present();
    });
  }
}

receive({
  GC_COMBAT_POS_ATTR_QUERY() {
    dialog().refresh();
    unlockOf(question);
  },
});
