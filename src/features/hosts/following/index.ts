/*
 * Opens both page rewards by their panel ids and passes on what the host tells about the player.
 */
import { hostTold } from '../../../boot/platform/hostTold';
import { Global, Panel, panel } from '../../../uikit/panel';
import { BindPhonePanel } from './BindPhonePanel';
import { FocusPanel } from './FocusPanel';

panel(BindPhonePanel, { [Panel.PHONE_BINDING]: (binding) => binding.show() });
panel(FocusPanel, { [Panel.FOLLOWING]: (following) => following.show() });

hostTold.hasPhone.add((state) => BindPhonePanel.instance.onPage(state));
hostTold.follows.add((state) => {
  // Elsewhere the state is not passed on, so the panel keeps its -1 and offers neither icon nor
  // popup.
  if (Global.isHalvo()) FocusPanel.instance.onPage(state);
});
