/*
 * Runs the sea before the fief. After the query of FiefPage it asks for the boats and then the
 * ships, and the last answer lets it open. What it draws comes from Sea, which takes the same
 * messages. onShow draws everything and starts a clock that rewrites the times each second; both
 * go through eachShip, which matches ships with slots. Presses send a request or lead on to the
 * panel for the king, a boat or a ship.
 */
import { skeletonFiles } from '../../../base/SkeletonResource';
import { Combat } from '../../../data/Combat';
import { Help } from '../../../data/Help';
import { clock } from '../../../engine/clock';
import { every } from '../../../engine/timers';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { askAfter, secondsTo } from '../../../uikit/countdown';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { ifSure } from '../../../uikit/ifSure';
import { shareOf } from '../../../uikit/numbers';
import { type FiefExpeditionSlotInfo, Msg, only, RoleData, Toast } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';
import { LineupPanel } from '../../lineup/LineupPanel';
import { FiefPanel } from '../estate/FiefPanel';
import { FiefPage } from '../FiefPage';
import { hasOrders } from '../orders';
import { FiefBattlePanel } from '../ships/FiefBattlePanel';
import { FiefSearchPanel } from '../ships/FiefSearchPanel';
import { FiefBossPanel } from './FiefBossPanel';
import { FiefEnemyPanel } from './FiefEnemyPanel';
import { FiefExpeditionPanelScene } from './FiefExpeditionPanel.scene';
import { isBeaten, isChest, Sea } from './Sea';
import { HULL, showBoat } from './showBoat';
import { isLocked, isYielding, type ShipView, showShip, showShipState } from './showShip';

const WATER = 2006;
const KING_LIGHT = 2003;
/**
 * Tell the server which of the two lists a ship's index belongs to, as both count from 1.
 */
const OWN = 1;
const CAPTURED = 2;

/** The sea before the fief: bandits and their king, chests that drift by, and war ships that lords take from each other. */
export class FiefExpeditionPanel extends FiefPage<typeof FiefExpeditionPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefExpeditionPanelScene;

  protected override query() {
    // Each request goes out only if the one before it returned something true. The ships have to
    // stay last, because their answer is the one that opens the page.
    return super.query() && Msg.CG_GARDEN_COPY() && Msg.CG_GARDEN_TREASURE_QUERY();
  }
  GC_GARDEN_COPY() {
    this.refresh();
  }
  /** It comes last. */
  GC_GARDEN_TREASURE_QUERY() {
    this.answeredWith(skeletonFiles(`res/spine/${HULL}`));
  }

  protected override onFirst() {
    super.onFirst();
    this.press('btnBack', () => {
      this.close();
      FiefPanel.instance.open();
    });
    this.press('ImgBtn_Help', () => CommonHelpPanel.instance.show(Help.FIEF_EXPEDITIONS));
    this.press('Img_BOSS', () => FiefBossPanel.instance.open());
    this.ask('btnGain', () => Msg.CG_GARDEN_GET_ONEKEY());
    this.press('btnSweep', () => this.sweepAll());
    this.ui.cities.forEach((boat, i) => {
      // The city is looked up at the press, since Sea gets a new list with each answer. Only a
      // chest sends a request from here; the other ways return false, as nothing has been asked of
      // the server.
      this.ask(boat.body, () => {
        const city = Sea.cityAt(i + 1);
        if (city && isChest(city)) return Msg.CG_GARDEN_GET_TREASURE(city.index);
        if (city) FiefEnemyPanel.instance.show(city.index);
        return false;
      });
    });
  }

  override onShow() {
    const { ui } = this;
    for (const [i, boat] of ui.cities.entries()) showBoat(boat, Sea.cityAt(i + 1));
    const { isThere, hp, maxHp } = Sea.king;
    const life = shareOf(hp, maxHp);
    keepMagic(ui.Img_BOSS.light, 0, 0, isThere ? KING_LIGHT : 0);
    ui.Img_BOSS.bar.value = life;
    ui.Img_BOSS.bar.visible = hp > 0;
    ui.Img_BOSS.txtPro.rawText = `${Math.floor(life * 100)}%`;
    // Wired anew at each show: the handlers hold on to their slot, and after an answer Sea has new
    // ones.
    this.eachShip((ship, slot, isOwn) => {
      showShip(ship, slot, isOwn);
      this.press(ship.hull, () => this.openShip(slot, isOwn));
      this.ask(ship.sign, () => {
        // A ship that has something to collect sends for it. Otherwise the sign does the same as
        // the hull.
        if (isYielding(slot, isOwn)) return Msg.CG_GARDEN_TREASURE_GET_RESOURCE(isOwn ? OWN : CAPTURED, slot.index);
        this.openShip(slot, isOwn);
        return false;
      });
    });
    // Run once right away, or the times would be missing or old until the first second has passed.
    this.showClocks();
    every(this.shown, 'clocks', 1000, () => this.showClocks());
    askAfter(this.shown, 'clocks', ...Sea.ends);
  }

  protected override onAppear() {
    keepMagic(this.ui.spWater, 0, 0, WATER);
  }

  private eachShip(run: (ship: ShipView, slot: (typeof Sea.ownShips)[number], isOwn: boolean) => void) {
    const { ownShips, capturedShips } = this.ui;
    for (const [views, slots, isOwn] of [
      [ownShips, Sea.ownShips, true],
      [capturedShips, Sea.capturedShips, false],
    ] as const) {
      views.forEach((view, i) => {
        // Matched by index, not by position: with slot 3 alone in the list, the third ship shows
        // and the other two are hidden.
        const slot = slots.find(({ index }) => index === i + 1);
        view.visible = !!slot;
        if (slot) run(view, slot, isOwn);
      });
    }
  }

  private showClocks() {
    const { Img_BOSS, cities } = this.ui;
    // At zero the clock gives way to the red dot.
    const left = secondsTo(Sea.king.end);
    Img_BOSS.txtBossTime.visible = left > 0;
    Img_BOSS.txtBossTime.label = toDateTwo(left);
    Img_BOSS.ImgBossDot.visible = !left;
    for (const { index, end } of Sea.cities) {
      // A city whose index has no boat on the screen is skipped. For the others, an end that has
      // passed clears the text.
      const clockOf = cities[index - 1]?.txtTime;
      if (clockOf) clockOf.rawText = end > clock.now ? toDateTwo(secondsTo(end)) : '';
    }
    this.eachShip((ship, slot, isOwn) => showShipState(ship, slot, isOwn, secondsTo(slot.end)));
  }

  /**
   * A locked slot does nothing. An own ship opens under the player's uuid. A captured one opens
   * under its owner's uuid and its place there, for slot.index is only where it lies with the
   * player. A captured slot without a ship leads to the search.
   */
  private openShip(slot: FiefExpeditionSlotInfo, isOwn: boolean) {
    if (isLocked(slot)) return;
    if (isOwn) FiefBattlePanel.instance.show(RoleData.uuid, slot.index, false);
    else if (slot.state) FiefBattlePanel.instance.show(slot.enemyUuid, slot.enemyIndex);
    else FiefSearchPanel.instance.open();
  }

  /**
   * Orders are checked first, then the prey, then the player is asked. With nothing but chests and
   * beaten boats out there, a toast says so and no lineup opens.
   */
  private sweepAll() {
    if (!hasOrders('sweep', false)) return;
    if (!Sea.cities.some((city) => !isChest(city) && !isBeaten(city))) Toast.show('没有可以扫荡的流寇！');
    else {
      ifSure(['是否扫荡小股流寇？（宝箱不会被扫荡）'], () =>
        LineupPanel.instance.show(Combat.FIEF_EXPEDITION, '2|0|0'),
      );
    }
  }
}
