import { Global } from '../../base/Global';
import { reportFailure } from '../../engine/errors';
import { http } from '../../engine/http';
import { escapeText } from '../../engine/text/markup';
import { after } from '../../engine/timers';
import { Toast } from '../../uikit/Toast';
import { jsonOf, withQuery } from '../web';
import { ChannelTests } from './ChannelTests';
import { Channel } from './codes';
import type { CheckedText } from './hooks';
import { settings } from './settings';

/** Calls back only with what may be posted. */
export type WordCheck = (text: string, done: (result: CheckedText) => void, scene: string | number) => void;
type Sdk = 'tf' | 'nk' | 'zu' | 'rb' | 'selvane' | 'dombi' | 'meituan' | 'vo';

/** Checks by the channels' own programs; their adapters put them here. */
export const wordChecks: { [S in Sdk]?: WordCheck } = {};

export const SENSITIVE = '包含敏感词';
export const CHECK_FAILED = '接口错误';
const sdks: Readonly<Record<string, Sdk>> = {
  [Channel.TFWX]: 'tf',
  [Channel.NK]: 'nk',
  [Channel.ZU]: 'zu',
  [Channel.ZU_QE]: 'zu',
  [Channel.ZU_OB]: 'zu',
  [Channel.ZU_OB2]: 'zu',
  [Channel.ZU_QQ]: 'zu',
  [Channel.ZU_KSDY]: 'zu',
  [Channel.ZU_XYX]: 'zu',
  [Channel.ZU_WEMP]: 'zu',
  [Channel.ZU_WEMP2]: 'zu',
  [Channel.ZU_YY]: 'zu',
  [Channel.ZU_FX]: 'zu',
  [Channel.RBWX]: 'rb',
  [Channel._Selvane]: 'selvane',
  [Channel.DOMBI]: 'dombi',
  [Channel.PELV3]: 'dombi',
  [Channel.PELV4]: 'dombi',
  [Channel.PELV6]: 'dombi',
  [Channel.PELV7]: 'dombi',
  [Channel.PELV8]: 'dombi',
  [Channel.PELV10]: 'dombi',
  [Channel.PELV11]: 'dombi',
  [Channel.PELV13]: 'dombi',
  [Channel.VO]: 'vo',
};

function sdkNow(): Sdk | undefined {
  const sdk = sdks[Global.GAME_PLATFORM];
  if (sdk !== 'dombi') return sdk;
  return ChannelTests.isDOMBIMeituan() ? 'meituan' : ChannelTests.isDOMBIAlipay() ? 'zu' : sdk;
}

/** The channel reads what the player wants to post. Where a check is wanted but missing, nothing is posted. */
export function checkWords(text: string, done: (result: CheckedText) => void, scene: string | number = '') {
  const sdk = sdkNow();
  if (Global.GAME_PLATFORM === Channel.KP) chatFilterKP(text, done);
  else if (!sdk) done({ text });
  else checkBy(sdk, text, done, scene);
}

/** By the program of one channel. */
export function checkBy(sdk: Sdk, text: string, done: (result: CheckedText) => void, scene: string | number) {
  if (wordChecks[sdk]) wordChecks[sdk](text, done, scene);
  else sayUnchecked();
}

export const sayUnchecked = () => Toast.show('暂时无法检查文字，内容没有发出');

/** What may be posted, or why nothing may, in the words of whoever has read it. Anything else is no answer. */
export type Verdict = CheckedText | string | undefined;
const PATIENCE = 10_000;

/** Waits for the verdict of a host's own check. What nobody reads in time is not posted, and the player knows. */
export async function judge(verdict: Promise<Verdict>, done: (result: CheckedText) => void) {
  const late = new Promise<undefined>((resolve) => after({}, 'late', PATIENCE, () => resolve(undefined)));
  const answer = await Promise.race([verdict.catch(reportFailure), late]);
  if (!answer) sayUnchecked();
  else if (typeof answer === 'string') Toast.show(escapeText(answer));
  else done(answer);
}

/** The answer of a service. Where there is no service or no answer, the player is told. */
async function ask(service: string, path: string, query: Record<string, string | number>, post = false) {
  const address = withQuery(service + path, query);
  const result = service ? await (post ? http.post(address, '') : http.get(address)) : undefined;
  if (result?.ok) return result.text;
  sayUnchecked();
  return undefined;
}

interface KpAnswer {
  code: number;
  data?: { code: number };
}

export async function chatFilterKP(text: string, done: (result: CheckedText) => void) {
  const query = { sub_gid: Global.SDK_CONF.sub_gid ?? '', uid: Global.KP_UID, msg: text };
  const answer = await ask(settings.words.kp, '/wxmini/program/msgSecCheck', query, true);
  if (answer === undefined) return;
  const { code, data } = (jsonOf(answer) ?? {}) as Partial<KpAnswer>;
  if (code === 200 && data?.code === 200) done({ text });
  else Toast.show(code === 200 && data?.code === 500 ? SENSITIVE : CHECK_FAILED);
}

/** Hands on the service's answer as it is; whoever asks knows what it means. */
export async function chatFilterRuntel(text: string, done: (answer: string) => void) {
  const query = { uid: Global.GLOBAL_OPENID, msg: text };
  const answer = await ask(settings.words.runtel, '/runtel/messageDetect.php', query);
  if (answer !== undefined) done(answer);
}

export async function chatFilterDurnak(text: string, done: (text: string) => void) {
  const { durnak, durnakApp: app } = settings.words;
  const answer = await ask(durnak, '/test/matchService.do', { app, byPinyin: 'false', toCheck: text });
  if (answer === '{}') done(text);
  else if (answer !== undefined) Toast.show(SENSITIVE);
}

/** Hands on what may be posted. */
export async function cleanComment(text: string, done: (text: string) => void) {
  const { comments, commentsGame: gameid } = settings.words;
  const account = Global.GLOBAL_ACCOUNT;
  const player = { accounttype: 1, account, gameid, platid: 2, world: 1 };
  const answer = await ask(comments, '', { ...player, cmd: 2, callbackdata: 'test', textcategory: 4, text });
  if (answer === undefined) return;
  const { data } = (jsonOf(answer) ?? {}) as { data?: { msg?: unknown } };
  if (typeof data?.msg === 'string' && data.msg.trim()) done(data.msg);
  else Toast.show(SENSITIVE);
}
