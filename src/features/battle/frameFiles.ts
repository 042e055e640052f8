import { DisplayScripts } from '../../gamekit/fighters/DisplayScripts';
import { buffFiles, skillFiles } from '../../gamekit/fighters/files';
import { checkAttackBJ } from '../../gamekit/fighters/hits';
import type { CombatFrameInfo, CombatUnitInfo } from '../../net/records';

/** What frames show and let hear, in the order in which it is needed. */
export const frameFiles = (frames: readonly CombatFrameInfo[], units: readonly CombatUnitInfo[]) =>
  frames.flatMap(({ skillList, bufferList }) => [
    ...skillList.flatMap((action) => {
      const skill = DisplayScripts.getSkillConfig(action);
      const { body = '' } = units.find(({ pos }) => pos === action.attackPos) ?? {};
      return skill ? skillFiles(skill, body, checkAttackBJ(action)) : [];
    }),
    ...bufferList.flatMap(({ list }) =>
      list.flatMap(({ bufferID }) => {
        const buffer = DisplayScripts.buffs.get(bufferID);
        return buffer ? buffFiles(buffer) : [];
      }),
    ),
  ]);
