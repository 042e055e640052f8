import type { RoleBaseInfo } from '../../net/records';
import { Toast } from '../../uikit/panel';
import { NOT_OPEN_YET } from '../../uikit/panels/SystemOpen';

/** The mail feature says how one writes to another player: `mail.writeTo = (role) => ...` */
export const mail = {
  writeTo(_role: RoleBaseInfo) {
    Toast.show(NOT_OPEN_YET);
  },
};
