import { clock } from '../../engine/clock';
import { RecordsPanel } from '../../gamekit/contests/RecordsPanel';
import { askFight } from '../../gamekit/fights/askFight';
import { type HerowarRecordInfo, Msg, only, type ReceivedFields } from '../../uikit/panel';
import { FogRecordPanelScene } from './FogRecordPanel.scene';

const ALL = 1;

/** The fights of this period, the newest first. Each can be seen again. */
export class FogRecordPanel extends RecordsPanel<HerowarRecordInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = FogRecordPanelScene;

  protected override query() {
    return Msg.CG_HEROWAR_RECORD_QUERY(ALL);
  }

  GC_HEROWAR_RECORD_QUERY({ records }: ReceivedFields['GC_HEROWAR_RECORD_QUERY']) {
    this.records = records.toSorted((a, b) => b.ts - a.ts);
    this.answered();
  }

  protected lineOf({ target, isWin, ts }: HerowarRecordInfo) {
    const { role, svrName } = target;
    const ago = Math.max(0, Math.floor(clock.now / 1000) - ts);
    return { name: role.name, members: [role], isWon: isWin === 1, change: svrName, ago };
  }
  protected watch({ vestID }: HerowarRecordInfo) {
    return askFight(() => Msg.CG_HEROWAR_COMBAT_REPEAT(vestID));
  }
}
