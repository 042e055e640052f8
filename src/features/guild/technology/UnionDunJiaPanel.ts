import { Attr, type Attribute } from '../../../data/Attr';
import { burst } from '../../../gamekit/growth/celebrate';
import { BasePanel, Msg, only, type ReceivedFields, type UnionSkillInfo } from '../../../uikit/panel';
import { attributePicture } from '../../../uikit/pictures';
import { progressOf } from './skillSteps';
import { TecResetPanel } from './TecResetPanel';
import { UnionDunJiaPanelScene } from './UnionDunJiaPanel.scene';

const titles = ['战士属性加成', '法师属性加成', '游侠属性加成', '刺客属性加成', '牧师属性加成'];

/** Skills of the guild: one for each job, which grows step by step. */
export class UnionDunJiaPanel extends BasePanel<typeof UnionDunJiaPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = UnionDunJiaPanelScene;
  private jobList: readonly UnionSkillInfo[] = [];
  private job = 1;

  protected override query() {
    return Msg.CG_UNION_SKILL_QUERY();
  }

  GC_UNION_SKILL_QUERY({ skills }: ReceivedFields['GC_UNION_SKILL_QUERY']) {
    this.jobList = skills.toSorted((a, b) => a.job - b.job);
    this.answered();
  }

  GC_UNION_SKILL_DO({ skill }: ReceivedFields['GC_UNION_SKILL_DO']) {
    this.replace(skill);
    if (this.inStage() && skill.job === this.job) burst(this.ui.imgJob, { scale: 0.7 });
  }
  GC_UNION_SKILL_RESET({ skill }: ReceivedFields['GC_UNION_SKILL_RESET']) {
    this.replace(skill);
  }
  private replace(skill: UnionSkillInfo) {
    this.jobList = this.jobList.map((one) => (one.job === skill.job ? skill : one));
    this.refresh();
  }

  private get curJob() {
    return this.jobList.find(({ job }) => job === this.job);
  }

  protected override onFirst() {
    this.ask('btnDo', () => !!this.curJob && Msg.CG_UNION_SKILL_DO(this.curJob.job));
    this.press('btnReset', () => {
      if (this.curJob) TecResetPanel.instance.show(this.curJob.job);
    });
  }

  protected override onLeft() {
    this.job = 1;
  }

  override onShow() {
    this.ui.jobs.show(this.jobList, (cell, skill) => {
      const { full, text } = progressOf(skill);
      cell.chosen.visible = skill.job === this.job;
      cell.icon.skin = `grid/icon_zhiye${skill.job}.png`;
      cell.txtLv.rawText = text;
      cell.steps.forEach((step, i) => {
        step.skin = `unionTec/gh_jindu${i < full ? 2 : 1}.png`;
      });
      this.press(cell, () => {
        this.job = skill.job;
        this.onShow();
      });
    });
    if (this.curJob) this.showSkill(this.curJob);
  }

  private showSkill({ job, attrs, nextAttr, items }: UnionSkillInfo) {
    const { ui } = this;
    const [next] = nextAttr as readonly (Attribute | undefined)[];
    ui.imgJob.skin = `unionTec/bicon${job}.png`;
    ui.txtTitle.label = titles[job - 1] ?? '';
    ui.attrs.show(attrs, (line, attribute) => {
      line.icon.skin = attributePicture(attribute.key);
      line.txtKey.text = Attr.getKeyName(attribute.key);
      line.txtValue.rawText = Attr.getAttrValue(attribute);
      line.txtNext.rawText = next?.key === attribute.key ? `(+${Attr.getAttrValue(next)})` : '';
    });
    const [first, second] = items;
    ui.prices.visible = ui.btnDo.visible = !!first;
    ui.done.visible = !first;
    ui.prices.first.setCost(first?.id ?? 0, first?.cnt ?? 0);
    ui.prices.second.visible = !!second;
    if (second) ui.prices.second.setCost(second.id, second.cnt);
  }
}
