/*
 * Runs the page before the puzzle, with a town, a board of levels and a hall of fame behind three
 * tabs. A press on an open level only marks it; the start button writes it to `chosen`, which
 * GameScene reads when it begins. Coins and the highest open level come from the shared purse and
 * are read again at every `onShow`, so a victory is seen on the way back.
 */
import { keepHand } from '../../../uikit/figures/keepHand';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { ChoLvSceneScene } from './ChoLvScene.scene';
import { GameScene } from './GameScene';
import { JigsawPaths } from './JigsawPaths';
import { chosen, coins, setUp, unlocked } from './purse';

/**
 * Positions in the tab bar, which also index `titles`.
 */
const Tab = { TOWN: 0, LEVELS: 1, RANKING: 2 } as const;
const titles = ['城镇', '闯关', '闯关'] as const;
/**
 * The first is for the town, the second for both other tabs.
 */
const grounds = ['Main/qwete-12.jpg', 'Main/qwete-22.jpg'] as const;
/** Who stands in the hall of fame, and how far they came. */
const famous = [
  ['顾恺之', 4],
  ['曹不兴', 4],
  ['蔡文姬', 3],
  ['诸葛瞻', 3],
  ['杨修', 2],
] as const;

/** Where the player chooses what to put together. */
export class ChoLvScene extends BasePanel<typeof ChoLvSceneScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChoLvSceneScene;
  private level = 1;

  show() {
    this.open();
  }

  protected override onInit() {
    const furniture = Array.from({ length: 11 }, (_, i) => `Main/qwete-${i + 1}.png`);
    const medals = [1, 2, 3, 4].map((place) => `Main/place${place}.png`);
    const files = [...grounds, ...furniture, ...medals].map((name) => JigsawPaths.skin(name));
    this.res = [JigsawPaths.skin('Main'), ...files];
  }

  protected override onFirst() {
    this.setFull();
    setUp();
    const { botton, coin, scroll, ranks } = this.ui;
    coin.skin = JigsawPaths.skin('Main/qwete-1.png');
    scroll.skin = JigsawPaths.skin('Main/qwete-5.png');
    for (let i = 0; i < botton.count; i++) {
      const tab = botton.item(i)!;
      // Pictures 6 to 8 are the tabs at rest and 9 to 11 the same tabs when selected, so tab 1
      // takes 7 and 10.
      tab.skin = JigsawPaths.skin(`Main/qwete-${6 + i}.png`);
      tab.skinOn = JigsawPaths.skin(`Main/qwete-${9 + i}.png`);
    }
    ranks.forEach((row, i) => {
      const [name, level] = famous[i];
      // There are four medals for five rows: rows 0 to 2 take 1 to 3, rows 3 and 4 both take 4.
      row.place.skin = JigsawPaths.skin(`Main/place${Math.min(i, 3) + 1}.png`);
      row.txtName.text = name;
      row.txtLevel.text = Lang.getLangArg('第{1}关', [level]);
    });
    for (const [i, button] of this.ui.lv.entries()) this.press(button, () => this.choose(i + 1));
    this.press('startBtn', () => {
      // Must be set before the puzzle opens, as it lays out whatever level it finds there.
      chosen.value = this.level;
      GameScene.instance.open();
    });
    botton.selected = Tab.TOWN;
    botton.on('choose', this, () => {
      this.showTab();
      // While the player chooses.
      GameScene.instance.fetch();
    });
  }

  override onShow() {
    this.ui.txtCoins.text = coins.value;
    // Marks the newest open level, whatever was marked before.
    this.choose(unlocked.value);
    this.showTab();
  }

  private choose(level: number) {
    // Locked buttons can be pressed too; such a press leaves the mark where it is.
    if (level > unlocked.value) return;
    this.level = level;
    this.ui.lv.forEach((button, i) => {
      // The mark goes before the open look: with three levels open and level 2 chosen, buttons 0
      // to 5 show 2, 3, 2, 4, 4, 4.
      const look = i + 1 === level ? 'qwete-3' : i < unlocked.value ? 'qwete-2' : 'qwete-4';
      button.skin = JigsawPaths.skin(`Main/${look}.png`);
      button.window.visible = i < unlocked.value;
    });
  }

  /**
   * Called only for the levels tab, so the paintings get their skins when they are about to be
   * seen. Locked ones get none.
   */
  private hangPaintings() {
    const open = this.ui.lv.slice(0, unlocked.value);
    for (const [i, { painting }] of open.entries()) painting.skin = JigsawPaths.skin(`Game/cha${i + 1}.jpg`);
  }

  private showTab() {
    const { botton, bg, titleText, lvPop, rankPop } = this.ui;
    const tab = botton.selected;
    bg.skin = JigsawPaths.skin(grounds[tab === Tab.TOWN ? 0 : 1]);
    titleText.text = titles[tab];
    lvPop.visible = tab === Tab.LEVELS;
    rankPop.visible = tab === Tab.RANKING;
    if (tab === Tab.LEVELS) this.hangPaintings();
    keepHand(this, tab === Tab.TOWN ? botton.item(Tab.LEVELS) : undefined);
  }
}
