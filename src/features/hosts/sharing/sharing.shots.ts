import { turn } from '../../../../practice/frame';
import { opened, passed, shots } from '../../../uikit/shots';
import { SimpleSharePanel } from './SimpleSharePanel';
import { WxFirstSharePanel } from './WxFirstSharePanel';

shots({
  dailyShare: () => opened(SimpleSharePanel.instance, (panel) => panel.show(), 400),
  firstShare: async () => {
    turn('hosts.firstShare', '');
    await passed(100);
    await opened(WxFirstSharePanel.instance, (panel) => panel.show(), 400);
  },
});
