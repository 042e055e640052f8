/** Where the two lanes run, and how the fights and the pages around them are timed. Lengths are pixels, times milliseconds. */
export const ParkourConfig = {
  roleMoveLimitLeft: 200,
  roleMoveLimitRight: 520,
  /** In a step, like all speeds. */
  roleSpeed: 20,
  /** Between two bows of a volley. */
  bulletWidth: 40,
  /** So much farther for each find that helps with it. */
  bulletHeight: 100,
  /** Between two volleys, to be shared by their speed. */
  bulletSpeedRate: 500,
  allItemCreateInterval: 2000,
  /** The first chapter lasts so long, the second twice as long, and so on. */
  chapterTimeBase: 20_000,
  createFinishItemTime: 3000,
  /** Until the first chapter begins by itself. */
  startWaitTime: 3000,
  /** Seconds until a result leads back to the chapters. */
  resultTime: 5,
} as const;

export const CHAPTERS = 4;
