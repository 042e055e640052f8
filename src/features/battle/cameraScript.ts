import type { Point } from '../../engine/Place';

export interface CameraStep {
  /** Where it looks: see `focusOf`. */
  kind: number;
  zoom: number;
  /** After the begin of the script, in milliseconds. */
  at: number;
  time: number;
  /** How much lower the picture lies. */
  offset: number;
  ease: string;
}

/** Steps are separated by ";": kind, zoom, how long it is held, time, offset, ease. The time is read from four fields only. */
export function cameraSteps(script: string): CameraStep[] {
  const steps: CameraStep[] = [];
  let at = 0;
  for (const text of script.split(';')) {
    if (!text) break;
    const fields = text.split(',');
    const number = (index: number, usual: number) => {
      const value = Number(fields[index] || usual);
      return Number.isFinite(value) ? value : usual;
    };
    const time = fields.length === 4 ? number(3, 300) : 300;
    steps.push({
      kind: Math.trunc(number(0, 0)),
      zoom: Math.min(Math.max(number(1, 1), 0.5), 4),
      at,
      time,
      offset: number(4, 0),
      ease: fields[5] || 'quadOut',
    });
    at += Math.max(number(2, 10_000), time);
  }
  return steps;
}

export interface Seen extends Point {
  width: number;
  height: number;
  side: number;
}

/** What the camera looks at, on the stage as it is without a camera. Nothing where it only zooms. */
export function focusOf(
  { kind, offset }: CameraStep,
  attacker: Seen,
  target: Seen | undefined,
  middle: Point,
): Point | undefined {
  const { side } = attacker;
  // Between a figure and whoever it looks at.
  const before = (seen: Seen | undefined, share: number) =>
    seen && { x: seen.x + seen.width * share * seen.side, y: seen.y - seen.height / 2 - offset };
  const beside = (x: number) => ({ x: middle.x + x, y: middle.y - offset });
  switch (kind) {
    case 0:
      return undefined;
    case 1:
      return beside(0);
    case 2:
      return before(target, 0.5);
    case 7:
      return before(target, 0);
    case 8:
      return before(target, 1);
    case 3:
      return before(attacker, 0.5);
    case 4:
      return beside(side * 90);
    case 5:
      return beside(-side * 150);
    case 6:
      return beside(-side * 90);
    default:
      return beside(-side * kind);
  }
}

/** From its upper to its lower edge. */
interface Span {
  top: number;
  bottom: number;
}

/**
 * How the field has to stand so that a point comes to the middle of the screen. The zoom starts from the field's top left
 * corner. Nothing above or below its picture comes into sight.
 */
export function viewAt(focus: Point, zoom: number, middle: Point, field: Span, screen: Span) {
  const y = middle.y - focus.y * zoom;
  const lowest = screen.bottom - field.bottom * zoom;
  return { viewX: focus.x - middle.x / zoom, y: Math.min(Math.max(y, lowest), screen.top - field.top * zoom) };
}
