import { at, box, button, dialog, field, middle, note, scene, smallButton, text } from '../../../gamekit/kit';
import { perks } from '../perkDialog';

export const RVBindPhoneViewScene = scene(
  'platform/rv/RVBindPhoneView',
  dialog(
    '每日奖励',
    620,
    786,
    ...perks(70),
    text({ name: 'txtReset', text: '明日0点重置', ...at(50, 274, 520, 76), ...middle }),
    button({ name: 'btnGet', label: '领取奖励', x: 210, y: 274 }),
    box(
      { name: 'boxInput', ...at(50, 372, 520, 250) },
      text({ text: '手机号码', ...at(0, 0, 130, 60), valign: 'middle' }),
      field({ name: 'txtPhone', prompt: '请输入手机号', x: 130, width: 390, maxLength: 11, digitsOnly: true }),
      text({ text: '验证码', ...at(0, 76, 130, 60), valign: 'middle' }),
      field({ name: 'txtYzm', prompt: '请输入验证码', x: 130, y: 76, width: 210, maxLength: 8 }),
      smallButton({ name: 'btnYzm', tone: 'blue', label: '获取验证码', x: 350, y: 76, width: 170 }),
      button({ name: 'btnBind', tone: 'jade', label: '绑定手机', x: 160, y: 156 }),
    ),
    box(
      { x: 50, bottom: 40, width: 520, height: 104 },
      note({ text: '兑换成功后前往邮箱领取', ...at(0, 0, 520, 28), ...middle }),
      note({ text: '温馨提示', ...at(0, 28, 520, 28), ...middle }),
      note({
        text: '请勿相信任何形式的私聊、索要联系的行为，注意财产安全',
        ...at(0, 56, 520, 48),
        ...middle,
        wrap: true,
      }),
    ),
  ),
);
