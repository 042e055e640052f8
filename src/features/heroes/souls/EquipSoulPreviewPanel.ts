import { showSkillCard } from '../../../gamekit/growth/showSkillCard';
import { BasePanel, type EquipSoulPreviewInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import type { WornPlace } from './EquipSoulPanel';
import { EquipSoulPreviewPanelScene } from './EquipSoulPreviewPanel.scene';

/** All levels that the soul of a piece can have. */
export class EquipSoulPreviewPanel extends BasePanel<typeof EquipSoulPreviewPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = EquipSoulPreviewPanelScene;
  private wanted!: WornPlace;
  private levels: readonly EquipSoulPreviewInfo[] = [];
  private readonly question = new Question(({ hero: { id, index }, place }: WornPlace) =>
    Msg.CG_HERO_EQUIP_ZHUHUN_PREVIEW(id, index, place),
  );

  show(wanted: WornPlace) {
    this.wanted = wanted;
    this.present();
  }
  protected override query() {
    return this.question.ask(this.wanted);
  }
  GC_HERO_EQUIP_ZHUHUN_PREVIEW({ levels }: ReceivedFields['GC_HERO_EQUIP_ZHUHUN_PREVIEW']) {
    if (this.question.answered() !== this.wanted) return;
    this.levels = levels;
    this.answered();
  }

  protected override onFirst() {
    this.setCloseDialogOnSide(false);
  }

  override onShow() {
    this.ui.levels.show(this.levels, (row, { lv, upValue, skill }) => {
      row.txtLevel.rawText = Lang.getLangArg('铸魂{1}级', [lv]);
      row.txtValue.rawText = `+${upValue}%`;
      showSkillCard(row.skill, skill);
    });
    this.ui.levels.toTop();
  }
}
