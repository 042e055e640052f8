import { machine } from './machine';

/** A picture as apps have it. It is loaded as soon as it has an address. */
class Picture {
  width = 0;
  height = 0;
  onload = () => {};
  onerror = () => {};
  drawn?: ImageBitmap;

  constructor(private readonly bring: (path: string) => Promise<ArrayBuffer>) {}

  set src(path: string) {
    this.load(path).then(
      () => this.onload(),
      () => this.onerror(),
    );
  }

  private async load(path: string) {
    this.drawn = await machine.createImageBitmap(new machine.Blob([await this.bring(path)]));
    this.width = this.drawn.width;
    this.height = this.drawn.height;
  }
}

export const makePicture = (bring: (path: string) => Promise<ArrayBuffer>) => new Picture(bring);

type Draw = (...given: unknown[]) => unknown;
const taking = ['texImage2D', 'texSubImage2D', 'drawImage'];
const known = new WeakSet<object>();

/** What draws on a canvas of an app: it takes the app's own pictures, and knows less than a browser. */
export function asInApps(canvas: OffscreenCanvas): OffscreenCanvas {
  const getContext = canvas.getContext.bind(canvas) as (kind: string, how?: object) => Record<string, Draw> | null;
  const open = (kind: string, how?: object) => {
    const context = kind === 'webgl2' ? null : getContext(kind, how);
    if (!context || known.has(context)) return context;
    known.add(context);
    for (const name of taking) {
      const draw = context[name]?.bind(context);
      if (draw) context[name] = (...given) => draw(...given.map((one) => (one instanceof Picture ? one.drawn : one)));
    }
    const measure = context.measureText?.bind(context);
    if (measure) context.measureText = (text) => ({ width: (measure(text) as TextMetrics).width });
    return context;
  };
  return Object.assign(canvas, { getContext: open });
}
