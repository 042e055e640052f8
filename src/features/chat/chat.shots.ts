import { Channel } from '../../data/Channel';
import { RoleData } from '../../uikit/panel';
import { opened, passed, shots } from '../../uikit/shots';
import { ChatPanel } from './ChatPanel';

const channel = (which: number) => () => opened(ChatPanel.instance, (chat) => chat.show(which));

shots({
  chat: async () => {
    await channel(Channel.WORLD)();
    ChatPanel.instance.ui.txtInput.text = '<b>大家好</b>||，一起去打副本吧！';
    ChatPanel.instance.onSend();
    await passed(3000);
  },
  chatSystem: channel(Channel.SYSTEM),
  chatRecruiting: channel(Channel.RECRUITING),
  chatGuild: () => {
    RoleData.unionName = '青龙会';
    return channel(Channel.GUILD)();
  },
});
