/** A canvas whose drawing is changed before anybody has it. */
export function withDrawing(canvas: HTMLCanvasElement, change: (gl: WebGLRenderingContext) => void): HTMLCanvasElement {
  const open = canvas.getContext.bind(canvas) as (kind: string, how?: object) => object | null;
  let changed: object | null = null;
  canvas.getContext = ((kind: string, how?: object) => {
    const context = open(kind, how);
    if (context && context !== changed && 'texImage2D' in context) change(context as WebGLRenderingContext);
    changed = context;
    return context;
  }) as typeof canvas.getContext;
  return canvas;
}
