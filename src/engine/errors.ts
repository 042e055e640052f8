/**
 * One failing handler must not stop the frame, the message or the tap it belongs to: whoever calls foreign code does it
 * through `guard`.
 */
let report: (error: unknown) => void = (error) => {
  setTimeout(() => {
    throw error;
  });
};

/** Takes every error from now on; without it the page's own error event does. */
export const onError = (handler: (error: unknown) => void) => {
  report = handler;
};

/** An error that nobody has caught, as the page tells it. Those that were caught in time have no place. */
export interface Fault {
  error: unknown;
  source?: string;
  line?: number;
  column?: number;
}

export const reportFailure = (error: unknown) => report(error);

export function guard<R, T = undefined>(run: (given: T) => R, given?: T): R | undefined {
  try {
    return run(given as T);
  } catch (error) {
    report(error);
    return undefined;
  }
}
