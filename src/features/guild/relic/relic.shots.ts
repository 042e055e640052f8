/*
 * Brings the relic's panels into the states to be pictured, playing against the practice server
 * within the same program. The helpers build on each other: main() opens the entrance, onFloor()
 * enters the floor, openFloor() lifts the lids, and touching() taps a cell. Changes made to the
 * practice cells reach the panels only through sendFloor(), so it has to follow them and come
 * before the tap.
 */
import { turn } from '../../../../practice/frame';
import { playersHere } from '../../../../practice/frame/server';
import { itemInfo } from '../../../../practice/items/catalogue';
import { cellAt } from '../../../../practice/relic/fights';
import { reveal } from '../../../../practice/relic/floors';
import { enterFloor, Phase, relic, run } from '../../../../practice/relic/run';
import { sendFloor } from '../../../../practice/relic/tell';
import { ItemConst } from '../../../data/ItemConst';
import { RelicCell } from '../../../data/RelicCell';
import { Alert, type BasePanel, Msg } from '../../../uikit/panel';
import { opened, passed, shots, until } from '../../../uikit/shots';
import { LineupPanel } from '../../lineup/LineupPanel';
import { inHall } from '../hall/hall.shots';
import { FamilyMjStageReward } from './floor/FamilyMjStageReward';
import { FamilyMjTreasure } from './floor/FamilyMjTreasure';
import { FamilyMjAssist } from './help/FamilyMjAssist';
import { FamilyMjHeroAssistDialog } from './help/FamilyMjHeroAssistDialog';
import { FamilyMjHeroCollect } from './help/FamilyMjHeroCollect';
import { FamilyMjMemberAssist } from './help/FamilyMjMemberAssist';
import { FamilyMjMain } from './main/FamilyMjMain';
import { FamilyMjRankList } from './ranking/FamilyMjRankList';
import { FamilyMjShopPanel } from './shop/FamilyMjShopPanel';
import { FamilyMjMenshenDialog } from './statues/FamilyMjMenshenDialog';
import { FamilyMjMonsterInfo } from './statues/FamilyMjMonsterInfo';
import { FamilyMjSelectEvent } from './statues/FamilyMjSelectEvent';
import { MonsterDialog } from './statues/MonsterDialog';
import { FamilyMjTreasureDialog } from './treasure/FamilyMjTreasureDialog';
import { FamilyMjTreasureReward } from './treasure/FamilyMjTreasureReward';

/**
 * A function, so that the player is looked up at each use and not when the module loads.
 */
const me = () => playersHere()[0];

async function main() {
  await inHall();
  // Moves the practice relic on, phase by phase, until it can be explored. This must precede
  // opening the page, which sends the player to the floor only in that state.
  while (relic(me()).phase !== Phase.EXPLORATION) relic.next();
  turn('relicGate.open', '');
  await opened(FamilyMjMain.instance, (page) => page.open(), 600);
}

/**
 * Goes the player's own way in: the lineup comes first, and tapping its save button leads to the
 * floor. The waits between are needed because each panel appears some time after it is asked for.
 * A deeper floor is then set directly in the practice run, without playing through the first.
 */
async function onFloor(floor = 1) {
  await main();
  FamilyMjTreasure.instance.checkShow();
  await until(() => LineupPanel.instance.inStage());
  LineupPanel.instance.ui.btnSave.emit('tap', {} as never);
  await until(() => FamilyMjTreasure.instance.inStage());
  if (floor > 1) {
    enterFloor(me(), floor);
    sendFloor(me());
  }
  await passed(700);
}

/** All lids are gone. */
async function openFloor(floor = 1) {
  await onFloor(floor);
  const { cells } = run(me());
  // Being far and being hidden are separate marks, so both are cleared. reveal() gets the whole
  // list as well as the cell.
  for (const cell of cells) {
    cell.isFar = false;
    if (cell.hidden) reveal(cells, cell);
  }
  sendFloor(me());
  await passed(900);
}

/** What comes when something on the floor is touched. */
const touching = (kind: RelicCell, dialog: { readonly instance: BasePanel }) => async () => {
  await openFloor();
  // Either sort of statue will do, since its status is overwritten below; so both dialogs can be
  // pictured whichever sort the floor holds. With no statue at all, the tap would fail.
  const cell = run(me()).cells.find(({ status }) => status === RelicCell.STATUE || status === RelicCell.HERO_STATUE)!;
  // For monsters a real monster cell is taken, and setting its status again changes nothing.
  const touched = kind === RelicCell.MONSTER ? run(me()).cells.find(({ status }) => status === kind)! : cell;
  touched.status = kind;
  // A statue turned into another kind may lack a team that suits it, so it gets that of the first
  // monster.
  touched.team = run(me()).cells.find(({ status }) => status === RelicCell.MONSTER)!.team;
  sendFloor(me());
  await passed(300);
  // Ids count from 1 and the panel's cells from 0: the cell with id 3 is cells[2].
  await opened(dialog.instance, () => FamilyMjTreasure.instance.ui.cells[touched.id - 1].emit('tap', {} as never), 500);
  return cellAt(me(), touched.id)!.id;
};
/**
 * Both wait for the same dialog; the kind of statue decides what it shows. They return the cell's
 * id, which the pictures of guards and heroes pass on.
 */
const guards = touching(RelicCell.STATUE, FamilyMjSelectEvent);
const wishes = touching(RelicCell.HERO_STATUE, FamilyMjSelectEvent);

shots({
  relic: main,
  relicFloor: () => onFloor(),
  relicFloorOpen: () => openFloor(),
  relicFloor2: () => openFloor(2),
  relicFloor3: () => openFloor(3),
  /** The key was found, and the player is about to go down. */
  async relicDoor() {
    await openFloor();
    const door = run(me()).cells.find(({ status }) => status === RelicCell.DOOR)!;
    // Opens the door without the key being found. The status must change before sendFloor(), or
    // the tap would meet a closed door.
    door.status = RelicCell.OPEN_DOOR;
    sendFloor(me());
    await passed(600);
    await opened(Alert.instance, () => FamilyMjTreasure.instance.ui.cells[door.id - 1].emit('tap', {} as never), 500);
  },
  async relicGuardian() {
    // Starts from the hall and not from main(), which would set the gate to open; here it has to
    // be guarded.
    await inHall();
    turn('relicGate.guarded', '');
    await passed(200);
    await opened(FamilyMjMenshenDialog.instance, () => Msg.CG_UNION_LING_DI_BOSS_QUERY(), 500);
  },
  relicMonsters: touching(RelicCell.MONSTER, MonsterDialog),
  relicStatue: guards,
  relicHeroStatue: wishes,
  async relicGuards() {
    // The choice at the statue is opened first, and the next dialog is then shown for the same
    // cell.
    const id = await guards();
    await opened(FamilyMjMonsterInfo.instance, (dialog) => dialog.show(id), 400);
  },
  async relicHeroes() {
    const id = await wishes();
    await opened(FamilyMjHeroCollect.instance, (dialog) => dialog.show(id), 400);
  },
  async relicMembers() {
    await onFloor();
    await opened(FamilyMjMemberAssist.instance, (dialog) => dialog.show(3), 400);
  },
  async relicRequests() {
    await main();
    await opened(FamilyMjAssist.instance, (dialog) => dialog.open(), 400);
  },
  async relicLending() {
    await main();
    await opened(
      FamilyMjHeroAssistDialog.instance,
      (dialog) => dialog.show({ uuid: 'neighbour1', gridId: 8, slot: 1 }),
      400,
    );
  },
  async relicShop() {
    await onFloor();
    await opened(FamilyMjShopPanel.instance, (dialog) => dialog.show(11), 500);
  },
  async relicRanking() {
    await main();
    await opened(FamilyMjRankList.instance, (dialog) => dialog.open(), 500);
  },
  async relicTreasure() {
    await main();
    await opened(FamilyMjTreasureDialog.instance, (dialog) => dialog.open(), 500);
  },
  async relicTreasures() {
    await main();
    await opened(FamilyMjTreasureReward.instance, (dialog) => dialog.open(), 500);
  },
  async relicFloorDone() {
    await onFloor();
    // Four items taken twice make eight rewards.
    const { ITEM_ZUANSHI, ITEM_UNION_COIN, ITEM_GOLD, ITEM_TILI } = ItemConst;
    // More than one row has room for.
    const goods = [ITEM_ZUANSHI, ITEM_UNION_COIN, ITEM_GOLD, ITEM_TILI].flatMap((id) => [id, id]);
    const told = { energy: 1, state: 1, rewards: goods.map((id) => itemInfo(id, 60)) };
    // The practice server sends the reward for a finished floor outright, so the floor need not be
    // cleared. The panel opens by receiving that message, as it would in play.
    await opened(FamilyMjStageReward.instance, () => me().send.GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD(told), 600);
  },
});
