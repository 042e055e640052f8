import { expect, test, vi } from 'vitest';
import { set } from '../../engine/set';
import { Msg } from '../../net/Msg';
import { GuideStepInfo } from '../../net/records';
import { GuideStep } from './GuideStep';

const stepOf = (fields: Partial<GuideStepInfo>) => new GuideStep(set(new GuideStepInfo(), fields));

test('a step begins once, when all its conditions hold, and the server hears once that it is done', () => {
  const finished = vi.spyOn(Msg, 'CG_GUIDE_STEP_FINISH').mockReturnValue(true);
  const step = stepOf({ id: 7, conditions: '[["panel",30],["lv",5],["city",0]]', behavior: '["openPanel",[52,4]]' });
  const asked: unknown[] = [];
  const lv = (mine: number) => (name: string, argument: unknown) => {
    asked.push(name);
    return name !== 'lv' || mine >= Number(argument);
  };
  expect(step.begins(lv(4))).toBe(false);
  expect(asked).toEqual(['panel', 'lv']);
  step.finish();
  expect(finished).not.toHaveBeenCalled();
  expect(step.begins(lv(5))).toBe(true);
  expect(step.begins(lv(5))).toBe(false);
  expect(step.behavior).toEqual(['openPanel', [52, 4]]);
  step.finish();
  step.finish();
  step.giveUp();
  expect(finished.mock.calls).toEqual([[7]]);
});

test.each(['', '{', '7', '{"a":1}', '[[]]', '["showTalk"'])('a step that says %s can be read by nobody', (behavior) => {
  expect(stepOf({ behavior }).behavior).toEqual([]);
  expect(stepOf({ behavior: '["showTalk",0]', conditions: behavior || '{' }).behavior).toEqual([]);
});
