import { Panel, panel, receive, Toast } from '../../../uikit/panel';
import { guildGrounds } from '../grounds';
import { FamilyMjMain } from '../relic/main/FamilyMjMain';
import { FamilyMjRoadChosesDialog } from './roads/FamilyMjRoadChosesDialog';
import { FamilyMjRoardListDialog } from './roads/FamilyMjRoardListDialog';
import { FamilyMjTeamPanel } from './roads/FamilyMjTeamPanel';
import { FamilyMjWarSituationPanel } from './situation/FamilyMjWarSituationPanel';
import { MjFightDetail } from './situation/MjFightDetail';
import { FamilyMjTreasureFight } from './war/FamilyMjTreasureFight';

panel(FamilyMjTreasureFight, { [Panel.TERRITORY_WAR]: (war) => war.show() });
receive(FamilyMjRoadChosesDialog);
receive(FamilyMjRoardListDialog);
receive(FamilyMjTeamPanel);
receive(FamilyMjWarSituationPanel);
receive(MjFightDetail);
guildGrounds.add(() => [FamilyMjTreasureFight.instance]);

const Call = { WELCOME: 1, REFUSED: 2, TOO_LATE: 3 } as const;

receive({
  /** Somebody was called from the chat. */
  GC_UNION_TERR_WAR_GET_INVITE({ result, message }) {
    if (result === Call.WELCOME) FamilyMjTreasureFight.instance.show(true);
    if (result === Call.TOO_LATE) FamilyMjMain.instance.open();
    if (result === Call.REFUSED || result === Call.TOO_LATE) Toast.show(message);
  },
});
