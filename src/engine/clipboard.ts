import { store } from './store';

export const clipboard = store(
  class {
    /** What the game has copied last. */
    text = '';

    /** Whether the host took it. */
    async copy(text: string): Promise<boolean> {
      this.text = text;
      if (typeof document === 'undefined') return true;
      try {
        await navigator.clipboard.writeText(text);
        return true;
      } catch {
        return copyBySelecting(text);
      }
    }
  },
);

/** For pages that may not write to the clipboard by themselves, such as those served without encryption. */
function copyBySelecting(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.position = 'fixed';
  field.style.opacity = '0';
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}
