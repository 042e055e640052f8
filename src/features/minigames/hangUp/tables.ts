import { ResLoader } from '../../../base/ResLoader';
import { rowsOf } from '../../../engine/xml';

export const FOLDER = 'MiniGame/hangUpGame';
const files = `res/image/com/${FOLDER}`;

/** A hero in one of his five grades. */
export interface HangUpHero {
  id: number;
  name: string;
  star: number;
  /** Which pictures show him, from 1. */
  icon: number;
  /** His badge, from 1. */
  elc: number;
  /** He is drawn so many times in a hundred, with all others of his grade. */
  weight: number;
}

interface HangUpStage {
  id: number;
  name: string;
}

export interface HangUpChapter {
  guide: string;
  /** What a victory with one star costs at most; two and three stars cost less. */
  star1: number;
  star2: number;
  star3: number;
  /** Its cells row by row, with commas between them. */
  grid: string;
}

/** A table that came with the game, read once. */
function table<Row>(url: string, read: (content: unknown) => readonly Row[]) {
  let rows: readonly Row[] | undefined;
  return {
    url,
    get rows() {
      const content = rows ?? ResLoader.getRes(url);
      if (content) rows ??= read(content);
      return rows ?? [];
    },
  };
}

export const heroes = table<HangUpHero>(`${files}/conf/heroDJT.xml`, (text) =>
  rowsOf(String(text)).map(({ name, ...numbers }) => {
    const [id, star, icon, elc, weight] = ['id', 'star', 'icon', 'elc', 'weight'].map((key) => Number(numbers[key]));
    return { id, name, star, icon, elc, weight };
  }),
);
export const stages = table<HangUpStage>(`${files}/conf/stage.xml`, (text) =>
  rowsOf(String(text)).map(({ id, name }) => ({ id: Number(id), name })),
);
export const chapters = table<HangUpChapter>(`${files}/json/map.json`, (list) => list as HangUpChapter[]);

export const heroOf = (id: number) => heroes.rows.find((hero) => hero.id === id);
