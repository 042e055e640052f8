// From ten stars on, each star opens another of these.
import type { SkillInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';
import type { Owned } from './heroes';

const NAMES = ['神力', '神速', '神佑', '神威', '神临'];
const FIRST_ICON = 9101;
const EMPOWERMENT = 5;

export const empowermentIcons = NAMES.map((_, i) => FIRST_ICON + i);

export const empowermentsOf = ({ id }: Owned): Given<SkillInfo>[] =>
  NAMES.map((name, i) => ({
    id: id * 10 + i,
    icon: String(empowermentIcons[i]),
    name,
    desc: '战斗开始时生效，提升武将的全部属性。',
    type: EMPOWERMENT,
    lv: 1,
  }));
