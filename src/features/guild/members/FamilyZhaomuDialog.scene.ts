import { button, dialog, field, scene } from '../../../gamekit/kit';
import { Longest } from '../sizes';

export const FamilyZhaomuDialogScene = scene(
  'family/familydetail/FamilyZhaomuDialog',
  dialog(
    '招募',
    600,
    430,
    field({
      name: 'txtContent',
      x: 44,
      y: 82,
      width: 512,
      height: 210,
      multiline: true,
      prompt: '请输入你的招募信息',
      maxBytes: Longest.LETTER,
    }),
    button({ name: 'btnSend', label: '发送', x: 200, y: 318 }),
  ),
);
