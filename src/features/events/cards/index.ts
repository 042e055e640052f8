/*
 * Registers one panel for three event ids, told apart by panelID.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { BlessingCardPanel } from './BlessingCardPanel';

eventPage(BlessingCardPanel, { ids: [Panel.BLESSING_CARD, Panel.MERGE_SEAL, Panel.MERGE_SEAL_3093] });
