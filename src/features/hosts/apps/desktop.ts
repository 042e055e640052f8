import { Global } from '../../../base/Global';
import { store } from '../../../engine/store';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { inAppAs } from '../inApp';

const state = store(
  class {
    /** Waits for the app to say that the game is on the desktop. */
    done?: (isThere: boolean) => void;
  },
);

function settle(isThere: boolean) {
  const { done } = state;
  state.done = undefined;
  if (isThere) done?.(true);
}

/** Puts the game on the player's desktop. */
export function addShortcut(shortcut?: object, done = (_isThere: unknown) => {}) {
  const add = inAppAs('addShortcut', 'saveAppToDesktop', 'installShortcut');
  const fail = () => {
    settle(false);
    const isIphone = Global.getPfString() === 'ios';
    Toast.show(isIphone ? '添加桌面失败,请从桌面入口进入游戏' : '添加桌面失败');
  };
  state.done = done;
  if (add) add({ ...shortcut, success: () => settle(true), fail });
  else fail();
}

/** Some apps leave the game for that, and say nothing more: when the player is back, it can be looked up. */
export function lookForShortcut(shortcut?: object) {
  if (!state.done) return;
  inAppAs(
    'queryShortcut',
    'checkShortcut',
    'hasShortcutInstalled',
  )?.({
    ...shortcut,
    success(answer: unknown) {
      const { exist, installed = exist } = fieldsOf(answer);
      settle(answer === true || installed === true);
    },
    fail: () => settle(false),
  });
}
