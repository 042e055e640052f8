// Who looks how. Skeletons, heads and big pictures of one body all ask here, so a hero is the same person everywhere.
import { costumeOf } from './costumes';
import { personOf } from './people';
import { choose, dice } from './svg';

const headKinds = [
  'helmet',
  'winged',
  'feathers',
  'bun',
  'scholar',
  'crown',
  'turban',
  'band',
  'pins',
  'tails',
  'horns',
  'lotus',
  'tiger',
  'hood',
] as const;
export type HeadKind = (typeof headKinds)[number];
export const weaponKinds = [
  'spear',
  'halberd',
  'glaive',
  'fan',
  'staff',
  'bow',
  'sword',
  'daggers',
  'lute',
  'hammer',
] as const;
export type Weapon = (typeof weaponKinds)[number];
export type Beard = 'none' | 'moustache' | 'goatee' | 'long' | 'full';

export interface Look {
  /** 1 Wu, 2 Shu, 3 Wei, 4 others, 5 demons, 6 immortals, 7 mixed. */
  camp: number;
  /** 1 warrior, 2 mage, 3 ranger, 4 assassin, 5 priest. */
  job: number;
  woman: boolean;
  skin: string;
  hair: string;
  eyes: string;
  /** Cloth, its trim, its darker parts, and the cape. */
  main: string;
  trim: string;
  dark: string;
  cape: string;
  head: HeadKind;
  beard: Beard;
  weapon: Weapon;
}

/** Cloth, dark parts, cape; two variants for each camp. */
const cloth: Record<number, readonly (readonly [string, string, string])[]> = {
  1: [
    ['#b3382c', '#7c231c', '#e0573c'],
    ['#a8452a', '#6f2a18', '#f0803c'],
  ],
  2: [
    ['#2f7a5c', '#1d4a3c', '#4aa583'],
    ['#3f7d3c', '#265026', '#86b84e'],
  ],
  3: [
    ['#35598f', '#20375e', '#5b8cc9'],
    ['#3c4f78', '#242f4c', '#7c9ad0'],
  ],
  4: [
    ['#3f6a72', '#274348', '#6fa3a6'],
    ['#7a5a3a', '#4b3522', '#b98a55'],
  ],
  5: [
    ['#5f3d8f', '#38225a', '#9a5fd0'],
    ['#4b2f55', '#2c1a34', '#c0406a'],
  ],
  6: [
    ['#e6d9bd', '#a98a4c', '#f6c65a'],
    ['#d8e4ea', '#7f98ad', '#8fc9e0'],
  ],
  7: [
    ['#4d459d', '#2f2a66', '#7f76d6'],
    ['#2f3a5c', '#1b2238', '#e0a13c'],
  ],
};
const trims = ['#e9b949', '#f0cf86', '#dfe6ec', '#e8a04a'];
const weapons: Record<number, readonly Weapon[]> = {
  1: ['spear', 'halberd', 'glaive', 'hammer'],
  2: ['fan', 'staff', 'fan'],
  3: ['bow'],
  4: ['daggers', 'sword'],
  5: ['staff', 'lute'],
};
const menHeads: Record<number, readonly HeadKind[]> = {
  1: ['helmet', 'winged', 'feathers', 'tiger', 'band'],
  2: ['scholar', 'crown', 'bun'],
  3: ['band', 'helmet', 'bun'],
  4: ['hood', 'bun', 'band', 'turban'],
  5: ['scholar', 'bun', 'crown'],
};
const womenHeads: readonly HeadKind[] = ['pins', 'tails', 'feathers', 'pins', 'band'];
const skins = ['#f8dcc4', '#f6d3b3', '#f2c9a5', '#e9b98f', '#fbe3d0'];
const hairs = ['#241a1a', '#1c1c28', '#3a2430', '#15110f', '#4a2c1c'];

const rebel: Partial<Look> = { head: 'turban', main: '#d8a83c', dark: '#7a5a2c', cape: '#f0c64e', trim: '#fff0b8' };
const northerner: Partial<Look> = { head: 'tiger', main: '#6a7486', dark: '#39404e', cape: '#a8323a', trim: '#dfe6ec' };

/** Those who are not on the list of heroes. */
const nameless: Readonly<Record<string, Partial<Look>>> = {
  405010: {
    woman: true,
    beard: 'none',
    head: 'pins',
    weapon: 'fan',
    hair: '#3a2430',
    main: '#3f9c7f',
    dark: '#22604f',
    trim: '#f0cf86',
    cape: '#f09ab8',
  },
  // He who flies, and those whom he meets
  205012: {
    woman: false,
    beard: 'none',
    head: 'winged',
    weapon: 'bow',
    skin: '#f6d3b3',
    hair: '#241a1a',
    main: '#d8432f',
    dark: '#7c231c',
    trim: '#ffd76c',
    cape: '#ffb84a',
  },
  305010: { woman: false, head: 'tiger', beard: 'full', weapon: 'hammer', main: '#3c4f78', dark: '#242f4c' },
  204015: { woman: false, head: 'hood', beard: 'none', weapon: 'daggers', main: '#3f5a4c', dark: '#22352c' },
  205033: { woman: false, head: 'horns', beard: 'long', weapon: 'staff', main: '#5f3d8f', dark: '#38225a' },
  304015: { woman: false, head: 'band', beard: 'moustache', weapon: 'sword', main: '#a8452a', dark: '#5a2214' },
  405035: { woman: false, head: 'helmet', beard: 'full', weapon: 'halberd', main: '#5b1f2a', dark: '#2f1018' },
  // Who strikes hard in small games: a prince with a yellow beard, a horsewoman of the west, an admiral
  305008: { job: 1, head: 'winged', beard: 'full', hair: '#c8923c', weapon: 'halberd', cape: '#f0c64e' },
  205010: {
    job: 1,
    woman: true,
    beard: 'none',
    head: 'feathers',
    weapon: 'spear',
    main: '#d8dfe6',
    dark: '#5f7f74',
    cape: '#e8565a',
    trim: '#e9b949',
  },
  105032: { job: 1, head: 'band', beard: 'moustache', weapon: 'glaive' },
  605005: {
    beard: 'long',
    head: 'crown',
    weapon: 'staff',
    hair: '#241a1a',
    main: '#c8302a',
    dark: '#8b1f18',
    trim: '#ffd76c',
    cape: '#f0b83a',
  },
  // In the campaigns of old: an elder, two rebels, a cook, a scholar, an innkeeper, two guards of the north, a smith, a captive
  104016: {
    head: 'bun',
    hair: '#e4e1da',
    beard: 'long',
    weapon: 'staff',
    main: '#9a7a52',
    dark: '#5f4a34',
    cape: '#c9a878',
    trim: '#e8d4a8',
  },
  910001: { ...rebel, weapon: 'spear', beard: 'none' },
  910002: { ...rebel, weapon: 'hammer', beard: 'full', main: '#c8862c', skin: '#e0a87c' },
  910003: {
    woman: true,
    beard: 'none',
    head: 'pins',
    weapon: 'lute',
    main: '#c8604a',
    dark: '#7c3a2c',
    cape: '#f0b8a0',
  },
  910004: { head: 'scholar', hair: '#e4e1da', beard: 'long', weapon: 'fan', main: '#5f7f9a', dark: '#38506a' },
  910005: { head: 'band', beard: 'moustache', weapon: 'staff', main: '#7a9a52', dark: '#4a6434' },
  910006: { ...northerner, weapon: 'spear', beard: 'none' },
  910007: { ...northerner, weapon: 'glaive', beard: 'full', main: '#4a5468' },
  910008: { head: 'band', beard: 'full', weapon: 'hammer', main: '#8a4a34', dark: '#4f2a20', skin: '#d89a70' },
  910009: { head: 'bun', beard: 'full', weapon: 'sword', main: '#b8ac98', dark: '#7d7262', cape: '#8f8474' },
};

const looks = new Map<string, Look>();

/**
 * The look of a body. Ids of six digits tell camp, job and person ("203007": Shu, ranger, the seventh); any other id
 * gets its camp and job by chance, always the same. What follows a "|" (a colour matrix) does not matter.
 */
export function lookOf(bodyId: number | string): Look {
  const id = String(bodyId).split('|')[0]!;
  let look = looks.get(id);
  if (!look) {
    const costume = costumeOf(id);
    look = costume ? { ...lookOf(id.slice(0, -1)), ...costume.look } : invent(id);
    looks.set(id, look);
  }
  return look;
}

/** The body id for a hero of this camp and job. */
export const bodyOf = (camp: number, job: number, person: number) => camp * 100000 + job * 1000 + person;

function invent(id: string): Look {
  const next = dice(`body ${id}`);
  const [, campDigit, jobDigit, number] = /^([1-7])0([1-5])(\d{3})$/.exec(id) ?? [];
  const known = personOf(Number(campDigit), Number(jobDigit), Number(number))?.look ?? nameless[id];
  const camp = campDigit ? Number(campDigit) : 1 + Math.floor(next() * 7);
  const job = jobDigit ? Number(jobDigit) : 1 + Math.floor(next() * 5);
  const woman = known ? !!known.woman : next() < [0, 0.2, 0.35, 0.4, 0.45, 0.6][job]!;
  const [main, dark, cape] = choose(cloth[camp]!, next());
  let head = choose(woman ? womenHeads : menHeads[job]!, next());
  if (camp === 5 && next() < 0.6) head = 'horns';
  if (camp === 6 && next() < 0.6) head = 'lotus';
  const beards: Beard[] = ['none', 'none', 'moustache', 'goatee', 'long', 'full'];
  const old = next() < 0.12 && !known;
  return {
    camp,
    job,
    woman,
    skin: camp === 5 && next() < 0.4 ? '#cdb4dd' : choose(skins, next()),
    hair: old ? '#d9d6d0' : camp === 5 ? choose(['#5a2a6e', '#a02c44', '#241a2c'], next()) : choose(hairs, next()),
    eyes: choose(['#5a3420', '#2b1d1a', '#2f5f86', '#3f7a4c', '#8a2f2a'], next()),
    main,
    trim: choose(trims, next()),
    dark,
    cape,
    head,
    beard: woman ? 'none' : old ? 'long' : choose(beards, next()),
    weapon: choose(weapons[job]!, next()),
    ...known,
  };
}
