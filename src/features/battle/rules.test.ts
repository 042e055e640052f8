import { describe, expect, test } from 'vitest';
import type { SkeletonEvent } from '../../engine/Skeleton';
import { set } from '../../engine/set';
import { DisplayScripts } from '../../gamekit/fighters/DisplayScripts';
import { effectFiles, heroFiles, skillFiles } from '../../gamekit/fighters/files';
import { endDelayOf, fireTimeOf, getBJEffect, hitPieces, pieceOf } from '../../gamekit/fighters/hits';
import { CombatSkinSkillConfigInfo } from '../../net/records';
import { cameraSteps, focusOf, viewAt } from './cameraScript';
import { action, blow, pet, skill } from './handMade';

const marks = (...list: [string, number][]): SkeletonEvent[] => list.map(([name, time]) => ({ name, time }));
const swing = marks(['attack1Hit1', 270]);
const great = marks(['Hit1', 780], ['Fly_Start', 780], ['Hit2', 930], ['attackHit9', 1080]);

describe('a blow', () => {
  test.each([
    ['as the skill says', { attackPart: '300,600,900' }, great, 300, 900],
    ['as the animation says', {}, swing, 270, 640 - 270],
    ['without either', {}, [], 500, 640],
    ['with a time of its own', { attackPart: '300', attackTime: 1000 }, swing, 300, 700],
  ])('fires and ends %s', (_, fields, events, fire, end) => {
    const one = skill(fields);
    expect([fireTimeOf(one, events), endDelayOf(one, events, 640, fire)]).toEqual([fire, end]);
  });

  test.each([
    [
      'times and effects of the skill',
      '300,600,900',
      'a;;c',
      [
        [0, 'a', 'hit1'],
        [300, 'a', 'hit1'],
        [600, 'c', 'hit1'],
      ],
    ],
    [
      'a hit at the very start, which belongs to the action',
      '0,200',
      'a;b',
      [
        [0, '', 'hit1'],
        [200, 'a', 'hit1'],
      ],
    ],
    [
      'marks of the animation',
      '',
      'a',
      [
        [0, 'a', 'hit1'],
        [150, 'a', 'hit2'],
        [300, 'a', 'hit1'],
      ],
    ],
  ])('falls into pieces by %s', (_, attackPart, effects, pieces) => {
    const found = hitPieces(skill({ attackPart }), great, effects);
    expect(found.map(({ after, effect, animation }) => [after, effect, animation])).toEqual(pieces);
    expect(hitPieces(skill({ attackPart }), great, effects, true)).toHaveLength(1);
  });

  test('looks different when it is critical, where the skill has such looks', () => {
    const one = skill({ attackEffect: 'plain', attackEffectBJ: 'great', hitEffect: 'spark' });
    const looks = (isCritical: boolean) => [
      getBJEffect(one, 'attackEffect', isCritical),
      getBJEffect(one, 'hitEffect', isCritical),
    ];
    expect([looks(false), looks(true)]).toEqual([
      ['plain', 'spark'],
      ['great', 'spark'],
    ]);
  });

  test.each([0, 0.5, 0.999])('shows the whole of its damage in its pieces (chance %d)', (chance) => {
    for (const [value, pieces] of [
      [1000, 3],
      [7, 10],
      [1, 2],
    ]) {
      let shown = 0;
      for (let i = 0; i < pieces; i++) {
        const part = pieceOf(value, pieces, i, shown, chance);
        expect(part).toBeGreaterThanOrEqual(0);
        shown += part;
      }
      expect(shown).toBe(value);
    }
  });
});

describe('the camera', () => {
  const middle = { x: 360, y: 640 };
  const field = { top: -190, bottom: 1470 };
  const screen = { top: -40, bottom: 1300 };

  test('follows its steps one after another, to the first empty one', () => {
    expect(cameraSteps('2,1.3,400,200;1,1.1,100;4,1,,,20,sineOut;;3,2')).toEqual([
      { kind: 2, zoom: 1.3, at: 0, time: 200, offset: 0, ease: 'quadOut' },
      { kind: 1, zoom: 1.1, at: 400, time: 300, offset: 0, ease: 'quadOut' },
      // Held at least as long as the move takes.
      { kind: 4, zoom: 1, at: 700, time: 300, offset: 20, ease: 'sineOut' },
    ]);
    expect(cameraSteps('')).toEqual([]);
  });

  test('brings what it looks at to the middle, and shows nothing beside the field', () => {
    const target = { x: 500, y: 800, width: 100, height: 160, side: -1 };
    const [step] = cameraSteps('2,2,400,200');
    const focus = focusOf(step, { ...target, side: 1 }, target, middle)!;
    const { viewX, y } = viewAt(focus, 2, middle, field, screen);
    expect([(focus.x - viewX) * 2, focus.y * 2 + y]).toEqual([middle.x, middle.y]);
    const edges = [2000, -900].map((y) => viewAt({ x: 360, y }, 1.2, middle, field, screen).y);
    expect([edges[0] + 1470 * 1.2, edges[1] - 190 * 1.2]).toEqual([1300, -40]);
  });
});

test('a beast in a skin has the skills of that skin', () => {
  const skin = (petbody: number) => set(new CombatSkinSkillConfigInfo(), { skillID: 1, petbody });
  const plain = skill({ skillID: 1 });
  const skins = [skin(1), skin(2)];
  const pets = [pet({ pos: 13, body: 2, huanhuaID: 7 }), pet({ pos: 14, body: 2 })];
  DisplayScripts.fill([plain], [], [], skins, pets, []);
  expect(DisplayScripts.getSkillConfig(blow(13, 1))).toBe(skins[1]);
  expect(DisplayScripts.getSkillConfig(blow(14, 1))).toBe(plain);
  expect(DisplayScripts.getSkillConfig(action({ attackPos: 13, skillID: 9 }))).toBeUndefined();
});

test('everything that a battle shows is loaded once', () => {
  const paths = (files: { url: string }[]) => files.map(({ url }) => url).filter((url) => url.endsWith('.sk'));
  expect(paths(heroFiles(['1011', '1011|1,0,0', 90001, '']))).toEqual([
    'res/spine/hero/1011.sk',
    'res/spine/hero/90001.sk',
  ]);
  const one = skill({ attackEffect: 'a,b', hitEffect: 'c;;d', largeEffect: 'e,5;a', fireEffect: 'f,1' });
  expect(paths(effectFiles([one])).map((path) => path.slice('res/spine/skill/'.length, -3))).toEqual([
    ...['Skill_B', 'Skill_F', 'c', 'd', 'a', 'b', 'e', 'f'],
  ]);

  // The first blows wait for no looks that they don't have.
  const cut = skill({ hitEffect: 'cut', hitEffectBJ: 'deep', attackEffect: 'a' });
  const names = (isCritical: boolean) =>
    paths(skillFiles(cut, '', isCritical).filter((file) => typeof file !== 'string')).map((path) =>
      path.slice('res/spine/skill/'.length, -3),
    );
  expect([names(false), names(true)]).toEqual([
    ['cut', 'a'],
    ['deep', 'a'],
  ]);
});
