/*
 * Brings the practice server to a chosen moment of the guild war and opens the panel or dialog
 * that is to be seen. Each shot first goes from the guild hall to the exploration phase, then
 * sends a team down the middle road or leaves that out, moves the relic on where needed, and opens
 * the war before any dialog that lies on it.
 */
import { playersHere } from '../../../../practice/frame/server';
import { Phase, relic } from '../../../../practice/relic/run';
import { takeWay } from '../../../../practice/territory/roads';
import { stageOf, Stage as Told } from '../../../../practice/territory/war';
import { opened, passed, shots, until } from '../../../uikit/shots';
import { inHall } from '../hall/hall.shots';
import { FamilyMjRoadChosesDialog } from './roads/FamilyMjRoadChosesDialog';
import { FamilyMjRoardListDialog } from './roads/FamilyMjRoardListDialog';
import { FamilyMjTeamPanel } from './roads/FamilyMjTeamPanel';
import { FamilyMjWarSituationPanel } from './situation/FamilyMjWarSituationPanel';
import { MjFightDetail } from './situation/MjFightDetail';
import { FamilyMjTreasureFight } from './war/FamilyMjTreasureFight';

const me = () => playersHere()[0];
const war = () => opened(FamilyMjTreasureFight.instance, (panel) => panel.show(), 900);

/** In whatever phase the relic is now, until it is explored or fought for. */
async function during(phase: number) {
  await inHall();
  // Steps on from wherever the relic is: being in that phase already costs no step, and a phase
  // that never came would keep it here.
  while (relic(me()).phase !== phase) relic.next();
}

async function prepared() {
  await during(Phase.EXPLORATION);
  // Without a road of his own the player would find the choice of roads lying over the panel.
  takeWay(me(), 2);
  await war();
}

/** Some seconds after the guilds have met. */
async function fought(seconds = 12) {
  await during(Phase.EXPLORATION);
  takeWay(me(), 2);
  relic.next();
  await until(() => stageOf(me()).stage === Told.FIGHTING);
  // The fight goes on before the panel opens, so it is seen in the middle; the shorter wait
  // afterwards leaves time for the first answer about who fights.
  await passed(seconds * 1000);
  await war();
  await passed(1500);
}

shots({
  async territoryRoads() {
    // No road is taken here, so the war panel opens the choice by itself.
    await during(Phase.EXPLORATION);
    await war();
    await until(() => FamilyMjRoadChosesDialog.instance.inStage());
  },
  territoryPreparation: prepared,
  async territoryMatching() {
    await during(Phase.EXPLORATION);
    relic.next();
    await war();
  },
  territoryFight: () => fought(),
  async territoryOver() {
    await during(Phase.EXPLORATION);
    takeWay(me(), 2);
    // The first step leads to the matching, the second past the fight to its end.
    relic.next();
    relic.next();
    await war();
  },
  async territoryRoad() {
    await prepared();
    await opened(FamilyMjRoardListDialog.instance, (dialog) => dialog.show(2), 400);
  },
  async territoryTeams() {
    await prepared();
    await opened(FamilyMjTeamPanel.instance, (dialog) => dialog.open(), 400);
  },
  async territorySituation() {
    await fought(40);
    await opened(FamilyMjWarSituationPanel.instance, (dialog) => dialog.show(1), 400);
  },
  async territoryOutcome() {
    await during(Phase.EXPLORATION);
    relic.next();
    relic.next();
    await war();
    await opened(FamilyMjWarSituationPanel.instance, (dialog) => dialog.show(1), 1200);
  },
  async territoryFought() {
    await during(Phase.EXPLORATION);
    relic.next();
    relic.next();
    await war();
    await opened(MjFightDetail.instance, (dialog) => dialog.show(0), 600);
  },
  async territoryFights() {
    await fought(40);
    await opened(MjFightDetail.instance, (dialog) => dialog.show(1), 600);
  },
});
