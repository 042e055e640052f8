import { Lang } from '../../base/Lang';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { TipRouter } from '../tips/TipRouter';
import type { DataSkill } from './GridData';
import { SkillCell, skillName, skillOpening } from './SkillCell';

const SIZE = 88;
/** Words are long, and wrap. */
const words = { x: -20, y: 89, width: 128, height: 44, wrap: true, fontSize: 18, leading: 0 };

/** The usual cell for a skill: `skillGrid({ name: 'skill1', x: 40, y: 90 })`. */
export class SkillGrid extends SkillCell {
  /** Of a war soul: the tip leaves out the level. */
  isWuHun = false;
  unClick = false;
  private txtZhanfa?: Label;

  constructor() {
    super({
      size: SIZE,
      name: { ...skillName, y: 96, ...(Lang.isWordLang() && words) },
      openStar: { ...skillOpening, width: SIZE, y: (SIZE - 26) / 2, color: '#f96161', stroke: 4 },
    });
  }

  override setData(data?: DataSkill) {
    super.setData(data);
    this.setZhanfaVis();
  }

  /** Marks a skill that only a tactic gives. */
  setZhanfaVis(on = false) {
    if (on) {
      this.txtZhanfa ??= this.box.add(Object.assign(new Label(), skillOpening, { text: '战法专属', stroke: 4 }));
      set(this.txtZhanfa, { x: 2, y: 2, width: SIZE - 4, color: '#ffe07a' });
    }
    if (this.txtZhanfa) this.txtZhanfa.visible = on;
  }

  setGridBg(skin: string) {
    this.bg.skin = skin;
  }

  setUnClick() {
    this.unClick = true;
  }

  protected override greyable() {
    return [this.bg, ...super.greyable()];
  }

  protected explain(skill: DataSkill) {
    if (!this.unClick) TipRouter.show(skill, undefined, this.isLock, this.isWuHun);
  }
}
