import { ItemConst } from '../../../data/ItemConst';
import { showPlayerDialog } from '../../../gamekit/dialogs/showPlayerDialog';
import { gain, inkSoft } from '../../../uikit/kit/colours';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { LineupPanel } from '../../lineup/LineupPanel';
import { DragonLairData } from '../DragonLairData';
import { DragonLairTeamPanelScene } from './DragonLairTeamPanel.scene';
import { seatText, TAKES } from './seatText';

interface Chosen {
  /** As the server knows it. */
  seat: string;
  holder: string;
}

/** Before a fight for a seat: who holds it. */
export class DragonLairTeamPanel extends BasePanel<typeof DragonLairTeamPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonLairTeamPanelScene;
  private readonly chosen = this.subject<Chosen>();
  private target!: ReceivedFields['GC_LONGXUE_TARGET'];

  show(zone: number, cityId: number, index: number, holder: string) {
    this.chosen.wanted = { seat: seatText(zone, cityId, index), holder };
    this.present();
  }

  protected override query() {
    return Msg.CG_LONGXUE_TARGET(TAKES, this.chosen.wanted.seat);
  }
  /** It does not say which seat it is about, but who holds that. */
  GC_LONGXUE_TARGET(target: ReceivedFields['GC_LONGXUE_TARGET']) {
    if (target.defence.uuid !== this.chosen.wanted?.holder) return;
    this.target = target;
    this.answered();
  }
  GC_LONGXUE_INFO() {
    if (this.inStage()) this.showCount();
  }

  protected override onFirst() {
    this.ui.imgTILi.skin = itemPicture(ItemConst.ITEM_TILI);
    this.press('btnFight', () => {
      if (DragonLairData.tiliCnt) LineupPanel.instance.show(TAKES, this.chosen.shown.seat);
      else Msg.CG_LONGXUE_BUYCNT_QUERY();
    });
  }

  override onShow() {
    const { role, defence } = this.target;
    showPlayerDialog(this.ui, role, defence, (place) =>
      defence.defenceList.find(({ id, index }) => id && index === place + 1),
    );
    this.showCount();
  }

  private showCount() {
    const { tiliCnt, tiliCntMax } = DragonLairData;
    const { txtCnt } = this.ui;
    txtCnt.rawText = `${tiliCnt}/${tiliCntMax}`;
    txtCnt.color = tiliCnt ? gain : inkSoft;
  }
}
