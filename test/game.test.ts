import { expect, test } from 'vitest';
import { connection } from '../practice/frame/server';
import { Lang } from '../src/base/Lang';
import { ItemConst } from '../src/data/ItemConst';
import { RoleData } from '../src/data/RoleData';
import { Image } from '../src/engine/Image';
import { only } from '../src/engine/only';
import { box, label, list, plainButton } from '../src/engine/parts';
import { scene } from '../src/engine/scene';
import { set } from '../src/engine/set';
import { stage } from '../src/engine/stage';
import { Msg } from '../src/net/Msg';
import { BasePanel } from '../src/uikit/BasePanel';
import { SceneWidget } from '../src/uikit/SceneWidget';
import { startGame } from './game';

const HutScene = scene(
  'test/Hut',
  box(
    { width: 600, height: 800 },
    label({ name: 'txtSold', text: 'none', width: 300, height: 40 }),
    list(
      { name: 'goods', y: 50, width: 600, height: 300, cellWidth: 600, cellHeight: 100 },
      label({ name: 'txtName', width: 200, height: 30 }),
      plainButton({ name: 'buy', x: 400, width: 100, height: 60 }),
    ),
    plainButton({ name: 'btnShut', y: 500, width: 100, height: 60, disabled: true }),
    plainButton({ name: 'btnUnder', y: 600, width: 100, height: 60 }),
    box({ name: 'lid', y: 600, width: 100, height: 60, solid: true }),
  ),
);

class Hut extends BasePanel<typeof HutScene> {
  static get instance() {
    return only(Hut);
  }
  readonly scene = HutScene;
  override onShow() {
    this.ui.goods.show(['tea', 'rice', 'wine', 'salt', 'silk', 'jade'], (row, item, index) => {
      row.txtName.text = item;
      row.buy.on('tap', this, () => {
        this.ui.txtSold.text = item;
        Msg.CG_ITEM_BUY(ItemConst.ITEM_GOLD, 1, index);
      });
    });
  }
}

test('a player opens a panel, presses what it shows and sees what comes of it', async () => {
  const game = await startGame({ player: { name: '阿斗', lv: 7 } });
  expect(RoleData.roleBase).toMatchObject({ name: '阿斗', lv: 7 });
  await game.open(Hut);
  expect(game.text('goods[1]')).toBe('rice');
  // Not in sight before.
  await game.press('goods[5].buy');
  expect(game.text('txtSold')).toBe('jade');
  expect(game.sent.at(-1)).toEqual(['CG_ITEM_BUY', ItemConst.ITEM_GOLD, 1, 5]);
});

test('what no finger can do fails and says why', async () => {
  const game = await startGame();
  await game.open(Hut);
  await expect(game.press('btnGone')).rejects.toThrow(/no btnGone.*txtSold, goods/);
  await expect(game.press('goods[6]')).rejects.toThrow('no goods[6] in sight');
  await expect(game.press('btnShut')).rejects.toThrow('btnShut is disabled');
  await expect(game.press('btnUnder')).rejects.toThrow(/btnUnder can't be pressed at 50, 630: .*lid lies there/);
});

test('a picture that the built client would lack fails the test', async () => {
  const game = await startGame();
  const { lid } = (await game.open(Hut)).ui;
  lid.add(set(new Image(), { skin: 'common/btn_red.png' }));
  await game.step();
  lid.add(set(new Image(), { skin: 'hut/smoke_7.png' }));
  await expect(game.step()).rejects.toThrow('would lack res/image/com/hut/smoke_7.png');
});

test('each game begins anew, and the server does what its switches say', async () => {
  const first = await startGame({ player: { gold: 1 } });
  const hut = await first.open(Hut);
  connection.refuse = '不行';
  const game = await startGame();
  expect(game.player.gold).toBeGreaterThan(1);
  expect(Hut.instance).not.toBe(hut);
  expect(connection.refuse).toBe('');
  connection.cut();
  await game.step();
  expect(Msg.isUp).toBe(false);
});

test('the address of the page chooses the language and sets switches', async () => {
  await startGame({ url: '?lang=en&connection.refuse=no' });
  expect(Lang.getLang('攻击')).toBe('ATK');
  expect(connection.refuse).toBe('no');
  await startGame();
  expect(Lang.getLang('攻击')).toBe('攻击');
});

test('a widget that comes before its scene is told with that scene’s name', async () => {
  const game = await startGame();
  const wanting = scene('test/Wanting', box({ width: 10 }));
  class Wanting extends SceneWidget {
    constructor() {
      super(wanting);
    }
  }
  stage.add(new Wanting());
  await expect(game.step()).rejects.toThrow('The scene test/Wanting is shown before it is loaded');
});

test('a panel that does not open says what was asked last', async () => {
  const game = await startGame();
  connection.silent = true;
  const waits = game.open({ instance: Object.assign(new Hut(), { query: () => Msg.CG_SHOP_QUERY(7) }) });
  await expect(waits).rejects.toThrow('Hut to open. The last request was ["CG_SHOP_QUERY",7]');
});
