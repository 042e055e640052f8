import { receive } from '../../../uikit/panel';
import { BugReportPanel } from './BugReportPanel';

receive(BugReportPanel);
