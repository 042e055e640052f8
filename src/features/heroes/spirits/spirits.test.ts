/*
 * Plays the spirit panels in a started game: it presses controls by their names, then compares the
 * texts on screen with the gear and the bag. Every test begins with atTheGreatest, which starts a
 * game of its own and opens the panel from the weapon of the hero with the most stars.
 */
import { expect, test } from 'vitest';
import { startGame } from '../../../../test/game';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { WeaponSpiritBag } from '../../../gamekit/bags/WeaponSpiritBag';
import type { DataQiling } from '../../../gamekit/cells/GridData';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { QiLingPanel } from './QiLingPanel';
import { fitting } from './spirits';
import { ZhuLingPanel } from './ZhuLingPanel';

const WEAPON = 1;
const byStars = () => HeroBag.getActiveHeros().toSorted((a, b) => b.star - a.star);

async function atTheGreatest() {
  const game = await startGame();
  // The tests count on the first hero wearing at least two red pieces, the weapon among them, and
  // on the second hero wearing none.
  const [greatest, other] = byStars();
  await game.open(HeroMainPanel, (panel) => panel.show(greatest));
  await game.press('equipBox.slots[0]', 'btnQiling');
  // Reads the gear at each call, so it shows the state after the latest press. An empty place
  // gives undefined in the list.
  const spiritsIn = (place: number) =>
    HeroGear.of(greatest)
      ?.spirits.get(place)
      ?.map(({ qiling: [one] }) => one?.id);
  return { game, greatest, other, spiritsIn };
}

test('a spirit goes into the weapon, grows there, and comes out again', async () => {
  const { game, spiritsIn } = await atTheGreatest();
  const held = WeaponSpiritBag.list.length;
  await game.press('slots[0].cell');
  await game.step(300);
  // Two presses at once must leave the spirit inside. Once it is fitted, row 0 is the spirit
  // itself and its button means 卸下, so a second press that counted could take it out again.
  await game.pressAtOnce('list[0].btnPut', 'list[0].btnPut');
  const [first] = spiritsIn(WEAPON)!;
  expect([first! > 0, game.text().includes('操作成功')]).toEqual([true, true]);

  await game.press('btnFeed', 'btnAuto');
  expect(game.control('btnFeed').disabled).toBe(false);
  // Noted before feeding, to compare with what is left after it.
  const { gold } = game.player;
  await game.pressAtOnce('ZhuLingPanel.btnFeed', 'ZhuLingPanel.btnFeed');
  expect([game.text('txtLv'), game.player.gold < gold]).toEqual(['1', true]);
  expect(game.faults()).toEqual([]);

  ZhuLingPanel.instance.close();
  await game.press('btnChange', 'list[0].btnPut');
  expect(spiritsIn(WEAPON)![0]).toBeUndefined();
  expect(WeaponSpiritBag.list.length).toBeGreaterThanOrEqual(held);
});

test('places that are closed or taken by the same kind say so', async () => {
  const { game, spiritsIn } = await atTheGreatest();
  // The third place, which is locked. Touching it also chooses it, so the feed button afterwards
  // complains about the same place in its own, longer words.
  await game.press('slots[2].cell');
  expect(game.text()).toContain('60级解锁');
  await game.press('btnFeed');
  expect(game.text()).toContain('人物60级解锁');
  await game.press('slots[0].cell', 'list[0].btnPut');
  const { name: inside } = QiLingPanel.instance.ui.slots[0].cell.getData() as DataQiling;
  // The second place is empty, so the choice has no fitted spirit in front and an index in the
  // bag's fitting spirits is also the row. The bag must still hold another spirit of that name.
  const sameKind = fitting(WeaponSpiritBag.list, WEAPON).findIndex(({ name }) => name === inside);
  await game.press('slots[1].cell', `list[${sameKind}].btnPut`);
  expect(game.text()).toContain('同一件装备不能镶嵌同种器灵');
  expect(spiritsIn(WEAPON)![1]).toBeUndefined();
});

test('each hero has the own equipment in sight, and whoever wears nothing red is told so', async () => {
  const { game, other } = await atTheGreatest();
  const weapon = game.text('txtName');
  await game.press('btnRight');
  expect(game.text('txtName')).not.toBe(weapon);
  await game.open(QiLingPanel, (panel) => panel.show(other.index, WEAPON));
  expect(game.text()).toContain('红色装备才能镶嵌器灵');
  expect([game.control('btnChange').disabled, game.control('btnFeed').disabled]).toEqual([true, true]);
});

test('a late answer about one spirit never feeds another', async () => {
  const { game, greatest } = await atTheGreatest();
  await game.press('slots[0].cell', 'list[0].btnPut');
  const spirit = HeroGear.of(greatest)!.spirits.get(WEAPON)![0].qiling[0];
  const place = { heroId: greatest.id, heroIndex: greatest.index, subType: WEAPON, slot: 1 };
  await game.open(ZhuLingPanel, (panel) => panel.show(place, spirit));
  const before = game.text('txtExp');
  // Calls the handler directly with an answer for place 2 while place 1 is in sight. Its empty
  // levels would close the panel if the places were not compared.
  ZhuLingPanel.instance.GC_QILING_UP_QUERY({ ...place, slot: 2, levels: [] });
  expect([ZhuLingPanel.instance.inStage(), game.text('txtExp')]).toEqual([true, before]);
});
