/*
 * Registers the panel for its messages and lets two main buttons open it, differing only in the
 * flag.
 */
import { receive } from '../../../uikit/panel';
import { follow } from '../../../uikit/panels/mainButtons';
import { H5DownloadPanel } from './H5DownloadPanel';

receive(H5DownloadPanel);
follow.fill({
  btnH5Download: () => H5DownloadPanel.instance.show(false),
  btnH5Get: () => H5DownloadPanel.instance.show(true),
});
