import { opened, shots } from '../../../uikit/shots';
import { BugReportPanel } from './BugReportPanel';
import { NoticePanel } from './NoticePanel';

shots({
  publisherNotices: () => opened(NoticePanel.instance, (panel) => panel.open(), 600),
  feedback: () => BugReportPanel.instance.open(),
});
