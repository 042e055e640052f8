import { SoundManager } from '../../../base/SoundManager';
import { CAMPS } from '../../../data/camps';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { Formation, placePictures } from '../../../gamekit/fighters/Formation';
import { showRestraint } from '../../../gamekit/fights/entries';
import { getBagIdx, isEmpty, isNamesake, isSame, placed, swapped } from '../../../gamekit/fights/teams';
import { ifSure } from '../../../uikit/ifSure';
import { BasePanel, only, Toast } from '../../../uikit/panel';
import { DiLaoTeamPanelScene } from './DiLaoTeamPanel.scene';
import { positions } from './places';
import { nobody, touched } from './team';

const GROWN_TOGETHER = '#61e9f4';

/** Who rides into the prison: five at most, and nobody twice. */
export class DiLaoTeamPanel extends BasePanel<typeof DiLaoTeamPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DiLaoTeamPanelScene;
  override res = [...placePictures];
  private team = nobody;
  private formation!: Formation;
  private begin?: (team: string) => void;

  /** `begin` hears who was chosen, by their places. */
  show(begin: (team: string) => void) {
    this.begin = begin;
    this.present();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    this.formation = ui.field.add(new Formation(1, positions));
    this.formation.tapped = (place) => {
      SoundManager.playOnClickSound();
      this.change(place, placed(this.team, place, undefined));
    };
    this.formation.swapped = (from, to) => {
      this.team = swapped(this.team, from, to);
    };
    this.press('btnAll', () => {
      ui.camps.selected = -1;
      this.showHeroes('top');
    });
    this.press('camps', () => this.showHeroes('top'));
    this.press('btnInfo', () => showRestraint());
    this.press('btnSave', () => this.save());
    this.press('btnBack', () => this.close());
  }

  override onShow() {
    this.team = nobody;
    this.ui.camps.selected = -1;
    this.formation.show(this.team.map(() => undefined));
    this.showHeroes('top');
  }

  protected override onHide(_fromClose: boolean) {
    this.formation.clear();
  }

  private showHeroes(from?: 'top') {
    const { btnAll, camps, list } = this.ui;
    const camp = CAMPS[camps.selected];
    btnAll.selected = !camp;
    const heroes = HeroBag.getActiveHeros().filter((hero) => !camp || hero.camp === camp);
    list.show(
      heroes,
      ({ cell }, hero) => {
        const isChosen = this.team.some((other) => isSame(hero, other));
        cell.setData(hero);
        cell.setTopText(String(hero.lv), hero.isGongMing ? GROWN_TOGETHER : undefined);
        cell.setChoose(isChosen);
        cell.setLock(!isChosen && this.team.some((other) => isNamesake(hero, other)));
        cell.setClick(() => this.touch(hero));
      },
      from,
    );
  }

  private touch(hero: DataHero) {
    const change = touched(this.team, hero);
    if ('refusal' in change) Toast.show(change.refusal);
    else this.change(change.place, change.team);
  }

  private change(place: number, team: typeof nobody) {
    this.team = team;
    this.formation.put(place, team[place]?.body);
    this.showHeroes();
  }

  /** The panel goes when the run is there; after a refusal the choice still stands. */
  private save() {
    const begin = () => this.begin?.(getBagIdx(this.team));
    if (isEmpty(this.team)) Toast.show('至少上阵一个英雄');
    else if (this.team.includes(undefined)) ifSure(['当前仍有位置可上阵武将，是否直接开战？'], begin);
    else begin();
  }
}
