import { Msg } from '../../../net/Msg';
import type { DataHero } from '../../cells/GridData';

/** What is set back, of whom. */
export interface Wish {
  reset: Reset;
  hero: DataHero;
  /** The piece of equipment whose soul it is, or the slot of a tactic. */
  place: number;
}

interface Reset {
  title?: string;
  /** What it does. */
  about: string;
  ask(wish: Wish): boolean;
  send(wish: Wish): boolean;
  /** The server says when it is done. The others are over with the tap. */
  isConfirmed?: boolean;
}

/** All that can be set back for diamonds. What was spent on it comes back. */
export const resets = {
  hero: {
    about: '星级保留，等级重置为1级，100%返回升级、进阶、饰品和强化材料',
    ask: ({ hero }) => Msg.CG_HERO_RESET_QUERY(hero.id, hero.index),
    send: ({ hero }) => Msg.CG_HERO_RESET(hero.id, hero.index),
    isConfirmed: true,
  },
  soul: {
    about: '铸魂重铸回未激活状态，100%返回激活，升级材料',
    ask: ({ hero, place }) => Msg.CG_HERO_EQUIP_ZHUHUN_RESET_QUERY(hero.id, hero.index, place),
    send: ({ hero, place }) => Msg.CG_HERO_EQUIP_ZHUHUN_RESET(hero.id, hero.index, place),
    isConfirmed: true,
  },
  crystal: {
    about: '重置饰品等级为初始等级，返还水晶升级材料和银两',
    ask: ({ hero }) => Msg.CG_SHUIJING_RESET_QUERY(hero.id, hero.index),
    send: ({ hero }) => Msg.CG_SHUIJING_RESET_DO(hero.id, hero.index),
  },
  pendant: {
    about: '佩饰重置为1级，重置后100%返还佩饰升级消耗材料和所有佩玉',
    ask: ({ hero }) => Msg.CG_PEISHI_REMAKE_QUERY(hero.index, hero.id),
    send: ({ hero }) => Msg.CG_PEISHI_REMAKE_DO(hero.index, hero.id),
  },
  talents: {
    title: '天赋重置',
    about: '所有天赋回到未激活状态，100%返还升级材料',
    ask: ({ hero }) => Msg.CG_TIANFU_RESET_QUERY(hero.index),
    send: ({ hero }) => Msg.CG_TIANFU_RESET_DO(hero.index),
    isConfirmed: true,
  },
  tactic: {
    title: '遗忘战法',
    about: '消耗材料将100%返还',
    ask: ({ hero, place }) => Msg.CG_ZHANFA_RESET_QUERY(hero.index, place),
    send: ({ hero, place }) => Msg.CG_ZHANFA_RESET_DO(hero.index, place),
    isConfirmed: true,
  },
} satisfies Record<string, Reset>;
