import { Global } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { PlatformManager as P } from '../PlatformManager';
import { app } from '../platform/ChannelTests';

/** What a publisher has on record with the authorities. */
export interface Approval {
  owner: string;
  operator: string;
  publisher: string;
  number: string;
  isbn: string;
  software: string;
  site: string;
}

/** By publisher, or by its build. Whoever publishes the game writes its record here; until then its numbers are zeros. */
export const approvals: Record<string, Approval> = {};

const UNKNOWN: Approval = {
  owner: '（待填写）',
  operator: '（待填写）',
  publisher: '（待填写）',
  number: '国新出审〔0000〕0000号',
  isbn: 'ISBN 000-0-000-00000-0',
  software: '软著登字第0000000号',
  site: 'ICP备00000000号',
};

/** The lines on the login screen that show the record, and the channel's own logo. */
interface Publication {
  lines: Partial<Record<'txt1' | 'txt2' | 'txt3' | 'txt4', string>>;
  logo?: { skin: string; place?: { centerX: number; y: number } };
}

type Row = readonly [
  isHost: () => boolean,
  isChannel: () => boolean,
  publisher: string,
  first: 1 | 2 | 3,
  last: 3 | 4,
  logo?: Publication['logo'],
];

const logo = (file: string) => ({ skin: `assets/image/${file}.png` });
const { isTornveil, isWxgame, isDYGame, isQQgame, isNative } = P;
const isElsewhere = () => ![isTornveil, isWxgame, isDYGame, isQQgame, isNative].some((isHost) => isHost());
const isDombiWeb = app('DOMBI_APPID_1', 'DOMBI_APPID_2', 'DOMBI_APPID_3');

/** The first that fits. */
const rows: readonly Row[] = [
  [isTornveil, () => P.isDombi() && isDombiWeb(), 'dombi', 2, 4],
  [isTornveil, P.isSelvane, 'selvane', 2, 3, logo('logo_Selvane')],
  [isTornveil, P.isKP, 'kp', 3, 4],
  [isTornveil, P.isDYAPK, 'dy', 1, 4],
  [isTornveil, () => P.isMIP() && app('MIP_APPID_1')(), 'mip', 2, 4],
  [isTornveil, P.isPELV1, 'pelv1', 2, 4],
  [isTornveil, () => P.isPELV8() || P.isPELV5(), 'pelv8', 2, 4],
  [isTornveil, P.isPELV11, 'pelv11', 2, 4],
  [isTornveil, P.isVo, 'vo', 2, 4],
  [isWxgame, P.iswxSelvane, 'selvane', 2, 3],
  [isWxgame, P.isDombi, 'dombi', 2, 4, logo('logo_dombiwx')],
  [isWxgame, P.isVo, 'vo', 2, 4],
  [isWxgame, () => P.isPELV2() || P.isPELV2DM(), 'pelv2', 2, 4, logo('logo_pelv2')],
  [isWxgame, P.isPELV3, 'pelv3', 2, 4],
  [isWxgame, P.isPELV8, 'pelv8', 2, 3],
  [isWxgame, P.isPELV10, 'pelv10', 2, 4, logo('logo_pelv10')],
  [isWxgame, P.isPELV6, 'pelv6', 2, 4],
  [isWxgame, P.isPELV7, 'pelv7', 2, 3],
  [isWxgame, P.isPELV4, 'pelv4', 2, 4],
  [isDYGame, P.isDYDOMBI, 'dombi', 2, 4],
  [isDYGame, P.isDYPELV8, 'pelv8', 2, 3, { ...logo('logo_dy_pelv8'), place: { centerX: -241, y: 30 } }],
  [isQQgame, P.isPELV11, 'pelv11', 2, 3],
  [isNative, P.isPELV5, 'pelv5', 2, 4],
  [isNative, P.isVo, 'vo', 2, 4],
  [isElsewhere, app('DOMBI_MT_APPID'), 'dombi', 2, 4],
];

const AGE = '本游戏适合年满12周岁以上的用户使用，须实名注册后登录';

export function publication(): Publication {
  const row = rows.find(([isHost, isChannel]) => isHost() && isChannel());
  if (!row) return { lines: {} };
  const [, , publisher, first, last, logo] = row;
  const texts = textsOf(
    approvals[Global.GLOBAL_APPID] ?? approvals[publisher] ?? UNKNOWN,
    last - Math.max(first, 2) + 1,
  );
  if (first === 1) texts.unshift(AGE);
  return { lines: Object.fromEntries(texts.map((text, i) => [`txt${first + i}`, text])), logo };
}

function textsOf({ owner, operator, publisher, number, isbn, software, site }: Approval, count: number) {
  if (count > 2) {
    return [
      Lang.getLangArg('著作权人：{1}　运营单位：{2}', [owner, operator]),
      Lang.getLangArg('出版单位：{1}　批准文号：{2}', [publisher, number]),
      Lang.getLangArg('出版物号：{1}　{2}　{3}', [isbn, software, site]),
    ];
  }
  return [
    Lang.getLangArg('著作权人：{1}　运营单位：{2}　出版单位：{3}', [owner, operator, publisher]),
    Lang.getLangArg('批准文号：{1}　{2}　{3}', [number, isbn, software]),
  ];
}
