import { smallButton } from '../../uikit/kit';
import { playerDialog } from './playerDialog';

export const HeroInfoDialogScene = playerDialog(
  'commonpanel/HeroInfoDialog',
  smallButton({ name: 'btnAdd', label: '加好友', tone: 'jade' }),
  smallButton({ name: 'btnMail', label: '写信', tone: 'jade' }),
  smallButton({ name: 'btnDel', label: '删除', tone: 'grey' }),
  smallButton({ name: 'btnBan', label: '屏蔽', tone: 'blue' }),
  smallButton({ name: 'btnReport', label: '举报' }),
);
