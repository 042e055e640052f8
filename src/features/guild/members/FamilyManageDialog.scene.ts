import { dialog, inset, scene, smallButton } from '../../../gamekit/kit';
import { members } from './memberParts';

const BUTTONS = { y: 76, width: 148 };

export const FamilyManageDialogScene = scene(
  'family/familydetail/FamilyManageDialog',
  dialog(
    '成员管理',
    680,
    1060,
    inset(36, 70, 608, 950),
    members(
      'list',
      { x: 44, y: 78, height: 934, rowHeight: 148 },
      smallButton({ name: 'btnOffice', label: '任命官员', x: 122, ...BUTTONS }),
      smallButton({ name: 'btnLead', label: '转让会长', tone: 'blue', x: 278, ...BUTTONS }),
      smallButton({ name: 'btnExpel', label: '驱逐', tone: 'grey', x: 434, ...BUTTONS }),
    ),
  ),
);
