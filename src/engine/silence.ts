/** When nothing at all has come for so many milliseconds, nothing will. A single file may have to wait for others. */
const SILENCE = 15_000;
let heardAt = 0;

/** Something has come, whatever it belongs to. */
export const heard = () => {
  heardAt = performance.now();
};

/** Runs once everything is silent. The result ends the watch. */
export function onSilence(run: () => void): () => void {
  const begun = performance.now();
  let timer: ReturnType<typeof setTimeout>;
  const listen = () => {
    const left = Math.max(begun, heardAt) + SILENCE - performance.now();
    if (left > 0) timer = setTimeout(listen, left);
    else run();
  };
  listen();
  return () => clearTimeout(timer);
}
