/*
 * Shows one hero's pieces that can carry weapon spirits, one piece at a time, with its places and
 * what the spirits in them add. The state is three numbers: the hero's index, the subType of the
 * piece and the chosen place. Hero, gear, piece and slots are looked up again at every use, so a
 * redraw picks up whatever a message has changed. Changing and feeding happen in two other panels,
 * which are handed the place as plain numbers.
 */
import { Attr } from '../../../data/Attr';
import { Help } from '../../../data/Help';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { WeaponSpiritBag } from '../../../gamekit/bags/WeaponSpiritBag';
import { showEmptySlot, showOpenSlot } from '../../../gamekit/cells/gearSlots';
import { burst } from '../../../gamekit/growth/celebrate';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { ItemInfo, QiLingSlotInfo } from '../../../net/records';
import { turnForever, tweenObject } from '../../../uikit/motion';
import { BasePanel, EventBus, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { attributePicture } from '../../../uikit/pictures';
import { QiLingBagPanel } from './QiLingBagPanel';
import { QiLingPanelScene } from './QiLingPanel.scene';
import { QiLingSelectPanel } from './QiLingSelectPanel';
import { carriersIn, describe, hasNewFor, LOCKED } from './spirits';
import { ZhuLingPanel } from './ZhuLingPanel';

const FLOAT = { from: 30, by: 18 };

/** The weapon spirits in the equipment of one hero, piece by piece. */
export class QiLingPanel extends BasePanel<typeof QiLingPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QiLingPanelScene;
  private heroIndex = -1;
  private subType = 1;
  /** The chosen place in the piece, from 1. */
  private qiLingPos = 1;

  show(heroIndex: number, subType: number) {
    this.heroIndex = heroIndex;
    this.subType = subType;
    this.qiLingPos = 1;
    this.present();
  }

  private get hero() {
    return HeroBag.getGridDataByIndex(this.heroIndex);
  }
  private get gear() {
    return HeroGear.of(this.hero);
  }
  /** The one that is shown: what was asked for, or the first one that carries spirits. */
  private get piece(): ItemInfo | undefined {
    // With subType 3 asked for and carriers of subType 1 and 2, the piece of subType 1 is shown,
    // since carriersIn sorts by subType. Without a carrier the result is undefined.
    const pieces = carriersIn(this.gear);
    return pieces.find(({ subType }) => subType === this.subType) ?? pieces[0];
  }
  /**
   * Empty without a piece, without gear or without an entry for the piece, so callers can search
   * it with no check of their own.
   */
  private get slots(): readonly QiLingSlotInfo[] {
    return (this.piece && this.gear?.spirits.get(this.piece.subType)) ?? [];
  }
  private get slot() {
    return this.slots.find(({ pos }) => pos === this.qiLingPos);
  }

  /** What the hero wears may be known from elsewhere. */
  protected override query() {
    const { hero, gear } = this;
    // False stands for an index without a hero and undefined for gear that is already held; a
    // message is built only when the gear is still unknown.
    if (!hero) return false;
    return gear ? undefined : Msg.CG_HERO_EQUIP_QUERY(hero.id, hero.index);
  }

  GC_HERO_EQUIP_QUERY({ heroIndex }: ReceivedFields['GC_HERO_EQUIP_QUERY']) {
    if (heroIndex === this.heroIndex) this.answered();
  }
  GC_HERO_EQUIP_PUTON() {
    this.refreshSoon();
  }
  GC_HERO_EQUIP_PUTOFF() {
    this.refreshSoon();
  }
  GC_QILING_BAG_CHANGE() {
    this.refreshSoon();
  }
  GC_QILING_PUT({ heroIndex, subType, slot, qilings }: ReceivedFields['GC_QILING_PUT']) {
    if (!this.inStage() || heroIndex !== this.heroIndex) return;
    this.refresh();
    // Places count from 1 and cells from 0, so slot 3 is ui.slots[2]. An empty qilings, or a piece
    // other than the one in sight, gets the redraw but no burst.
    const cell = this.ui.slots[slot - 1]?.cell;
    if (cell && qilings.length && subType === this.piece?.subType) burst(cell);
  }
  GC_QILING_UP_DO() {
    this.refreshSoon();
  }

  protected override onFirst() {
    this.setFull();
    this.ui.slots.forEach(({ cell }, i) => {
      cell.setClick(() => this.touch(i + 1));
    });
    this.press('btnLeft', () => this.turn(-1));
    this.press('btnRight', () => this.turn(1));
    this.press('btnBook', () => QiLingBagPanel.instance.open());
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.WEAPON_SPIRITS));
    this.press('btnBack', () => this.close());
    this.press('btnChange', () => {
      // choose() checks nothing itself. For a locked place isOpen() has already told the player
      // the level it needs.
      if (this.isOpen()) this.choose();
    });
    this.press('btnFeed', () => this.feed());
  }

  protected override onAppear() {
    EventBus.event('open_menu', this);
    turnForever(this.shown, this.ui.rays, 60_000);
    tweenObject(this.ui.floating, FLOAT.from, FLOAT.by, 1000, 0);
  }

  override onShow() {
    const { ui, hero, piece } = this;
    ui.boxPiece.visible = !!piece;
    ui.empty.visible = !piece;
    ui.btnChange.disabled = ui.btnFeed.disabled = !piece;
    if (piece && hero) {
      const { equip, txtName, boxHero } = ui;
      // The piece may be a fallback for the one asked for. Writing its subType back keeps the
      // arrows, the dots and the place sent to other panels in step with the screen, so it must
      // come before showArrows and showSlots.
      this.subType = piece.subType;
      equip.setItemData(piece);
      txtName.text = piece.name;
      boxHero.hero.setData(hero);
      boxHero.txtHero.rawText = `${Lang.getLang('装备中')}\n${hero.name}`;
      this.showArrows();
    }
    this.showSlots();
    this.showAttributes();
  }

  private showArrows() {
    const pieces = carriersIn(this.gear);
    const at = pieces.findIndex(({ subType }) => subType === this.subType);
    const { btnLeft, btnRight } = this.ui;
    // With three pieces, index 0 disables the left arrow and index 2 the right one. A single piece
    // disables both.
    btnLeft.disabled = at <= 0;
    btnRight.disabled = at >= pieces.length - 1;
  }
  private turn(by: number) {
    const pieces = carriersIn(this.gear);
    // Beyond either end there is no piece and nothing happens. Otherwise show() also sets the
    // chosen place back to 1.
    const next = pieces[pieces.findIndex(({ subType }) => subType === this.subType) + by];
    if (next) this.show(this.heroIndex, next.subType);
  }

  private showSlots() {
    // One answer for the whole piece: does the bag hold a fitting spirit of a kind that is not in
    // it yet? The dots of its open, empty places therefore appear and vanish together.
    const isNew = hasNewFor(this.slots, WeaponSpiritBag.list, this.subType);
    this.ui.slots.forEach(({ cell, light, bonus, dot }, i) => {
      const slot = this.slots.find(({ pos }) => pos === i + 1);
      const [spirit] = slot?.qiling ?? [];
      cell.visible = !!slot;
      light.visible = !!slot && slot.pos === this.qiLingPos;
      bonus.visible = !!spirit;
      dot.visible = !!slot && slot.status !== LOCKED && !spirit && isNew;
      if (spirit) {
        const [first] = spirit.attrs;
        cell.setItemData(spirit);
        cell.setTopText(spirit.lv ? `+${spirit.lv}` : '');
        bonus.label = describe(first);
      } else if (slot?.status === LOCKED) showEmptySlot(cell, 0, true);
      else showOpenSlot(cell);
    });
  }

  private showAttributes() {
    // Takes the first attribute of each spirit, the same one that its cell shows as bonus. Equal
    // attributes of two spirits stay two rows; nothing is summed.
    const attrs = this.slots.flatMap(({ qiling: [spirit] }) => spirit?.attrs.slice(0, 1) ?? []);
    this.ui.txtNone.visible = !attrs.length;
    this.ui.attrs.show(attrs, (row, attr) => {
      row.icon.skin = attributePicture(attr.key);
      row.txtKey.rawText = Attr.getKeyName(attr.key);
      row.txtValue.rawText = Attr.getListValue(attr);
    });
  }

  // What can be done with a place

  private touch(pos: number) {
    // The slot getter searches by qiLingPos, so this has to be set before the slot is read below.
    // A locked place becomes the chosen one too; a filled one is merely chosen, ready for the
    // buttons.
    this.qiLingPos = pos;
    this.refresh();
    const { slot } = this;
    if (slot?.status === LOCKED) Toast.show(Lang.getLangArg('{1}级解锁', [WeaponSpiritBag.levelOf(pos)]));
    else if (slot && !slot.qiling.length) this.choose();
  }

  private isOpen() {
    const { slot } = this;
    // Covers two cases: an open place gives true, a missing one gives false without a toast.
    if (slot?.status !== LOCKED) return !!slot;
    Toast.show(Lang.getLangArg('人物{1}级解锁', [WeaponSpiritBag.levelOf(slot.pos)]));
    return false;
  }
  private get place() {
    // A fresh object at each call, so the panel that receives it keeps its place even when another
    // one is chosen here.
    const { heroIndex, subType, qiLingPos: slot } = this;
    return { heroId: this.hero?.id ?? 0, heroIndex, subType, slot };
  }
  private choose() {
    QiLingSelectPanel.instance.show(this.place);
  }
  private feed() {
    if (!this.isOpen()) return;
    const [spirit] = this.slot?.qiling ?? [];
    if (spirit) ZhuLingPanel.instance.show(this.place, spirit);
    else Toast.show('请先装备器灵');
  }
}
