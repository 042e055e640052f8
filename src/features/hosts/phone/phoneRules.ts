/** What is wrong with what the player has typed; nothing when a code can be sent there. */
export const phoneFault = (phone: string) =>
  !phone ? '请先输入要绑定的手机号' : /^1\d{10}$/.test(phone) ? undefined : '请输入正确的手机号';
