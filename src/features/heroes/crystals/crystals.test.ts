import { expect, test } from 'vitest';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { ShuiJingChange } from './ShuiJingChange';
import { ShuiJingSuccess } from './ShuiJingSuccess';

const { EQUIP_SUBTYPE_SHUIJIN, ITEM_SHUIJING_UPLEVEL_ID } = ItemConst;

/** The hero's first crystal, in the dialog with all that can be done with it. */
async function withCrystal() {
  const game = await startGame({ player: { gold: 9_000_000, items: { [ITEM_SHUIJING_UPLEVEL_ID]: 900 } } });
  const hero = HeroBag.getActiveHeros().find(({ star }) => star === 6)!;
  const crystal = () => HeroGear.of(hero)?.equips.get(EQUIP_SUBTYPE_SHUIJIN);
  const sent = (name: string) => game.sent.filter(([message]) => message === name).length;
  await game.open(HeroMainPanel, (panel) => panel.show(hero));
  await game.press('equipBox.slots[4]', 'equipBox.slots[4]');
  return { game, crystal, sent };
}

test('a hero gets a crystal, which changes its attributes and becomes a better one', async () => {
  const { game, crystal } = await withCrystal();
  const first = crystal()!;
  await game.press('ShuiJingTip.btnTrans', 'btnTrans');
  await game.step(1500);
  const rolled = game.text('next.attributes');
  await game.press('btnSave');
  expect(game.text('now.attributes')).toBe(rolled);
  ShuiJingChange.instance.close();
  await game.press('equipBox.slots[4]', 'ShuiJingTip.btnUp', 'ShuiJingUpPanel.btnUp');
  await game.step(1500);
  expect(ShuiJingSuccess.instance.inStage()).toBe(true);
  expect(crystal()!.rare).toBeGreaterThan(first.rare);
});

test('a price that was refused is asked for again', async () => {
  const { game, sent } = await withCrystal();
  connection.refuse = '稍后再试';
  await game.press('ShuiJingTip.btnTrans');
  await game.step(500);
  connection.refuse = '';
  await game.press('btnTrans', 'btnTrans');
  expect(sent('CG_SHUIJING_TRANS_DO')).toBe(1);
});

test('nothing is kept that the player has not seen, and nothing bought before its price is there', async () => {
  const { game, sent } = await withCrystal();
  await game.press('ShuiJingTip.btnTrans', 'btnTrans');
  await game.step(1500);
  await game.press('btnTrans', 'btnSave', 'btnTrans');
  expect([sent('CG_SHUIJING_TRANS_DO'), sent('CG_SHUIJING_TRANS_SAVE')]).toEqual([2, 0]);
  await game.step(1500);
  await game.press('btnSave');
  expect(sent('CG_SHUIJING_TRANS_SAVE')).toBe(1);

  ShuiJingChange.instance.close();
  await game.press('equipBox.slots[4]', 'ShuiJingTip.btnUp', 'ShuiJingUpPanel.btnUp', 'ShuiJingUpPanel.btnUp');
  expect(sent('CG_SHUIJING_UPLV_DO')).toBe(1);
});
