import { opened, shots, until } from '../../uikit/shots';
import { Folder } from './folders';
import { MailPanel } from './MailPanel';
import { MailReadPanel } from './MailReadPanel';
import { MailWritePanel } from './MailWritePanel';

/** The mail that lies at some place of a folder. */
const reading = (folder: number, place: number) => async () => {
  const { instance } = MailPanel;
  await opened(instance, (panel) => panel.show(folder));
  await until(() => instance.ui.listPanel.rows.length > place);
  await opened(MailReadPanel.instance, () => instance.ui.listPanel.rows[place].emit('tap', {} as never));
};

shots({
  mail: () => opened(MailPanel.instance, (panel) => panel.show()),
  mailOfPlayers: () => opened(MailPanel.instance, (panel) => panel.show(Folder.USER)),
  mailGift: reading(Folder.SYSTEM, 1),
  mailReply: reading(Folder.SYSTEM, 3),
  mailOfFriend: reading(Folder.USER, 0),
  mailWriting: () =>
    opened(MailWritePanel.instance, (panel) => {
      panel.show('20010');
    }),
});
