import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { FireworksPanel } from './FireworksPanel';

eventPage(FireworksPanel, { ids: [Panel.FIREWORKS] });
