import { Lang } from '../../base/Lang';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { FuwenSkillInfo, SkillInfo } from '../../net/records';
import { ink, strokeDark } from '../../uikit/kit/colours';
import type { TextLook } from './cellRules';
import { DataSkill } from './GridData';

/** What the kinds of skill cells do differently. */
interface SkillLook {
  size: number;
  name: TextLook;
  openStar: TextLook;
}

const BRIGHT = { color: '#ffffff', strokeColor: '#453b53' };
const DULL = { color: '#676464', strokeColor: '#bbb4c5' };

/**
 * A skill with its level. With a hero's grade it shows whether the hero has it already: `cell.setSource(skill);
 * cell.unLock = hero.quality;`
 */
export abstract class SkillCell extends Node {
  /** A tap explains the skill. */
  isTip = true;
  protected readonly box = this.add(new Node());
  protected readonly bg = this.box.add(new Image());
  protected readonly icon = this.box.add(new Image());
  private readonly lvDi = this.box.add(new Image());
  private readonly txtLv = this.box.add(new Label());
  private imgRare?: Image;
  private imgTopLeft?: Image;
  private txtName?: Label;
  private txtOpenStar?: Label;
  private _data?: DataSkill;
  private greyed = false;

  protected constructor(private readonly look: SkillLook) {
    super();
    const { size } = look;
    this.width = this.height = this.box.width = this.box.height = size;
    set(this.bg, { skin: 'common/cell_empty.png', width: size, height: size });
    set(this.icon, { x: 2, y: 2, width: size - 4, height: size - 4 });
    const level = { x: size - 44, y: size - 30, width: 40, height: 26 };
    Object.assign(this.lvDi, level, { skin: 'common/plate.png', slice: '0,20,0,20', visible: false });
    Object.assign(this.txtLv, level, { fontSize: 20, stroke: 4, align: 'center', valign: 'middle' }, BRIGHT);
    this.on('tap', this.box, () => {
      if (this.isTip && this._data) this.explain(this._data);
    });
  }

  protected abstract explain(skill: DataSkill): void;

  /** Without data it shows no skill, but remembers the last one. */
  setData(data?: DataSkill) {
    this.setIcon(data?.getIconUrl() ?? '');
    this.setLv(data?.lv ?? 0);
    if (data) this._data = data;
  }

  setSource(source: SkillInfo | FuwenSkillInfo) {
    this.setData(new DataSkill(source));
    if (source instanceof FuwenSkillInfo) this.showIsRare(source.isRare > 0);
  }

  getData() {
    return this._data;
  }

  setIcon(skin: string) {
    this.icon.skin = skin;
  }

  /** 0 for a skill without levels. */
  setLv(level: number) {
    this.lvDi.visible = level > 0;
    this.txtLv.rawText = level || '';
  }

  showIsRare(on: boolean) {
    if (on) {
      this.imgRare ??= this.box.add(new Image());
      set(this.imgRare, { skin: Lang.getPath('common/image_xiyou.png'), x: 5, y: 5, scale: 0.6 });
    }
    if (this.imgRare) this.imgRare.visible = on;
  }

  /** An empty path takes it away. */
  setTopLeftImage(skin: string, scale = 1) {
    if (skin) this.imgTopLeft ??= this.box.add(set(new Image(), { scale }));
    if (!this.imgTopLeft) return;
    this.imgTopLeft.skin = skin;
    this.imgTopLeft.visible = !!skin;
  }

  /** Below the cell. */
  setName(name: string, color: string = ink) {
    this.txtName ??= this.add(set(new Label(), this.look.name));
    set(this.txtName, { text: name, color });
  }

  /** What opens the skill, across the cell. */
  setOpenStar(text = '') {
    this.txtOpenStar ??= this.add(set(new Label(), this.look.openStar));
    this.txtOpenStar.text = text;
  }

  /** Not learnt, say; this has nothing to do with the lock. */
  setGray(on: boolean) {
    if (on === this.greyed) return;
    this.greyed = on;
    for (const image of this.greyable()) image.grey = on;
    set(this.txtLv, on ? DULL : BRIGHT);
  }
  protected greyable(): Image[] {
    return [this.icon, this.lvDi];
  }

  /** The hero's grade: skills that need a higher one are locked. Those of runes never are. */
  set unLock(grade: number) {
    const skill = this._data?.source;
    this.grey = skill instanceof SkillInfo && skill.need > grade;
  }
  get isLock() {
    return this.grey;
  }
}

export const skillName: TextLook = { width: 88, height: 22, fontSize: 22, align: 'center', stroke: 0 };
export const skillOpening: TextLook = {
  height: 26,
  fontSize: 20,
  align: 'center',
  valign: 'middle',
  strokeColor: strokeDark,
};
