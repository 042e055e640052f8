/*
 * Plays the drill against the practice server: marching through the gates, being healed and
 * blessed, running out of time, buying tokens and sweeping. Most tests start with atGates(), which
 * starts a game and opens the map, then press buttons or send messages and compare what is shown,
 * sent and owned. The stage is kept in a variable of this file that GC_DRILL_ID writes, and
 * march() and several tests read it from there.
 */
import { expect, test } from 'vitest';
import { GATES } from '../../../../practice/dungeons/drill/march';
import { turn } from '../../../../practice/frame';
import { playerOf } from '../../../../practice/frame/server';
import { Panel, startGame } from '../../../../test/game';
import { Combat } from '../../../data/Combat';
import { ItemConst } from '../../../data/ItemConst';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { CommonBuyPanel } from '../../../gamekit/dialogs/CommonBuyPanel';
import { BattleUnitList } from '../../../gamekit/fighters/BattleUnitList';
import { type HeroBriefInfo, Msg, receive } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { Aid, DrillData } from './DrillData';
import { GuanqiaInfoPanel } from './GuanqiaInfoPanel';
import { GuoguanPanel } from './GuoguanPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const TICKET = ItemConst.ITEM_GUOGUAN_ID;
const sent = (game: Game, message: string) => game.sent.filter(([name]) => name === message);
/**
 * Overrides are spread over this one level deep, so a player given with items has those alone: 100
 * tickets replace the 30 and are not added to them.
 */
const veteran = () => ({ lv: 36, diamonds: 3000, items: { [TICKET]: 30 } });

async function atGates(player = {}) {
  const game = await startGame({ player: { ...veteran(), ...player } });
  await game.open(GuoguanPanel, Panel.DRILL);
  return game;
}

/**
 * Shared by all tests here and not reset between them; it is the answer to opening the map that
 * brings it up to date for a new game.
 */
let stage = 0;
receive({
  GC_DRILL_ID(told) {
    stage = told.stage;
  },
});

/** The strongest of each name who can still stand. */
function best(heroes: readonly HeroBriefInfo[]) {
  // Power weighed by the life that is left: 1000 with 30 of 100 counts 300 and stands behind an
  // unhurt 400.
  const strength = ({ zhandouli, hp, hpMax }: HeroBriefInfo) => (zhandouli * hp) / hpMax;
  const team = new Map<number, HeroBriefInfo>();
  // Sorted from the strongest down, so the first hero met with an id is the best one of that id,
  // and later ones are passed over. The team ends at six, and the fallen never enter it.
  for (const hero of heroes.toSorted((a, b) => strength(b) - strength(a))) {
    if (hero.hp > 0 && !team.has(hero.id) && team.size < 6) team.set(hero.id, hero);
  }
  return [...team.values()];
}

/** Goes on until all gates are taken or nothing helps any more, and says how many tokens that took. */
async function march(game: Game, isHelped: boolean) {
  // Lets the game run on after each message, so that the answer is in before the next line reads
  // the state.
  const ask = async (send: () => boolean) => {
    send();
    await game.step(50);
  };
  // Chosen once, while everybody is whole: tokens go to these heroes all the way, though the team
  // for each fight is picked anew.
  const first = best(DrillData.heros).map(({ index }) => index);
  let spent = 0;
  // Counts defeats in a row, since a gate taken sets them back to 0. Five at the same gate end the
  // march.
  for (let defeats = 0; defeats < 5 && stage <= GATES; ) {
    if (isHelped) {
      // Measured by what the player owns before and after, so a request that was turned down costs
      // nothing in the count.
      const before = game.player.items[TICKET];
      for (const index of first) {
        // Looked up at every use, because each answer may have changed the hero. Whoever has just
        // been revived is thus measured again on the next line and healed too if below 70 percent.
        const hero = () => DrillData.heros.find((one) => one.index === index)!;
        if (hero().hp <= 0) await ask(() => Msg.CG_DRILL_OPER_HP(Aid.REVIVE, index));
        if (hero().hp < 0.7 * hero().hpMax) await ask(() => Msg.CG_DRILL_OPER_HP(Aid.HEAL, index));
      }
      // Blessings are bought from gate 9 on, one more for each further gate: none at stage 8,
      // three at stage 11.
      for (let gate = 8; gate < stage; gate++) await ask(() => Msg.CG_DRILL_OPER_BUFF());
      spent += before - game.player.items[TICKET];
    }
    const team = best(DrillData.heros).map(({ index }) => index);
    if (!team.length) break;
    // Remembered before the fight, because winning moves stage on and the comparison below needs
    // the old one.
    const gate = stage;
    await ask(() => Msg.CG_COMBAT_POS_UPDATE(Combat.DRILL, team.join('|'), 1, ''));
    await ask(() => Msg.CG_COMBAT_BEGIN(String(gate), Combat.DRILL));
    await ask(() => Msg.CG_DRILL_SEC());
    defeats = stage > gate ? 0 : defeats + 1;
  }
  return spent;
}

// Holds the balance in place from both sides: without help the march has to end at a stage from 5
// to 11, and with it all gates must fall for fewer than 100 tokens.
test('the goddesses make the difference between the first gates and all of them', async () => {
  const alone = await atGates();
  await march(alone, false);
  expect(stage).toBeGreaterThan(4);
  expect(stage).toBeLessThan(12);

  const helped = await atGates({ items: { [TICKET]: 100 } });
  const spent = await march(helped, true);
  // One past the last gate is how the server says that all are taken.
  expect(stage).toBe(GATES + 1);
  expect(spent).toBeLessThan(100);
  // Behind the last gate there is nothing to point at, and none is shut.
  expect(GuoguanPanel.instance.ui.btnCity.some(({ imgGate }) => imgGate.grey)).toBe(false);
});

// Goes the whole way by buttons: a shut gate, an open one, the fight, and then both goddesses of
// GgLifePanel.
test('a gate is taken, and whoever was wounded there is healed', async () => {
  const game = await atGates();
  await game.press('btnCity1');
  expect(game.text()).toContain('请先通过前面的关卡');
  await game.press('btnCity0');
  expect(game.text('txtTitle')).toBe('第1关');
  expect(game.faults()).toEqual([]);
  await game.press('btnFight');
  expect(await game.fight('btnQuick', 'btnFight')).toContain('获得奖励');
  // The index counts from 0, so 2 means that the third gate is the first one shut and the second
  // has opened.
  expect(GuoguanPanel.instance.ui.btnCity.findIndex(({ imgGate }) => imgGate.grey)).toBe(2);

  // After this fight nobody has fallen, so the list is empty and the button can only ask for a
  // choice.
  await game.press('btnShenxiang', 'goddesses0', 'btnLife');
  expect(game.text()).toContain('请选择需要复活的武将');
  await game.press('btnClose', 'goddesses1');
  const wounded = DrillData.getHeros(Aid.HEAL);
  expect(wounded.length).toBeGreaterThan(0);
  // Once more, and nobody is chosen.
  await game.press('heroPanel[0].bg', 'heroPanel[0].bg', 'btnLife');
  expect(sent(game, 'CG_DRILL_OPER_HP')).toEqual([]);
  const tickets = game.player.items[TICKET];
  // One healing costs one ticket and takes the hero off the list of the wounded.
  await game.press('heroPanel[0].bg', 'btnLife');
  expect(DrillData.getHeros(Aid.HEAL)).toHaveLength(wounded.length - 1);
  expect(game.text('GgLifePanel.tickets')).toBe(String(tickets - 1));
});

test('who has fallen can’t be sent into a fight', async () => {
  const game = await atGates();
  const [strongest] = HeroBag.getTeamHeros();
  // For all but the strongest hero the second argument is false, from which Object.assign copies
  // nothing; only that one loses their life, and in place.
  const heros = DrillData.heros.map((hero) => Object.assign(hero, hero.index === strongest.index && { hp: 0 }));
  // Handed straight to DrillData, so the server knows nothing of the fall; what is tested is the
  // choice of the lineup on this side.
  DrillData.GC_DRILL_HERO({ heros, isFirst: 1, redraw: 1 });
  await game.press('btnCity0', 'btnFight');
  // The cast is there because the type of the panel does not give access to its lineup.
  const { lineup } = LineupPanel.instance as unknown as { lineup: { heroes: readonly HeroBriefInfo[] } };
  expect(lineup.heroes).toHaveLength(heros.length - 1);
});

test('blessings are felt in the next fight, and gone after it', async () => {
  const game = await atGates();
  // Fights at a gate and gives the summed maximum life of the units at positions below 7, read
  // while the fight is running and before it is played to its end.
  const lifeIn = async (gate: number) => {
    Msg.CG_COMBAT_BEGIN(String(gate), Combat.DRILL);
    await game.step(3000);
    const life = BattleUnitList.sortList.reduce((sum, { unit }) => sum + (unit && unit.pos < 7 ? unit.hpMax : 0), 0);
    await game.fight();
    return life;
  };
  // Taken before any blessing, as the measure for the two later fights.
  const usual = await lifeIn(1);
  await game.press('btnShenxiang', 'goddesses2');
  // Which blessing comes is left to chance, so the button is pressed until the one of type 2 has a
  // level.
  while (!DrillData.getBuff(2)?.lv) await game.press('btnLife');
  expect(game.text('items1')).toContain('15%');
  expect(game.text()).toContain('玄龟之佑等级提升至1');
  await game.press('btnClose', 'btnBack');
  // The first fight after the blessing shows more than a tenth more life; the one after it must
  // match the usual number exactly.
  expect(await lifeIn(2)).toBeGreaterThan(usual * 1.1);
  expect(await lifeIn(3)).toBe(usual);
  expect(DrillData.buffs.map(({ lv }) => lv)).toEqual([0, 0, 0, 0]);
});

test('when the time is over the gates are shut again, and everybody is whole', async () => {
  const game = await atGates();
  await march(game, false);
  // Set before the map is opened again, so that the new visit gets the short time.
  turn('drill.lasts', '10');
  await game.press('btnBack');
  await game.open(GuoguanPanel);
  // Makes sure there is something to lose, or the check after the time is over would prove
  // nothing.
  expect([stage > 1, DrillData.getHeros(Aid.REVIVE).length > 0]).toEqual([true, true]);
  await game.step(12_000);
  expect([stage, DrillData.getHeros(Aid.REVIVE).length]).toEqual([1, 0]);
  // What was taken before can be swept.
  await game.press('btnOnekey', 'btnGuide');
  expect(stage).toBeGreaterThan(4);
});

test('tokens are sold once their price is known', async () => {
  const game = await startGame({ player: veteran() });
  // Asked before the map has ever been opened, when no price has been told, so no dialog may
  // appear. After opening it, the same purchase goes through: 30 tickets become 31 and 3000
  // diamonds 2980.
  DrillData.buy();
  await game.step(300);
  expect(CommonBuyPanel.instance.inStage()).toBe(false);
  await game.open(GuoguanPanel);
  await game.press('btnShenxiang', 'tickets.btnAdd', 'btnSure');
  expect([game.player.items[TICKET], game.player.diamonds]).toEqual([31, 2980]);
});

test('what the server tells of another gate or other blessings is shown, and nothing else', async () => {
  const game = await atGates();
  await game.press('btnCity0');
  const { send } = playerOf('test');
  // Sent unasked while the first gate's dialog is open, and with some fields left out; the dialog
  // must turn to gate 7 by itself.
  send.GC_DRILL_INFO({ stage: 7, defender: { name: '蔡阳' }, heros: [{ id: 201001, index: 3 }], rewards: [] });
  send.GC_DRILL_ATTR_INFO({ buffs: [{ type: 3, lv: 2, name: '铁壁之守' }] });
  await game.step(100);
  expect([game.text('txtTitle'), game.text('txtDefender')]).toEqual(['第7关', '蔡阳']);
  // One blessing of type 3 lights the first icon and not the third, since icons follow the order
  // of the list.
  expect(GuoguanPanel.instance.ui.buffs.map(({ visible }) => visible)).toEqual([true, false, false, false]);
  await game.press('btnFight');
  // The fight has to be for the gate last told, not for the one that was pressed.
  expect(sent(game, 'CG_COMBAT_POS_QUERY').at(-1)).toEqual(['CG_COMBAT_POS_QUERY', '7', Combat.DRILL]);
});

// Just below both limits, then at each of them alone: 54 with VIP 1 sends nothing, while 55
// without VIP and 10 with VIP 2 both send the sweep.
test.each([
  [54, 1, []],
  [55, 0, [['CG_DRILL_SAODANG']]],
  [10, 2, [['CG_DRILL_SAODANG']]],
])('at level %i with VIP %i', async (lv, vipLv, asked) => {
  const game = await atGates({ lv, vipLv });
  await game.press('btnOnekey');
  expect(sent(game, 'CG_DRILL_SAODANG')).toEqual(asked);
});

test('a gate is told of only before whoever stands there', async () => {
  const game = await atGates();
  // Delays the answers, so that the map is closed while the one about the gate is still on its
  // way. The step of 1000 then gives it ample time to arrive and be ignored.
  turn('connection.late', '500');
  await game.press('btnCity[0]', 'btnBack');
  await game.step(1000);
  expect(GuanqiaInfoPanel.instance.inStage()).toBe(false);
});
