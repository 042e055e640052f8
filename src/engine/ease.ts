/** How far a movement has come (0 to 1, or a little beyond) when `t` of its time (0 to 1) has passed. */
export type Ease = (t: number) => number;

const power =
  (n: number): Ease =>
  (t) =>
    t ** n;
const BACK = 1.70158;
const bounceOut: Ease = (t) => {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
};

const curves = {
  linear: (t: number) => t,
  quad: power(2),
  cubic: power(3),
  quart: power(4),
  quint: power(5),
  strong: power(5),
  sine: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  expo: (t: number) => (t === 0 ? 0 : 2 ** (10 * (t - 1))),
  circ: (t: number) => 1 - Math.sqrt(Math.max(0, 1 - t * t)),
  back: (t: number) => t * t * ((BACK + 1) * t - BACK),
  bounce: (t: number) => 1 - bounceOut(1 - t),
  elastic: (t: number) =>
    t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1 - 0.075) * 2 * Math.PI) / 0.3),
};

type Curve = keyof typeof curves;
export type EaseName = 'linear' | `${Curve}${'In' | 'Out' | 'InOut'}`;

export const eases = { linear: curves.linear } as Record<EaseName, Ease>;
for (const name of Object.keys(curves) as Curve[]) {
  const curve = curves[name];
  eases[`${name}In`] = curve;
  eases[`${name}Out`] = (t) => 1 - curve(1 - t);
  eases[`${name}InOut`] = (t) => (t < 0.5 ? curve(t * 2) / 2 : 1 - curve(2 - t * 2) / 2);
}

/** For names that come from outside: an unknown one gives the fallback. */
export const easeNamed = (name: string, fallback: EaseName = 'quadOut'): Ease =>
  eases[name as EaseName] ?? eases[fallback];
