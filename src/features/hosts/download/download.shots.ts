/*
 * Captures the client gift as it looks when it can be claimed.
 */
import { opened, shots } from '../../../uikit/shots';
import { H5DownloadPanel } from './H5DownloadPanel';

shots({ clientGift: () => opened(H5DownloadPanel.instance, (panel) => panel.show(true), 400) });
