// Answers to what the player does not want to know any more.
import { expect, test } from 'vitest';
import { iconOf } from '../../../art/items';
import { playerOf } from '../../../practice/frame';
import { startGame } from '../../../test/game';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroWatch } from '../../gamekit/bags/HeroWatch';
import { CraftTab } from '../../gamekit/growth/craftTabs';
import { SmithyTab } from '../../gamekit/growth/smithyTabs';
import { SHeChenPanel } from './gear/SHeChenPanel';
import { SmithyPanel } from './SmithyPanel';

const great = () => HeroBag.getActiveHeros().filter(({ star, camp }) => star >= 8 && camp !== 7);

interface View {
  tab: SmithyTab;
  craft?: CraftTab;
  /** Leads on from there. */
  presses?: string[];
}
const strengthening = { tab: SmithyTab.QIANGHUA };
const refining = { tab: SmithyTab.LIANBAO };
const soul = { ...refining, presses: ['btnType.item1', 'btnRemake'] };

type Named = { heroId: number; heroIndex: number };
type Send = ReturnType<typeof playerOf>['send'];

/** What the server tells of another hero, or of something else, while a view is open, and what is pressed then. */
test.each<[string, View, (send: Send, other: Named) => void, string]>([
  [
    'strength',
    strengthening,
    (send, other) => send.GC_EQUIP_STRENGTHEN_QUERY({ ...other, masterLv: 7 }),
    'btnStrength',
  ],
  ['a blow', strengthening, (send, other) => send.GC_EQUIP_STRENGTHEN_DO({ ...other, slot: 1 }), 'btnStrength'],
  [
    'a master',
    { ...strengthening, presses: ['btnQianghua'] },
    (send, other) => send.GC_EQUIP_STRENGTHEN_MASTER_QUERY({ ...other, lv: 7, maxLv: 10 }),
    'btnUp',
  ],
  ['a treasure', refining, (send, other) => send.GC_LIANBAO_MAIN_QUERY({ ...other, lv: 9 }), 'btnUpgrade'],
  ['a locked one', refining, (send, other) => send.GC_LIANBAO_OPEN_QUERY({ ...other, needHeros: 2 }), 'btnUpgrade'],
  ['a saved soul', refining, (send, other) => send.GC_LIANBAO_SOUL_SAVE(other), 'btnUpgrade'],
  [
    'another hole',
    { ...refining, presses: ['holes[0].cell'] },
    (send) => send.GC_LIANBAO_HOLE_WEAR_QUERY({ gemType: 1, holeId: 2 }),
    'listPanel[0].btnWear',
  ],
  [
    'another shape',
    { ...refining, presses: ['holes[0].cell'] },
    (send) => send.GC_LIANBAO_HOLE_WEAR_QUERY({ gemType: 2, holeId: 1 }),
    'listPanel[0].btnWear',
  ],
  ['a soul', soul, (send, other) => send.GC_LIANBAO_SOUL_REMAKE(other), 'BaoshiZhiHun.btnRemake'],
  [
    'a reset',
    { ...refining, presses: ['btnReset'] },
    (send, other) => send.GC_LIANBAO_REMAKE_QUERY(other),
    'LianbaoResetPanel.btnReset',
  ],
  ['other recipes', { tab: SmithyTab.EQUIP }, (send) => send.GC_EQUIP_HECHENG_QUERY({ type: 3 }), 'btnHecheng'],
  [
    'other gems',
    { tab: SmithyTab.EQUIP, craft: CraftTab.GEM, presses: ['bench.btnAdd'] },
    (send) => send.GC_LIANBAO_GEM_HECHENG_QUERY_ITEM({ materials: Array(4).fill({ id: iconOf('gem', 13) }) }),
    'btnHechen',
  ],
])('an answer about %s changes neither what is shown nor what is done', async (_, view, tell, deed) => {
  /** What there is to read, and what the deed sends. */
  const seen = async (isTold: boolean) => {
    const game = await startGame();
    const [hero, other] = great();
    HeroWatch.herIndex = hero.index;
    if (view.craft) SHeChenPanel.instance.choose(view.craft);
    await game.open(SmithyPanel, (smithy) => smithy.show(view.tab));
    await game.step(500);
    for (const control of view.presses ?? []) {
      await game.press(control);
      await game.step(300);
    }
    if (isTold) {
      tell(playerOf('test').send, { heroId: other.id, heroIndex: other.index });
      await game.step(300);
    }
    const text = game.text('boxPanel') + game.text('dialogLayer');
    const before = game.sent.length;
    await game.press(deed);
    return { text, sent: game.sent.slice(before) };
  };
  expect(await seen(true)).toEqual(await seen(false));
});
