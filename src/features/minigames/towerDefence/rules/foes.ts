// Who comes up the road. Each kind asks for something else.

interface Kind {
  readonly name: string;
  /** What whoever sees them for the first time should know. */
  readonly about: string;
  readonly hp: number;
  /** Pixels in a second. */
  readonly speed: number;
  /** Seconds from one to the next. */
  readonly gap: number;
  /** Copper for each one who is beaten. */
  readonly pay: number;
}

const kind = (name: string, about: string, hp: number, speed: number, gap: number, pay: number): Kind => ({
  name,
  about,
  hp,
  speed,
  gap,
  pay,
});

/** The first one has the number 1. */
export const kinds: readonly Kind[] = [
  kind('流寇', '人人都能对付', 480, 66, 1.4, 4),
  kind('枪卒', '比流寇耐打', 680, 64, 1, 3),
  kind('野狼', '跑得飞快', 520, 130, 0.8, 2),
  kind('盾兵', '又慢又耐打', 1240, 50, 1.3, 2),
  kind('山猴', '成群结队', 600, 84, 0.35, 1),
  kind('力士', '皮糙肉厚', 1600, 50, 1.8, 3),
  kind('轻骑', '来去如风', 800, 124, 1, 3),
  kind('藤甲兵', '人多又耐打', 1600, 62, 0.7, 2),
  kind('蛮兵', '一拥而上', 1200, 80, 0.4, 2),
  kind('战象', '最能挨打', 3600, 48, 2.4, 6),
  kind('铁骑', '又快又硬', 1800, 96, 1.2, 4),
];
