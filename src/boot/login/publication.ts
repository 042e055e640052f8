import { Lang } from '../../base/Lang';
import { PlatformManager as P } from '../PlatformManager';
import { settings } from '../platform/settings';

/** The lines on the login screen that show what the publisher has on record, and the channel's own logo. */
interface Publication {
  lines: Partial<Record<'txt1' | 'txt2' | 'txt3' | 'txt4', string>>;
  logo?: { skin: string; place?: { centerX: number; y: number } };
}

type Row = readonly [
  isHost: () => boolean,
  isChannel: () => boolean,
  first: 1 | 2 | 3,
  last: 3 | 4,
  logo?: Publication['logo'],
];

const logo = (file: string) => ({ skin: `assets/image/${file}.png` });
const { isTornveil, isWxgame, isDYGame, isQQgame } = P;

/** The first that fits. All others have the lines from the second to the fourth. */
const rows: readonly Row[] = [
  [isTornveil, P.isSelvane, 2, 3, logo('logo_Selvane')],
  [isTornveil, P.isKP, 3, 4],
  [isTornveil, P.isDYAPK, 1, 4],
  [isWxgame, P.iswxSelvane, 2, 3],
  [isWxgame, P.isDombi, 2, 4, logo('logo_dombiwx')],
  [isWxgame, () => P.isPELV2() || P.isPELV2DM(), 2, 4, logo('logo_pelv2')],
  [isWxgame, P.isPELV8, 2, 3],
  [isWxgame, P.isPELV10, 2, 4, logo('logo_pelv10')],
  [isWxgame, P.isPELV7, 2, 3],
  [isDYGame, P.isDYPELV8, 2, 3, { ...logo('logo_dy_pelv8'), place: { centerX: -241, y: 30 } }],
  [isQQgame, P.isPELV11, 2, 3],
];
const usual: Row = [() => true, () => true, 2, 4];

const AGE = '本游戏适合年满12周岁以上的用户使用，须实名注册后登录';

export function publication(): Publication {
  const [, , first, last, logo] = rows.find(([isHost, isChannel]) => isHost() && isChannel()) ?? usual;
  const texts = record(last - Math.max(first, 2) + 1);
  if (first === 1) texts.unshift(AGE);
  return { lines: Object.fromEntries(texts.map((text, i) => [`txt${first + i}`, text])), logo };
}

/** On three lines or two. What nobody has filled in is not there. */
function record(count: number) {
  const { owner, operator, publisher, number, isbn, software, site } = settings.approval;
  const named = (text: string, value: string) => value && Lang.getLangArg(text, [value]);
  const who = [named('著作权人：{1}', owner), named('运营单位：{1}', operator)];
  const where = named('出版单位：{1}', publisher);
  const approved = named('批准文号：{1}', number);
  const published = named('出版物号：{1}', isbn);
  const lines =
    count > 2
      ? [who, [where, approved], [published, software, site]]
      : [
          [...who, where],
          [approved, isbn, software],
        ];
  return lines.map((parts) => parts.filter(Boolean).join('　'));
}
