import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { QMGiftPackPanel } from './QMGiftPackPanel';

eventPage(QMGiftPackPanel, {
  ids: [
    Panel.INGOT_PACKS,
    Panel.NATIONAL_DAY_PACKS,
    Panel.INGOT_PACKS_3086,
    Panel.INGOT_PACKS_4307,
    Panel.INGOT_PACKS_4407,
  ],
});
