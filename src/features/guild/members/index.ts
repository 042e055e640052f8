import { opens, Panel, panels, receive, receiver } from '../../../uikit/panel';
import { SceneSwitcher } from '../../city/SceneSwitcher';
import { enterHouse } from '../hall/houses';
import { FamilyDetailPanel } from './FamilyDetailPanel';
import { FamilyManageDialog } from './FamilyManageDialog';
import { FamilyRecordDialog } from './FamilyRecordDialog';
import { FamilyShenqingDialog } from './FamilyShenqingDialog';
import { MailWritePanel1 } from './MailWritePanel1';

panels({ [Panel.GUILD_DETAILS]: () => FamilyDetailPanel.instance });
opens({ [Panel.GUILD_DETAILS]: () => FamilyDetailPanel.instance.show() });
enterHouse.fill({ btnHall: () => FamilyDetailPanel.instance.show() });

receive(FamilyRecordDialog);
receive(MailWritePanel1);
receive({
  ...receiver(
    () => FamilyDetailPanel.instance,
    'GC_UNION_QUERY',
    'GC_UNION_CHANGE_MSG',
    'GC_UNION_APPLY_JOIN',
    'GC_UNION_SIGN_IN',
  ),
  GC_UNION_APPLY_MSG(applications) {
    FamilyShenqingDialog.instance.GC_UNION_APPLY_MSG(applications);
    FamilyDetailPanel.instance.GC_UNION_APPLY_MSG();
  },
  GC_UNION_AGREE_JOIN_UPDATE_MEMBER() {
    FamilyDetailPanel.instance.GC_UNION_AGREE_JOIN_UPDATE_MEMBER();
    FamilyManageDialog.instance.GC_UNION_AGREE_JOIN_UPDATE_MEMBER();
  },
  GC_UNION_LEAVE() {
    if (FamilyDetailPanel.instance.inStage()) SceneSwitcher.enterCity();
  },
});
