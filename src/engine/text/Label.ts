import { textDefaults } from '../textDefaults';
import type { Look } from './layout';
import { latinWords } from './lines';
import { TextNode } from './TextNode';
import type { Wording } from './written';

/** A text with one look. What is set on it is shown in the player's language. */
export class Label extends TextNode {
  protected readonly joins = latinWords;
  private shown = '';

  /** As it is shown. */
  get text(): string {
    return this.shown;
  }
  set text(value: Wording | number) {
    this.rawText = typeof value === 'number' ? value : translated(value);
  }

  /** For what players have written, and what is the same in all languages. */
  get rawText(): string {
    return this.shown;
  }
  set rawText(value: string | number) {
    const text = String(value);
    if (text === this.shown) return;
    this.shown = text;
    this.changed();
    this.emit('change');
  }

  protected pieces(look: Look) {
    return [{ text: this.shown, look }];
  }
}

export function translated(text: string): string {
  const { words } = textDefaults;
  return words[text] || words[text.replace(/[\r\n]/g, '')] || text;
}
