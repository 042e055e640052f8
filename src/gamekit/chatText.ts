import { Lang } from '../base/Lang';
import { jsonOf } from '../boot/web';
import { Channel } from '../data/Channel';
import { escapeText, lettersOf } from '../engine/text/markup';
import type { RichText } from '../engine/text/RichText';
import { inOneLine } from '../engine/text/written';
import { MsgHandler } from '../net/MsgHandler';
import { ChatMsgInfo, type ChatPaomaInfo } from '../net/records';
import { ink } from '../uikit/kit/colours';
import { replaceColor } from '../uikit/markup';

const MOST_ARGUMENTS = 10;
/** Where players talk. All else is said by the server, in texts with arguments. */
const TALK: readonly number[] = [Channel.WORLD, Channel.GUILD, Channel.RECRUITING];

type Message = ChatMsgInfo | ChatPaomaInfo;

/** What a player has typed, which takes no more lines than it needs. All else is a text of the game, with markup. */
const typedIn = (message: Message) =>
  message instanceof ChatMsgInfo && TALK.includes(message.msg_type) && !contentOf(message)
    ? inOneLine(message.msg)
    : undefined;

/** What a message says. Those that the game makes are a pattern and what fills it. */
export function getRealContent(message: Message): string {
  const content = contentOf(message);
  if (!content) return typedIn(message) ?? MsgHandler.stringFormat(message.msg);
  const args: string[] = [];
  // Names of players stand among them.
  for (let i = 1; i <= MOST_ARGUMENTS && content[i]; i++) args.push(escapeText(inOneLine(repeatSeparator(content[i]))));
  const desc = String(content.desc ?? '');
  return args.length ? Lang.fill(desc, args) : Lang.getLang(desc);
}

/** What a message says, for texts without markup. */
export const plainContent = (message: Message) => typedIn(message) ?? lettersOf(getRealContent(message));

export function showContent(text: RichText, message: Message) {
  const typed = typedIn(message);
  if (typed === undefined) text.text = getRealContent(message);
  else text.rawText = typed;
}

export type Content = Record<string, unknown>;
export const textIn = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** What comes with a message that the game has made for a player. */
export function contentOf({ isJson, msg }: Message): Content | undefined {
  if (isJson <= 0) return undefined;
  const value = jsonOf(msg);
  return value instanceof Object ? (value as Content) : undefined;
}

/** An argument may be a text with arguments itself. */
export function repeatSeparator(value: unknown): string {
  const { SEPARATOR, SEPARATOR_JSON, stringFormat } = MsgHandler;
  return stringFormat(String(value ?? '').replace(SEPARATOR_JSON, SEPARATOR));
}

/** On paper, where bright colours can't be read. A star stands for the colour of the text around it. */
export function showNotice(text: RichText, message: Message) {
  const inInk = replaceColor(getRealContent(message));
  text.text = inInk.replace(/<[^>]*>/g, (tag) => tag.replaceAll('*', ink));
}
