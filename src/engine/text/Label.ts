import { textDefaults } from '../textDefaults';
import type { Look } from './layout';
import { latinWords } from './lines';
import { TextNode } from './TextNode';
import { inOneLine, type Wording } from './written';

/** A text with one look. What is set on it is shown in the player's language. */
export class Label extends TextNode {
  protected readonly joins = latinWords;
  private shown = '';
  private isRaw = false;

  /** As it is shown. */
  get text(): string {
    return this.shown;
  }
  set text(value: Wording | number) {
    this.show(typeof value === 'number' ? String(value) : translated(value), false);
  }

  /** For what players have written, and what is the same in all languages. Where lines don't wrap it has only one. */
  get rawText(): string {
    return this.shown;
  }
  set rawText(value: string | number) {
    this.show(String(value), true);
  }

  /** Words of the game end in dots, for want of room. Players write as much as they like. */
  get isCut() {
    return !this.isRaw && !!this.laid.isCut;
  }

  private show(text: string, isRaw: boolean) {
    if (text === this.shown && isRaw === this.isRaw) return;
    this.shown = text;
    this.isRaw = isRaw;
    this.changed();
    this.emit('change');
  }

  protected pieces(look: Look) {
    const text = this.isRaw && !this.wrap ? inOneLine(this.shown) : this.shown;
    return [{ text, look }];
  }
}

export function translated(text: string): string {
  const { words } = textDefaults;
  return words[text] || words[text.replace(/[\r\n]/g, '')] || text;
}
