import { dialog, inset, longText, scene } from '../../uikit/kit';

export const ServerYinsiPanelScene = scene(
  'server/ServerYinsiPanel',
  dialog('隐私协议', 680, 980, inset(32, 78, 616, 862), longText(54, 96, 572, 826)),
);
