import { dialog, inset, longText, scene } from '../../uikit/kit';

export const ServerAgePanelScene = scene(
  'server/ServerAgePanel',
  dialog('提示', 640, 820, inset(36, 78, 568, 702), longText(58, 96, 524, 666)),
);
