// What heroes can wear instead of their own clothes. The face stays, and so does the weapon unless the costume brings one.
import type { Look } from './looks';
import { heroNamed } from './people';

export interface Costume {
  /** The hero's body with another digit. */
  body: number;
  hero: string;
  name: string;
  english: string;
  look: Partial<Look>;
}

const c = (hero: string, name: string, english: string, look: Partial<Look>): Costume => ({
  body: heroNamed(hero).body * 10 + 1,
  hero,
  name,
  english,
  look,
});

export const costumes: readonly Costume[] = [
  c('赵云', '银雪龙鳞', 'Dragon of Snow', {
    ...{ head: 'winged', weapon: 'halberd' },
    ...{ main: '#e6eef5', dark: '#7d97b5', trim: '#8fd0ff', cape: '#4f9fe0' },
  }),
  c('关羽', '赤焰武神', 'God of War', {
    head: 'crown',
    ...{ main: '#a8281e', dark: '#5c120c', trim: '#ffcf5a', cape: '#f0701e' },
  }),
  c('张飞', '墨虎猎装', 'Black Tiger', {
    ...{ head: 'tiger', weapon: 'hammer' },
    ...{ main: '#2f2f3a', dark: '#17171d', trim: '#f0a030', cape: '#c96a1a' },
  }),
  c('诸葛亮', '星河鹤氅', 'Robe of Stars', {
    head: 'lotus',
    ...{ main: '#27306b', dark: '#151a40', trim: '#f6e6a0', cape: '#6f7fe0' },
  }),
  c('周瑜', '琴心剑胆', 'Lute and Blade', {
    ...{ head: 'feathers', weapon: 'lute' },
    ...{ main: '#f3e3c4', dark: '#b5302a', trim: '#d8332c', cape: '#d8332c' },
  }),
  c('小乔', '春日桃夭', 'Peach of Spring', {
    ...{ head: 'pins', weapon: 'fan' },
    ...{ main: '#f8a8c0', dark: '#c75a80', trim: '#fff0c8', cape: '#a8dc9a' },
  }),
  c('大乔', '月下霓裳', 'Moonlit Silk', {
    ...{ head: 'tails', weapon: 'fan' },
    ...{ main: '#b8a8f0', dark: '#5d4aa8', trim: '#f4f0ff', cape: '#dfe8ff' },
  }),
  c('孙尚香', '沧海弓腰', 'Daughter of the Sea', {
    ...{ head: 'pins', weapon: 'bow' },
    ...{ main: '#2f9fb0', dark: '#17596a', trim: '#ffe08a', cape: '#f08a5a' },
  }),
  c('曹操', '玄甲帝君', 'Emperor in Black', {
    head: 'crown',
    ...{ main: '#232530', dark: '#101118', trim: '#e9b949', cape: '#7a1620' },
  }),
  c('甄姬', '洛水惊鸿', 'Swan of the Luo', {
    ...{ head: 'lotus', weapon: 'lute' },
    ...{ main: '#dff2f4', dark: '#6fb0b8', trim: '#a8e8e0', cape: '#8fd8e8' },
  }),
  c('吕布', '魔戟降世', 'Demon Halberd', {
    head: 'horns',
    ...{ main: '#3a1240', dark: '#1c0820', trim: '#ff5a3c', cape: '#a01838' },
  }),
  c('貂蝉', '金缕霓凰', 'Golden Phoenix', {
    ...{ head: 'feathers', weapon: 'fan' },
    ...{ main: '#f2c14a', dark: '#b06a14', trim: '#fff4cc', cape: '#f0603c' },
  }),
];

export const costumeOf = (body: string) => costumes.find((one) => String(one.body) === body);
