/*
 * Draws the bar over a unit in layers inside one box: a frame with the strips for lost life, life
 * and energy, then badge, level and a row of icons. init gives the life strip and the badge their
 * pictures, while setHp and setMp turn a share from 0 to 1 into a width. addBuff and delBuff keep
 * buffList in step with the icons on the stage and lay the row out again after each change.
 */
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { tween } from '../../engine/tweens';
import type { CombatBufferConfigInfo } from '../../net/records';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import { getCampStr, getCampTextOutlineColor } from '../../uikit/names';
import { shieldFor } from '../../uikit/shields';
import { BuffIcon } from './BuffIcon';

const SKINS = 'battle/firstBattle';
const centred = { align: 'center', valign: 'middle', color: '#ffffff' } as const;
const MOST_ICONS = 5;
const ICON_STEP = 30;
/** The bar's margins; what lies between them shows the share. */
const EDGES = 18;
/**
 * A full strip is EDGES + ROOM = 94 wide, which is also the width of the strip pictures.
 */
const ROOM = 76;
const LOSS_STAY = 250;
const LOSS_TIME = 250;
/** Of the badge, which lies over the beginning of the bar, and where it ends. */
const BADGE = 42;
const BADGE_END = 38;
const BADGE_SCALE = 0.7;

/** Over every unit: the sign of its camp, life, energy and level, and what works on it. */
export class RoleHpBar extends Node {
  readonly buffList: BuffIcon[] = [];
  private effect?: MagicEffect;
  private readonly box = this.add(set(new Node(), { y: -20 }));
  private readonly frame = this.box.add(set(new Image(), { skin: `${SKINS}/bloodDi.png`, x: 14 }));
  /** What was there a moment ago. */
  private readonly loss = this.frame.add(
    set(new Image(), { skin: `${SKINS}/bloodLoss.png`, x: 3, y: 3, slice: '0,0,0,88', visible: false }),
  );
  private readonly hpFill = this.frame.add(set(new Image(), { x: 3, y: 3, slice: '0,0,0,88' }));
  private readonly mpFill = this.frame.add(set(new Image(), { x: 3, y: 14, slice: '0,0,0,88' }));
  private readonly badge = this.box.add(set(new Image(), { y: -12, scale: BADGE_SCALE }));
  private readonly sign = this.box.add(set(new Label(), { y: -8, height: 34, fontSize: 24, stroke: 5, ...centred }));
  private readonly level = this.box.add(
    set(new Label(), { x: 106, y: 0, fontSize: 22, stroke: 5, strokeColor: '#3d2a4c', color: '#ffffff' }),
  );
  private readonly icons = this.box.add(set(new Node(), { x: -2, y: -42 }));

  constructor() {
    super();
    this.mpFill.skin = `${SKINS}/mpBar.png`;
    const { width, name } = shieldFor(BADGE);
    const x = BADGE_END - width;
    // The badge grows to the left, since x + width stays at BADGE_END. Only scaleX follows the
    // width: a picture 60 wide is drawn 42 wide at BADGE_SCALE, and this factor makes that exactly
    // width.
    set(this.badge, { x, scaleX: (BADGE_SCALE * width) / BADGE });
    set(this.sign, { x: x + name.x, width: name.width });
  }

  /** Own units have green bars. */
  init(isOwn: boolean, level: number, camp: number) {
    this.box.x = isOwn ? -74 : -55;
    this.hpFill.skin = `${SKINS}/${isOwn ? 'bloodG' : 'bloodR'}.png`;
    this.badge.skin = `common/ck_zhenrong${camp}.png`;
    this.sign.text = getCampStr(camp);
    this.sign.strokeColor = getCampTextOutlineColor(camp) ?? '#503f5e';
    this.level.text = level;
  }

  /** Life that is lost can be seen for a moment longer. */
  setHp(ratio: number) {
    const { hpFill, loss } = this;
    // Half of the life gives 18 + 76 * 0.5 = 56. Nothing left gives 0 and not the bare margins, so
    // that the strip can be hidden.
    const width = ratio > 0 ? EDGES + ROOM * Math.min(ratio, 1) : 0;
    // The old width is noted only while no loss is showing. A second blow within that time leaves
    // it alone, so the strip covers what was lost since the first one. From full to half it stays
    // at 94 for 250 ms and then shrinks to 56.
    if (!loss.visible && hpFill.visible) loss.width = hpFill.width;
    hpFill.width = width;
    hpFill.visible = width > 0;
    loss.visible = loss.width > width;
    const done = () => {
      loss.visible = false;
    };
    if (loss.visible) tween(this, loss, { width }, LOSS_TIME, { delay: LOSS_STAY, done });
  }

  setMp(ratio: number) {
    this.mpFill.width = EDGES + ROOM * Math.min(ratio, 1);
    this.mpFill.visible = ratio > 0;
    if (ratio >= 1) this.showEffect();
    else if (this.effect) this.effect.visible = false;
  }

  /** Glows: the unit's great blow comes next. */
  showEffect() {
    // Made once, at the first full energy; later calls only show it again, and setMp hides it when
    // the share falls below 1.
    this.effect ??= playMagic(this.frame, 57, 19, 'nengliang_mang', { loop: true });
    this.effect.visible = true;
  }

  /** One more of a kind adds to its count. */
  addBuff({ cnt }: { cnt: number }, buffer: CombatBufferConfigInfo) {
    // One buffer may name several icons, parted by "|", and each of them gets the whole count:
    // "a|b" with cnt 2 adds 2 to both.
    for (const name of buffer.icon.split('|')) {
      if (!name) continue;
      const shown = this.buffList.find(({ id }) => id === name);
      if (shown) shown.cnt += cnt;
      else this.buffList.push(this.icons.add(new BuffIcon(name, buffer, cnt)));
    }
    this.reflushBuff();
  }

  delBuff({ cnt }: { cnt: number }, buffer: CombatBufferConfigInfo) {
    for (const name of buffer.icon.split('|')) {
      const index = this.buffList.findIndex(({ id }) => id === name);
      const icon = this.buffList[index];
      // A name that is not shown has index -1 and no icon. It must be skipped here, as splice with
      // -1 would take away the last icon.
      if (!icon) continue;
      icon.cnt -= cnt;
      if (icon.cnt > 0) continue;
      icon.destroy();
      this.buffList.splice(index, 1);
    }
    this.reflushBuff();
  }

  clearBuff() {
    for (const icon of this.buffList) icon.destroy();
    this.buffList.length = 0;
  }

  private reflushBuff() {
    // Icons past the fifth stay in the list with their counts but hidden, and move up into view
    // once an earlier one is gone.
    for (const [i, icon] of this.buffList.entries()) {
      icon.x = i * ICON_STEP;
      icon.visible = i < MOST_ICONS;
    }
  }
}
