import type { GamePage } from './Host';

type Area = Readonly<Record<'left' | 'top' | 'width' | 'height', number>>;

/**
 * The app's way into the players' club: a button of its own above the game. There nobody sees it; here it has an edge, and
 * says when it was met.
 */
export function clubButton(page: GamePage, { left, top, width, height }: Area) {
  const { document } = page as unknown as Partial<Pick<typeof globalThis, 'document'>>;
  const button = document?.createElement('button');
  if (button) {
    const place = `position:fixed;left:${left}px;top:${top}px;width:${width}px;height:${height}px`;
    button.style.cssText = `${place};border:2px dashed #fff8;background:none;color:#fff;visibility:hidden`;
    button.onclick = () => {
      button.textContent = 'The club opens';
      button.style.background = '#2b3446';
    };
    document?.body.append(button);
  }
  const show = (visibility: string) => () => {
    if (button) button.style.visibility = visibility;
  };
  return { show: show('visible'), hide: show('hidden') };
}
