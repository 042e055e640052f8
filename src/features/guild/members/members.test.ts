/*
 * Checks the rules for sorting, impeaching and rights on plain records, then plays the member
 * pages in a started game against the practice guild. The later tests enter through inDetails,
 * which gives the player a post and opens the hall and then its details. From there they press
 * buttons by name and compare what the pages show with what the practice guild holds. Changes made
 * behind the pages' back need a step of the game before the pages know of them.
 */
import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { guild } from '../../../../practice/guild';
import { guildOf } from '../../../../practice/guild/guild';
import { startGame } from '../../../../test/game';
import { HOUR } from '../../../base/durations';
import { clock } from '../../../engine/clock';
import { set } from '../../../engine/set';
import { Msg } from '../../../net/Msg';
import { RoleBaseInfo, UnionMemberInfo } from '../../../net/records';
import { GuildData } from '../GuildData';
import { FamilyPanel } from '../hall/FamilyPanel';
import { FamilyDetailPanel } from './FamilyDetailPanel';
import { FamilyManageDialog } from './FamilyManageDialog';
import { FamilyZhaomuDialog } from './FamilyZhaomuDialog';
import { MailWritePanel1 } from './MailWritePanel1';
import { canImpeach, rightsOver, sortList } from './memberRules';

/**
 * Without a third argument the member counts as online, since 0 stands for not having logged out.
 */
const member = (uuid: string, post: number, lastLogoutTime = 0) =>
  set(new UnionMemberInfo(), { roleBase: set(new RoleBaseInfo(), { uuid }), post, lastLogoutTime });

// The time is how long ago somebody left, so c with 5 comes before a with 100 although a has the
// higher post. Posts count only among those online: f has 1, d and e have 2, b has 3. The equal d
// and e keep the order they came in.
test('who is there stands first, by posts, then who was there last', () => {
  const all = [member('a', 1, 100), member('b', 3), member('c', 3, 5), member('d', 2), member('e', 2), member('f', 1)];
  expect(all.toSorted(sortList).map(({ roleBase }) => roleBase.uuid)).toEqual(['f', 'd', 'e', 'b', 'c', 'a']);
});

// The limit itself is not enough: 72 hours give false, 73 give true. The leader cannot impeach
// himself, and a guild in which no leader is found gives false instead of failing.
test('a leader can be impeached by others after more than three days', () => {
  const can = (hours: number, own = 'me') => canImpeach([member('lord', 1, hours * HOUR), member('me', 3)], own);
  expect([can(0), can(72), can(73), can(73, 'lord')]).toEqual([false, false, true, false]);
  expect(canImpeach([member('me', 3)], 'me')).toBe(false);
});

// A smaller number is the higher post. Only a leader appoints, and nobody has rights over an equal
// or a higher post; an officer may expel members, but not appoint them.
test.each([
  // own post, the other's: appoint, expel
  [1, 2, true, true],
  [1, 3, true, true],
  [1, 1, false, false],
  [2, 1, false, false],
  [2, 2, false, false],
  [2, 3, false, true],
  [3, 3, false, false],
])('post %i over post %i: appoints %s, expels %s', (own, post, appoint, expel) => {
  expect(rightsOver(own, post)).toEqual({ appoint, expel });
});

/**
 * The post is given after the game has started and before the hall opens, so the pages are built
 * for that post from the beginning. The last step gives the details time to open.
 */
async function inDetails(become: () => void = guild.leader) {
  const game = await startGame({ player: { diamonds: 5000 } });
  become();
  await game.open(FamilyPanel, (hall) => hall.show());
  await game.press('btnHall');
  await game.step(300);
  return game;
}
/**
 * Looked up anew at each call, so lengths taken before and after a press both tell the present
 * state.
 */
const own = () => guildOf(playerOf('test'));

test('another flag leaves the notice as it was', async () => {
  const game = await inDetails(() => {
    guild.leader();
    own().notice = '周六晚八点领地战';
  });
  // The list counts from 0 and the flags from 1, so flags[2] is kept as flag 3.
  await game.press('btnManage', 'btnSettings', 'btnFlag', 'flags[2]', 'btnNotice');
  expect(own()).toMatchObject({ flag: 3, notice: '周六晚八点领地战' });
});

test('a leader appoints, expels and hands over, and then has nothing more to say', async () => {
  const game = await inDetails();
  await game.press('btnManage', 'btnMembers', 'list[1].btnOffice', 'btnConfirm');
  expect(own().members.filter(({ post }) => post === 2)).toHaveLength(2);
  expect(game.text('list[1].btnOffice')).toBe('撤职');
  const before = own().members.length;
  await game.press('list[2].btnExpel', 'btnConfirm');
  expect(own().members).toHaveLength(before - 1);
  expect(game.faults()).toEqual([]);

  // Handing over turns the player into an ordinary member with post 3. The dialog must close by
  // itself, and the members' button, still within reach, must now refuse.
  await game.press('list[1].btnLead', 'btnConfirm');
  expect(FamilyManageDialog.instance.inStage()).toBe(false);
  expect(GuildData.userPost).toBe(3);
  await game.press('btnMembers');
  expect(game.text()).toContain('对不起，你没有权限');
});

test('a post that is lost while a question is open decides nothing any more', async () => {
  const game = await inDetails();
  await game.press('btnManage', 'btnSettings', 'btnDismiss');
  // The question was asked of a leader. The post goes while it is open, and the step lets the news
  // arrive before the answer, so the right has to be tested again on confirming.
  guild.member();
  await game.step(100);
  await game.press('btnConfirm');
  expect(game.text()).toContain('你没有这个权限');
  expect(own().uuid).not.toBe('');
});

test('applications are answered, and the last answer takes the dots away', async () => {
  const game = await inDetails();
  guild.apply();
  guild.apply();
  await game.step(100);
  const { dotManage } = FamilyDetailPanel.instance.ui;
  expect(dotManage.visible).toBe(true);
  const before = own().members.length;
  await game.press('btnManage', 'btnApplies');
  await game.step(300);
  // Both presses fall on the first row before any answer is back. Only one applicant may come in:
  // the second press must not count for whoever moves up into that row.
  await game.pressAtOnce('list[0].btnYes', 'list[0].btnYes');
  expect(own().members).toHaveLength(before + 1);
  expect(game.text('txtCount')).toBe(`${before + 1}/30`);
  await game.press('btnRefuseAll');
  expect(own().members).toHaveLength(before + 1);
  // Refusing the rest clears the dot for applications. The hall's button keeps its own, because
  // applications are not the only thing that lights it.
  expect([dotManage.visible, FamilyPanel.instance.ui.btnHall.dot.visible]).toEqual([false, true]);
});

test('signing in brings coins once, and can be done again when the time has come', async () => {
  const game = await inDetails(guild.member);
  const coins = game.player.items[109] ?? 0;
  // Two presses at once must pay the 50 coins a single time.
  await game.pressAtOnce('btnSign', 'btnSign');
  expect(game.player.items[109]).toBe(coins + 50);
  // Hour 24 rolls over to the coming midnight in local time. The two seconds of tolerance cover
  // the time that passes between signing in and this line.
  const midnight = new Date(clock.now).setHours(24, 0, 0, 0);
  expect(Math.abs(GuildData.signInAt - midnight)).toBeLessThan(2000);
  await game.press('btnClose');
  expect(FamilyPanel.instance.ui.btnHall.dot.visible).toBe(false);

  // Brings the next sign-in to five seconds from now, so the test need not wait for midnight;
  // after those 5000 ms the button must offer it again.
  GuildData.signInAt = clock.now + 5000;
  await game.press('btnHall');
  await game.step(5000);
  expect(game.text('btnSign')).toBe('签到');
});

test('whoever impeaches an absent leader leads the guild', async () => {
  const game = await inDetails(guild.member);
  const { btnImpeach } = FamilyDetailPanel.instance.ui;
  expect(btnImpeach.visible).toBe(false);
  guild.absent();
  await game.step(100);
  await game.press('btnImpeach', 'btnConfirm');
  expect(GuildData.userPost).toBe(1);
  expect(btnImpeach.visible).toBe(false);
  // Impeaching costs 500 of the 5000 diamonds that inDetails has given.
  expect(game.player.diamonds).toBe(4500);
});

test('texts fit into their messages, however they are written', async () => {
  const game = await inDetails();
  // Each repetition has two visible characters, but the family is seven code points joined into
  // one. The whole comes to 400 visible characters, 2400 UTF-16 units and 5600 bytes in UTF-8, so
  // a limit counted in the wrong measure would show.
  const long = '字👨‍👩‍👧‍👦'.repeat(200);
  await game.press('btnManage', 'btnMail');
  MailWritePanel1.instance.ui.txtContent.type(long);
  await game.press('btnSend');
  expect(MailWritePanel1.instance.inStage()).toBe(false);
  await game.press('btnRecruit');
  FamilyZhaomuDialog.instance.ui.txtContent.type(long);
  await game.press('btnSend');
  expect(game.sent.slice(-2).map(([name]) => name)).toContain('CG_UNION_RECRUIT');
});

test('whoever leaves a guild is back in the city, and has no part in its envelopes any more', async () => {
  const game = await inDetails(guild.member);
  await game.press('btnManage', 'btnLeave', 'btnConfirm');
  expect(FamilyPanel.instance.inStage()).toBe(false);
  expect(GuildData.unionData).toBeUndefined();
  const { diamonds } = game.player;
  // Sent directly, without any page, so it is the practice server that has to refuse the diamonds.
  Msg.CG_UNION_REDBAG_CHECK(1);
  await game.step(100);
  expect(game.player.diamonds).toBe(diamonds);
});
