import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { WonderfulGiftPanel } from './WonderfulGiftPanel';

eventPage(() => WonderfulGiftPanel.instance, {
  ids: [Panel.FLASH_SALE],
  answers: ['GC_OPENACT_MIAOSHA_QUERY'],
  home: Panel.WELFARE,
});
