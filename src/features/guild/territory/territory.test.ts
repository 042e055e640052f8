/*
 * Plays the guild war against the practice server: from a call in the chat to a recorded fight,
 * through the run of the stages, coming in and leaving midway, the order of teams on a road, the
 * door outside and the loss of the guild. The helper member starts a game, makes the player an
 * officer and moves the relic to its exploration, where the war still prepares; the tests go on
 * from there with relic.next or by letting time pass.
 */
import { expect, test } from 'vitest';
import { playerOf, turn } from '../../../../practice/frame';
import { connection } from '../../../../practice/frame/server';
import { guild } from '../../../../practice/guild';
import { Deed, day } from '../../../../practice/kit';
import { Phase, relic } from '../../../../practice/relic/run';
import { Panel, startGame } from '../../../../test/game';
import { until } from '../../../../test/time';
import { CityState } from '../../../boot/cityEntry';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { Msg, PanelManager } from '../../../uikit/panel';
import { ChatPanel } from '../../chat/ChatPanel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { GuildData, Post } from '../GuildData';
import { FamilyMjMain } from '../relic/main/FamilyMjMain';
import { FamilyMjRoadChosesDialog } from './roads/FamilyMjRoadChosesDialog';
import { FamilyMjRoardListDialog } from './roads/FamilyMjRoardListDialog';
import { FamilyMjWarSituationPanel } from './situation/FamilyMjWarSituationPanel';
import { MjFightDetail } from './situation/MjFightDetail';
import { Stage, Territory } from './Territory';
import { FamilyMjTreasureFight } from './war/FamilyMjTreasureFight';

const me = () => playerOf('test');
const war = () => FamilyMjTreasureFight.instance;
const open = () => PanelManager.open(Panel.TERRITORY_WAR);

/** Three minutes from the relic to its treasure, unless it says otherwise. */
async function member(url = '?relic.lasts=60') {
  const game = await startGame({ url });
  guild.officer();
  while (relic(me()).phase !== Phase.EXPLORATION) relic.next();
  await game.step(100);
  return game;
}

test('who is called from the chat sends his team down a road, and sees it fight, live and again', async () => {
  const game = await member('?relic.lasts=100');
  turn('chat.links', '');
  await game.open(ChatPanel, Panel.GUILD_CHAT);
  await game.press('panel[1].bg');
  await game.step(2000);
  // A call leads to the line-up first, and only saving it leads to the choice of roads.
  expect(LineupPanel.instance.inStage()).toBe(true);
  await game.press('btnSave');
  await game.step(500);
  expect(FamilyMjRoadChosesDialog.instance.inStage()).toBe(true);
  expect(game.faults()).toEqual([]);
  await game.press('roads1');
  // The roads of the panel count from 0, so roads1 is way 2, the middle one.
  expect(game.text('field')).toContain('中路：我的队伍');
  await game.press('roads1.btnTown');
  expect(game.text()).toContain('中路阵容');
  expect(game.faults()).toEqual([]);
  // An officer puts himself at the head of them.
  const { scroll } = FamilyMjRoardListDialog.instance.ui;
  await game.press('scroll[0].btnChange');
  scroll.toBottom();
  await game.press('scroll[5].btnChange');
  FamilyMjRoardListDialog.instance.close();

  relic.next();
  open();
  await game.step(1000);
  expect(Territory.stage).toBe(Stage.MATCHING);
  await game.step(40_000);
  await game.press('btn_Imformation', 'tabs.item1', 'btnShiKuang');
  expect(game.faults()).toEqual([]);
  const { items } = MjFightDetail.instance.ui.scroll;
  // A duel that still goes on has no index, and indexes begin at 1, so a truthy one picks a
  // finished fight of the player.
  const own = (items as { ours: { roleBase: { uuid: string } }; index?: number }[]).findIndex(
    ({ ours, index }) => ours.roleBase.uuid === 'test' && index,
  );
  expect(own).toBeGreaterThanOrEqual(0);
  MjFightDetail.instance.ui.scroll.scrollToItem(own);
  await game.fight(`scroll[${own}].btnRecord`);
  await game.step(1500);
  // After the replay the war panel appears again, takes the road back from Territory.again and
  // opens the situation on the tab of that road.
  expect(FamilyMjWarSituationPanel.instance.inStage()).toBe(true);
  expect(game.text('tabs.item1')).toBe('中路');
  expect(FamilyMjWarSituationPanel.instance.ui.tabs.selected).toBe(1);
  expect(day.deeds(me(), Deed.GUILD_WAR)).toBe(1);
});

test('a war runs to its end by itself, and then nobody asks any more', async () => {
  const game = await member();
  await game.open(FamilyMjTreasureFight, open);
  await game.press('roads0');
  const seen = new Set<number>();
  for (let i = 0; i < 125; i++) {
    await game.step(1000);
    seen.add(Territory.stage);
  }
  // A Set keeps the order in which values first came, so this checks the order of the stages as
  // well as that none was skipped.
  expect([...seen]).toEqual([Stage.PREPARATION, Stage.MATCHING, Stage.FIGHTING, Stage.OVER]);
  expect(game.faults()).toEqual([]);
  const { roads } = war().ui;
  expect(roads.map(({ leftHero, rightHero }) => leftHero.visible && rightHero.visible)).toEqual([false, false, false]);
  expect(roads.every(({ result }) => result.visible)).toBe(true);
  // At the end the panel stops both of its timers, so the next 20 seconds may bring nothing but
  // the heartbeat.
  const before = game.sent.length;
  await game.step(20_000);
  expect(game.sent.slice(before).filter(([name]) => name !== 'CG_HEART_BEAT')).toEqual([]);
  // What a chest holds is no news to somebody who has left.
  connection.late = 400;
  // The answer takes 400 ms and the panel closes before it comes; the look at inStage on its
  // arrival must then keep the preview away.
  await game.pressAtOnce('roads0.btnOurBox');
  war().close();
  await game.step(1500);
  expect(RewardPanel.instance.inStage()).toBe(false);
});

test('whoever looks at how it stands sees the others as soon as both guilds have met', async () => {
  const game = await member();
  await game.open(FamilyMjTreasureFight, open);
  const { ui } = await game.open(FamilyMjWarSituationPanel, (one) => one.show());
  const { empty } = ui;
  expect(empty.visible).toBe(true);
  await until('the guilds to meet', () => Territory.isFought, 100_000);
  await game.step(500);
  expect(empty.visible).toBe(false);
});

test('whoever comes in the middle of it, or closes it, leaves nothing behind', async () => {
  const game = await member();
  relic.next();
  // Each round takes about 9.3 seconds, so the six openings meet the war at different moments.
  for (let i = 0; i < 6; i++) {
    await game.open(FamilyMjTreasureFight, open);
    await game.step(300);
    expect(game.faults()).toEqual([]);
    war().close();
    // Counted from after the closing. The 9 seconds that follow would hold nine ticks of the live
    // timer and three of its quiet pauses, so a timer left running would be noticed.
    const before = game.sent.length;
    await game.step(9000);
    expect(game.sent.slice(before).filter(([name]) => name.startsWith('CG_UNION_TERR'))).toEqual([]);
  }
});

test('only the road that was opened is shown, and two of its teams change places', async () => {
  const game = await member('');
  // An officer who has not been in the hall yet.
  Object.assign(GuildData, { unionData: undefined, userPost: Post.MEMBER });
  await game.open(FamilyMjTreasureFight, open);
  FamilyMjRoadChosesDialog.instance.close();
  await game.press('roads1.btnTown');
  // An answer about way 3 while the list of way 2 is open: its empty teams must not replace those
  // on show.
  me().send.GC_UNION_TERR_WAY_QUERY({ way: 3, teams: [], zhandouli: 1 });
  await game.step(200);
  const names = () => [0, 1, 2].map((i) => game.text(`scroll[${i}].txtName`));
  const [first, second, third] = names();
  // The first press picks a team, the second lets it go, the third picks it again, and the press
  // on another team makes the two change places.
  await game.press('scroll[0].btnChange', 'scroll[0].btnChange', 'scroll[0].btnChange', 'scroll[2].btnChange');
  expect(names()).toEqual([third, second, first]);
  // One message for the whole exchange: the way, then the former places in their new order.
  expect(game.sent.filter(([name]) => name === 'CG_UNION_TERR_CHANGE_ORDER')).toEqual([
    ['CG_UNION_TERR_CHANGE_ORDER', 2, [3, 2, 1, 4, 5]],
  ]);
});

test('the door to the war tells how far it is, and not how long the evening lasts', async () => {
  const game = await member('');
  turn('relicGate.open', '');
  relic.next();
  await game.open(FamilyMjMain, Panel.GUILD_RELIC);
  const door = () => game.text('btnTreasureFight');
  // The fight is still 10 to 19 seconds away, which the 20 seconds after this use up.
  expect(door()).toMatch(/00:00:1\d\n后开始/);
  await game.step(20_000);
  const [, left] = /(\S+)\n后结束/.exec(door())!;
  await game.press('btnTreasureFight');
  // The seconds may differ by one because time passes while the panel opens; hours and minutes are
  // compared as text.
  expect(Math.abs(Number(game.text('txttime2').slice(-2)) - Number(left.slice(-2)))).toBeLessThan(2);
  expect(game.text('txttime2').slice(0, -2)).toBe(`战斗中:${left.slice(0, -2)}`);
  await game.press('btnClose');
  await game.step(120_000);
  expect(door()).toBe('宝藏争夺\n活动结束');
});

test('whoever loses his guild is shown out of the war', async () => {
  const game = await member();
  await game.open(FamilyMjTreasureFight, open);
  me().send.GC_UNION_LEAVE();
  await game.step(500);
  expect([war().inStage(), CityState.isInCity]).toEqual([false, true]);
  // The chat still has the old call.
  Msg.CG_UNION_TERR_WAR_GET_INVITE();
  await game.step(500);
  // Neither the answer to the old call nor the new membership may bring the panel back.
  turn('guild.member', '');
  await game.step(500);
  expect(war().inStage()).toBe(false);
});
