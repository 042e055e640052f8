import { at, button, buttonRow, heading, moneyItem, note, rewardStrip } from '../../../gamekit/kit';

/** What can be won from somebody, 150 high: `showDrops` fills it. */
export const drops = (label: string, width: number, y: number) =>
  [
    heading({ label, x: width / 2 - 240, y }),
    rewardStrip('rewards', at(48, y + 48, width - 96, 96)),
    note({ text: '概率掉落以上奖励', ...at(40, y + 144, width - 80, 28), align: 'center', valign: 'middle' }),
  ] as const;

/** Military orders, and what can be done for them, 140 high. */
export const raids = (width: number, y: number) =>
  [
    moneyItem({ name: 'orders', x: width / 2 - 85, y }),
    ...buttonRow(
      y + 68,
      width,
      button({ name: 'btnSweep', label: '扫荡', tone: 'gold', width: 270 }),
      button({ name: 'btnFight', label: '战斗', width: 270 }),
    ),
  ] as const;
