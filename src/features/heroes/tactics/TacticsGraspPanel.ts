import { hasItems, showNeededItems } from '../../../gamekit/growth/neededItems';
import { showSkillCard } from '../../../gamekit/growth/showSkillCard';
import { gain, ink } from '../../../uikit/kit/colours';
import { Msg, only, type ReceivedFields, type ZhanfaJihuoInfo } from '../../../uikit/panel';
import { TacticsDialog } from './TacticsDialog';
import { TacticsGraspPanelScene } from './TacticsGraspPanel.scene';
import { byUse } from './tactics';

type Told = ReceivedFields['GC_ZHANFA_JIHUO_QUERY'];

/** A hero learns one of many tactics. */
export class TacticsGraspPanel extends TacticsDialog<typeof TacticsGraspPanelScene, Told> {
  static get instance() {
    return only(this);
  }
  readonly scene = TacticsGraspPanelScene;
  private tactics: readonly ZhanfaJihuoInfo[] = [];
  private chosen?: ZhanfaJihuoInfo;

  protected override onTold() {
    this.tactics = this.told.zhanfas.toSorted(byUse);
    [this.chosen] = this.tactics;
  }

  protected override onFirst() {
    this.ask('btnGrasp', () => {
      const { chosen, told } = this;
      return !!chosen && Msg.CG_ZHANFA_JIHUO_DO(told.heroIndex, told.pos, chosen.id);
    });
  }

  override onShow() {
    const { ui, chosen } = this;
    ui.tactics.show(this.tactics, (row, tactic) => {
      const isChosen = tactic === chosen;
      row.frame.visible = isChosen;
      row.skill.setSource(tactic.skill);
      row.skill.setGray(!hasItems([tactic.cost]));
      row.txtName.text = tactic.skill.name;
      row.txtName.color = isChosen ? gain : ink;
      row.best.visible = tactic.tuijian === 1;
      this.press(row, () => {
        this.chosen = tactic;
        this.refresh();
      });
    });
    ui.chosen.visible = !!chosen;
    if (chosen) showSkillCard(ui.chosen, chosen.skill);
    showNeededItems([ui.cost], chosen ? [chosen.cost] : []);
  }
}
