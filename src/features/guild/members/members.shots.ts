/*
 * Registers the shots of the guild's member pages. Every one of them goes through the hall and the
 * detail panel first, so the pages are seen over what a player would have behind them. Most then
 * open one dialog on top.
 */
import type { BasePanel } from '../../../uikit/BasePanel';
import { opened, shots } from '../../../uikit/shots';
import { inHall } from '../hall/hall.shots';
import { FamilyChangeDialog } from './FamilyChangeDialog';
import { FamilyDetailPanel } from './FamilyDetailPanel';
import { FamilyManageDialog } from './FamilyManageDialog';
import { FamilyRecordDialog } from './FamilyRecordDialog';
import { FamilyShenqingDialog } from './FamilyShenqingDialog';
import { FamilyZhaomuDialog } from './FamilyZhaomuDialog';
import { MailWritePanel1 } from './MailWritePanel1';

async function details() {
  await inHall();
  await opened(FamilyDetailPanel.instance, (one) => one.show(), 300);
}
/**
 * Gives back a function, so the dialog's instance is read only when its shot is taken and the
 * details already stand below it.
 */
const overDetails = (dialog: { readonly instance: BasePanel }) => async () => {
  await details();
  await opened(dialog.instance, (one) => one.open(), 300);
};

shots({
  guildDetails: details,
  async guildOrders() {
    await details();
    FamilyDetailPanel.instance.toggleMenu(true);
  },
  guildMembers: overDetails(FamilyManageDialog),
  guildApplications: overDetails(FamilyShenqingDialog),
  guildRecruiting: overDetails(FamilyZhaomuDialog),
  guildSettings: overDetails(FamilyChangeDialog),
  guildLog: overDetails(FamilyRecordDialog),
  // Not made by overDetails, which calls open() without arguments: this page is shown with its
  // addressee.
  async guildMail() {
    await details();
    await opened(MailWritePanel1.instance, (mail) => mail.show('@all'), 300);
  },
});
