import { Lang } from '../../base/Lang';
import { MsgHandler } from '../../net/MsgHandler';
import { ChatMsgInfo, type ChatPaomaInfo } from '../../net/records';
import { Channel } from './channels';

const MOST_ARGUMENTS = 10;
/** Where players talk. All else is said by the server, in texts with arguments. */
const TALK: readonly number[] = [Channel.WORLD, Channel.GUILD, Channel.RECRUITING];

/** What a message says. Those that the game makes are a pattern and what fills it, in the reader's own language. */
export function getRealContent(message: ChatMsgInfo | ChatPaomaInfo): string {
  const { msg, isJson } = message;
  const content = isJson > 0 && objectIn(msg);
  if (!content) {
    const isTalk = message instanceof ChatMsgInfo && TALK.includes(message.msg_type);
    return isTalk ? msg : MsgHandler.stringFormat(msg);
  }
  const args: string[] = [];
  for (let i = 1; i <= MOST_ARGUMENTS && content[i]; i++) args.push(repeatSeparator(content[i]));
  const desc = String(content.desc ?? '');
  return args.length ? Lang.fill(desc, args) : Lang.getLang(desc);
}

function objectIn(json: string): Record<string, unknown> | undefined {
  try {
    const value = JSON.parse(json);
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}

/** An argument may be a text with arguments itself. */
export function repeatSeparator(value: unknown): string {
  const { SEPARATOR, SEPARATOR_JSON, stringFormat } = MsgHandler;
  return stringFormat(String(value ?? '').replace(SEPARATOR_JSON, SEPARATOR));
}
