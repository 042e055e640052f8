/*
 * Plays the guild relic from start to finish against a practice server, pressing buttons by name
 * and stepping the clock by hand. `member` starts a game and moves the relic on to its exploration
 * phase, then `goIn` opens the way to the floor, so `goIn` has to come second. The tests then look
 * at three things: which panels are in the stage, which messages stand in `game.sent`, and what
 * the practice side holds in `run` and `wounds`. Time passes through `game.step`, so answers and
 * timers get their turn there and the checks after it depend on the steps before.
 */
import { expect, test } from 'vitest';
import { playerOf, turn } from '../../../../practice/frame';
import { connection } from '../../../../practice/frame/server';
import { guild } from '../../../../practice/guild';
import { relic, run, Phase as Told, wounds } from '../../../../practice/relic/run';
import { Panel, startGame } from '../../../../test/game';
import { CityState } from '../../../boot/cityEntry';
import { RelicCell } from '../../../data/RelicCell';
import { CommonBuyPanel } from '../../../gamekit/dialogs/CommonBuyPanel';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { helpInRelic, Support } from '../../../gamekit/helpInRelic';
import { Alert, PanelManager, type UnionRelicHelpInfo } from '../../../uikit/panel';
import { topDialog } from '../../../uikit/topDialog';
import { MainScreen } from '../../city/main/MainScreen';
import { FamilyPanel } from '../hall/FamilyPanel';
import { FamilyMjStageReward } from './floor/FamilyMjStageReward';
import { FamilyMjTreasure } from './floor/FamilyMjTreasure';
import { FamilyMjAssist } from './help/FamilyMjAssist';
import { FamilyMjHeroAssistDialog } from './help/FamilyMjHeroAssistDialog';
import { FamilyMjMain } from './main/FamilyMjMain';
import { Relic } from './Relic';
import { MonsterDialog } from './statues/MonsterDialog';

type Game = Awaited<ReturnType<typeof startGame>>;
/**
 * Looked up anew at every call and not kept, so it can't point to the player of an earlier game.
 */
const me = () => playerOf('test');
const floor = () => FamilyMjTreasure.instance;
const { BRIGHT, MONSTER, WEAK_GUARDS, STATUE, HERO_STATUE, OPEN_DOOR, KEY, CHEST, ITEM, STAMINA, HEALING } = RelicCell;

/** A member of a guild while its relic is explored, whatever time it is. */
async function member(url = '') {
  const game = await startGame({ player: { diamonds: 1000 }, url });
  guild.member();
  // `relic.next()` moves the phase on one at a time, so the loop ends at exploration from
  // whichever phase the relic happens to be in.
  while (relic(me()).phase !== Told.EXPLORATION) relic.next();
  await game.step(100);
  return game;
}

async function goIn(game: Game) {
  // Spares the three victories over the guardian, which the first test wins by fighting because it
  // doesn't turn this on.
  turn('relicGate.open', '');
  await game.open(FamilyMjMain, Panel.GUILD_RELIC);
  await game.press('btnSearch', 'btnSave');
  await game.step(1500);
}

/**
 * The order of `kinds` sets no priority: the first cell in the order of `Relic.cells` wins whose
 * status is among them and which isn't locked. The list can have holes, hence the check of `cell`
 * itself. With no match the result is undefined, and callers that write `!` fail on the next
 * access.
 */
const near = (...kinds: number[]) => Relic.cells.find((cell) => cell && kinds.includes(cell.status) && !cell.isLock);

/** Everybody is as fresh as in the morning. */
function rest() {
  // The wounds are emptied key by key, so the object that `wounds.of` returns stays the same one
  // for whoever else holds it.
  for (const index of Object.keys(wounds.of(me()))) delete wounds.of(me())[Number(index)];
  run(me()).stamina = 10;
}

/**
 * Does what a statue asks once its dialog is open. A fighting statue is first weakened by members:
 * after the wait its guards must show between 80% and 89% of their life, and the fight follows. A
 * statue that wants heroes gets its three slots filled by requests to members; the panel for the
 * player's own heroes is opened just to check its text, and closed again.
 */
async function passStatue(game: Game, status: number) {
  if (status === STATUE) {
    await game.press('btnFight', 'btnAskHelp');
    // The help of members arrives over time, so the percentage is read after this wait and not
    // right after asking.
    await game.step(7000);
    expect(game.text('txtJindu')).toMatch(/^8\d%$/);
    await game.fight('btnFight');
    return;
  }
  await game.press('btnCallHero', 'slots0.hero1');
  expect(game.text('CailiaoChoosePanel')).toContain('被派遣的武将不会被消耗');
  await game.press('CailiaoChoosePanel.btnClose');
  for (const slot of [0, 1, 2]) await game.press(`slots${slot}.btnAsk1`);
  await game.step(3000);
  await game.press('btnSure');
}

test('who has beaten the guardian three times goes in', async () => {
  const game = await member();
  await game.press('btnFamily');
  for (let i = 0; i < 3; i++) {
    // The hall is scrolled back to its start before `btnRelic` is pressed, in every round and once
    // more after the last fight.
    FamilyPanel.instance.ui.scroll.scrollX = 0;
    await game.press('btnRelic', 'btnFight');
    await game.fight('btnFight');
  }
  FamilyPanel.instance.ui.scroll.scrollX = 0;
  await game.press('btnRelic');
  expect(FamilyMjMain.instance.inStage()).toBe(true);
  expect(game.faults()).toEqual([]);
});

// Walks the relic greedily: in each round everybody is healed, one reachable cell is touched,
// whatever it opens is dealt with, and the gains are closed. It must end with the run done and
// both kinds of statue met on the way.
test('six heroes find their way through three floors', async () => {
  const game = await member();
  await goIn(game);
  expect(game.faults()).toEqual([]);
  const statues = new Set<number>();
  // Sixty rounds are a limit and not an expectation. A walk that gets stuck leaves the loop with
  // `isDone` still false, and the last check then fails instead of the test running on without
  // end.
  for (let i = 0; i < 60 && !run(me()).isDone; i++) {
    rest();
    const next = near(
      KEY,
      CHEST,
      ITEM,
      STAMINA,
      HEALING,
      OPEN_DOOR,
      STATUE,
      HERO_STATUE,
      BRIGHT,
      WEAK_GUARDS,
      MONSTER,
    )!;
    const { id, status } = next;
    // Cell ids count from 1 and the nodes from 0, so the cell with id 8 is pressed as `cells7`.
    const cell = `cells${id - 1}`;
    // Weakened guards are fought straight from the touch, while a monster first shows its dialog
    // and needs `btnFight` as well.
    if (status === WEAK_GUARDS) await game.fight(cell);
    else if (status === MONSTER) await game.fight(cell, 'btnFight');
    else await game.press(cell);
    // Some touches ask a question first, so the confirmation depends on whether the alert is there
    // and not on the status.
    if (Alert.instance.inStage()) await game.press('btnConfirm');
    if (status === STATUE || status === HERO_STATUE) {
      statues.add(status);
      await passStatue(game, status);
    }
    await game.step(1500);
    expect(game.faults()).toEqual([]);
    // Both are closed in every round, whichever of them has opened, so that the next touch starts
    // from the floor.
    for (const gains of [RewardCommonPanel, FamilyMjStageReward]) gains.instance.close();
    await game.step(300);
  }
  // `sort()` without a comparer compares numbers as text, and the expected pair stands in that
  // order. The set leaves out repeats, so meeting a kind twice changes nothing.
  expect([run(me()).isDone, [...statues].sort()]).toEqual([true, [STATUE, HERO_STATUE]]);
});

test('the exploration ends over an open dialog, and everybody is back in the hall', async () => {
  const game = await member('?relic.lasts=40');
  await goIn(game);
  // This clock is ahead.
  Relic.phaseEnds -= 4000;
  // The end of the phase was moved by hand just above, so the floor is told to look at it again.
  floor().refresh();
  await game.press('btnAddTili');
  expect(CommonBuyPanel.instance.inStage()).toBe(true);
  // Counts the messages sent so far. The last check allows fewer than twelve after this point, so
  // a client that keeps asking once its own clock has run out, while the server is still
  // exploring, would fail here.
  const before = game.sent.length;
  // Longer than the 40 given in the address, so the end comes within this step while the buying
  // dialog is open.
  await game.step(45_000);
  expect(CommonBuyPanel.instance.inStage()).toBe(false);
  expect([floor().inStage(), FamilyMjMain.instance.inStage(), FamilyPanel.instance.inStage()]).toEqual([
    false,
    false,
    true,
  ]);
  // Whoever comes late hears so, and is there as well.
  PanelManager.open(Panel.GUILD_RELIC_FLOOR);
  await game.step(1000);
  expect([floor().inStage(), FamilyPanel.instance.inStage()]).toEqual([false, true]);
  expect(game.sent.slice(before).length).toBeLessThan(12);
});

test('while a stone is being turned, no other one is', async () => {
  // Answers come late here, so all three touches below happen before the first of them is
  // answered.
  const game = await member('?connection.late=400');
  await goIn(game);
  const [first, second] = Relic.cells.filter((cell) => cell?.status === BRIGHT);
  const turned = () => game.sent.filter(([name]) => name === 'CG_UNION_TERR_RELIC_TURN');
  // The second touch goes to another stone and the third to the first stone again. Neither may
  // send anything, so a single message with the first id is expected.
  await game.pressAtOnce(`cells${first!.id - 1}`, `cells${second!.id - 1}`, `cells${first!.id - 1}`);
  await game.step(1500);
  expect(turned()).toEqual([['CG_UNION_TERR_RELIC_TURN', first!.id]]);
});

test('a refused fight leaves the player where he is', async () => {
  const game = await member();
  await goIn(game);
  await game.press(`cells${near(BRIGHT)!.id - 1}`);
  // The message names no cell. `MonsterDialog` takes it from the touch just before and stays shut
  // without one, so the stone has to be pressed first.
  me().send.GC_UNION_TERR_RELIC_MONSTER({ heros: [{ id: 201003, hp: 1, hpMax: 1 }] });
  await game.step(500);
  // Set after the dialog is open, so that it is the request to fight that gets refused. Both the
  // floor and the dialog must outlast the refusal.
  connection.refuse = '服务器繁忙';
  await game.press('btnFight');
  await game.step(1000);
  expect([floor().inStage(), MonsterDialog.instance.inStage()]).toEqual([true, true]);
});

test('members are helped from the list and from the chat, each once a day', async () => {
  const game = await member();
  turn('relicGate.open', '');
  await game.open(FamilyMjAssist, Panel.GUILD_RELIC_HELP);
  expect(game.faults()).toEqual([]);
  const { list } = FamilyMjAssist.instance.ui;
  // The first entry asks for help against guards and the second for a hero. Both are kept here
  // because their places shift once somebody has been helped.
  const [guards, wish] = list.items as UnionRelicHelpInfo[];
  await game.press('list[0]', 'btnFight');
  expect(await game.fight('btnFight')).toContain('获得奖励');
  // Reads the list again at every call, since an entry leaves it after the help.
  const others = () => (list.items as UnionRelicHelpInfo[]).map(({ uuid }) => uuid);
  expect(others()).not.toContain(guards.uuid);

  const place = others().indexOf(wish.uuid);
  // Confirming with no hero chosen just closes the dialog. That it sends nothing either is proved
  // further down, where the messages of the whole game are counted and there is one.
  await game.press(`list[${place}]`, 'btnSure');
  expect(FamilyMjHeroAssistDialog.instance.inStage()).toBe(false);
  await game.press(`list[${place}]`);
  expect(game.faults()).toEqual([]);
  // Any other touch takes the choice back.
  const { ui } = FamilyMjHeroAssistDialog.instance;
  const chosen = () => game.sent.filter(([name]) => name === 'CG_UNION_TERR_RELIC_HELP_SJ_SUBMIT').length;
  // `list[1]` is touched twice because its first touch takes back the choice of `list[0]`, and the
  // second one chooses. The presses now reach the list of the dialog and no longer the one of the
  // panel behind it.
  await game.press('list[0]', 'list[1]', 'list[1]', 'btnSure', 'btnConfirm');
  expect([chosen(), ui.parent]).toEqual([1, null]);
  expect(others()).not.toContain(wish.uuid);
  RewardCommonPanel.instance.close();

  // The same member asks in the chat as well.
  helpInRelic(Support.MONSTER, { uuid: guards.uuid, gridId: 8, slot: 0 });
  // The guards of this member were fought above, so asking from the chat must end in the refusal
  // and not in another fight.
  await game.step(500);
  expect(game.text()).toContain('您今天已经帮助过他了');
});

test('whoever loses his guild is shown out of the relic', async () => {
  const game = await member();
  await goIn(game);
  me().send.GC_UNION_LEAVE();
  await game.step(500);
  expect([floor().inStage(), CityState.isInCity]).toEqual([false, true]);
});

test('whoever loses his guild while he looks at something else comes back to the city', async () => {
  const game = await member();
  await goIn(game);
  // Opens one more dialog of the relic beneath the recharge panel, so there is something to clear
  // away when the guild is lost.
  await game.press('btnZhuzhan');
  PanelManager.open(Panel.RECHARGE);
  await game.step(1000);
  me().send.GC_UNION_LEAVE();
  await game.step(500);
  const recharge = PanelManager.getPanel(Panel.RECHARGE);
  // Losing the guild leaves the unrelated panel open, and what lay beneath it shows after it is
  // closed. Then the main screen must be there, with neither the floor nor any dialog left over.
  expect(recharge?.inStage()).toBe(true);
  recharge?.close();
  await game.step(500);
  expect([MainScreen.instance.inStage(), floor().inStage(), topDialog()]).toEqual([true, false, undefined]);
});
