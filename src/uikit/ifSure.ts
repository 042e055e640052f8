import type { Wording } from '../engine/text/written';
import { Alert } from './Alert';
import { once } from './Consent';

/** Asks one question after another, and does it when the player has said yes to all of them. */
export function ifSure([first, ...others]: readonly Wording[], run: () => void) {
  if (first === undefined) once(run);
  else {
    Alert.show(first, (answer) => {
      if (answer === Alert.CONFIRM) ifSure(others, run);
    });
  }
}
