import { several } from '../../base/registers';
import type { Node } from '../../engine/Node';
import type { Scene } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { BasePanel, FuwenSkillInfo, Lang, SkillInfo } from '../../uikit/panel';
import type { DataSkill } from '../cells/GridData';
import type { SkillCell } from '../cells/SkillCell';

interface SkillTipView {
  box: Node;
  grid: SkillCell;
  txtName: Label;
  txtJiesuo: Label;
  txtDesc: RichText;
}

/** Skills that are unlocked by empowerment, step by step. */
const EMPOWERMENT = 5;

type Skills = readonly { id: number }[];

/**
 * Skills of a hero in the order of its empowerments. Panels add what they show, while they are on the stage: the tip of a
 * locked skill names its place among them.
 */
export const empowerments = several<[], Skills | undefined>();

function unlockText(skill: SkillInfo) {
  if (skill.type !== EMPOWERMENT) return Lang.getLangArg('品阶{1}解锁', [skill.need]);
  for (const skills of empowerments()) {
    const step = (skills?.findLastIndex(({ id }) => id === skill.id) ?? -1) + 1;
    if (step) return Lang.getLangArg('赋能{1}解锁', [step]);
  }
  return Lang.getLang('赋能解锁');
}

/** What a skill does, and what unlocks it. */
export abstract class SkillTip extends BasePanel<Scene<SkillTipView>> {
  private _data?: DataSkill;
  private isLock = false;
  private isWuHun = false;

  show(skill: DataSkill, isLock: boolean, isWuHun = false) {
    this._data = skill;
    this.isLock = isLock;
    this.isWuHun = isWuHun;
    this.open();
  }

  override onShow() {
    const { _data: data, isLock, isWuHun } = this;
    const { box, grid, txtName, txtJiesuo, txtDesc } = this.ui;
    if (!data) return;
    grid.setData(data);
    if (isWuHun) grid.setLv(0);
    grid.showIsRare(data.source instanceof FuwenSkillInfo && data.isRare > 0);
    txtName.text = data.name;
    txtName.y = isLock ? 50 : 70;
    txtJiesuo.visible = isLock;
    if (data.source instanceof SkillInfo) txtJiesuo.rawText = unlockText(data.source);
    txtDesc.text = data.desc1;
    box.height = txtDesc.y + Math.max(40, txtDesc.textHeight) + 53;
  }
}
