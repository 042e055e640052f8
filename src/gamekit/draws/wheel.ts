/** From one of the eight prizes of a wheel to the next, in degrees. */
const STEP = 45;

export const angleOf = (target: number) => target * STEP;

/** Where the pointer stops: at the last prize that was won. */
export const targetOf = (slots: readonly { id: number }[], ids: readonly number[]) =>
  Math.max(
    0,
    slots.findIndex(({ id }) => id === ids.at(-1)),
  );

/** The light on the prize is drawn for those at the corners, or for those between them. */
export const lightOn = (target: number) =>
  target % 2 ? { angle: angleOf(target + 1), action: 'animation1' } : { angle: angleOf(target), action: 'animation2' };
