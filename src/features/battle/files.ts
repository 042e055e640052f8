import { skeletonFiles } from '../../base/SkeletonResource';
import { SoundManager } from '../../base/SoundManager';
import type { Wanted } from '../../engine/loader';
import type { CombatBufferConfigInfo, CombatSkillConfigInfo } from '../../net/records';
import { hasCloseUp } from './hits';

/** Without the colour matrix that a body may have behind a "|". */
const idOf = (body: string | number) => String(body).split('|')[0];

export const heroFiles = (bodies: readonly (string | number)[]) =>
  [...new Set(bodies.map(idOf))].filter(Boolean).flatMap((id) => skeletonFiles(`res/spine/hero/${id}`));

/** Numbers, bars, the signs of what works on somebody, and a fall: each must be there in its moment. */
export const barFiles = (units: readonly { camp: number }[]) => [
  ...['res/image/com/battle/firstBattle.atlas', 'res/image/com/buff.atlas'],
  ...new Set(units.map(({ camp }) => `res/image/com/common/ck_zhenrong${camp}.png`)),
  SoundManager.fileOf('skill/fall'),
];

/** A hero as he is seen when he casts his great skill. */
export const closeUpPicture = (body: string) => `res/image/com/battleSkillHero/${idOf(body)}.png`;

const effectTexts = (skill: CombatSkillConfigInfo) => [
  ...[skill.readyEffect, skill.hitEffect, skill.flyEffect, skill.readyEffectBJ, skill.hitEffectBJ, skill.flyEffectBJ],
  ...[...skill.attackEffect.split(','), ...skill.attackEffectBJ.split(',')],
  ...[skill.largeEffect, skill.fireEffect].flatMap((text) => text.split(';').map((entry) => entry.split(',')[0])),
];

const CLOSE_UP = ['Skill_B', 'Skill_F'];

/** All that these skills show. */
export const effectFiles = (skills: readonly CombatSkillConfigInfo[]) =>
  [...new Set([...CLOSE_UP, ...skills.flatMap(effectTexts).flatMap((text) => text.split(';'))])]
    .filter(Boolean)
    .flatMap((name) => skeletonFiles(`res/spine/skill/${name}`));

const soundFiles = (sounds: readonly number[]) =>
  sounds.filter(Boolean).map((sound) => SoundManager.fileOf(`skill/${sound}`));

/** What can be seen and heard when a hero with that body, or a beast, uses a skill. */
export const skillFiles = (skill: CombatSkillConfigInfo, body: string): (string | Wanted)[] => [
  ...(body && hasCloseUp(skill, skill.attackAction) ? [closeUpPicture(body)] : []),
  ...effectFiles([skill]),
  ...soundFiles([skill.fireVoice, skill.fireSound, skill.flySound, ...skill.hitSound]),
];

/** These are shown without an effect. */
const bare = ['shihua', 'beierlanlinghun'];

/** What can be seen and heard while a buffer works on somebody. */
export function buffFiles(buffer: CombatBufferConfigInfo): (string | Wanted)[] {
  const { cmd, keepEffect, hitEffect, validateEffect, dieEffect, hitSound } = buffer;
  const onRole = [hitEffect.split(',')[0], validateEffect.split(',')[0], cmd === 'revive' ? '' : keepEffect];
  const onField = cmd === 'revive' ? [keepEffect, dieEffect] : [];
  return [
    ...onRole.filter((name) => name && !bare.includes(name)).flatMap((name) => skeletonFiles(`res/spine/${name}`)),
    ...onField.filter(Boolean).flatMap((name) => skeletonFiles(`res/spine/skill/${name}`)),
    ...soundFiles([hitSound]),
  ];
}
