import { Moment } from '../../base/moments';
import { Register } from '../../base/registers';
import type { BasePanel } from '../../uikit/panel';
import type { DataHero } from '../cells/GridData';

/** The tabs, from the left. */
export const HeroTab = { TRAIN: 0, STAR: 1, FUWEN: 2, WUHUN: 3, ZHANFA: 4 } as const;
export type HeroTab = (typeof HeroTab)[keyof typeof HeroTab];

/** Places around the hero for what other features do with him. They can be seen as soon as they are filled. */
export type HeroButton = 'btnSoul' | 'btnTalent' | 'btnReset' | 'btnSkin' | 'btnShare' | 'btnCommen';

interface Hanging {
  /** Whether this hero has it, under this tab. Everybody does, unless it says so. */
  isShown?(hero: DataHero, tab: number): boolean;
  /** Whether something can be done there now: a red dot. */
  hasNews?(hero: DataHero): boolean;
  /** Whether something better would fit there: a jade arrow. */
  hasBetter?(hero: DataHero): boolean;
}

export interface HeroPage extends Hanging {
  /** Shown in the window while the tab is chosen. It reads `HeroWatch`, and is told to `refresh` whenever that changes. */
  page(): BasePanel;
  /** Asks the server for what it shows of a hero. With `isKnown`, the last hero stays until that is there. */
  ask?(hero: DataHero): unknown;
  isKnown?(hero: DataHero): boolean;
  /** The equipment makes room for it, or the hero as well. Then the page is as high as the window. */
  covers?: 'equipment' | 'hero';
  /** Says no to a hero who has the tab, with a word to the player. */
  isRefused?(hero: DataHero): boolean;
}

interface HeroAction extends Hanging {
  press(hero: DataHero): unknown;
}

const all = new Register<HeroPage | HeroAction>('the place in the hero window');

/**
 * Hangs tabs and buttons into the hero window:
 *
 *     hangInHeroWindow({
 *       [HeroTab.ZHANFA]: { page: () => HeroTacticsPanel.instance, isShown: ({ star }) => star >= 9 },
 *       btnTalent: { press: ({ index }) => Msg.CG_TIANFU_QUERY(index), hasNews: (hero) => !!talents.of(hero)?.isRed },
 *     });
 *
 * When something changes that these go by, `HeroMainPanel.instance.refresh()` looks again.
 */
export const hangInHeroWindow = (more: Partial<Record<HeroTab, HeroPage>> & Partial<Record<HeroButton, HeroAction>>) =>
  all.add(more as Record<string, HeroPage | HeroAction>);

export const pageAt = (tab: number) => all.get(tab) as HeroPage | undefined;
export const actionAt = (button: HeroButton) => all.get(button) as HeroAction | undefined;

/** The window shows a hero, or the same one again: the time to ask the server for what hangs in it. */
export const heroLookedAt = new Moment<[hero: DataHero]>();
