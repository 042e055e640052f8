/*
 * Registers the sign-in page under both of its panel ids.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { DailySignPanel } from './DailySignPanel';

eventPage(DailySignPanel, { ids: [Panel.SIGN_IN, Panel.SIGN_IN_263] });
