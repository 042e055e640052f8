import { MINUTE } from '../../base/durations';
import { CityState } from '../../boot/cityEntry';
import { System } from '../../data/System';
import { clock } from '../../engine/clock';
import { store } from '../../engine/store';
import { every } from '../../engine/timers';
import { Global } from '../../uikit/panel';
import { buildings, enterBuilding } from '../../uikit/panels/buildings';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { CityAmbience } from './CityAmbience';
import { CameraOperations } from './camera/CameraOperations';
import { BattleLayer } from './view/BattleLayer';
import { BuildingTitle, houseOf } from './view/BuildingTitle';
import { CityLayer } from './view/CityLayer';
import { daylightAt } from './view/daylight';

/** The first view shows the middle of the city. */
const FIRST_SCROLL = 306;
const MIDNIGHT = 0;
const SWAY_TIME = 6000;
/** Nobody sees smaller steps of something so slow. */
const SWAY_STEP = 64;

/** What lies behind all panels: the city, or the field of a battle. */
export const CityScene = store(
  class extends CameraOperations {
    /** The server has night, whatever the player's clock says. */
    dayNight = 0;
    /** The map of the current battle. */
    mapID = 0;
    cityLayer?: CityLayer;
    /** Of the screen, when the map was last put in its place. */
    private sight = 0;
    private battleLayer?: BattleLayer;
    private readonly titles = new Map<number, BuildingTitle>();

    enterCity() {
      const { mapLayer, STAGE_MAX_HEIGHT } = Global;
      mapLayer.active = true;
      const isNew = !this.cityLayer;
      const city = this.cityLayer ?? this.initCity();
      this.battleLayer?.remove();
      this.onResize();
      this.showDaylight();
      city.y = STAGE_MAX_HEIGHT - city.height;
      mapLayer.add(city);
      CityAmbience.checkRoleEffect();
      if (isNew) city.scrollX = FIRST_SCROLL;
    }

    enterBattle(mapId: number) {
      Global.mapLayer.active = true;
      this.mapID = mapId;
      this.battleLayer ??= new BattleLayer();
      this.cityLayer?.remove();
      Global.mapLayer.add(this.battleLayer);
      this.battleLayer.show(mapId);
    }

    /** Main screens do without the city while something else covers them. */
    showMapLayer(isShown: boolean) {
      if (!CityState.isInCity) return;
      Global.mapLayer.active = isShown;
      if (isShown) CityAmbience.checkRoleEffect();
    }

    /** The city stands on the lower edge of the screen, a battle stays in the middle. */
    onResize() {
      if (this.isCamera) return;
      const { SIGHT_HEIGHT, STAGE_MAX_HEIGHT, mapLayer } = Global;
      const isBattle = !!this.battleLayer?.parent;
      const y = isBattle ? mapLayer.y + (SIGHT_HEIGHT - this.sight) / 2 : SIGHT_HEIGHT - STAGE_MAX_HEIGHT;
      this.sight = SIGHT_HEIGHT;
      for (const layer of [Global.mapLayer, Global.unitLayer, Global.unitMiddleLayer]) layer.y = y;
    }

    getBuildingTitleDatas() {
      return buildings;
    }

    /** The sign of a building, once the city is there. */
    getBuildingTitle(id: number) {
      return this.titles.get(id);
    }

    /** Moves the city so that a building stands near the middle. */
    watchCenter(id: number) {
      const title = this.titles.get(id);
      if (title && this.cityLayer) this.cityLayer.scrollX = title.x - Global.STAGE_WIGTH / 2;
    }

    /** Signs hang where the server has told of a system, and say whether there is something new. */
    refreshRed() {
      for (const [id, title] of this.titles) {
        title.visible = !!SystemOpen.getData(id);
        title.redDot.visible = SystemOpen.isRed(id) || (id === System.ARENA && SystemOpen.isRed(System.TEAM_ARENA));
      }
    }

    refreshIconSai() {
      for (const [id, { saiIcon }] of this.titles) if (saiIcon) saiIcon.visible = SystemOpen.isKuaFuBattle(id);
    }

    private initCity() {
      const city = new CityLayer();
      this.cityLayer = city;
      CityAmbience.setContainer(city.life, city.air);
      buildings.forEach((building, i) => {
        const title = city.titleBox.add(new BuildingTitle(building, i % 2 === 1));
        city.titleBox.add(houseOf(building, title), 0);
        title.on('tap', this, () => enterBuilding(building.id));
        this.titles.set(building.id, title);
      });
      this.refreshRed();
      this.refreshIconSai();
      every(city, 'daylight', 1000 * MINUTE, () => this.showDaylight());
      every(city, 'signs', SWAY_STEP, () => this.sway());
      return city;
    }

    private sway() {
      if (!this.cityLayer?.live) return;
      const share = (clock.time % SWAY_TIME) / SWAY_TIME;
      for (let i = 0; i < buildings.length; i++) this.titles.get(buildings[i].id)?.sway(share);
    }

    get daylight() {
      const now = new Date(clock.now);
      return daylightAt(this.dayNight ? MIDNIGHT : now.getHours() + now.getMinutes() / 60);
    }

    private showDaylight() {
      this.cityLayer?.showLight(this.daylight);
    }
  },
);
