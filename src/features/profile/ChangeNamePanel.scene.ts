import { button, costLine, dialog, field, scene, signButton } from '../../gamekit/kit';

export const ChangeNamePanelScene = scene(
  'roleInfo/ChangeNamePanel',
  dialog(
    '更改昵称',
    580,
    340,
    field({ name: 'txtInput', x: 44, y: 92, width: 420, prompt: '请输入新的名字（最长六个字）' }),
    signButton('refresh', { name: 'btnRadom', x: 476, y: 92 }),
    costLine({ name: 'price', x: 250, y: 170 }),
    button({ name: 'btnConfirm', label: '确认', x: 190, y: 222 }),
  ),
);
