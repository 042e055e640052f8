import { expect, test, vi } from 'vitest';
import { playerOf, serve, turn } from '../../../../practice/frame';
import { startGame } from '../../../../test/game';
import { HostKind } from '../../../boot/platform/codes';
import { logics } from '../../../boot/platform/hooks';
import { Image } from '../../../engine/Image';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { Msg, Panel, PanelManager } from '../../../uikit/panel';
import { MailPanel } from '../../mail/MailPanel';
import { WxRankRewardPanel } from './WxRankRewardPanel';
import { WxSharePanel } from './WxSharePanel';

async function begin(page = 0, host: string = HostKind.WX_MINI_GAME) {
  const game = await startGame({ account: '45-test', player: { diamonds: 0 } });
  playerOf('45-test').host = host;
  await game.open(WxSharePanel, (panel) => panel.showGroup(Panel.SHARING, page));
  return game;
}
type Game = Awaited<ReturnType<typeof begin>>;

const tabs = ({ text }: Game) => text('tabs').split('\n').join(' ');
const takeRewards = async (game: Game) => {
  RewardCommonPanel.instance.close();
  await game.step(500);
};
const comes = async (friend: string, to = 'test') => {
  const body = new URLSearchParams({ fxID: to, fxSID: '45', openidB: friend }).toString();
  await serve({ url: '/game/checkWxShare.php', body, host: 'practice' });
};

test('friends count once they have come, and what they bring can be taken once', async () => {
  const game = await begin(Panel.INVITATIONS);
  const { ui } = WxSharePanel.instance;
  /** The only picture on a tab. */
  const dot = () => ui.tabs.item(1)!.children.some((child) => child instanceof Image && child.visible);
  Msg.CG_SHARE_PLATFORM_FIRST_INVATE();
  await comes('test');
  await game.step(500);
  await takeRewards(game);
  const { diamonds } = game.player;
  expect([game.text('gifts[0].txtDone'), game.text('gifts[0].claim'), dot()]).toEqual(['0/1', '未达成', false]);

  // The second time is the same friend.
  for (const friend of ['a', 'a', 'b']) await comes(friend);
  await game.step(500);
  expect([game.text('gifts[1].txtDone'), dot()]).toEqual(['2/2', true]);
  await game.pressAtOnce('gifts[0].claim.take', 'gifts[0].claim.take');
  expect(game.player.diamonds).toBe(diamonds + 100);
  await takeRewards(game);
  // What has been taken stands last.
  expect(game.text('gifts[0].txtTask')).toBe('邀请2人');
  await game.press('gifts[0].claim.take');
  await takeRewards(game);
  expect([game.text('gifts[0].txtTask'), dot()]).toEqual(['邀请3人', false]);
  expect(game.faults()).toEqual([]);
});

test('the first card brings something, and what all friends have seen; then their tabs are gone', async () => {
  const share = vi.fn(() => Msg.CG_SHARE_PLATFORM_FIRST_INVATE());
  const game = await begin();
  logics[''] = { share };
  expect(tabs(game)).toBe('分享有礼 邀请奖励 邀请排名 朋友圈');
  await game.press('btnDo');
  expect([share.mock.calls.length, game.player.diamonds]).toEqual([1, 100]);
  await takeRewards(game);
  expect([tabs(game), game.text('gifts[0].txtTask')]).toEqual(['邀请奖励 邀请排名 朋友圈', '邀请1人']);

  await game.press('tabs.item3');
  expect(game.text()).not.toContain('领取');
  Msg.CG_SHARE_PLATFORM_GROUP_SHAREOK();
  await game.step(500);
  await game.press('btnDo');
  expect(game.player.diamonds).toBe(180);
  await takeRewards(game);
  expect(tabs(game)).toBe('邀请奖励 邀请排名');
  delete logics[''];
});

test('a week’s ranking ends, its places are paid by mail, and the next one begins', async () => {
  const game = await begin(Panel.INVITATION_RANKING);
  expect(game.text('ranks.own')).toContain('未上榜');
  for (let i = 0; i < 90; i++) await comes(`friend ${i}`);
  turn('invitations.lasts', '60');
  await game.press('tabs.item2');
  expect(game.text('ranks.own')).toContain('邀请人数:90');
  expect(game.text('txtEnd')).toMatch(/^剩余时间：(1分|\d+秒)/);
  await game.press('btnDo');
  expect(WxRankRewardPanel.instance.inStage()).toBe(true);
  expect([game.text('tiers[3]'), game.text('tiers[4]')].map((tier) => tier.split('\n')[0])).toEqual(['4-10', '11-50']);
  await game.press('btnClose');
  await game.step(62_000);
  expect(game.text('ranks.own')).toContain('未上榜');
  WxSharePanel.instance.close();
  await game.open(MailPanel);
  await game.press('listPanel[0]');
  expect(game.text('txtLetterTitle')).toBe('邀请排行奖励');
});

test('on QQ nobody shows a card to all friends, and where no card can be sent nothing is asked', async () => {
  const game = await begin(0, HostKind.QQ_MINI_GAME);
  expect(tabs(game)).toBe('分享有礼 邀请奖励 邀请排名');
  WxSharePanel.instance.close();
  playerOf('45-test').host = '';
  PanelManager.open(Panel.SHARING);
  await game.step(500);
  expect([WxSharePanel.instance.inStage(), game.sent.at(-1)]).toEqual([
    false,
    ['CG_YUNYING_GROUP_LIST', Panel.SHARING],
  ]);
});
