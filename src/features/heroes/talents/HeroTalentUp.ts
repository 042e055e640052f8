import { SoundManager } from '../../../base/SoundManager';
import { burst } from '../../../gamekit/growth/celebrate';
import { showSkillUp } from '../../../gamekit/growth/showSkillUp';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { HeroTalentPreview } from './HeroTalentPreview';
import { HeroTalentUpScene } from './HeroTalentUp.scene';
import { TalentDialog } from './TalentDialog';
import { abilityOf } from './talents';

type Told = ReceivedFields['GC_TIANFU_UP_QUERY'];

/** The next level of a talent, and what that takes. */
export class HeroTalentUp extends TalentDialog<typeof HeroTalentUpScene, Told> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroTalentUpScene;

  protected askFor(heroIndex: number, tianfuId: number, subId: number) {
    return Msg.CG_TIANFU_UP_QUERY(heroIndex, tianfuId, subId);
  }
  GC_TIANFU_UP_QUERY(told: Told) {
    this.hear(told);
  }
  GC_TIANFU_UP_DO(told: Told) {
    const before = this.told;
    this.hear(told);
    if (before === this.told || !this.inStage()) return;
    SoundManager.playUISound('heroUp');
    burst(this.ui.now.skill);
  }

  protected override onFirst() {
    this.press('btnMore', () => {
      const { heroIndex, tianfuId, subId } = this.told;
      HeroTalentPreview.instance.show(heroIndex, tianfuId, subId);
    });
    this.ask('btnUp', () => Msg.CG_TIANFU_UP_DO(this.told.heroIndex, this.told.tianfuId, this.told.subId));
  }

  override onShow() {
    const { levels, costs } = this.told;
    this.ui.btnMore.visible = levels.length > 1;
    showSkillUp(this.ui, levels.map(abilityOf), costs.slice(0, 1));
  }
}
