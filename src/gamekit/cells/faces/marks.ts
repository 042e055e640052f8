/*
 * Lays badges, stars, a ribbon, dots and covers over the picture of a cell. Images are asked for
 * by name when a mark is wanted and hidden when it is not, so one cell can show thing after thing.
 * On draw, the marks that follow from the data are set from it, while the centre picture, ribbon
 * and covers are taken away until a caller asks for them again. Mask, choice and lock share one
 * shade and one mark: each records its wish in a map, and only the last recorded is shown.
 */
import { Lang } from '../../../base/Lang';
import { GridType } from '../../../data/GridPreset';
import { set } from '../../../engine/set';
import { setShake } from '../../../uikit/motion';
import { BETTER } from '../../../uikit/rewards';
import { shieldFor } from '../../../uikit/shields';
import { GetHeroWeightImgPath, Level, MIDDLE, starsOf } from '../cellRules';
import { CellKind, DataHero, DataSuiPian, type GridData } from '../GridData';
import { StarRow } from '../StarRow';
import type { CellClass } from './face';

const { GRID_TYPE2, GRID_TYPE3, GRID_TYPE4, GRID_TYPE8, GRID_TYPE11 } = GridType;
/**
 * Turns a bare name into a path: 'frame_select' becomes 'grid/frame_select.png'.
 */
const grid = (name: string) => `grid/${name}.png`;

/** A shade over the thing, with a mark on it. */
interface Cover {
  /**
   * Picks the shade by number, as in image_mask1; 0 leaves the shade out and shows only the mark.
   */
  kind: number;
  skin?: string;
  /**
   * Places the mark only; the shade has its own position in cover.
   */
  x: number;
  y: number;
}

/** Stars, badges and all that is laid over the thing. */
export function withMarks<B extends CellClass>(Base: B) {
  abstract class Marked extends Base {
    /**
     * Each row is made when its first star is needed, then kept for later things.
     */
    private rows: { stars?: StarRow; column?: StarRow } = {};
    /** The last one lies on top. */
    private readonly overlays = new Map<'mask' | 'choose' | 'lock', Cover>();

    /** A dark band behind the count. */
    showCountBg(on = true) {
      if (on) set(this.image('countGround', Level.COUNT_GROUND), { skin: grid('frame_shuliang'), x: 5, y: 83 });
      else this.hide('countGround');
    }

    /** Usually the camp. */
    setTopLeftImage(skin: string, scale = 0.8, dx = 0, dy = 0) {
      if (!skin) {
        this.hide('topLeft');
        return;
      }
      const { hero, other } = this.look.campBadge;
      // One number serves as x and y, so the badge sits on the diagonal. Hero-like cells ignore
      // the scale argument and take 0.75.
      const at = this.isHeroLike ? hero : other;
      const image = this.image('topLeft', Level.BADGE);
      set(image, { skin, x: at + dx, y: at + dy, scale: this.isHeroLike ? 0.75 : scale });
      // Only the content's own image gets the shield's width. This has to follow the set above,
      // because it starts from the scaleX found there.
      if (skin === this.content?.getImage1()) image.scaleX = shieldFor(image.scaleX).width;
    }

    /** Usually the job. */
    setTopRightImage(skin: string, scale = 0, dx = 0, dy = 0) {
      // A DataSuiPian never gets this badge, even when a skin is passed.
      if (!skin || this.content instanceof DataSuiPian) {
        this.hide('topRight');
        return;
      }
      // Equipment has a fixed place and ignores dx and dy; elsewhere dx = 4 gives x = 82. A scale
      // of 0 means the place keeps its own, 0.6 or 0.7.
      const isEquip = this.gridType === CellKind.EQUIP;
      const place = isEquip ? { x: 75, y: 5, scale: 0.6 } : { x: 78 + dx, y: dy, scale: 0.7 };
      if (scale) place.scale = scale;
      set(this.image('topRight', Level.BADGE), { skin, ...place });
    }

    /** Stars in a row; those of heroes are of several kinds. */
    setStarsH(stars: number) {
      const { skin, count, x } = starsOf(stars, !!this.content?.getStars(), this.look.greatStarX);
      // No row is made just to show zero stars. Once there is one, a count of 0 must still go
      // through, or the stars of the previous thing would stay.
      if (!this.rows.stars && !count) return;
      this.rows.stars ??= this.starRow(StarRow.HORIZONTAL, -10);
      set(this.rows.stars, { x, y: 86, scale: 0.9 });
      this.rows.stars.setSkins(skin);
      this.rows.stars.setCount(count);
    }

    /** Stars in a column. */
    setStarsV(count: number) {
      if (!this.rows.column && !count) return;
      this.rows.column ??= this.starRow(StarRow.VERTICAL, -3);
      set(this.rows.column, { x: 7, y: 12 });
      this.rows.column.setSkins(grid('image_xingxingV'));
      this.rows.column.setCount(count);
    }

    /** The grade of a hero; 0 for none. */
    setWeightImg(grade: number) {
      if (grade) set(this.image('grade', Level.BADGE), { skin: GetHeroWeightImgPath(grade, 1), y: 56, scale: 0.85 });
      else this.hide('grade');
    }

    /** A ribbon at the corner. */
    showCorner(on: boolean) {
      if (on) set(this.image('corner', Level.MARK), { skin: 'common/cm_frame_cz.png', x: -7, y: -10 });
      else this.hide('corner');
    }

    /** A picture in the middle. */
    setCenter(on: boolean, skin = '') {
      if (!on) {
        // Comes before hiding, since setLockShake acts only on a picture that imageShown returns.
        this.setLockShake(false);
        this.hide('center');
        return;
      }
      set(this.image('center', Level.MARK), { skin, anchorX: 0.5, anchorY: 0.5, x: MIDDLE, y: MIDDLE });
    }
    /** Draws the eye to the picture in the middle. */
    setLockShake(on: boolean) {
      const center = this.imageShown('center');
      if (center) setShake(center, on);
    }

    /** What it shows was claimed already. */
    setGet(on: boolean, { skin = '', ...place }: { skin?: string; x?: number; y?: number; scale?: number } = {}) {
      const { claimed } = this.look;
      // Later parts win: the caller's place overrides the look's, and a given skin is used as it
      // is, while the look's own goes through Lang.getPath.
      const own = { ...claimed, ...place, skin: skin || Lang.getPath(claimed.skin) };
      if (on) set(this.image('claimed', Level.MARK), own);
      else this.hide('claimed');
    }

    showRedPoint(on: boolean, dx = 0, dy = 0) {
      if (!on) this.hide('redDot');
      else {
        const dot = this.image('redDot', Level.RED_DOT, this);
        set(dot, { skin: grid('frame_tishi'), x: this.look.redDotX + dx, y: dy - 8 });
      }
    }

    /** A jade arrow: something better would fit here than what there is. */
    showBetter(on: boolean) {
      if (on) set(this.image('better', Level.RED_DOT, this), { skin: BETTER, x: this.look.redDotX, y: -10 });
      else this.hide('better');
    }

    // Covers

    /** Only the shade; 0 takes it away. */
    setMask(kind = 1) {
      this.cover('mask', kind ? { kind, x: 0, y: 0 } : undefined);
    }
    setChoose(on: boolean, skin = grid('frame_select'), kind = 1) {
      this.cover('choose', on ? { kind, skin, x: MIDDLE, y: MIDDLE } : undefined);
    }
    getChoose() {
      return this.overlays.has('choose');
    }
    setLock(
      on: boolean,
      skin = grid(this.isHeroLike ? 'image_lock3' : 'image_lock2'),
      kind = 1,
      x = MIDDLE,
      y = MIDDLE,
    ) {
      this.cover('lock', on ? { kind, skin, x, y } : undefined);
    }
    getLock() {
      return this.overlays.has('lock');
    }

    private cover(name: 'mask' | 'choose' | 'lock', cover?: Cover) {
      // The delete always runs, so a cover set again moves to the end of the map and lies on top.
      // With nothing to remove and nothing to add, the pictures are left alone.
      if (!this.overlays.delete(name) && !cover) return;
      if (cover) this.overlays.set(name, cover);
      // Taking the top cover away brings back the one below: after setLock(true) and
      // setChoose(true) the choice shows, and setChoose(false) shows the lock again.
      const top = [...this.overlays.values()].at(-1);
      this.hide('shade', 'cover');
      if (!top) return;
      const { kind, skin, x, y } = top;
      if (kind) {
        const shade = this.image('shade', Level.COVER);
        const at = kind === 1 ? MIDDLE : 51;
        set(shade, { skin: grid(`image_mask${kind}`), anchorX: 0.5, anchorY: 0.5, x: at, y: at });
      }
      if (skin) set(this.image('cover', Level.COVER), { skin, anchorX: 0.5, anchorY: 0.5, x, y });
    }

    private starRow(direction: number, space: number) {
      const row = this.box.add(set(new StarRow(), { zOrder: Level.STARS }) as StarRow);
      row.setDirection(direction);
      row.setSpace(space);
      row.setLeft(true);
      return row;
    }

    /** What belongs to the thing goes with it. */
    protected override draw(data?: GridData) {
      super.draw(data);
      this.showCountBg((data?.cnt ?? 0) > 1);
      this.setCenter(false);
      this.showCorner(false);
      // Emptied in one go; removing them through cover would draw each lower one again first.
      this.overlays.clear();
      this.hide('shade', 'cover');
      // The grade needs both the GRID_TYPE11 data and a DataHero; otherwise it is set to 0 and
      // hidden.
      const hero = this.dataFor(GRID_TYPE11);
      this.setStarsH(this.dataFor(GRID_TYPE2)?.getStars() ?? 0);
      this.setStarsV(this.dataFor(GRID_TYPE8)?.getVStars() ?? 0);
      this.setTopRightImage(this.dataFor(GRID_TYPE4)?.getImage2() ?? '');
      this.setWeightImg(hero instanceof DataHero ? hero.weightLv : 0);
      this.setTopLeftImage(this.dataFor(GRID_TYPE3)?.getImage1() ?? '', 0.75);
    }
  }
  return Marked;
}
