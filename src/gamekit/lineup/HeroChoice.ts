/*
 * Lets the player pick heroes for a line-up from a list filtered by camp and job. The selected
 * tabs are themselves the filter: each tap on them runs `fill`, which reads them anew and shows
 * the heroes that fit. `heroes` is assigned from outside and has to be there before `show`, which
 * stores line-up and kind of fight for the cells. A tapped hero is only reported through `tapped`;
 * after the line-up changes, `show` must run again to renew the marks.
 */
import { GridPreset, GridType } from '../../data/GridPreset';
import { onLongPress } from '../../engine/controls/gestures';
import type { ViewOf } from '../../engine/scene';
import { Lang, Msg, RoleData } from '../../uikit/panel';
import { hasPageFor } from '../../uikit/panels/SystemOpen';
import { Level } from '../cells/cellRules';
import type { Grid } from '../cells/Grid';
import type { DataHero } from '../cells/GridData';
import type { FightKind } from '../fights/fights';
import { isNamesake, isSame } from '../fights/teams';
import type { Lineup } from './Lineup';
import type { lineupScene } from './lineupScene';
import { LIST } from './places';

const CELL = 118;
const WITH_LIFE = 148;
const JOB_ROW = 68;
const HOLD = 1000;
/** As the buttons stand, from left to right. */
const JOBS = [1, 2, 5, 4, 3];

/** The shade over a chosen hero. */
const ABOVE = { zOrder: Level.MARK };

/** Not shown for a fight that nobody fights in. */
const SHARED_AS = 0;

/** The heroes that the player can choose from, by camp and job. */
export class HeroChoice {
  heroes: readonly DataHero[] = [];
  private lineup!: Lineup;
  private kind: FightKind = {};

  constructor(
    private readonly ui: ViewOf<ReturnType<typeof lineupScene>>,
    private readonly tapped: (hero: DataHero) => void,
  ) {
    const { btnAll, camps, btnAllJobs, jobs, btnJobs } = ui;
    // A new filter starts the list at the top, whereas `show` passes on what its caller wants.
    const filter = () => this.fill('top');
    camps.on('tap', this, filter);
    jobs.on('tap', this, filter);
    btnAll.on('tap', this, () => {
      camps.selected = -1;
      filter();
    });
    btnAllJobs.on('tap', this, () => {
      jobs.selected = -1;
      filter();
    });
    btnJobs.on('tap', this, () => this.unfold(!ui.boxJobs.visible));
  }

  /** All heroes again. */
  reset() {
    // Clears the filter without refilling the list; the cells change with the next `show`.
    this.ui.camps.selected = this.ui.jobs.selected = -1;
    this.unfold(false);
  }

  show(lineup: Lineup, kind: FightKind, from?: 'top') {
    this.lineup = lineup;
    this.kind = kind;
    // Set before filling, as cells that show life are taller.
    this.ui.scroll.cellHeight = kind.showsLife ? WITH_LIFE : CELL;
    this.fill(from);
  }

  private unfold(on: boolean) {
    const { boxJobs, btnJobs, scroll } = this.ui;
    boxJobs.visible = on;
    btnJobs.skin = `common/btn_${on ? 'up' : 'down'}.png`;
    // The list moves down by the height of the row of jobs while that is unfolded.
    scroll.top = LIST + (on ? JOB_ROW : 0);
  }

  private fill(from?: 'top') {
    const { btnAll, camps, btnAllJobs, jobs, scroll } = this.ui;
    // Nothing selected is -1, which becomes 0 and lets every camp pass; the first tab is camp 1.
    const camp = camps.selected + 1;
    // Tabs are not in the order of job numbers: the third gives job 5. At -1 the lookup is
    // `undefined`, which means all jobs.
    const job = JOBS[jobs.selected];
    btnAll.selected = !camp;
    btnAllJobs.selected = !job;
    const fitting = this.heroes.filter((hero) => (!camp || hero.camp === camp) && (!job || hero.job === job));
    scroll.show(fitting, ({ grid }, hero) => this.fillCell(grid, hero), from);
  }

  private fillCell(grid: Grid, hero: DataHero) {
    const { lineup, kind } = this;
    const isChosen = lineup.team.some((other) => isSame(hero, other));
    // Negative when the hero is in no team.
    const team = lineup.teamOf((other) => isSame(hero, other));
    grid.setType(GridPreset.HERO2 | (kind.showsLife ? GridType.GRID_TYPE5 : 0));
    grid.isPercentExp = kind.showsLife === 'percent';
    grid.setData(hero);
    grid.setChoose(isChosen);
    // Locked while a namesake stands in one of the teams, unless this hero is itself chosen.
    grid.setLock(!isChosen && lineup.teamOf((other) => isNamesake(hero, other)) >= 0);
    // Teams count from 0, so team 0 is written as the first.
    grid.setTeamName(lineup.isTeamMode && team >= 0 ? Lang.getLangArg('第{1}队', [team + 1]) : '', '#fffded', ABOVE);
    grid.setLeftCorner(hero.helphero ? '助' : '');
    grid.setClick(() => this.tapped(hero));
    onLongPress(grid, HOLD, () => {
      // Checked when the press happens: helpers and drafted heroes are not shared.
      if (hero.helphero || kind.areDrafted || !hasPageFor('GC_HERO_SHARE_DATA')) return;
      Msg.CG_HERO_SHARE_DATA(SHARED_AS, RoleData.uuid, hero.index);
    });
  }
}
