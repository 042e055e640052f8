import { at, button, costLine, dialog, field, heading, image, scene, smallButton } from '../../../gamekit/kit';
import { DEFAULT_NOTICE } from '../hall/founding';
import { Longest } from '../sizes';

export const FamilyChangeDialogScene = scene(
  'family/familydetail/FamilyChangeDialog',
  dialog(
    '修改公会',
    640,
    890,
    heading({ label: '公会名称', x: 80, y: 72 }),
    field({ name: 'txtName', x: 44, y: 124, width: 340, prompt: '    请输入公会新名字', maxLength: Longest.NAME }),
    smallButton({ name: 'btnName', label: '确定', x: 464, y: 124 }),
    costLine({ name: 'price', x: 470, y: 192 }),
    heading({ label: '公会公告', x: 80, y: 246 }),
    image({ name: 'imgFlag', ...at(56, 312, 144, 168) }),
    smallButton({ name: 'btnFlag', label: '更换', tone: 'blue', x: 62, y: 496 }),
    field({
      name: 'txtNotice',
      x: 220,
      y: 308,
      width: 376,
      height: 248,
      multiline: true,
      prompt: DEFAULT_NOTICE,
      disabled: true,
    }),
    button({ name: 'btnNotice', label: '保存', x: 220, y: 592 }),
    heading({ label: '解散公会', x: 80, y: 696 }),
    button({ name: 'btnDismiss', label: '解散公会', tone: 'grey', x: 210, y: 758, width: 220 }),
  ),
);
