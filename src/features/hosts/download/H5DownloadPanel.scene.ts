/*
 * Describes the client gift dialog, one picture and one button, through `perkDialog`.
 */
import { perkDialog } from '../perkDialog';

export const H5DownloadPanelScene = perkDialog('platform/tornveil/H5DownloadPanel', '微端礼包', {
  picture: 'platform/tornveil/download/bg_weiduan.png',
  label: '点击下载微端',
});
