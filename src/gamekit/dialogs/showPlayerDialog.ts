import { GridPreset } from '../../data/GridPreset';
import type { ViewOf } from '../../engine/scene';
import { numberFix } from '../../uikit/numbers';
import { type HeroBriefInfo, Lang, type RoleBaseInfo } from '../../uikit/panel';
import { centerRow } from '../../uikit/places';
import type { playerDialog } from './playerDialog';

const HEIGHT = { withButtons: 720, alone: 640 };

interface Known {
  name: string;
  identity: string;
  zhandouli: number;
  unionName?: string;
}

/** Fills a `playerDialog`, whose buttons are already shown or hidden. `heroAt` tells who stands in a place, from 0 on. */
export function showPlayerDialog(
  ui: ViewOf<ReturnType<typeof playerDialog>>,
  role: RoleBaseInfo,
  { name, identity, zhandouli, unionName }: Known,
  heroAt: (place: number) => HeroBriefInfo | undefined,
) {
  ui.head.setRole(role);
  ui.txtName.rawText = name;
  ui.txtFamily.rawText = Lang.fill('公会：{1}', [unionName || '-']);
  ui.txtID.rawText = `ID：${identity}`;
  ui.txtZhandouli.rawText = numberFix(zhandouli);
  ui.places.forEach(({ hero, empty }, i) => {
    const who = heroAt(i);
    hero.visible = !!who;
    empty.visible = !who;
    hero.ui.grid.setType(GridPreset.HERO2);
    hero.ui.grid.setItemData(who);
    hero.setTxtData(who, 2);
  });
  const { children } = ui.buttons;
  centerRow(children, ui.buttons.width, 8);
  ui.box.height = children.some(({ visible }) => visible) ? HEIGHT.withButtons : HEIGHT.alone;
}
