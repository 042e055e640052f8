import { Help } from '../../../../data/Help';
import { CommonHelpPanel } from '../../../../gamekit/tips/CommonHelpPanel';
import { keepMagic } from '../../../../uikit/figures/playMagic';
import { shareOf } from '../../../../uikit/numbers';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { Phase, Relic } from '../Relic';
import { FamilyMjTreasureDialogScene } from './FamilyMjTreasureDialog.scene';
import { FamilyMjTreasureReward } from './FamilyMjTreasureReward';
import { showRoads } from './roads';

const GOLD = 10462;
/** The other kind is for the contest. */
const OWN = 2;

/** What all members have earned together by exploring the relic. */
export class FamilyMjTreasureDialog extends BasePanel<typeof FamilyMjTreasureDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjTreasureDialogScene;
  private told!: ReceivedFields['GC_UNION_TERR_TREASURE_QUERY'];

  protected override query() {
    return Msg.CG_UNION_TERR_TREASURE_QUERY(OWN);
  }
  GC_UNION_TERR_TREASURE_QUERY(told: ReceivedFields['GC_UNION_TERR_TREASURE_QUERY']) {
    if (told.kind !== OWN) return;
    this.told = told;
    this.answered();
  }

  /** The page below asks when the next phase begins. */
  GC_UNION_TERR_QUERY() {
    this.renew();
  }

  protected override onFirst() {
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.RELIC_TREASURE));
    this.press('btnCheck', () => FamilyMjTreasureReward.instance.open());
  }

  override onShow() {
    const { ui } = this;
    const { energy, starEnergy, starCnt, nodes } = this.told;
    ui.txtSend.text = Relic.phase === Phase.SENT ? '奖品已发送' : '每天22点邮件发送奖励';
    ui.txtCnt.rawText = `${energy}/${starEnergy}`;
    ui.jindu.value = shareOf(energy, starEnergy);
    ui.stars.forEach((star, i) => {
      star.visible = i < starCnt;
    });
    showRoads(ui.roads, nodes, energy < 1);
  }

  protected override onAppear() {
    keepMagic(this.ui.speff, 0, 0, GOLD, { scale: 0.66 });
  }
}
