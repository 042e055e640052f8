/*
 * Sets up the named screenshots of the envelope panels, entering the hall first.
 */
import { Msg } from '../../../net/Msg';
import { opened, passed, shots, until } from '../../../uikit/shots';
import { inHall } from '../hall/hall.shots';
import { FRedEnvelopePanel } from './FRedEnvelopePanel';
import { NewRedBagPanel } from './NewRedBagPanel';
import { RedEnvelopeDescPanel } from './RedEnvelopeDescPanel';

/**
 * Returns a function, so nothing opens until the shot runs; guildEnvelope therefore calls it twice
 * in a row.
 */
const envelopes = (tab: number) => async () => {
  await inHall();
  await opened(FRedEnvelopePanel.instance, (one) => one.show(tab), 600);
};

shots({
  guildEnvelopes: envelopes(0),
  guildTycoons: envelopes(1),
  guildSending: envelopes(2),
  async guildEnvelope() {
    await envelopes(0)();
    await opened(RedEnvelopeDescPanel.instance, (one) => one.show(1), 1500);
  },
  async guildNewEnvelope() {
    await inHall();
    // The notice opens itself on the server's announcement, so the shot waits for it.
    Msg.CG_UNION_REDBAG_SEND_DO(1);
    await until(() => NewRedBagPanel.instance.inStage());
    await passed(1200);
  },
});
