import { Msg } from '../../../net/Msg';
import { opened, passed, shots, until } from '../../../uikit/shots';
import { GuildData } from '../GuildData';
import { FamilyJoinPanel } from './FamilyJoinPanel';
import { FamilyLogo } from './FamilyLogo';
import { FamilyPanel } from './FamilyPanel';

const join = async (tab: number) => {
  FamilyPanel.instance.show();
  await until(() => FamilyJoinPanel.instance.inStage());
  FamilyJoinPanel.instance.ui.tabs.choose(tab);
  await passed(800);
};

/** The player leads a guild, and stands in its hall. */
export async function inHall() {
  if (!GuildData.unionData) Msg.CG_UNION_CREATE('龙吟阁', 2, '每晚八点一起打副本，不见不散！');
  await opened(FamilyPanel.instance, (hall) => hall.show(), 300);
}

/** It is wider than the screen. */
const seenFrom = (scrollX: number) => async () => {
  await inHall();
  FamilyPanel.instance.ui.scroll.scrollX = scrollX;
};

shots({
  guild: inHall,
  guildLeft: seenFrom(0),
  guildRight: seenFrom(9999),
  guildsToJoin: () => join(0),
  guildFounding: () => join(1),
  guildSearch: () => join(2),
  async guildFlags() {
    await join(1);
    await opened(FamilyLogo.instance, (flags) => flags.show(2, () => {}));
  },
});
