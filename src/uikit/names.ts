import { Lang } from '../base/Lang';
import type { RoleBaseInfo } from '../net/records';
import { stringFormat } from '../net/serverText';

type Named = readonly [name: string, outline: string, color?: string];

const JOBS = ['战士', '法师', '游侠', '刺客', '牧师'];
const DAYS = ['星期一', '星期二', '星期三', '星期四', '星期五', '星期六', '星期天'];

const CAMPS: readonly Named[] = [
  ['吴', '#904335'],
  ['蜀', '#387f44'],
  ['魏', '#336e9e'],
  ['群', '#326274'],
  ['魔', '#7d49bd'],
  ['仙', '#ba8621'],
  ['混', '#4d459d'],
];

const TITLES: Readonly<Record<number, Named>> = {
  91001: ['盖世霸主', '#893e29', '#fff3a0'],
  91002: ['雄踞一方', '#5f47ba', '#edf2fe'],
  91003: ['虎狼之师', '#386f97', '#edf2fe'],
  7000029: ['无双战神', '#565876', '#fffddc'],
  7000030: ['万夫不当', '#545d9e', '#eef8fc'],
  7000031: ['勇冠三军', '#2f7159', '#eef8fc'],
  8101: ['天公将军', '#590000', '#fffddc'],
  8102: ['地公将军', '#68498f', '#fffddc'],
  8103: ['人公将军', '#495ca3', '#fffddc'],
};

const nameOf = (name: string | undefined) => (name ? Lang.getLang(name) : '');

/** Players are called as they wrote it. Opponents whom the server makes up have no uuid, and a name in every language. */
export const roleName = ({ uuid, name }: RoleBaseInfo): string => (uuid ? name : stringFormat(name));

/** From 1. */
export const getJobStr = (job: number) => nameOf(JOBS[job - 1]);
/** 1 is Monday. */
export const getDayStr = (day: number) => nameOf(DAYS[day - 1]);

/** From 1, like the next. */
export const getCampStr = (camp: number) => nameOf(CAMPS[camp - 1]?.[0]);
export const getCampTextOutlineColor = (camp: number) => CAMPS[camp - 1]?.[1];

/** The three titles of each of the three big rankings, by their item ids. */
export const getChenghaoStr = (title: number) => nameOf(TITLES[title]?.[0]);
export const getChenghaoTxtOutlineColor = (title: number) => TITLES[title]?.[1];
export const getChenghaoTxtColor = (title: number) => TITLES[title]?.[2];

/** Of names on rarity plates; from 1. */
export const getRareTxtColor = (rare: number) =>
  ['#eeeeee', '#e3ffdd', '#e6f8ff', '#e6f8ff', '#fffdd3', '#fffdd3', '#fffdd3'][rare - 1];

/** One star of a hero: the picture tells of the tier. */
export const getHeroStarSkin = (star: number) => `grid/image_xingxing${star < 6 ? '' : star < 10 ? 2 : star - 7}.png`;
