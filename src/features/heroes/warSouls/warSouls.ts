import { store } from '../../../engine/store';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { PerHero } from '../../../gamekit/bags/PerHero';
import { type ReceivedFields, set, WuhunJuexingInfo } from '../../../uikit/panel';

type Told<K extends keyof ReceivedFields> = ReceivedFields[K];

/** How a star stands. */
export const Star = { TOO_FEW_STARS: 0, CURRENT: 1, FULL: 2, WAITING: 3 } as const;
/** Bits of what waits. */
const Dot = { AWAKEN: 2, REFINE: 4 } as const;

export interface WarSoul {
  name: string;
  /** From 1 to 5: its beast, its sky and the places of its stars. */
  look: number;
  /** Five, in their order. The last one is the star of destiny. */
  stars: readonly WuhunJuexingInfo[];
  isUnlocked: boolean;
  dots: number;
}

export const canAwaken = ({ dots }: WarSoul) => (dots & Dot.AWAKEN) > 0;
export const canRefine = ({ dots }: WarSoul) => (dots & Dot.REFINE) > 0;

/** The one to go on with. */
export const firstOpen = ({ stars }: WarSoul) => stars.find(({ status }) => status !== Star.FULL) ?? stars.at(-1);

/** A star has grown. The next one's turn comes when it is full, if the hero is ready for that. */
export function withStar(stars: readonly WuhunJuexingInfo[], grown: WuhunJuexingInfo, heroStars: number) {
  const at = stars.findIndex(({ id }) => id === grown.id);
  return stars.map((star, i) => {
    if (i === at) return grown;
    const isNext = i === at + 1 && at >= 0 && grown.status === Star.FULL && star.status === Star.WAITING;
    if (!isNext) return star;
    const status = heroStars >= star.star ? Star.CURRENT : Star.TOO_FEW_STARS;
    return set(new WuhunJuexingInfo(), { ...star, status });
  });
}

/** War souls of heroes, as far as the server has told of them. */
export const WarSouls = store(
  class {
    private readonly told = new PerHero<WarSoul>();
    of = this.told.of.bind(this.told);
    at = this.told.at.bind(this.told);

    GC_WUHUN_JUEXING_QUERY({ heroIndex, name, icon, stages, isUnlocked, dots }: Told<'GC_WUHUN_JUEXING_QUERY'>) {
      this.told.tell(heroIndex, { name, look: icon, stars: stages, isUnlocked: isUnlocked !== 0, dots });
    }
    GC_WUHUN_JUEXING_UP({ heroIndex, stage, dots }: Told<'GC_WUHUN_JUEXING_UP'>) {
      const soul = this.at(heroIndex);
      const heroStars = HeroBag.getGridDataByIndex(heroIndex)?.star ?? 0;
      if (soul) this.told.tell(heroIndex, { ...soul, dots, stars: withStar(soul.stars, stage, heroStars) });
    }
    GC_WUHUN_UNLOCK({ heroIndex, dots }: Told<'GC_WUHUN_UNLOCK'>) {
      const soul = this.at(heroIndex);
      if (soul) this.told.tell(heroIndex, { ...soul, dots, isUnlocked: true });
    }
    GC_WUHUN_LV_UP({ heroIndex, dots }: Told<'GC_WUHUN_LV_UP'>) {
      const soul = this.at(heroIndex);
      if (soul) this.told.tell(heroIndex, { ...soul, dots });
    }
    /** Whoever is reborn has none any more. */
    GC_HERO_REBORN({ heroIndex }: Told<'GC_HERO_REBORN'>) {
      const hero = HeroBag.getGridDataByIndex(heroIndex);
      if (hero) this.told.forget(hero);
    }
  },
);
