// What the player has switched on and off: music, sounds, parts of the chat.
import { answer, greet, type Player, state } from '../kit';

/** 0 until the player changes something. */
const settings = state('settings', () => ({ flags: 0 }));

const send = (player: Player) => player.send.GC_SETTING_SYSTEM(settings(player));

greet(send);
answer({
  CG_SETTING_SYSTEM(player, flags) {
    settings(player).flags = flags;
    send(player);
  },
});
