import { opened, shots } from '../../../uikit/shots';
import { SimpleSharePanel } from './SimpleSharePanel';

shots({ dailyShare: () => opened(SimpleSharePanel.instance, (panel) => panel.show(), 400) });
