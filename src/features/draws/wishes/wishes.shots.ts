import { opened, shots } from '../../../uikit/shots';
import { Wheel } from './prizes';
import { XuyuanGetRecordDialog } from './XuyuanGetRecordDialog';
import { XuyuanPanel } from './XuyuanPanel';

shots({
  wishes: () => opened(XuyuanPanel.instance, (panel) => panel.show(Wheel.ORDINARY), 500),
  wishesAdvanced: () => opened(XuyuanPanel.instance, (panel) => panel.show(Wheel.ADVANCED), 500),
  wishRecords: () => opened(XuyuanGetRecordDialog.instance, (dialog) => dialog.show(Wheel.ORDINARY)),
});
