/*
 * Serves several events with one page of goals. The panel id of the tab picks a Look, which gives
 * the pictures, the sentence on the banner and the page that its link opens.
 */
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { fontA } from '../../../uikit/markup';
import { Lang, only, Panel, PanelManager } from '../../../uikit/panel';
import { GoalsPage } from '../goals/GoalsPage';
import { SGdabiaoPanelScene } from './SGdabiaoPanel.scene';

interface Look {
  ground: string;
  title: string;
  about: string;
  /** Where the goals are reached, and what that is called. */
  way: Panel;
  place: string;
}

/**
 * Each about holds {1} where the link with the name of the place goes, so a new entry needs it
 * too.
 */
const looks: Readonly<Record<number, Look>> = {
  [Panel.DIVINE_CRAFT_GOALS]: {
    ground: 'dhjn_bg',
    title: 'h_image_dhjn',
    about: '去{1}兑换道具达到指定次数获得对应奖励',
    way: Panel.EXCHANGE_SHOP,
    place: '折扣兑换商店',
  },
  [Panel.DIVINE_CRAFT_GOALS_297]: {
    ground: 'fbss_bg',
    title: 'h_image_fbss',
    about: '参与{1}达到指定次数可获得奖励',
    way: Panel.SILVER_DUNGEON,
    place: '日常副本',
  },
  [Panel.DIVINE_CRAFT_GOALS_298]: {
    ground: 'dbyl_bg',
    title: 'h_image_dbyl',
    about: '参与{1}达到指定次数获得对应奖励',
    way: Panel.DIVINE_CRAFT_DRAW,
    place: '神奇转盘',
  },
};
/**
 * Without a tab, or with an id that has no entry, the look of DIVINE_CRAFT_GOALS is used, so
 * callers need no check.
 */
const lookOf = (page?: number) => looks[page ?? 0] ?? looks[Panel.DIVINE_CRAFT_GOALS];

/** Rewards for whoever exchanges, fights or spins while the forge is hot. */
export class SGdabiaoPanel extends GoalsPage<typeof SGdabiaoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SGdabiaoPanelScene;

  protected override picturesOf({ panelID }: EventTab) {
    const { ground, title } = lookOf(panelID);
    return { ground: `fuli/${ground}.jpg`, imgTitle: `cn/fuli/${title}.png` };
  }
  protected get way() {
    return lookOf(this.tab?.panelID).way;
  }

  protected override onFirst() {
    // The handler is set once, but way is read at each click, so the link follows the tab that is
    // open then.
    this.ui.txtWay.on('link', this, () => PanelManager.open(this.way));
  }

  override onShow() {
    super.onShow();
    const { about, place } = lookOf(this.tab?.panelID);
    this.ui.txtWay.text = Lang.fill(about, [fontA(Lang.getLang(place), 'way', '#9dffc4')]);
  }
}
