import { Attr } from '../../../data/Attr';
import type { AttrInfo, EquipSoulInfo, ItemInfo } from '../../../net/records';

/** How a soul stands. */
export const Soul = { ASLEEP: 0, AWAKE: 1, FULL: 2 } as const;

/** One attribute that a soul lifts. */
interface SoulLine {
  key: number;
  now: string;
  /** On the next level. */
  rise: string;
  /** It is for heroes of another job. */
  isIdle: boolean;
}

const PAIR = 2;
const written = (key: number, value: number) => Attr.formatAttrValue(key, Math.round(value));

/** What the place itself gives, and what the piece gives to heroes of its job. */
export function soulLines(soul: EquipSoulInfo, piece: ItemInfo | undefined, job: number): SoulLine[] {
  const isFull = soul.state === Soul.FULL;
  const line = ({ key }: AttrInfo, value: number, rise: number, isIdle = false): SoulLine => ({
    key,
    now: Attr.mianyiList.has(key) ? '' : written(key, value),
    rise: isFull || !rise || Attr.mianyiList.has(key) ? '' : `+${written(key, rise)}`,
    isIdle,
  });
  const [equip] = piece?.equip ?? [];
  const base = soul.baseValues.slice(0, PAIR);
  const ofJob = equip?.jobAttr.slice(0, PAIR) ?? [];
  return [
    ...base.map((one) => line(one, one.value, soul.nextBaseValues.find(({ key }) => key === one.key)?.value ?? 0)),
    ...ofJob.map((one) => {
      const { value } = one;
      return line(one, value * (1 + soul.upValue / 100), (value * soul.nextValue) / 100, equip!.job !== job);
    }),
  ];
}
