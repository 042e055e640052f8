import { mostFor } from '../../../gamekit/dialogs/prices';
import type { StockInfo } from '../../../net/records';
import { getAngle, getLength } from '../../../uikit/places';

/** Where the first line begins, and how far the points stand from each other. */
export const CHART = { left: 35, step: 100, points: 5 } as const;
const FLOOR = 290;
/** Pixels, for so much of a price. */
const RISE = 50;
const PER = 10_000;

export const heightOf = (price: number) => FLOOR - (RISE * price) / PER;

interface Step {
  /** Which of the chart's lines and points it takes. */
  place: number;
  /** The point at its end. */
  x: number;
  y: number;
  price: number;
  /** The line that leads there. */
  from: { x: number; y: number; rotation: number; length: number };
}

/** From the oldest price on, which is where the first line begins. */
export function chartOf(prices: readonly number[]): Step[] {
  const places = prices.map((price, i) => ({ x: CHART.left + i * CHART.step, y: heightOf(price), price }));
  return places.slice(1, CHART.points + 1).flatMap(({ x, y, price }, i) => {
    const { x: x0, y: y0 } = places[i];
    const from = { x: x0, y: y0, rotation: getAngle(x0, y0, x, y), length: getLength(x0, y0, x, y) };
    return price ? [{ place: i, x, y, price, from }] : [];
  });
}

/** In percent, of what somebody holds; nothing for those who hold none. */
export const gainOf = ({ myGet, avgPrice, nowPrice }: StockInfo) =>
  myGet > 0 && avgPrice > 0 ? ((nowPrice - avgPrice) / avgPrice) * 100 : undefined;

// Buying and selling

export const TradeType = { BUY: 0, SALE: 1 } as const;
export type TradeType = (typeof TradeType)[keyof typeof TradeType];

/** What there is to trade in one country. */
export interface Trade {
  country: number;
  price: number;
  /** Of this country, and of all. */
  held: number;
  inAll: number;
  /** How many of all there is room for. */
  cap: number;
}

/** How many can be traded at once. */
export const mostToTrade = (type: TradeType, { held, price, cap, inAll }: Trade, gold: number) =>
  type === TradeType.SALE ? held : Math.max(0, mostFor(gold, price, cap - inAll));

/** Why it can't be done. */
export function refusalOf(type: TradeType, { held, inAll, cap }: Trade, count: number) {
  if (type === TradeType.SALE) return count > held ? '拥有数量不足' : '';
  return inAll >= cap ? '已达到仓储上限' : '';
}
