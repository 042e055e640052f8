/*
 * Links the hall's envelope button to its panel and registers the three panels as receivers of
 * server messages.
 */
import { receive } from '../../../uikit/panel';
import { enterHouse } from '../hall/houses';
import { FRedEnvelopePanel } from './FRedEnvelopePanel';
import { NewRedBagPanel } from './NewRedBagPanel';
import { RedEnvelopeDescPanel } from './RedEnvelopeDescPanel';

enterHouse.fill({ btnRedBag: () => FRedEnvelopePanel.instance.show() });

receive(FRedEnvelopePanel);
receive(RedEnvelopeDescPanel);
receive(NewRedBagPanel);
