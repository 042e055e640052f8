import type { Field, Input, OpenField } from '../text/Input';
import type { App } from './App';

/** Nobody writes more into fields that take any number. */
const MOST = 1000;

const ignore = () => {};

/** The app's keyboard has a line of its own to write in. */
export function keyboardOf(app: App): OpenField {
  let writing: Input | undefined;
  /** What stands in that line. */
  let typed = '';
  const done = () => writing?.blur();
  app.onKeyboardInput?.(({ value }) => {
    typed = value;
    if (writing) writing.text = value;
  });
  app.onKeyboardConfirm?.(done);
  app.onKeyboardComplete?.(done);

  return (input): Field => {
    const { text, maxLength, multiline } = input;
    writing = input;
    typed = text;
    app.showKeyboard?.({
      defaultValue: text,
      maxLength: maxLength || MOST,
      multiple: multiline,
      confirmHold: false,
      confirmType: 'done',
      fail: done,
    });
    return {
      isInPlace: false,
      dress: ignore,
      place: ignore,
      show(value) {
        if (value !== typed) app.updateKeyboard?.({ value });
        typed = value;
      },
      remove() {
        writing = undefined;
        app.hideKeyboard?.({});
      },
    };
  };
}
