/*
 * Describes the phone binding dialog through `perkDialog`, with a note about the account.
 */
import { perkDialog } from '../perkDialog';

export const BindPhonePanelScene = perkDialog('platform/tornveil/BindPhonePanel', '绑定手机', {
  picture: 'platform/tornveil/bindphone/bg.png',
  label: '绑定手机',
  note: '绑定手机，账号更安全',
});
