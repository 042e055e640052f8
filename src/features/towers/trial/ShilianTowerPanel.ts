import { ResLoader } from '../../../base/ResLoader';
import { Help } from '../../../data/Help';
import { heroFiles } from '../../../gamekit/fighters/files';
import { cloudFiles, openClouds } from '../../../gamekit/openClouds';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { enterTower } from '../../../gamekit/towers/enterTower';
import { floorsOf } from '../../../gamekit/towers/floorsOf';
import { showStoreys } from '../../../gamekit/towers/showStoreys';
import type { ItemInfo, ShilianTowerBodyInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { setDot } from '../../../uikit/rewards';
import { ShilianBoxPanel } from './ShilianBoxPanel';
import { ShilianInfoPanel } from './ShilianInfoPanel';
import { ShilianRankPanel } from './ShilianRankPanel';
import { ShilianRewardPanel } from './ShilianRewardPanel';
import { ShilianSelectStarPanel } from './ShilianSelectStarPanel';
import { ShilianTowerPanelScene } from './ShilianTowerPanel.scene';
import { Dot, Trial } from './trialTower';

const STOREYS = 3;
const SKY = 'shilian/sky.jpg';
const pictureOf = (isLit: boolean) => `shilian/tower_huibai${isLit ? '_1' : ''}.png`;

/** Where one button stands alone, and where two stand side by side. */
const ALONE = 300;
const BESIDE = [150, 430] as const;

interface Floor {
  lv: number;
  bodyIDs: readonly ShilianTowerBodyInfo[];
  items: readonly ItemInfo[];
}
const NOTHING: Floor = { lv: 0, bodyIDs: [], items: [] };

/** The trial tower: three stars can be earned on each floor, also later. */
export class ShilianTowerPanel extends BasePanel<typeof ShilianTowerPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShilianTowerPanelScene;
  override res = cloudFiles;
  private list: readonly Floor[] = [];
  /** The highest floor that was won: it can be swept. */
  private nowLv = 0;
  private saodangCnt = -1;
  private hasReward = false;
  /** Where the player has stood at the last look. */
  private seen?: number;

  protected override query() {
    return Msg.CG_SHILIAN_TOWER_QUERY();
  }

  // Messages

  /** The page comes with its pictures. */
  GC_SHILIAN_TOWER_QUERY({ sweepCnt, sweepLv, floors, combatType }: ReceivedFields['GC_SHILIAN_TOWER_QUERY']) {
    const bodies = floors[0]?.bodyIDs.map(({ body }) => body) ?? [];
    ResLoader.load([SKY, pictureOf(false), pictureOf(true), ...heroFiles(bodies)], {
      priority: 0,
      done: () => {
        this.list = floorsOf<Floor>(floors, NOTHING, STOREYS);
        this.nowLv = sweepLv;
        this.saodangCnt = sweepCnt;
        Trial.combatType = combatType;
        this.answered();
      },
    });
  }

  /** A floor that was swept or fought again counts here as well. */
  GC_SHILIAN_TOWER_DETAIL_QUERY({ sweepCnt }: ReceivedFields['GC_SHILIAN_TOWER_DETAIL_QUERY']) {
    this.saodangCnt = sweepCnt;
    this.refresh();
  }

  GC_SHILIAN_TOWER_DOT({ dots }: ReceivedFields['GC_SHILIAN_TOWER_DOT']) {
    this.hasReward = (dots & (Dot.STARS | Dot.PASS)) > 0;
    this.refresh();
  }

  // The page

  private get floor() {
    return this.list.at(-1)?.lv ?? 0;
  }

  protected override onFirst() {
    this.setFull();
    this.press('btnReturn', () => this.close());
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.TRIAL_TOWER));
    this.press('btnPaihang', () => ShilianRankPanel.instance.open());
    this.press('btnReward', () => ShilianRewardPanel.instance.open());
    this.press('btnStar', () => ShilianSelectStarPanel.instance.open());
    this.press('btnShop', () => ShilianBoxPanel.instance.open());
    this.press('btnSkip', () => Trial.fight(`${this.floor}|1`));
    this.press('btnSd', () => ShilianInfoPanel.instance.show(this.nowLv, true));
  }

  override onShow() {
    const { ui, floor } = this;
    ui.sky.skin = SKY;
    showStoreys(ui.list, this.list, {
      picture: pictureOf,
      guardsOf: ({ bodyIDs }) => bodyIDs.flatMap(({ body }) => body || []),
      fight: ({ lv }) => Trial.fight(lv),
      look: ({ lv }) => ShilianInfoPanel.instance.show(lv, false),
      more(row, { items: [item] }) {
        row.boxReward.visible = !!item;
        if (!item) return;
        row.reward.setItemData(item);
        row.reward.setLeftCorner('首通');
      },
    });
    setDot(ui.btnReward, this.hasReward);
    this.showWays(floor);
    ui.btnSd.label = Lang.getLangArg('速战第{1}层', [this.nowLv]);
    if (this.saodangCnt >= 0) ui.txtBuyCnt.rawText = Lang.getLang('今日剩余速战次数：') + this.saodangCnt;
    ui.boxCount.visible = !!ui.txtBuyCnt.text;
  }

  /** The first floor has none below it, and the end of the tower none above. */
  private showWays(floor: number) {
    const { btnSd, btnSkip } = this.ui;
    btnSd.visible = floor !== 1;
    btnSkip.visible = floor > 0;
    const areBoth = btnSd.visible && btnSkip.visible;
    btnSd.x = areBoth ? BESIDE[0] : ALONE;
    btnSkip.x = areBoth ? BESIDE[1] : ALONE;
  }

  protected override onAppear() {
    enterTower(this.shown, this.ui, this.floor > (this.seen ?? this.floor), (rise) => openClouds(this, rise));
    this.seen = this.floor;
  }
}
