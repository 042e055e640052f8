import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { BlessingCardPanel } from './BlessingCardPanel';

eventPage(BlessingCardPanel, { ids: [Panel.BLESSING_CARD, Panel.MERGE_SEAL, Panel.MERGE_SEAL_3093] });
