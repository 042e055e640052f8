/** States of a day, and of the button. */
export const SignDay = { LATER: 0, READY: 1, SIGNED: 2 } as const;
export const SignButton = { SIGNED: 0, SIGN: 1, RECHARGE: 2, AGAIN: 3 } as const;

type Days = readonly { state: number }[];

/** The day whose reward can be taken once more: the last one before those to come. */
export function dayToClaimAgain(days: Days) {
  const next = days.findIndex(({ state }, day) => day > 0 && state === SignDay.LATER);
  return (next < 0 ? days.length : next) - 1;
}

export const daysToSign = (days: Days) => days.flatMap(({ state }, day) => (state === SignDay.READY ? [day] : []));
