import { disconnected } from '../../base/moments';
import { askFight } from './askFight';

let lines = 0;
disconnected.add(() => {
  lines++;
});

/**
 * What the player looked at before he went to see a fight again: he goes on from there. `this.again.see(match, () =>
 * Msg.CG_...)`, and in the panel to which he comes back `again.takeBack()`, which tells it once. Nobody comes back from a lost
 * connection.
 */
export class SeenAgain<T> {
  private seen?: { about: T; line: number };

  see(about: T, send: () => boolean) {
    const refused = () => {
      this.seen = undefined;
    };
    this.seen = { about, line: lines };
    if (!askFight(send, { refused })) refused();
  }

  takeBack(): T | undefined {
    const { seen } = this;
    this.seen = undefined;
    return seen?.line === lines ? seen.about : undefined;
  }
}
