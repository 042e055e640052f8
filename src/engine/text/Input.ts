import { nodeWith } from '../props';
import { set } from '../set';
import { stage } from '../stage';
import { surroundings } from '../surroundings';
import { eachFrame, stop } from '../timers';
import { charsOf } from './fonts';
import { Label } from './Label';
import type { Align } from './layout';
import { seen } from './written';

const LARGEST = 2 ** 31 - 1;

const defaults = {
  /** Shown while there is no text. */
  prompt: '',
  promptColor: '#a08a78',
  font: '',
  fontSize: 22,
  color: '#ffffff',
  align: 'left' as Align,
  leading: 4,
  /** The most characters it takes; 0 for any number. */
  maxLength: 0,
  /** The most bytes that it takes on its way to the server, where messages have little room; 0 for any number. */
  maxBytes: 0,
  /** A whole number, none larger than messages have room for. With a length they are only digits, as of a phone. */
  digitsOnly: false,
  multiline: false,
  password: false,
};

/** Where the player writes while an input has the focus: keyboards and input methods belong to the page, or the app. */
export interface Field {
  /** It lies over the input, and shows what is written there. */
  readonly isInPlace: boolean;
  /** Takes the look of the input, which may change meanwhile. */
  dress(): void;
  /** Follows the input wherever it goes. */
  place(): void;
  show(text: string): void;
  remove(): void;
}
export type OpenField = (input: Input) => Field;

/** A place to write in. */
export class Input extends nodeWith(defaults) {
  /** The one that is written in: the keyboard belongs to it. */
  static current?: Input;
  private readonly letters = new Label();
  private field?: Field;
  private written = '';

  constructor() {
    super();
    this.letters.overflow = 'clip';
    this.props.font = this.letters.font;
    this.on('tap', this, () => this.focus());
    this.add(this.letters);
    this.refresh();
  }

  get text(): string {
    return this.written;
  }
  set text(value: string | number) {
    const text = this.accepted(String(value));
    this.field?.show(text);
    if (text === this.written) return;
    this.written = text;
    this.refresh();
    this.emit('change');
  }

  static get isWriting() {
    return Input.current !== undefined;
  }

  get focused() {
    return Input.current === this;
  }

  focus() {
    if (this.focused || !this.live || this.disabled) return;
    Input.current?.blur();
    Input.current = this;
    if (surroundings.openField) {
      this.field = surroundings.openField(this);
      this.letters.visible = !this.field.isInPlace;
      eachFrame(this, 'field', () => this.field?.place());
    }
    stage.on('press', this, () => {
      if (stage.pointer.touch.target !== this) this.blur();
    });
    this.emit('focus');
  }

  blur() {
    if (!this.focused) return;
    Input.current = undefined;
    stop(this, 'field');
    stage.off('press', this);
    this.field?.remove();
    this.field = undefined;
    this.letters.visible = true;
    this.emit('blur');
  }

  /** What a player does: goes into the field and adds some text. */
  type(text: string) {
    this.focus();
    if (this.focused) this.text = this.written + text;
  }

  protected override changed() {
    this.refresh();
    this.field?.dress();
  }
  protected override contentWidth() {
    return 200;
  }
  protected override contentHeight() {
    return this.fontSize * 1.5;
  }
  protected override onResize() {
    this.refresh();
  }
  protected override onDisable() {
    this.blur();
  }

  private accepted(text: string) {
    let taken = this.digitsOnly ? text.replace(/\D/g, '') : seen(text);
    if (this.digitsOnly && !this.maxLength) taken = numberIn(taken);
    if (!this.multiline) taken = taken.replace(/[\r\n]+/g, ' ');
    if (this.maxLength) taken = charsOf(taken).slice(0, this.maxLength).join('');
    return this.maxBytes ? within(this.maxBytes, taken) : taken;
  }

  private refresh() {
    const { letters, written, multiline, font, fontSize, align, leading } = this;
    set(letters, { font, fontSize, align, leading, width: this.width, height: this.height });
    letters.wrap = multiline;
    letters.valign = multiline ? 'top' : 'middle';
    letters.color = written ? this.color : this.promptColor;
    if (written) letters.rawText = this.password ? '•'.repeat(written.length) : written;
    else letters.text = this.prompt;
  }
}

const numberIn = (digits: string): string => (Number(digits) > LARGEST ? numberIn(digits.slice(0, -1)) : digits);

/** As many whole characters as fit. */
function within(bytes: number, text: string) {
  const encoder = new TextEncoder();
  let room = bytes;
  return charsOf(text)
    .filter((char) => {
      room -= encoder.encode(char).length;
      return room >= 0;
    })
    .join('');
}
