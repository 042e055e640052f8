import { store } from '../../../engine/store';
import { between, type Kept, storedRecord } from '../stored';
import { type HangUpMissionState, missions } from './expedition/missions';
import type { HangUpBagEntry } from './home/draws';

export const CHAPTERS = 50;

/** The last finished attempt at a chapter. */
interface HangUpChapterRecord {
  num: number;
  star: number;
  /** 1 when it is open, 2 when it was passed. */
  state: number;
}

/** Places of chapters that nobody has finished may be empty. */
type Records = (HangUpChapterRecord | null)[];

interface HangUpSaveRecord {
  chapter: Records;
  /** The chapter that was chosen last. */
  current: number;
  ingot: number;
  copper: number;
}

const MOST = 1e12;

const chapter: Kept<Records> = {
  first: [{ num: 1, star: 0, state: 1 }],
  isValid: (value): value is Records => Array.isArray(value),
};
const record = storedRecord<HangUpSaveRecord>('Role', {
  chapter,
  current: between(1, CHAPTERS),
  ingot: between(0, MOST, 25_000),
  copper: between(0, MOST, 50_000),
});

function change(values: Partial<HangUpSaveRecord>) {
  record.write({ ...record.read(), ...values });
}

const money = (value: number) => Math.min(Math.max(value, 0), MOST);

/** What lasts until the page is loaded anew. */
const run = store(
  class {
    bagData: HangUpBagEntry[] = [];
    missionStatic: HangUpMissionState[] = missions();
    /** When the daily gift was last taken. */
    libateTime = 0;
    /** From 0. */
    g_manorLv = 0;
    /** Seconds until the manor pays. */
    manorTime = 60;
  },
);

/** What the player of this game has. Chapters, ingots and copper are kept on the device with every change. */
export const HangUpGameData = {
  run,

  get Current() {
    return record.read().current;
  },
  set Current(current) {
    change({ current });
  },
  get Ingot() {
    return record.read().ingot;
  },
  set Ingot(value) {
    change({ ingot: money(value) });
  },
  get Copper() {
    return record.read().copper;
  },
  set Copper(value) {
    change({ copper: money(value) });
  },

  /** The stars of every chapter. */
  get stars(): number[] {
    const { chapter: records } = record.read();
    return Array.from({ length: CHAPTERS }, (_, i) => starsOf(records[i]));
  },

  /** A finished attempt takes the place of the last one, and a victory opens the next chapter. */
  finishChapter(num: number, star: number) {
    const { chapter: records } = record.read();
    for (let i = records.length; i < num; i++) records.push(null);
    records[num - 1] = { num, star, state: star ? 2 : 1 };
    if (star && num < CHAPTERS) records[num] ??= { num: num + 1, star: 0, state: 1 };
    change({ chapter: records });
  },
};

/** What is damaged counts as never played. */
function starsOf(one: unknown) {
  const { star }: Partial<HangUpChapterRecord> = Object(one);
  return star === 1 || star === 2 || star === 3 ? star : 0;
}
