import { eventPage, Panel } from '../../../gamekit/events/page';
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
