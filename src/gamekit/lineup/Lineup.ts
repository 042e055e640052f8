import type { CombatPosTeamInfo } from '../../net/records';
import type { DataHero } from '../cells/GridData';
import { emptyTeam, getBagIdx, getHelpIdx, isEmpty, PLACES, storedTeam, type Team } from '../fights/teams';

/** A team that the player has not looked at goes back as it came. */
const asStored = (stored: CombatPosTeamInfo | undefined) =>
  emptyTeam.map((_, i) => stored?.netList.find(({ pos }) => pos === i + 1)?.bagIndex ?? 0).join('|');
const NOBODY = Array(PLACES).fill(0).join('|');

/** One team, or several of which one is on the field. */
export class Lineup {
  curTeamIdx = 0;
  private readonly teams: Team[];
  private readonly seen = new Set([0]);

  constructor(
    private readonly stored: readonly CombatPosTeamInfo[],
    /** Who can be chosen. */
    readonly heroes: readonly DataHero[],
    readonly count: number,
  ) {
    this.teams = Array.from({ length: count }, (_, i) => (stored[i] ? storedTeam(stored[i], heroes) : emptyTeam));
  }

  get isTeamMode() {
    return this.count > 1;
  }
  get isLast() {
    return this.curTeamIdx === this.count - 1;
  }

  get team() {
    return this.teams[this.curTeamIdx];
  }
  set team(team) {
    this.teams[this.curTeamIdx] = team;
  }
  get all(): readonly Team[] {
    return this.teams;
  }
  get others(): readonly Team[] {
    return this.teams.filter((_, i) => i !== this.curTeamIdx);
  }

  /** The team that has this very hero, from 0, or -1. */
  teamOf(isMeant: (hero: DataHero) => boolean) {
    return this.teams.findIndex((team) => team.some((hero) => hero && isMeant(hero)));
  }

  show(team: number) {
    this.curTeamIdx = team;
    this.seen.add(team);
  }

  /** What the server is told. Nothing as long as a team has nobody. */
  written(): { lineup: string; helpers: string } | undefined {
    if (!this.isTeamMode) {
      return isEmpty(this.team) ? undefined : { lineup: getBagIdx(this.team), helpers: getHelpIdx(this.team) };
    }
    const texts = this.teams.map((team, i) => (this.seen.has(i) ? getBagIdx(team) : asStored(this.stored[i])));
    if (texts.includes(NOBODY)) return undefined;
    // There is always room for three.
    return { lineup: [...texts, '', ''].slice(0, 3).join(','), helpers: '' };
  }
}
