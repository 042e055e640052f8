import type { Wording } from '../engine/text/written';
import { textDefaults } from '../engine/textDefaults';
import { fillPlaces } from './fillPlaces';
import { Global } from './Global';

type Words = Readonly<Record<string, string>>;

/** A language's texts, by the Chinese ones in the code and the scenes, and those that the server names. */
export interface LangPack {
  lang: Words;
  svr: Words;
  /** Those that are looked up in either way. */
  both?: Words;
  /** There are no other parts. */
  isWhole?: true;
}

/** What the login says, what the first quarter of an hour says, the rest, and what only the small games say. */
export type LangPart = 'first' | 'more' | 'rest' | 'games';

const PRICE_CHARS: Words = {
  CN: '￥',
  TW: 'NT$ ',
  HK: 'HK$ ',
  EN: '$',
  KR: '₩',
  RU: '$',
  TL: '฿',
  JP: 'DP',
};

/** Browsers and phones call these languages otherwise. */
const standard: Words = { zh: 'cn', 'zh-tw': 'tw', 'zh-hk': 'hk', ko: 'kr' };

/** Without the names that every object has: a player may be called "constructor". */
const plain = (...words: (Words | undefined)[]): Words => Object.assign(Object.create(null), ...words);

/** Packs hold texts without their line breaks. */
const inPack = (text: string) => Lang.langPacks[text.replace(/[\r\n]/g, '')];

/** Turns the Chinese texts of the code, the scenes and the server into the current language. */
export class Lang {
  static readonly CN = 'cn';
  static readonly EN = 'en';
  static readonly TW = 'tw';
  static readonly HK = 'hk';
  static readonly VI = 'vi';
  static readonly KR = 'kr';
  static readonly RU = 'ru';

  /** Those that the page's build has. Elsewhere any may be there. */
  static brought?: readonly string[];

  /** The one to read for whoever asks for it: "en" for "en-US", and for those whose own nobody has brought. */
  static nearest(language: string) {
    const { brought } = Lang;
    if (!brought || brought.includes(language)) return language;
    const code = language.toLowerCase().replace('_', '-');
    const short = code.split('-')[0];
    return [standard[code], standard[short], short, Lang.EN].find((one) => brought.includes(one)) ?? Lang.CN;
  }

  /** The text controls look up what is set on them in the same table. */
  static get langPacks() {
    return textDefaults.words;
  }
  static langSvrDict: Words = plain({});

  /** Where the current language's pack lies. Chinese needs none. */
  static get packPath() {
    return `res/image/${Global.GLOBAL_LANG}/${Global.GLOBAL_LANG}.json`;
  }
  static pathOf(part: LangPart) {
    return Lang.packPath.replace('.json', `.${part}.json`);
  }

  /** Takes the loaded pack, if there is one. */
  static init(pack: LangPack | undefined) {
    if (!pack) return;
    textDefaults.words = plain(pack.both, pack.lang);
    Lang.langSvrDict = plain(pack.both, pack.svr);
  }

  /** Takes another part of it besides. */
  static add(pack: LangPack | undefined) {
    if (!pack) return;
    textDefaults.words = plain(textDefaults.words, pack.both, pack.lang);
    Lang.langSvrDict = plain(Lang.langSvrDict, pack.both, pack.svr);
  }

  static getLang(text: Wording): string;
  static getLang<T extends Wording | number>(text: T): T | string;
  static getLang(text: unknown) {
    if (Lang.checkChinese()) return text;
    const own = String(text);
    const found = inPack(own);
    return found ? Lang.priced(found) : own;
  }

  /** Fills the places {1} to {9} of a pattern; the arguments are translated too. */
  static getLangArg(pattern: string, args: readonly (Wording | number)[]) {
    return Lang.fill(pattern, args.map(Lang.getLang));
  }

  /** Fills a pattern with arguments that stay as they are: names of players, and texts that are translated already. */
  static fill(pattern: string, args: readonly (string | number)[]) {
    return fillPlaces(Lang.priced(inPack(pattern) || pattern), /\{(\d)\}/g, (place) => args[place - 1]?.toString());
  }

  static svrLang(text: string) {
    return Lang.checkChinese() ? text : (Lang.langSvrDict[text] ?? '');
  }

  static get PriceChar() {
    return PRICE_CHARS[Global.GLOBAL_REGION] ?? PRICE_CHARS.CN;
  }

  /** The path of a picture with text on it. */
  static getPath(path: string) {
    return `res/image/${Lang.getAssetsLang()}/${path}`;
  }

  static getAssetsLang() {
    return Global.GLOBAL_LANG === Lang.HK ? Lang.TW : Global.GLOBAL_LANG;
  }

  /** How the folders of the heroes' voices begin. */
  static getSoundCvUrl() {
    return Lang.checkVI() || Lang.checkKR() ? `${Global.GLOBAL_LANG}_` : '';
  }

  static checkChinese() {
    return Global.GLOBAL_LANG === Lang.CN;
  }
  static checkTWCN() {
    return Global.GLOBAL_LANG === Lang.TW || Global.GLOBAL_LANG === Lang.HK;
  }
  static checkKR() {
    return Global.GLOBAL_LANG === Lang.KR;
  }
  static checkEN() {
    return Global.GLOBAL_LANG === Lang.EN;
  }
  static checkVI() {
    return Global.GLOBAL_LANG === Lang.VI;
  }
  /** Its lines break at blanks. */
  static isWordLang() {
    return Lang.checkEN() || Lang.checkVI();
  }

  /** The pack has Taiwan's prices; Hong Kong reads the same texts with its own sign. */
  private static priced(text: string) {
    return Global.GLOBAL_LANG === Lang.HK ? text.replaceAll('NT', () => Lang.PriceChar) : text;
  }
}
