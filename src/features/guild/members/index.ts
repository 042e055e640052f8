import { Panel, panel, receive } from '../../../uikit/panel';
import { guildGrounds } from '../grounds';
import { enterHouse } from '../hall/houses';
import { FamilyDetailPanel } from './FamilyDetailPanel';
import { FamilyManageDialog } from './FamilyManageDialog';
import { FamilyRecordDialog } from './FamilyRecordDialog';
import { FamilyShenqingDialog } from './FamilyShenqingDialog';
import { MailWritePanel1 } from './MailWritePanel1';

panel(FamilyDetailPanel, { [Panel.GUILD_DETAILS]: (guild) => guild.show() });
enterHouse.fill({ btnHall: () => FamilyDetailPanel.instance.show() });

receive(FamilyManageDialog);
receive(FamilyShenqingDialog);
receive(FamilyRecordDialog);
receive(MailWritePanel1);
guildGrounds.add(() => [FamilyDetailPanel.instance]);
