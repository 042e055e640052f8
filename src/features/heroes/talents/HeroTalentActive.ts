import { hasItems, showNeededItems } from '../../../gamekit/growth/neededItems';
import { showSkillCard } from '../../../gamekit/growth/showSkillCard';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { setDot } from '../../../uikit/rewards';
import { HeroTalentActiveScene } from './HeroTalentActive.scene';
import { HeroTalentPreview } from './HeroTalentPreview';
import { TalentDialog } from './TalentDialog';
import { abilityOf } from './talents';

type Told = ReceivedFields['GC_TIANFU_ON_QUERY'];
const ACTIVATE = 1;

/** Puts a talent into an empty slot, or in the place of another one. */
export class HeroTalentActive extends TalentDialog<typeof HeroTalentActiveScene, Told> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroTalentActiveScene;

  protected askFor(heroIndex: number, tianfuId: number, subId: number) {
    return Msg.CG_TIANFU_ON_QUERY(heroIndex, tianfuId, subId);
  }
  GC_TIANFU_ON_QUERY(told: Told) {
    this.hear(told);
  }
  GC_TIANFU_ON_DO(done: ReceivedFields['GC_TIANFU_ON_DO']) {
    this.done(done);
  }

  protected override onFirst() {
    const { btnView } = this.ui.talent;
    this.press(btnView, () =>
      HeroTalentPreview.instance.show(this.told.heroIndex, this.told.tianfuId, this.told.subId),
    );
    this.ask('btnDo', () => Msg.CG_TIANFU_ON_DO(this.told.heroIndex, this.told.tianfuId, this.told.subId));
  }

  override onShow() {
    const { ui } = this;
    const { mode, subs, costs } = this.told;
    const isNew = mode === ACTIVATE;
    const talent = subs.at(-1);
    const cost = costs.slice(0, 1);
    ui.txtTitle.text = isNew ? '天赋激活' : '天赋替换';
    ui.txtQuestion.text = isNew ? '是否激活该技能？' : '是否更改为该技能？';
    ui.btnDo.label = isNew ? '激活' : '替换';
    if (talent) showSkillCard(ui.talent, abilityOf(talent));
    showNeededItems([ui.cost], cost);
    setDot(ui.btnDo, hasItems(cost));
  }
}
