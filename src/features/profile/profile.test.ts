import { expect, test } from 'vitest';
import { playerOf } from '../../../practice/frame';
import { turn } from '../../../practice/frame/switches';
import { heroBag } from '../../../practice/heroes';
import { neighbours } from '../../../practice/people/neighbours';
import { give } from '../../../practice/role';
import { expMax } from '../../../practice/role/pace';
import { startGame } from '../../../test/game';
import { SoundManager } from '../../base/SoundManager';
import { AttrId } from '../../data/attributes';
import { ItemConst } from '../../data/ItemConst';
import { Setting, SystemSettings } from '../../data/SystemSettings';
import { resetStores } from '../../engine/store';
import { HeroInfoDialog } from '../../gamekit/dialogs/HeroInfoDialog';
import { Money } from '../../gamekit/widgets/moneySources';
import { ChatBanInfo, FriendInfo, RoleBaseInfo } from '../../net/records';
import { EventBus, Global, Msg, Panel, PanelManager, RoleData, set } from '../../uikit/panel';
import { ChangeNamePanel } from './ChangeNamePanel';
import { GameSetPanel } from './GameSetPanel';
import { HeroHeadPanel } from './HeroHeadPanel';
import { faultOf } from './names';
import { RoleInfoPanel } from './RoleInfoPanel';
import { changeName } from './roleMessages';

const bar = () => HeroHeadPanel.instance.ui.bar;

test('the head bar follows what the player has and is', async () => {
  const game = await startGame({ player: { name: '阿斗', lv: 40, exp: expMax(40) / 4, gold: 99_999, diamonds: 7 } });
  expect(game.text('bar')).toBe(`40\n阿斗\n${game.player.zhandouli}\n99999\n7`);
  expect(bar().ui.exp.value).toBe(0.25);
  give(playerOf('test'), { [ItemConst.ITEM_GOLD]: 1, [ItemConst.ITEM_ZUANSHI]: 3 });
  await game.step(100);
  expect(game.text('bar.box')).toBe('10万\n10');

  // Nobody needs experience for a level that there is not.
  RoleData.setAttrValue(AttrId.EXP_MAX, 0);
  EventBus.event('role_change');
  expect(bar().ui.exp.value).toBe(1);
});

test('where nobody can pay only what is earned leads to more, and a money bar has places for what it is told', async () => {
  await startGame();
  Global.noCharge = 1;
  HeroHeadPanel.instance.refresh();
  const { money } = bar().ui;
  expect(HeroHeadPanel.instance.ui.btnVip.visible).toBe(false);
  bar().setMoneyTypes([Money.JINBI, Money.ZUANSHI, Money.ZILUOLAN]);
  expect(money.slice(0, 3).map(({ ui }) => ui.btnAdd.visible)).toEqual([true, false, true]);
  Global.noCharge = 0;
  bar().setMoneyTypes([Money.JINBI, Money.SHOULINGDAN, Money.HONGNI]);
  expect(money.slice(0, 3).map(({ ui }) => ui.btnAdd.visible)).toEqual([true, true, false]);
  expect(money[3].visible).toBe(false);
});

test('a new name is the player’s when the server agrees', async () => {
  const game = await startGame({ player: { name: '阿斗' } });
  changeName(neighbours[0].role.name);
  await game.step(100);
  expect(game.text()).toContain('这个名字不能使用');
  expect(game.text('txtName')).toBe('阿斗');
  changeName('子龙');
  await game.step(100);
  expect(game.text('txtName')).toBe('子龙');
  expect(game.player.name).toBe('子龙');
});

test('nobody passes for another by signs that nobody sees', async () => {
  const game = await startGame({ player: { name: '阿斗' } });
  const { name } = neighbours[0].role;
  const { ui } = await game.open(ChangeNamePanel);
  ui.txtInput.text = `\u3164${name}\ufe0f\u{e0041} `;
  await game.press('btnConfirm');
  expect(game.sent.at(-1)).toEqual(['CG_ROLE_CHANGE_NAME', name]);
  changeName(`${name}\u034f`);
  await game.step(100);
  expect([game.player.name, game.text().includes('这个名字不能使用')]).toEqual(['阿斗', true]);
});

const roleOf = (i: number) => Object.assign(new RoleBaseInfo(), neighbours[i].role);
const shownButtons = () => {
  const { ui } = HeroInfoDialog.instance;
  return ui.buttons.children.filter(({ visible }) => visible).map(({ name }) => name);
};

test('a player card shows who defends, and offers what one can do about that player', async () => {
  const game = await startGame();
  const stranger = roleOf(1);
  await game.open(HeroInfoDialog, (card) => card.show(stranger));
  expect(game.text('txtFamily')).toBe('公会：赤兔营');
  const defenders = neighbours[1].defence.length;
  const { places } = HeroInfoDialog.instance.ui;
  const isShown = (i: number) => [places[i].hero.visible, places[i].empty.visible];
  expect([0, 5].map(isShown)).toEqual([
    [true, false],
    [false, true],
  ]);
  expect(defenders).toBeLessThan(6);
  expect(shownButtons()).toEqual(['btnAdd', 'btnBan', 'btnReport']);
  // Another player's heroes are not this one's.
  HeroInfoDialog.instance.show(roleOf(2));
  expect(places[0].hero.visible).toBe(false);
  HeroInfoDialog.instance.show(stranger);

  RoleData.banList = [set(new ChatBanInfo(), { uuid: stranger.uuid })];
  RoleData.friendList = [set(new FriendInfo(), { roleBase: stranger })];
  HeroInfoDialog.instance.refresh();
  expect(shownButtons()).toEqual(['btnMail', 'btnDel', 'btnBan', 'btnReport']);
  await game.press('btnBan');
  await game.press('btnConfirm');
  expect(game.sent.at(-1)).toEqual(['CG_CHAT_BAN', stranger.uuid, 0]);
  expect(HeroInfoDialog.instance.inStage()).toBe(false);

  await game.open(HeroInfoDialog, (card) => card.show(stranger));
  await game.press('btnReport', 'btnConfirm');
  expect(game.text()).toContain('举报已收到');
  await game.open(HeroInfoDialog, (card) => card.show(RoleData.roleBase));
  expect(shownButtons()).toEqual([]);
});

test('friends are deleted without a question once the player has had enough of it', async () => {
  const game = await startGame();
  const deleteFriend = async (i: number, ...then: string[]) => {
    RoleData.friendList = [set(new FriendInfo(), { roleBase: roleOf(i) })];
    await game.open(HeroInfoDialog, (card) => card.show(roleOf(i)));
    await game.press('btnDel');
    if (then.length) await game.press(...then);
    return game.sent.at(-1);
  };
  expect(await deleteFriend(1, 'btnCancel')).not.toContain('CG_FRIEND_DEL');
  expect(await deleteFriend(2, 'btnLogin', 'btnConfirm')).toEqual(['CG_FRIEND_DEL', 'neighbour2']);
  expect(await deleteFriend(3)).toEqual(['CG_FRIEND_DEL', 'neighbour3']);
});

test('what the player has switched off is silent', async () => {
  const game = await startGame();
  const heard = () => [!SoundManager.getStopMusic(), !!SoundManager.playOnClickSound()];
  expect(heard()).toEqual([true, true]);
  const STORED = 1 << 16;
  for (const [flags, expected] of [
    [STORED, [false, false]],
    [STORED + 1, [true, false]],
    [STORED + 2, [false, true]],
    [0, [true, true]],
  ] as const) {
    Msg.CG_SETTING_SYSTEM(flags);
    await game.step(100);
    expect(heard()).toEqual(expected);
  }
});

test('the profile leads to another name, which shows at once', async () => {
  const game = await startGame({ player: { name: '阿斗', diamonds: 150 } });
  await game.press('bar.head', 'btnModiName');
  const { ui } = ChangeNamePanel.instance;
  expect(faultOf(ui.txtInput.text)).toBe('');
  ui.txtInput.text = '云';
  await game.press('btnConfirm');
  expect(game.text()).toContain('角色名字过短');
  ui.txtInput.text = '子龙';
  // He looks at what more ingots cost, and comes back to what he has written.
  const shop = PanelManager.getPanel(Panel.RECHARGE)!;
  await game.open({ instance: shop });
  shop.close();
  await game.step(500);
  await game.pressAtOnce('btnConfirm', 'btnConfirm');
  expect([game.player.name, game.player.diamonds]).toEqual(['子龙', 50]);
  expect(ChangeNamePanel.instance.inStage()).toBe(false);
  expect(RoleInfoPanel.instance.ui.txtName.text).toBe('子龙');
  expect(bar().ui.txtName.text).toBe('子龙');

  await game.press('btnModiName', 'btnConfirm');
  expect(game.text()).toContain('元宝不足');
});

test('the profile shows the line-up, and only the best once the server has said who they are', async () => {
  const game = await startGame();
  const { owned, lineup } = heroBag(playerOf('test'));
  Object.assign(owned.find(({ index }) => index === lineup[5])!, { lv: 1, star: 1, quality: 0, strengthened: {} });
  await game.press('bar.head');
  const { places } = RoleInfoPanel.instance.ui;
  const shown = () => [0, 2, 3, 5].map((i) => places[i].hero.visible);
  expect(shown()).toEqual([true, true, true, true]);
  turn('profile.ranks', '');
  await game.step(100);
  expect([...shown(), places[5].empty.visible]).toEqual([true, true, true, false, true]);
  expect(places[0].hero.ui.rankTxt.text).toMatch(/^全服第1\n./);
});

test.each([
  ['', '命名不能为空'],
  ['abc', '角色名字过短'],
  ['abcd', ''],
  ['\u0080\u0080\u0080', '角色名字过短'],
  ['一二三四五六七', ''],
  ['一二三四五六七a', '角色名字过长'],
])('the name "%s" is judged by its width', (name, fault) => {
  expect(faultOf(name)).toBe(fault);
});

test('a switch changes only its own setting, at once and also before the server has told any', async () => {
  const game = await startGame();
  await game.press('bar.head', 'btnGameSet', 'ckbMusic');
  expect(SoundManager.getStopMusic()).toBe(true);
  expect(game.sent.at(-1)).toEqual(['CG_SETTING_SYSTEM', (1 << 16) + 2]);
  await game.press('ckbWorldChat');
  expect(game.sent.at(-1)).toEqual(['CG_SETTING_SYSTEM', (1 << 16) + 16 + 2]);
  const { ckbMusic, ckbSound, ckbWorldChat } = GameSetPanel.instance.ui;
  expect([ckbMusic, ckbSound, ckbWorldChat].map(({ tick }) => tick.selected)).toEqual([true, false, true]);

  resetStores();
  SystemSettings.flip(Setting.HIDE_VIP);
  expect(SystemSettings.Flag).toBe((1 << 16) + 8 + 3);
});
