import { expect, test } from 'vitest';
import { startGame } from '../../../../test/game';
import { noticesIn } from '../../../boot/publisherNotices';
import { http } from '../../../engine/http';
import { BugReportPanel } from './BugReportPanel';
import { NoticePanel } from './NoticePanel';

test.each([
  ['[{"title":["a"],"content":["1","2"]},{"title":["b","c"],"content":["3"]}]', ['a1', '2', 'b3']],
  ['[{"title":["a"]},{"content":"no list"},null]', []],
  ['{"title":[]}', undefined],
  ['sorry', undefined],
])('the notices in %s', (reply, expected) => {
  expect(noticesIn(reply)?.map(({ title, content }) => title + content)).toEqual(expected);
});

test('notices are fetched anew each time; what fails leaves what was known', async () => {
  const game = await startGame();
  await game.press('bar.head', 'btnNotice');
  const { ui } = NoticePanel.instance;
  expect(ui.helpList.items).toHaveLength(3);
  await game.press('helpList[1]');
  expect(ui.spDetail.visible).toBe(true);
  NoticePanel.instance.close();
  const { transport } = http;
  http.transport = () => Promise.reject(new Error('gone'));
  await game.press('btnNotice');
  http.transport = transport;
  expect([ui.helpList.items.length, ui.spDetail.visible]).toEqual([3, false]);
});

test('what the player tells the makers arrives once and as it was written, and stays where it is', async () => {
  const game = await startGame();
  await game.press('bar.head', 'btnReport');
  const { txtInput } = BugReportPanel.instance.ui;
  txtInput.text = '   ';
  await game.press('btnConfirm');
  expect(game.text()).toContain('内容不能为空');
  txtInput.text = ' 背包||太小 ';
  await game.pressAtOnce('btnConfirm', 'btnConfirm');
  expect(game.sent.filter(([name]) => name === 'CG_BUG_REPORT')).toEqual([['CG_BUG_REPORT', 0, ' 背包||太小 ']]);
  expect(txtInput.text).toBe(' 背包||太小 ');
});
