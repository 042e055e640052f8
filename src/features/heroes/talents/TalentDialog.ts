import type { Scene } from '../../../engine/scene';
import { BasePanel } from '../../../uikit/panel';

/** One talent of a hero: its slot, and which of the three in there, from 1 on. */
interface Place {
  heroIndex: number;
  tianfuId: number;
  subId: number;
}

/** A dialog about one talent. It comes with the server's answer, and acts on what that was about. */
export abstract class TalentDialog<S extends Scene, Told extends Omit<Place, 'subId'>> extends BasePanel<S> {
  private wanted?: Place;
  protected told!: Told;

  show(heroIndex: number, tianfuId: number, subId = 0) {
    this.wanted = { heroIndex, tianfuId, subId };
    this.present();
  }
  protected override query() {
    const { heroIndex, tianfuId, subId } = this.wanted!;
    return this.askFor(heroIndex, tianfuId, subId);
  }
  protected abstract askFor(heroIndex: number, tianfuId: number, subId: number): boolean;

  /** Also what the server tells after a change. */
  protected hear(told: Told & Partial<Place>) {
    if (!this.isAbout(told)) return;
    this.told = told;
    this.answered();
  }

  /** It is done: nothing is left to ask for. */
  protected done(about: Omit<Place, 'subId'> & Partial<Place>) {
    if (this.isOpened && this.isAbout(about)) this.close();
  }

  private isAbout({ heroIndex, tianfuId, subId }: Omit<Place, 'subId'> & Partial<Place>) {
    const { wanted } = this;
    if (wanted?.heroIndex !== heroIndex || wanted.tianfuId !== tianfuId) return false;
    return subId === undefined || subId === wanted.subId;
  }
}
