import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { NDPresentflowersPanel } from './NDPresentflowersPanel';

eventPage(NDPresentflowersPanel, { ids: [Panel.FLOWERS] });
