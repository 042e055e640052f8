import { CityOrder, cityEntered } from '../../boot/cityEntry';
import { arePopupsHeld, PopupQueue } from '../../data/PopupQueue';
import { store } from '../../engine/store';
import { after, stop } from '../../engine/timers';
import { ReceiveOrder } from '../../net/receive';
import { once } from '../../uikit/Consent';
import { Curtain } from '../../uikit/Curtain';
import { LoadingOverlay } from '../../uikit/LoadingOverlay';
import { Global, receive } from '../../uikit/panel';
import { awaitDeed, awaitServer, unlockOf } from '../../uikit/waiting';

/** Fights between players of several servers may begin so long after the question has been dealt with. */
const LATEST = 10_000;

/** The fight that the player has asked for or is shown. */
export const Fighting = store(
  class {
    /** From the question until the player has left the result. Nothing opens by itself meanwhile. */
    isOn = false;
    /** The fight or its result may still come. */
    isAwaited = false;
    private isCovered = false;

    /** What the server tells now is the fight, or what it has come to. */
    arrives() {
      PopupQueue.handup(true);
      this.isOn = true;
      this.isAwaited = false;
      this.cover(false);
      unlockOf(this);
    }

    /** One fight at a time: meanwhile nothing can be touched. */
    cover(on: boolean) {
      if (on === this.isCovered) return;
      this.isCovered = on;
      if (on) LoadingOverlay.instance.open();
      else LoadingOverlay.instance.close();
    }

    /** No fight comes. */
    over() {
      this.isOn = false;
      this.cover(false);
    }

    /** Whether a fight is skipped belongs to that fight alone. */
    forget() {
      stop(this, 'late');
      this.isAwaited = false;
      Global.IsQuickBattle = false;
    }
  },
);

arePopupsHeld.when(() => Fighting.isOn);
cityEntered.add(() => {
  Fighting.isOn = false;
}, CityOrder.CITY);

export interface Wish {
  /** The player wants to see nothing but its result. */
  isQuick?: boolean;
  /** None comes: the server refuses, is silent for too long, or is gone. */
  refused?(): void;
  /** The server may answer with something else, such as what many fights have brought. */
  orElse?(): void;
}

/**
 * Every fight is asked for with it: `askFight(() => Msg.CG_COMBAT_BEGIN(id, Combat.FIEF), { isQuick: true })`. Until the
 * player has left its result, nothing opens by itself. False when nothing was sent.
 */
export function askFight(send: () => boolean, { isQuick = false, refused, orElse }: Wish = {}): boolean {
  let isSent = false;
  // Dialogs lie above what covers the screen.
  once(() => {
    isSent = send();
  });
  if (!isSent) return false;
  Fighting.forget();
  const settled = (isAnswered: boolean) => {
    if (!Fighting.isAwaited) return;
    if (isAnswered) after(Fighting, 'late', LATEST, () => Fighting.forget());
    else Fighting.forget();
    Fighting.over();
    if (isAnswered) orElse?.();
    else refused?.();
  };
  if (orElse) awaitDeed(Fighting, settled);
  else awaitServer(Fighting, settled);
  Fighting.isOn = Fighting.isAwaited = true;
  Fighting.cover(true);
  Global.IsQuickBattle = isQuick;
  return true;
}

receive(
  {
    GC_COMBAT_BEGIN() {
      // From here on the stage changes, until the field is there.
      Curtain.instance.fall();
      if (!Fighting.isAwaited) Fighting.forget();
      Fighting.arrives();
    },
  },
  ReceiveOrder.STORES,
);
// Whoever shows the result has read by then whether the fight was skipped. One that nobody takes is not that of the fight for
// which the player waits.
receive({ GC_COMBAT_FINISH: () => Fighting.isAwaited || Fighting.forget() }, ReceiveOrder.LAST);
