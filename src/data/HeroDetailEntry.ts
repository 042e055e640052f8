import type { HeroDynamicInfo, HeroStaticInfo } from '../net/generated/records';

/** A hero: what all of its kind have, and what this one has become. */
export interface HeroDetailEntry {
  staticData: HeroStaticInfo;
  dynamicData: HeroDynamicInfo;
}
