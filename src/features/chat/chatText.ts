import { Lang } from '../../base/Lang';
import { MsgHandler } from '../../net/MsgHandler';
import type { ChatMsgInfo, ChatPaomaInfo } from '../../net/records';

const MOST_ARGUMENTS = 10;

/** What a message says. Those that the game makes are a pattern and what fills it, in the reader's own language. */
export function getRealContent({ msg, isJson }: ChatMsgInfo | ChatPaomaInfo): string {
  const content: Record<string, unknown> | null | false = isJson > 0 && JSON.parse(msg);
  if (!content) return msg;
  const args: string[] = [];
  for (let i = 1; i <= MOST_ARGUMENTS && content[i]; i++) args.push(repeatSeparator(content[i]));
  const desc = String(content.desc ?? '');
  return args.length ? Lang.getLangArg(desc, args) : Lang.getLang(desc);
}

/** An argument may be a text with arguments itself. */
export function repeatSeparator(value: unknown): string {
  const { SEPARATOR, SEPARATOR_JSON, stringFormat } = MsgHandler;
  return stringFormat(String(value ?? '').replace(SEPARATOR_JSON, SEPARATOR));
}
