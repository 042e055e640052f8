import { ResLoader } from '../../../../base/ResLoader';
import { Combat } from '../../../../data/Combat';
import { Help } from '../../../../data/Help';
import { ItemConst } from '../../../../data/ItemConst';
import { RelicCell } from '../../../../data/RelicCell';
import { Shop } from '../../../../data/Shop';
import { clock } from '../../../../engine/clock';
import { after } from '../../../../engine/timers';
import { heroFiles } from '../../../../gamekit/fighters/files';
import { askFight } from '../../../../gamekit/fights/askFight';
import { openExchange } from '../../../../gamekit/shop/openExchange';
import { CommonHelpPanel } from '../../../../gamekit/tips/CommonHelpPanel';
import type { HeroBriefInfo, UnionRelicInfo } from '../../../../net/records';
import { Curtain } from '../../../../uikit/Curtain';
import { countdown } from '../../../../uikit/countdown';
import { playMagicOnce } from '../../../../uikit/figures/playMagic';
import { ifSure } from '../../../../uikit/ifSure';
import { playFlyAnim, setShake } from '../../../../uikit/motion';
import { shareOf } from '../../../../uikit/numbers';
import { PanelStack } from '../../../../uikit/PanelStack';
import { BasePanel, Lang, Msg, only, RoleData, Toast } from '../../../../uikit/panel';
import { hasPageFor } from '../../../../uikit/panels/SystemOpen';
import { headPicture, itemPicture } from '../../../../uikit/pictures';
import { toClockHMS } from '../../../../uikit/times';
import { awaitServer, isWaiting, unlockOf } from '../../../../uikit/waiting';
import { LineupPanel } from '../../../lineup/LineupPanel';
import { FamilyPanel } from '../../hall/FamilyPanel';
import { FamilyMjAssist } from '../help/FamilyMjAssist';
import { FamilyMjMain } from '../main/FamilyMjMain';
import { Relic } from '../Relic';
import { FamilyMjShopPanel } from '../shop/FamilyMjShopPanel';
import { leavingQuestions, touchOf } from './cells';
import { FamilyMjTreasureScene } from './FamilyMjTreasure.scene';
import { type CellView, playChange, playTouch, showCell } from './showCell';
import { MIDDLE } from './sizes';

const STAMINA = 1;
const GLOW = 'yingxiongzhuangbei_uitx';
/** The lid is gone before what lies below it can be seen. */
const OPENING = 200;
/** A finger that touches the same stone again so soon has meant it once. */
const AGAIN = 600;
/** The lowest floor. */
const LAST = 3;
/** Whom healing flies to when nobody needs it. */
const THIRD = 2;

const groundOf = (layer: number) => `familyMj/floor_${layer}.jpg`;

/** The player has chosen who goes in, and waits for the floor. */
const goingIn = {};

/** A floor of the relic: ten stones, and on each of them something to be found. */
export class FamilyMjTreasure extends BasePanel<typeof FamilyMjTreasureScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjTreasureScene;
  /** The server has told the floor by itself: there is nothing to ask. */
  private isTold = false;
  /** The floor whose ground is here. */
  private layer = 0;
  private touched = { id: 0, at: 0 };
  /** Ids of the cells whose lids are about to burst. */
  private bursting: ReadonlySet<number> = new Set();
  /** The heroes as they stand in their row: healing has to reach them first. */
  private row: readonly HeroBriefInfo[] = [];
  private isHealing = false;

  checkShow() {
    this.open();
  }

  /** The heroes who go in are on their way to the server. Its answer opens the floor. */
  awaitFloor() {
    awaitServer(goingIn);
  }

  protected override query() {
    if (this.isTold) return undefined;
    if (!Relic.phase) Msg.CG_UNION_TERR_QUERY();
    return Msg.CG_UNION_TERR_RELIC_QUERY();
  }

  // Messages

  GC_UNION_TERR_RELIC_QUERY() {
    const turned = Relic.turned.open;
    Relic.turned.answered();
    if (!Relic.heros.length) {
      // Nobody has gone in yet.
      const isAsked = isWaiting(this);
      this.close();
      if (isAsked) LineupPanel.instance.show(Combat.RELIC_TREASURE);
    } else if (this.layer === Relic.layer && this.inStage()) this.showChanges(turned);
    else this.bringFloor();
  }

  /** Another floor comes with its ground, and with everybody who stands there. */
  private bringFloor() {
    const bodies = Relic.cells.flatMap((cell) => cell?.showBody || []);
    const isEntering = isWaiting(goingIn);
    unlockOf(goingIn);
    // What is still seen is another floor.
    if (this.inStage()) Curtain.instance.fallFor(this);
    const done = () => {
      this.layer = Relic.layer;
      this.isTold = isEntering;
      if (isEntering) this.open();
      else this.answered();
      this.isTold = false;
      Curtain.instance.riseFor(this);
      if (this.layer < LAST) ResLoader.preLoad(groundOf(this.layer + 1));
    };
    const heads = Relic.heros.map(({ icon }) => headPicture(icon));
    ResLoader.load([groundOf(Relic.layer), ...heads, ...heroFiles(bodies)], { priority: 0, done });
  }

  private showChanges(turned?: UnionRelicInfo) {
    this.isHealing ||= turned?.status === RelicCell.HEALING;
    this.bursting = Relic.changed;
    this.answered();
    this.bursting = new Set();
    this.playChanges(turned);
  }

  /** Who is still here when the exploration ends is back in the hall. */
  GC_UNION_TERR_QUERY() {
    if (!this.inStage() && !isWaiting(this)) return;
    if (Relic.isExplored) this.awaitEnd();
    else this.clickClose();
  }

  /** Back to the hall, whatever stands between that and the floor, or was opened over it. */
  clickClose() {
    const main = FamilyMjMain.instance;
    PanelStack.closeFrom(PanelStack.panels.includes(main) ? main : this);
    this.close();
    FamilyPanel.instance.show();
  }

  // The page

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    ui.iconTili.skin = itemPicture(ItemConst.ITEM_TILI);
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.RELIC_FLOOR));
    this.press('imgFindBox', () => CommonHelpPanel.instance.show(Help.RELIC_CHEST));
    this.press('btnAddTili', () => Msg.CG_UNION_TERR_BUY_TICKET_QUERY(STAMINA));
    this.press('btnShop', () => openExchange(Shop.TALLIES));
    this.press('btnZhuzhan', () => FamilyMjAssist.instance.open());
    ui.cells.forEach((view, i) => {
      this.press(view, () => this.touch(view, Relic.cells[i]));
    });
    ui.heroes.forEach((view, i) => {
      this.press(view, () => {
        const hero = Relic.heros[i];
        if (!hero || !hasPageFor('GC_HERO_SHARE_DATA')) return;
        Msg.CG_HERO_SHARE_DATA(Combat.RELIC_TREASURE, RoleData.uuid, hero.index);
      });
    });
  }

  protected override onOpened() {
    this.ui.scroll.scrollX = MIDDLE;
  }
  protected override onHide() {
    this.isHealing = false;
    for (const { floorImg } of this.ui.cells) setShake(floorImg, false);
  }

  override onShow() {
    const { ui } = this;
    const { layer } = Relic;
    ui.txtTitle.text = Lang.getLangArg('遗迹{1}层', [layer]);
    ui.ground.skin = groundOf(layer);
    ui.life.body = `relic/floor_${layer}`;
    ui.cells.forEach((view, i) => {
      const cell = Relic.cells[i];
      const show = () => showCell(view, cell);
      if (cell && this.bursting.has(cell.id)) after(this.shown, `cell${i}`, OPENING, show);
      else show();
    });
    if (!this.isHealing) this.showHeroes();
    this.showTili();
    if (Relic.phase) this.awaitEnd();
  }

  private awaitEnd() {
    const ask = () => Msg.CG_UNION_TERR_QUERY();
    if (this.inStage()) countdown(this.shown, 'phase', Relic.phaseEnds, () => {}, ask);
  }

  private showTili() {
    const { txtTili, txtTime } = this.ui;
    const { tili, maxTili, tiliAt } = Relic;
    txtTili.rawText = `${tili}/${maxTili}`;
    txtTime.visible = tiliAt > 0;
    if (!tiliAt) return;
    const show = (left: number) => {
      txtTime.rawText = toClockHMS(left);
    };
    countdown(this.shown, 'tili', tiliAt, show, () => Msg.CG_UNION_TERR_RELIC_QUERY());
  }

  private showHeroes() {
    this.row = Relic.heros;
    this.ui.heroes.forEach((view, i) => {
      const hero = this.row[i];
      view.noHeroBox.visible = !hero;
      view.cell.visible = view.bar.visible = !!hero;
      if (!hero) return;
      view.cell.setItemData(hero);
      view.cell.setGray(!hero.hp);
      view.bar.value = shareOf(hero.hp, hero.hpMax);
    });
  }

  // What the player touches

  private touch(view: CellView, cell?: UnionRelicInfo) {
    playTouch(view);
    if (!cell || Relic.turned.open) return;
    const { isIdle, isShop, isQuick, says } = touchOf(cell);
    if (says) Toast.show(says);
    if (isShop) FamilyMjShopPanel.instance.show(Shop.RELIC_11 + Relic.layer - 1);
    const isAgain = cell.id === this.touched.id && clock.time - this.touched.at < AGAIN;
    if (isIdle || isAgain) return;
    this.touched = { id: cell.id, at: clock.time };
    if (isQuick) askFight(() => Msg.CG_UNION_TERR_RELIC_TURN(cell.id), { isQuick, orElse: () => {} });
    else {
      const questions = cell.status === RelicCell.OPEN_DOOR ? leavingQuestions(Relic.cells) : [];
      ifSure(questions, () => Relic.turned.ask(cell));
    }
  }

  private playChanges(turned?: UnionRelicInfo) {
    const { ui } = this;
    ui.cells.forEach((view, i) => {
      if (!Relic.changed.has(i + 1)) return;
      playChange(view, turned?.status === RelicCell.BRIGHT && turned.id === i + 1);
    });
    if (!turned) return;
    const from = ui.cells[turned.id - 1];
    if (turned.status === RelicCell.STAMINA) {
      playFlyAnim('familyMj/map_modules_2.png', from, ui.iconTili, () => this.shine());
    } else if (turned.status === RelicCell.HEALING) {
      const hurt = this.row.findIndex(({ hp, hpMax }) => hp > 0 && hp < hpMax);
      playFlyAnim('familyMj/map_modules_7.png', from, ui.heroes[hurt < 0 ? THIRD : hurt], () => this.healed());
    }
  }

  private healed() {
    this.isHealing = false;
    if (this.inStage()) this.showHeroes();
  }

  private shine() {
    const { iconTili } = this.ui;
    if (this.inStage())
      playMagicOnce(iconTili, iconTili.width / 2, iconTili.height / 2, GLOW, { action: 'animation_lan' });
  }
}
