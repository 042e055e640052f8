/*
 * Writes the count, level, camp, name and other texts of a cell, each under its own label name
 * with a default look that callers can override. On draw, the texts that follow from the data are
 * filled in and the team and corner texts are emptied. The count label has a second use: while a
 * needed number is set, it shows held against needed instead. For that the cell is registered in
 * heldCounts only while it is enabled, and the needed number outlasts both a redraw and a disable,
 * until it is set to 0 or the cell is cleared.
 */
import { GridType } from '../../../data/GridPreset';
import { set } from '../../../engine/set';
import { cream, rarityInk } from '../../../uikit/kit/colours';
import { getCampStr, getCampTextOutlineColor } from '../../../uikit/names';
import { numberFix } from '../../../uikit/numbers';
import { shieldFor } from '../../../uikit/shields';
import { ItemBag } from '../../bags/ItemBag';
import { CELL_SIZE, Level, levelOf, type TextLook } from '../cellRules';
import type { GridData } from '../GridData';
import { heldCounts } from '../heldCounts';
import type { CellClass } from './face';

const { GRID_TYPE3, GRID_TYPE4, GRID_TYPE6, GRID_TYPE9 } = GridType;
type Align = TextLook['align'];

const ENOUGH = '#7df0a8';
const LACKING = '#ff8a78';
/** Of a camp's badge, before it is scaled. */
const BADGE = { width: 60, height: 66 };
/** Names in their dark colours can be read on wood as well. */
const ON_ANY_GROUND: TextLook = { stroke: 4, strokeColor: cream };
/** The level makes room for the job. */
const BESIDE_BADGE = { width: 54 };

/** Counts, names and other texts in and below the cell. */
export function withTexts<B extends CellClass>(Base: B) {
  abstract class Written extends Base {
    /**
     * 0 means that the plain count is shown.
     */
    private need = 0;
    /**
     * Kept across draws and applied to each later count; only clear resets it.
     */
    private countLook: TextLook = {};

    /** How many there are; nothing for a single one. */
    setCount(count: number) {
      this.setBottomText(count > 1 ? numberFix(count) : '');
    }

    setBottomText(text: string | number, color = '#ffffff', align: Align = 'right', look: TextLook = {}) {
      // Later spreads win: countLook can change size and place, but colour and align come from the
      // arguments, and look overrides everything.
      const { x, y } = this.isHeroLike ? { x: 14, y: 88 } : { x: 8, y: 82 };
      this.write('count', text, {
        x,
        y,
        width: 94,
        height: 22,
        fontSize: 21,
        ...this.countLook,
        color,
        align,
        ...look,
      });
    }
    setCountSize(fontSize: number, place: { x?: number; y?: number } = {}) {
      this.countLook = { fontSize, ...place };
      // Without a label yet, the values land in a throwaway object; the next write picks them up
      // from countLook.
      set(this.textOf('count') ?? {}, this.countLook);
    }

    /** Shows how many of it the player has and how many are needed, and goes on doing so; 0 ends that. */
    setNeedNum(need: number) {
      // Puts the plain count back, but only when a need was really set before. So it has to look
      // at the old value before the next line replaces it.
      if (this.need && !need) this.setCount(this.content?.cnt ?? 0);
      this.need = need;
      // A cell that is not live is not registered here; onEnable does it later.
      this.watch(this.live);
    }
    updateNeedNum() {
      const { need, content } = this;
      if (!need || !content) return;
      // Holding exactly the needed number is enough: 5 of 5 is written in ENOUGH, 4 of 5 in
      // LACKING.
      const held = ItemBag.getCountByID(content.id);
      this.setBottomText(`${numberFix(held)}/${numberFix(need)}`, held >= need ? ENOUGH : LACKING);
    }
    private watch(isSeen: boolean) {
      if (this.need && isSeen) heldCounts.add(this);
      else heldCounts.delete(this);
      this.updateNeedNum();
    }

    /** Usually the level. */
    setTopText(text: string | number, color = '#ffffff', align: Align = 'right', look: TextLook = {}) {
      this.write('top', text, {
        x: this.isHeroLike ? 22 : 21,
        y: 5,
        width: 81,
        height: 24,
        fontSize: 22,
        color,
        align,
        ...look,
      });
    }

    /** The name of a camp, written on its badge. */
    showCampText(camp = -1, scale = 0.75) {
      const name = getCampStr(camp);
      const { hero, other } = this.look.campBadge;
      // Used as the badge's left and top offset alike, to match setTopLeftImage. At scale 0.75 the
      // badge counts as 45 wide and 49.5 high.
      const y = this.isHeroLike ? hero : other;
      const { x, width } = shieldFor(BADGE.width * scale).name;
      this.write('camp', name, {
        x: x + y,
        y,
        width,
        height: BADGE.height * scale,
        fontSize: 24,
        align: 'center',
        valign: 'middle',
        color: '#fffdef',
        strokeColor: getCampTextOutlineColor(camp) ?? '',
      });
    }

    /** Below the cell. */
    setName(text: string, color = '#8a4e26', fontSize = 20, below = this.look.name.below, look: TextLook = {}) {
      const { x, width } = this.look.name;
      const place = { x, y: CELL_SIZE + below, width, height: 25 };
      this.write('name', text, { ...place, align: 'center', color, fontSize, bold: false, stroke: 0, ...look });
    }

    /** Across the cell, over everything else of it. */
    setTeamName(text: string, color = '#7df0a8', look: TextLook = {}) {
      this.write('team', text, { y: 70, width: CELL_SIZE, height: 25, align: 'center', color, fontSize: 20, ...look });
    }

    setCenterText(text: string | number, color = '#ffffff', align: Align = 'center', look: TextLook = {}) {
      this.write('center', text, { y: 45, width: CELL_SIZE, height: 24, color, align, ...look });
    }

    /** Below the square, for cells with room for it. */
    setOverBottomText(text: string | number, color = '#ffffff', align: Align = 'right', look: TextLook = {}) {
      const { x, width } = this.look.overBottom;
      this.write('overBottom', text, { x, y: 123, width, height: 24, color, align, stroke: 0, ...look });
    }

    /** On the ribbon at the corner. */
    setCornerText(text: string) {
      this.write('corner', text, {
        zOrder: Level.MARK,
        x: -4,
        y: -7,
        width: 52,
        height: 22,
        fontSize: 18,
        align: 'center',
        color: '#fefeff',
      });
    }

    override clear() {
      super.clear();
      // Reset before the need ends, because setNeedNum(0) may write the count once more and would
      // use the old look.
      this.countLook = {};
      this.setNeedNum(0);
    }

    protected override draw(data?: GridData) {
      super.draw(data);
      const level = this.dataFor(GRID_TYPE9);
      const { text = '', color } = level ? levelOf(level) : {};
      // With a job badge the right-aligned level ends at 21 + 54 = 75 instead of 21 + 81 = 102, or
      // one further right in hero-like cells.
      this.setTopText(text, color, 'right', this.dataFor(GRID_TYPE4)?.getImage2() ? BESIDE_BADGE : {});
      // The plain count goes first; if a need is set, the next line writes held and needed over
      // it.
      this.setCount(data?.cnt ?? 0);
      this.updateNeedNum();
      this.showCampText(this.dataFor(GRID_TYPE3)?.getCamp());
      // The two undefined arguments keep the default font size and the look's distance below the
      // cell.
      this.setName(
        this.dataFor(GRID_TYPE6)?.name ?? '',
        rarityInk[data?.getColor() ?? 0],
        undefined,
        undefined,
        ON_ANY_GROUND,
      );
      this.setTeamName('');
      this.setCornerText('');
    }

    protected override onEnable() {
      super.onEnable?.();
      // Registers again and refreshes at once, as the held number may have changed while the cell
      // was not registered.
      if (this.need) this.watch(true);
    }
    protected override onDisable() {
      super.onDisable?.();
      // The need itself stays, so that onEnable can take up the watch again.
      heldCounts.delete(this);
    }
  }
  return Written;
}
