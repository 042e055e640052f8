/** What leads on from the way into the relic: where it stands on a screen of 720 by 1280, and how large it is. */
export const ways = {
  btnTreasureFight: { x: 130, y: 128, width: 460, height: 300 },
  btnSearch: { x: 110, y: 470, width: 500, height: 400 },
  btnTreasureBox: { x: 40, y: 900, width: 330, height: 260 },
  btnRank: { x: 430, y: 900, width: 250, height: 260 },
} as const;
