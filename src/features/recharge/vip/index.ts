import { opens, Panel, panel, receive } from '../../../uikit/panel';
import { VipPanel } from './VipPanel';

const SUPREME = 1;

panel(VipPanel, { [Panel.RECHARGE]: (vip) => vip.show(VipPanel.PAY) });
opens({ [Panel.VIP]: () => VipPanel.instance.show(VipPanel.VIP) });
receive({
  GC_TEQUAN_CARD_QUERY({ card }) {
    if (card.type === SUPREME) VipPanel.instance.onCard();
  },
  GC_YUNYING_GROUP_LIST({ panelId }) {
    if (panelId === Panel.RECHARGE) VipPanel.instance.onListed();
  },
});
