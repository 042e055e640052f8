/** What the tabs are called, by the numbers that the server sends. */
const titles = [
  '',
  '征战扫荡',
  '通天爬塔',
  '竞技高手',
  '悬赏达人',
  '仙灵养成',
  '登台拜将',
  '过关斩将',
  '公会建设',
  '幸运招将',
  '修罗战场',
  '神将养成',
  '封地建设',
  '将星云集',
  '今日福利',
  '关卡挑战',
  '幸运许愿',
  '福利礼包',
];
export const titleOf = (tagName: string) => titles[Number(tagName)] ?? '';
