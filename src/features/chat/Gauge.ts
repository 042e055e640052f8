import { set } from '../../engine/set';
import { RichText } from '../../engine/text/RichText';
import { showContent } from '../../gamekit/chatText';
import type { ChatEntry } from './ChatData';

interface Size {
  width: number;
  height: number;
}

/** Knows how much room each text takes, before it is shown. */
export class Gauge {
  private readonly text: RichText;
  private readonly known = new WeakMap<ChatEntry, Size>();

  /** How the text will look. */
  constructor(look: { width: number; fontSize: number; leading: number }) {
    this.text = set(new RichText(), look);
  }

  of(message: ChatEntry): Size {
    let size = this.known.get(message);
    if (!size) {
      showContent(this.text, message);
      size = { width: this.text.textWidth, height: this.text.textHeight };
      this.known.set(message, size);
    }
    return size;
  }
}
