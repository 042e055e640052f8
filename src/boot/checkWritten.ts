import { Global } from '../base/Global';
import type { Written } from '../engine/text/written';
import { Toast } from '../uikit/Toast';
import { PlatformManager } from './PlatformManager';
import { adapter, type CheckedText, hooks } from './platform/hooks';
import { CHECK_FAILED, checkBy, judge, SENSITIVE, sayUnchecked } from './platform/wordChecks';

interface Place {
  /** How the channels' programs call it. */
  source: string;
  /** How checks call it that want a number; some channels have another one for names and letters. */
  kind: number;
  dombiKind: number;
  /** Its number for pages that check texts themselves. */
  scene: number;
  /** Words that the check does not like may be masked; elsewhere the whole text is refused. */
  masks: boolean;
}

/** Where players write what others read. */
const places = {
  chat: { source: 'chat', kind: 2, dombiKind: 2, scene: 1, masks: true },
  mail: { source: 'mail', kind: 2, dombiKind: 1, scene: 1, masks: false },
  name: { source: 'createrole', kind: 1, dombiKind: 1, scene: 2, masks: false },
  guild: { source: 'union', kind: 2, dombiKind: 1, scene: 3, masks: false },
  feedback: { source: 'feedback', kind: 2, dombiKind: 2, scene: 1, masks: true },
} satisfies Record<string, Place>;

/** What somebody wants to post, until there is an answer. */
const waiting = new WeakMap<object, object>();

/**
 * Lets the channel read what the player has written, and sends what it hands back:
 *
 *     checkWritten(this, 'mail', text, (checked) => Msg.CG_MAIL_SEND(identity, checked));
 *
 * After a refusal, which the player reads, nothing is sent: keep the text until then. Of several texts of one owner
 * only the last counts, so that two presses send once.
 */
export function checkWritten(
  owner: object,
  place: keyof typeof places,
  text: Written,
  send: (checked: Written) => void,
) {
  const { masks } = places[place];
  const asked = {};
  waiting.set(owner, asked);
  checkIn(places[place], text, (checked, isLiked) => {
    if (waiting.get(owner) !== asked) return;
    waiting.delete(owner);
    if ((isLiked || masks) && checked.trim()) send(checked);
    else Toast.show(SENSITIVE);
  });
}

/** The owner does not want to post it any more. */
export const dropWritten = (owner: object) => waiting.delete(owner);

function checkIn(
  { source, kind, dombiKind, scene }: Place,
  text: string,
  done: (text: string, isLiked: boolean) => void,
) {
  const take = (result: CheckedText) => done(result.text, !(Number(result.count) > 0));
  const { textFilter } = PlatformManager;
  const filter = textFilter && (() => judge(verdictOf(textFilter, text, scene), take));
  const number = PlatformManager.isDombi() ? dombiKind : kind;
  if (PlatformManager.checkMinGamePlatform()) PlatformManager.checkWords(text, take, number);
  else if (PlatformManager.isNeedCheckChat()) {
    if (adapter()?.dombiCheckChatContent) PlatformManager.dombiCheckChatContent(text, take, number);
    else sayUnchecked();
  } else if (PlatformManager.isRuntel())
    PlatformManager.chatFilterRuntel(text, (answer) => readRuntel(answer, text, done));
  else if (isZu()) {
    if (filter) filter();
    else checkBy('zu', text, take, source);
  } else if (PlatformManager.isCheckFennickContent()) {
    if (adapter()?.checkFennickUic) hooks.checkFennickUic(text, source, take);
    else sayUnchecked();
  } else if (filter) filter();
  else done(text, true);
}

const verdictOf = (filter: NonNullable<typeof PlatformManager.textFilter>, text: string, scene: number) =>
  new Promise<CheckedText>((tell) => {
    const hear = (kept: string, flag: number) => tell({ text: String(kept), count: flag === 1 ? 0 : 1 });
    filter(text, hear, Global.GLOBAL_SERVER_ID, scene);
  });

const isZu = () =>
  PlatformManager.isZuplat || PlatformManager.isZUKS() || PlatformManager.isZUXYX() || PlatformManager.isZUUC();

function readRuntel(answer: string, text: string, done: (text: string, isLiked: boolean) => void) {
  if (answer === '1') done(text, true);
  else Toast.show(answer === '-1' ? SENSITIVE : CHECK_FAILED);
}
