import { showSkillCard } from '../../../gamekit/growth/showSkillCard';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { HeroTalentPreview } from './HeroTalentPreview';
import { HerotalentUnlockScene } from './HerotalentUnlock.scene';
import { TalentDialog } from './TalentDialog';
import { abilityOf } from './talents';

type Told = ReceivedFields['GC_TIANFU_LOCK_QUERY'];

/** Opens a slot, and shows the three talents that it brings. */
export class HerotalentUnlock extends TalentDialog<typeof HerotalentUnlockScene, Told> {
  static get instance() {
    return only(this);
  }
  readonly scene = HerotalentUnlockScene;

  protected askFor(heroIndex: number, tianfuId: number) {
    return Msg.CG_TIANFU_LOCK_QUERY(heroIndex, tianfuId);
  }
  GC_TIANFU_LOCK_QUERY(told: Told) {
    this.hear(told);
  }
  GC_TIANFU_LOCK_DO(done: ReceivedFields['GC_TIANFU_LOCK_DO']) {
    this.done(done);
  }

  protected override onFirst() {
    this.ui.talents.forEach((card, i) => {
      this.press(card.btnView, () => HeroTalentPreview.instance.show(this.told.heroIndex, this.told.tianfuId, i + 1));
    });
    this.ask('btnUnlock', () => Msg.CG_TIANFU_LOCK_DO(this.told.heroIndex, this.told.tianfuId));
  }

  override onShow() {
    this.ui.talents.forEach((card, i) => {
      const talent = this.told.subs[i];
      card.visible = !!talent;
      if (talent) showSkillCard(card, abilityOf(talent));
    });
  }
}
