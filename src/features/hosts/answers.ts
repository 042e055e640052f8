import { escapeText } from '../../engine/text/markup';
import { Toast } from '../../uikit/Toast';

/** What a host answers may have any fields, or be none at all. */
export const fieldsOf = (value: unknown) => Object(value) as Readonly<Record<string, unknown>>;

/** The first of these words that is one. They are a host's own, and no markup. */
export function say(...words: unknown[]) {
  const word = words.find((one) => typeof one === 'string' && one);
  if (word) Toast.show(escapeText(String(word)));
}
