import { set } from '../set';
import { stage } from '../stage';
import { cssFont } from '../text/fonts';
import type { Field, Input } from '../text/Input';
import { cssColor } from '../text/print';

/** The field of the page that lies over an input while it is written in. */
export class PageField implements Field {
  readonly isInPlace = true;
  private readonly element: HTMLInputElement | HTMLTextAreaElement;
  private composing = false;
  private placed = '';

  constructor(private readonly input: Input) {
    const element = document.createElement(input.multiline ? 'textarea' : 'input');
    this.element = element;
    if (element instanceof HTMLInputElement) element.type = input.password ? 'password' : 'text';
    if (input.digitsOnly) element.inputMode = 'numeric';
    element.autocomplete = 'off';
    element.value = input.text;
    set(element.style, {
      position: 'fixed',
      left: '0',
      top: '0',
      margin: '0',
      padding: '0',
      border: '0',
      outline: '0',
      background: 'none',
      resize: 'none',
      // Sizes are those of the stage, scaled as a whole: some phones zoom into fields with small letters.
      transformOrigin: '0 0',
    });
    this.dress();
    this.place();
    element.addEventListener('input', () => {
      input.text = element.value;
    });
    element.addEventListener('compositionstart', () => {
      this.composing = true;
    });
    element.addEventListener('compositionend', () => {
      this.composing = false;
      this.show(input.text);
    });
    element.addEventListener('blur', () => input.blur());
    element.addEventListener('keyup', (event) => {
      const isDone = (event as KeyboardEvent).key === 'Enter' && !input.multiline;
      if (isDone && navigator.maxTouchPoints) input.blur();
    });
    document.body.append(element);
    element.focus();
  }

  dress() {
    const { input, element } = this;
    set(element.style, {
      color: cssColor(input.color),
      textAlign: input.align,
      font: cssFont(input.font, input.fontSize, false),
      lineHeight: input.multiline ? `${input.fontSize + input.leading}px` : 'normal',
    });
  }

  /** Puts a text into the field, unless the player is in the middle of a word. */
  show(text: string) {
    if (!this.composing && this.element.value !== text) this.element.value = text;
  }

  place() {
    const { input, element } = this;
    const corner = input.toStage(0, 0);
    const end = input.toStage(input.width, 0);
    const { x, y } = stage.toPage(corner.x, corner.y);
    const scale = ((end.x - corner.x) / input.width) * stage.pageScale;
    // Pages set letters a little lower than we do.
    const rise = 0.055 * input.fontSize + (input.multiline ? input.leading / 2 : 0);
    const place = `translate(${x}px, ${y}px) scale(${scale}) translateY(${-rise}px)`;
    if (place === this.placed) return;
    this.placed = place;
    set(element.style, { transform: place, width: `${input.width}px`, height: `${input.height}px` });
  }

  remove() {
    this.element.remove();
  }
}
