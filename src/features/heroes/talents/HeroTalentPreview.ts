import { showSkillCard } from '../../../gamekit/growth/showSkillCard';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { HeroTalentPreviewScene } from './HeroTalentPreview.scene';
import { TalentDialog } from './TalentDialog';
import { abilityOf } from './talents';

type Told = ReceivedFields['GC_TIANFU_PREVIEW'];

/** All levels of a talent. */
export class HeroTalentPreview extends TalentDialog<typeof HeroTalentPreviewScene, Told> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroTalentPreviewScene;

  protected askFor(heroIndex: number, tianfuId: number, subId: number) {
    return Msg.CG_TIANFU_PREVIEW(heroIndex, tianfuId, subId);
  }
  GC_TIANFU_PREVIEW(told: Told) {
    this.hear(told);
  }

  override onShow() {
    const { levels } = this.ui;
    levels.show(this.told.levels, (row, talent) => showSkillCard(row.talent, abilityOf(talent)));
    levels.toTop();
  }
}
